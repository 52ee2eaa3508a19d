/*
 * Introduces one paper and leads on to its questions. Loading has two steps that must keep their
 * order: a report is opened first, then the paper's details are asked for with that report's id.
 * If there is no report, the page shows NoReport instead of the paper. The button hands the same
 * report id to the question page, so the answers belong to the report opened here.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { Id } from "../../../core/beans";
import { practiseTime } from "../../../core/dates/ranges";
import { Refusal } from "../../../core/http/Refusal";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { PractiseApi } from "../../../school/practise/PractiseApi";
import type { PaperInfoBean } from "../../../school/practise/practiseBeans";
import { PractiseTypeEnum } from "../../../school/practise/practiseVocabulary";
import { GradientView } from "../../../ui/kit/GradientView";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { FooterButton } from "../../../ui/page/FooterButton";
import { TitledPage } from "../../../ui/page/TitledPage";
import { LoadedView } from "../../../ui/states/LoadedView";
import { NoReport, openReportOnce } from "../answering/newReport";

/**
 * Fixed for this page, and shared by the opening of the report and by NoReport, so that both speak
 * of the same kind of practice.
 */
const type = PractiseTypeEnum.PAPER;

/** What a paper is like, before the learner begins it. */
export default function PractisePaperInfoScreen(props: ScreenProps<"practisePaperInfo">) {
  const { package_id = 0, exam_id = 0 } = globalRouter.getParams(props);
  // The initializer runs once for each mounted screen, so every later load calls the same
  // `openReport` and not a fresh one made by a new render. The ids are therefore those of the
  // first render.
  const [openReport] = useState(() => openReportOnce({ type, package_id, exam_id }));
  /** The paper, and a new report, with which the button opens it. */
  const load = async () => {
    // This has to finish before the details are requested, since its result is part of that
    // request. The two can't run side by side.
    const report = await openReport();
    // A refusal, or an empty answer, ends the load without an error and without `info`. The
    // refusal travels on as data, so that NoReport can be given it.
    if (report instanceof Refusal || !report) return { report };
    const paper = { package_id, exam_id, report_id: report };
    // A failure here isn't caught, so the promise rejects and LoadedView has to deal with it,
    // unlike a refused report.
    return { report, info: await PractiseApi.getPaperDetail(paper) };
  };
  // The presence of `info` chooses the branch. It is set only after a report was opened, so Paper
  // always gets a usable report id.
  return (
    <TitledPage title="套卷详情" isBottomSafe isWhite>
      <LoadedView load={load}>
        {({ report, info }) =>
          info ? <Paper info={info} report_id={report} /> : <NoReport report={report} type={type} />
        }
      </LoadedView>
    </TitledPage>
  );
}

/**
 * The button replaces this page rather than pushing on top of it, so going back from the questions
 * doesn't return here. The time limit is passed on unchanged, even when it is 0.
 */
function Paper({ info, report_id }: { info: PaperInfoBean; report_id: Id }) {
  const { limit_time } = info;
  return (
    <>
      <ScrollView style={globalStyles.flex} contentContainerStyle={styles.content}>
        <Facts info={info} />
        <Structure info={info} />
      </ScrollView>
      <FooterButton
        title="进入练习"
        onSubmit={() => globalRouter.replace("practisePaperQuestion", { limit_time, report_id })}
      />
    </>
  );
}

/**
 * Four short facts, two on a line, since each takes half the width. A time limit of 0, or none,
 * reads "不限"; any other goes through `practiseTime`.
 */
function Facts({ info }: { info: PaperInfoBean }) {
  // Each string also serves as its key. The labels keep the keys apart even when the numbers
  // agree, as with 100 points and 100 questions.
  const facts = [
    `试卷总分：${info.score}${itn("score")}`,
    `${itn("doTime")}：${info.limit_time ? practiseTime(info.limit_time) : "不限"}`,
    `总题目数：${info.ques_num}${itn("question")}`,
    `练习人数：${info.practiceNum}${itn("person")}`,
  ];
  return (
    <>
      <Text style={styles.name}>{info.name}</Text>
      <View style={styles.facts}>
        {facts.map((fact) => (
          <Text key={fact} style={styles.fact}>
            {fact}
          </Text>
        ))}
      </View>
    </>
  );
}

/**
 * The two gradient lines have the same angle but reversed colours, which makes them mirror each
 * other around the caption. The number of parts is the length of `section`, so the sentence and
 * the list under it can't disagree. An empty list reads 0 and goes straight on to the second
 * heading.
 */
const Structure = ({ info }: { info: PaperInfoBean }) => (
  <>
    <View style={styles.caption}>
      <GradientView
        colors={["rgba(255, 233, 205, 0.1)", "#FFC98A"]}
        angle={270}
        style={styles.line}
      />
      <Image picture="module_practise_icon_paper_tro_left" style={styles.star} />
      <Text style={styles.captionText}>试卷介绍</Text>
      <Image picture="module_practise_icon_paper_tro_right" style={styles.star} />
      <GradientView
        colors={["#FFC98A", "rgba(255, 233, 205, 0.1)"]}
        angle={270}
        style={styles.line}
      />
    </View>
    <Text style={styles.heading}>一、试卷结构</Text>
    <Text style={styles.text}>
      该试卷共由
      <Text style={styles.strong}>{info.section.length}</Text>
      部分组成，其中：
    </Text>
    {info.section.map(({ name, introduce }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: sections have no id, and keep their places
      <View key={index} style={styles.section}>
        <View style={globalStyles.rowItemCenter}>
          <View style={styles.dot} />
          <Text style={styles.sectionName}>{name}</Text>
        </View>
        <Text style={styles.text}>{introduce}</Text>
      </View>
    ))}
    <Text style={styles.heading}>二、试卷简介</Text>
    <Text style={styles.text}>{info.introduce}</Text>
  </>
);

/**
 * `paddingBottom` wins over `padding` at the lower edge, so the content has 16 on three sides and
 * 32 below. The dot is round because its radius of 3 is half its size of 6.
 */
const styles = {
  ...StyleSheet.create({
    content: { ...column, padding: 16, paddingBottom: 32 },
  }),
  ...ScaledStyleSheet.create({
    name: globalStyles.pageName,
    facts: {
      flexDirection: "row",
      flexWrap: "wrap",
      rowGap: 10,
      marginTop: 14,
      padding: 14,
      borderRadius: 8,
      backgroundColor: globalColors.backgroundColor,
    },
    fact: { width: "50%", fontSize: 13, color: globalColors.contentColor },
    caption: { ...globalStyles.rowCenter, gap: 8, marginTop: 28, marginBottom: 8 },
    captionText: { fontSize: 16, fontWeight: "bold", color: globalColors.mainColor },
    line: { flex: 1, height: 1 },
    star: { width: 14, height: 14 },
    heading: {
      marginTop: 18,
      marginBottom: 8,
      fontSize: 16,
      fontWeight: "bold",
      color: globalColors.titleColor,
    },
    text: { fontSize: 14, lineHeight: 23, color: globalColors.contentColor },
    strong: { fontWeight: "bold", color: globalColors.mainColor },
    section: { marginTop: 12 },
    dot: {
      width: 6,
      height: 6,
      marginRight: 8,
      borderRadius: 3,
      backgroundColor: globalColors.mainColor,
    },
    sectionName: {
      flexShrink: 1,
      fontSize: 15,
      fontWeight: "bold",
      color: globalColors.titleColor,
    },
  }),
};
