/*
 * Shows the result of a practice: a summary, the answer card below it, and a footer that leads to
 * the analysis. The screen makes one store and hands its methods to the loading view; the parts
 * read the report from that store and send presses back to it. Summary, card and footer are
 * observers, so they redraw when the store takes a new report without the screen having to.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { formatTime } from "../../../core/dates/format";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { PAY_END_EVENT } from "../../../school/pay/payEvents";
import { scoreText, timeMeter } from "../../../school/practise/formatters";
import { PractiseTypeEnum } from "../../../school/practise/practiseVocabulary";
import { Button } from "../../../ui/kit/Button";
import { FoldedText } from "../../../ui/kit/FoldedText";
import { Text } from "../../../ui/kit/Text";
import { BarButton, FooterButton } from "../../../ui/page/FooterButton";
import { TitledPage } from "../../../ui/page/TitledPage";
import { LoadedView } from "../../../ui/states/LoadedView";
import { PractiseReportStore } from "./PractiseReportStore";
import { ReportCard } from "./ReportCard";
import { ReportCircle } from "./ReportCircle";

/** How a practice went, and the ways on from it. */
export default function PractiseReportScreen(props: ScreenProps<"practiseReport">) {
  // The initialiser runs once per mounted screen, so the store keeps the id and subject it was
  // opened with. Missing parameters become empty strings; the store turns an empty subject into
  // undefined before it goes into a route.
  const [store] = useState(() => {
    const { id = "", attr_val_id = "" } = globalRouter.getParams(props);
    return new PractiseReportStore(id, attr_val_id);
  });
  // getReportDetail returns the report without putting it into data, and show does that, so both
  // are handed over. They are passed bare and use this, so they must stay bound to the store.
  return (
    <TitledPage isBottomSafe>
      <LoadedView
        staysOnReturn
        load={store.getReportDetail}
        take={store.show}
        renewOn={[PAY_END_EVENT]}
      >
        {() => (
          <>
            <ScrollView contentContainerStyle={styles.content}>
              <Summary store={store} />
              <ReportCard store={store} />
            </ScrollView>
            <Analysis store={store} />
          </>
        )}
      </LoadedView>
    </TitledPage>
  );
}

interface Props {
  store: PractiseReportStore;
}

const Summary = observer(function Summary({ store }: Props) {
  const { data, isPaper } = store;
  // The title folds only for a knowledge point, and the score line appears only for a paper. The
  // continue button follows canContinue, which is false when the store has no source for another
  // practice of the kind, as with papers.
  return (
    <View style={styles.sheet}>
      {data.type === PractiseTypeEnum.POINT ? (
        <FoldedText style={styles.title}>{data.title}</FoldedText>
      ) : (
        <Text style={styles.title}>{data.title}</Text>
      )}
      <Text style={styles.fact}>
        {itn("submitTime")}：{formatTime(data.submit_time)}
      </Text>
      {isPaper ? (
        <Text style={styles.fact}>
          {itn("objectiveScore")}：{scoreText(data.user_score)}
          {itn("score")}
        </Text>
      ) : null}
      <ReportCircle number={data.right_num} totalNumber={data.total_num} />
      <View style={styles.facts}>
        <Text style={styles.fact}>
          {itn("correct")}：{data.accuracy}
        </Text>
        <Text style={styles.fact}>
          {itn("doTime")}：{timeMeter(data.answer_time)}
        </Text>
      </View>
      <View style={styles.buttons}>
        <Button type="ghost" style={styles.button} onPress={store.rePractise}>
          重新练习
        </Button>
        {store.canContinue ? (
          <Button type="primary" style={styles.button} onPress={store.continuePractise}>
            {itn("continueTest")}
          </Button>
        ) : null}
      </View>
    </View>
  );
});

const Analysis = observer(function Analysis({ store }: Props) {
  // Zero wrong answers disable and fade the button, and onAnalysis(false) returns early on the
  // same condition, so the two belong together.
  const hasWrong = store.data.wrong_num > 0;
  return (
    <FooterButton>
      <BarButton type="ghost" onPress={() => store.onAnalysis(true)}>
        全部解析
      </BarButton>
      <BarButton
        type="primary"
        disabled={!hasWrong}
        style={!hasWrong && globalStyles.faded}
        onPress={() => store.onAnalysis(false)}
      >
        错题解析
      </BarButton>
    </FooterButton>
  );
});

/**
 * The page content uses the plain StyleSheet and the rest ScaledStyleSheet. Both are spread into
 * one object, so a name used in both would take the later style.
 */
const styles = {
  ...StyleSheet.create({
    content: { ...column, padding: 12, gap: 12 },
  }),
  ...ScaledStyleSheet.create({
    sheet: { padding: 18, borderRadius: 10, backgroundColor: "#fff" },
    title: { fontSize: 17, lineHeight: 25, fontWeight: "bold", color: globalColors.titleColor },
    facts: { flexDirection: "row", justifyContent: "center", gap: 28 },
    fact: { marginTop: 6, fontSize: 13, color: globalColors.contentColor },
    buttons: { ...globalStyles.rowCenter, gap: 16, marginTop: 20 },
    button: { minWidth: 132 },
  }),
};
