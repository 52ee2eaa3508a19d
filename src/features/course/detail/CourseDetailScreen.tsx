import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { readRecord } from "../../../core/beans";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { isEnvelope } from "../../../core/http/HttpClient";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { DetailContextContext } from "../../../school/course/CourseInfoBean";
import { COURSEDETAILKEY } from "../../../school/course/courseVocabulary";
import { ShareGoodsTypeEnum } from "../../../school/distribute/distributeVocabulary";
import { globalStore } from "../../../school/globalStore";
import { GroupContextContext } from "../../../ui/group/GroupContext";
import { DetailOutline } from "../../../ui/offers/DetailOutline";
import { BackView } from "../../../ui/page/BackView";
import { EmptyPageView } from "../../../ui/page/EmptyPageView";
import { RouteFocus } from "../../../ui/page/RouteFocus";
import { wrapWithBottomSafe } from "../../../ui/page/wrapWithSafe";
import { ShareDistribution } from "../../../ui/share/ShareDistribution";
import { FailedPage } from "../../../ui/states/FailedPage";
import { LoadDataContainerView } from "../../../ui/states/LoadDataContainerView";
import { CourseDetailStore } from "./CourseDetailStore";
import { CoursePage } from "./CoursePage";

/** The page of one course. */
export default observer(function CourseDetailScreen(props: ScreenProps<"courseDetail">) {
  const {
    id = 0,
    distribute_uid,
    fromDistribute,
    share_source,
    jumpToHome,
    classInfo,
  } = globalRouter.getParams(props);
  const [store] = useState(() => new CourseDetailStore(id));
  const [failure, setFailure] = useState<{ msg?: string }>();
  useEffect(() => void globalStore.distributeStore.bindDistribute(distribute_uid), []);

  const refresh = () => {
    sendEvent(COURSEDETAILKEY, false);
    void globalStore.distributeStore.bindDistribute();
  };
  return wrapWithBottomSafe(
    <>
      <RouteFocus callback={refresh} />
      <LoadDataContainerView
        alwaysShowListView
        keepsContent
        initView={DetailOutline}
        loadingView={DetailOutline}
        refreshKeys={COURSEDETAILKEY}
        onFetch={store.loadData}
        onLoadSuccess={(replies) => {
          setFailure(undefined);
          store.setData(replies);
        }}
        onLoadFail={(error) => {
          // Without an answer a page that has its content stays as it is.
          if (isEnvelope(error)) setFailure(error);
          else if (!store.courseInfo.id) setFailure({});
        }}
      >
        {failure ? (
          <FailedPage msg={failure.msg} onRetry={() => sendEvent(COURSEDETAILKEY)} />
        ) : store.isShowPage() ? (
          <EmptyPageView title="课程" onPress={() => globalRouter.push("courseList")} />
        ) : (
          <DetailContextContext
            value={{ courseData: store.courseInfo, isVipUser: store.vipUserInfo.isRunning() }}
          >
            <GroupContextContext
              value={{ spellGroupData: store.groupInfo, isShowGroup: store.isShowGroup() }}
            >
              <CoursePage store={store} jumpToHome={jumpToHome} classInfo={readRecord(classInfo)} />
            </GroupContextContext>
          </DetailContextContext>
        )}
      </LoadDataContainerView>
      {fromDistribute ? (
        <ShareDistribution data={store.distribute} id={id} disType={ShareGoodsTypeEnum.COURSE} />
      ) : null}
      {share_source ? <BackView /> : null}
    </>,
    { isBottomSafe: true },
    false,
  );
});
