/*
 * Turns a practice route into its questions, opening a report first where the route brings no id.
 * While the store's id is 0, LoadedView runs getReportId, which stores the id it obtains; the
 * observer then renders Question instead. A Refusal or a 0 leaves the id at 0, and NoReport takes
 * the place.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import type { ScreenProps } from "../../../core/router/routeTable";
import { Question } from "../../../ui/question/Question";
import { QuestionFrame } from "../../../ui/question/QuestionFrame";
import { QuestionOutline } from "../../../ui/question/QuestionOutline";
import { LoadedView } from "../../../ui/states/LoadedView";
import { NoReport } from "./newReport";
import { ReportQuestionStore, type ReportRoute } from "./ReportQuestionStore";

/** Random, staged, knowledge-point and composed practice, and papers: the route says which. */
export default observer(function ReportQuestionScreen(props: ScreenProps<ReportRoute>) {
  const [store] = useState(() => new ReportQuestionStore(props));
  const { id, type, options, quesApi, submission } = store;
  if (id) return <Question {...{ options, quesApi, submission }} />;
  return (
    <QuestionFrame type={type}>
      <LoadedView load={store.getReportId} outline={QuestionOutline}>
        {(report) => <NoReport report={report} type={store.reportType} />}
      </LoadedView>
    </QuestionFrame>
  );
});
