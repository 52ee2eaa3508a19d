import { observer } from "mobx-react-lite";
import { useState } from "react";
import type { ScreenProps } from "../../../core/router/routeTable";
import { itn } from "../../../core/text/dictionary";
import { Question } from "../../../ui/question/Question";
import { QuestionFrame } from "../../../ui/question/QuestionFrame";
import { QuestionOutline } from "../../../ui/question/QuestionOutline";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import { LoadDataContainerView } from "../../../ui/states/LoadDataContainerView";
import { ReportQuestionStore, type ReportRoute } from "./ReportQuestionStore";

/** Random, staged, knowledge-point and composed practice, and papers: the route says which. */
export default observer(function ReportQuestionScreen(props: ScreenProps<ReportRoute>) {
  const [store] = useState(() => new ReportQuestionStore(props));
  const { id, type, options, quesApi, submission } = store;
  if (id) return <Question {...{ options, quesApi, submission }} />;
  return (
    <QuestionFrame type={type}>
      <LoadDataContainerView
        onFetch={store.getReportId}
        initView={QuestionOutline}
        loadingView={QuestionOutline}
      >
        <EmptyStateView emptyText={itn("noQuestionDo")} />
      </LoadDataContainerView>
    </QuestionFrame>
  );
});
