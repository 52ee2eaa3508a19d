/*
 * Lists a learner's attempts at one exam and leads from each to its report. The route's id names
 * the exam, and LoadedView fetches the attempts with it and hands them to the function inside.
 * Each card sends its own attempt's id on to the report page, so the two ids must not be swapped.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { formatSeconds, formatTime } from "../../../core/dates/format";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { ExamApi } from "../../../school/exam/ExamApi";
import type { ExamAttemptBean } from "../../../school/exam/examBeans";
import { Button } from "../../../ui/kit/Button";
import { Text } from "../../../ui/kit/Text";
import { TitledPage } from "../../../ui/page/TitledPage";
import { LoadedView } from "../../../ui/states/LoadedView";
import { Hint } from "./Hint";

/** Every attempt that the learner has made at an exam. */
export default function ExamRecordScreen(props: ScreenProps<"practiseExamRecord">) {
  // Without a title in the address the heading is left out. The remark at the foot is drawn even
  // for an empty list, since only the cards depend on the attempts.
  const { id = 0, title = "" } = globalRouter.getParams(props);
  return (
    <TitledPage>
      <LoadedView load={() => ExamApi.getTestRecrod(id)}>
        {(attempts) => (
          <ScrollView contentContainerStyle={styles.content}>
            {title ? <Text style={styles.title}>{title}</Text> : null}
            {attempts.map((attempt) => (
              <Attempt key={attempt.id} attempt={attempt} />
            ))}
            <Hint text="考试报告以最后一次考试成绩为准" />
          </ScrollView>
        )}
      </LoadedView>
    </TitledPage>
  );
}

/**
 * One attempt as a card. submit_time is printed as a point in time and answer_time as a length in
 * seconds, so they need different formatters. The button passes the attempt's id, which the report
 * page takes as its own.
 */
const Attempt = ({ attempt: { id, submit_time, answer_time } }: { attempt: ExamAttemptBean }) => (
  <View style={styles.card}>
    <View style={globalStyles.flex}>
      <Text style={styles.fact}>
        {itn("practiseSubmitTime")}：{formatTime(submit_time)}
      </Text>
      <Text style={[styles.fact, styles.next]}>
        {itn("practiseAnswerTime")}：{formatSeconds(answer_time)}
      </Text>
    </View>
    <Button
      type="ghost"
      size="small"
      fontStyle={styles.label}
      onPress={() => routeTo("practiseExamReport", { id })}
    >
      查看报告
    </Button>
  </View>
);

/**
 * Both sheets are spread into one object, so a name used in both would be taken from the scaled
 * one.
 */
const styles = {
  ...StyleSheet.create({
    content: { ...column, padding: 12, gap: 12 },
  }),
  ...ScaledStyleSheet.create({
    title: { margin: 4, fontSize: 17, fontWeight: "bold", color: globalColors.titleColor },
    card: {
      ...globalStyles.rowItemCenter,
      gap: 8,
      padding: 16,
      borderRadius: 10,
      backgroundColor: "#fff",
    },
    fact: { fontSize: 13, color: globalColors.contentColor },
    next: { marginTop: 8 },
    label: { color: globalColors.mainTextColor },
  }),
};
