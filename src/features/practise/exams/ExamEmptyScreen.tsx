import { globalRouter } from "../../../core/router/RouterManager";
import { EmptyPageView } from "../../../ui/page/EmptyPageView";
import { TitledPage } from "../../../ui/page/TitledPage";

/** Stands in place of an exam that was taken down. */
export default function ExamEmptyScreen() {
  return (
    <TitledPage title="考试" isWhite>
      <EmptyPageView title="考试" onPress={() => globalRouter.goBack()} />
    </TitledPage>
  );
}
