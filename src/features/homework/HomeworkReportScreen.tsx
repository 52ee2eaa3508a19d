/*
 * Loads the report of one homework and lays out its parts in a scrolling column, with a button to
 * the analysis below. The teacher's comment and the ranking appear only if the report calls for
 * them. For a homework that was taken back, `Withdrawn` takes the place of all this: it draws
 * nothing, shows a toast and has the page left shortly after.
 */
import { useEffect } from "react";
import { ScrollView } from "react-native";
import { showToast } from "../../core/dialogs/dialogs";
import { globalRouter, routeTo } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { globalStyles } from "../../core/style/colors";
import { column } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { YesOrNoEnum } from "../../school/common/constants";
import { HWSTATUS } from "../../school/practise/practiseVocabulary";
import { FooterButton } from "../../ui/page/FooterButton";
import { TitledPage } from "../../ui/page/TitledPage";
import { PracticeHelper } from "../../ui/question/PracticeHelper";
import { LoadedView } from "../../ui/states/LoadedView";
import { HomeworkApi } from "./HomeworkApi";
import { HomeworkRankView } from "./report/HomeworkRankView";
import { ReportCard } from "./report/ReportCard";
import { ReportHead } from "./report/ReportHead";
import { Comment, Statistics } from "./report/Statistics";

/**
 * Milliseconds for reading the toast before the page is left.
 */
const READING_TIME = 1000;

/** How a homework went. */
export default function HomeworkReportScreen(props: ScreenProps<"homeworkReport">) {
  const { id = 0, status } = globalRouter.getParams(props);
  // Opens the answering page in its reading mode. The `status` passed on is the one from this
  // page's route, not the report's `hw_status`, and it is left out if the route had none.
  const openAnalysis = () =>
    routeTo("answer", { id, is_analysis: 1, ...(status !== undefined && { status }) });
  return (
    <TitledPage isBottomSafe>
      <LoadedView staysOnReturn load={() => HomeworkApi.homworkReport(id)}>
        {(data) =>
          data.hw_status === HWSTATUS.HASWITHDRAWN ? (
            <Withdrawn />
          ) : (
            <>
              <ScrollView style={globalStyles.flex} contentContainerStyle={styles.content}>
                <ReportHead data={data} />
                {data.comment ? <Comment data={data} /> : null}
                <Statistics data={data} />
                {data.is_submit_show === YesOrNoEnum.YES ? (
                  <HomeworkRankView data={data} id={id} />
                ) : null}
                <ReportCard data={data} />
              </ScrollView>
              <FooterButton title="查看详情" onSubmit={openAnalysis} />
            </>
          )
        }
      </LoadedView>
    </TitledPage>
  );
}

/**
 * A component of its own, so that its effect runs once when the loaded report turns out to be
 * taken back. A toast called directly while rendering would come again with each render. The
 * promise of `leaveSoon` is deliberately not awaited.
 */
function Withdrawn() {
  useEffect(() => {
    showToast("该作业已被撤回");
    void PracticeHelper.leaveSoon(READING_TIME);
  }, []);
  return null;
}

const styles = ScaledStyleSheet.create({
  content: { ...column, padding: 12, gap: 12 },
});
