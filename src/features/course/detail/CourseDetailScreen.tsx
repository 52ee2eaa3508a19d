/*
 * Joins the route's parameters, a `CourseDetailStore` and the parts that draw the course.
 * `DetailBody` gets the store's `load` and the event on which to renew. Its content is either the
 * page for a course that is closed to this learner or `CoursePage`, inside two contexts that hand
 * down the course, the membership and the group purchase.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { readRecord } from "../../../core/beans";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { DetailContextContext } from "../../../school/course/CourseInfoBean";
import { COURSEDETAILKEY } from "../../../school/course/courseVocabulary";
import { ShareGoodsTypeEnum } from "../../../school/distribute/distributeVocabulary";
import { globalStore } from "../../../school/globalStore";
import { GroupContextContext } from "../../../ui/group/GroupContext";
import { DetailBody } from "../../../ui/offers/DetailBody";
import { DetailOutline } from "../../../ui/offers/DetailOutline";
import { BackFromLink } from "../../../ui/page/BackView";
import { EmptyPageView } from "../../../ui/page/EmptyPageView";
import { wrapWithBottomSafe } from "../../../ui/page/wrapWithSafe";
import { ShareDistribution } from "../../../ui/share/ShareDistribution";
import { ShareHeader } from "../../../ui/share/ShareHeader";
import { CourseDetailStore } from "./CourseDetailStore";
import { CoursePage } from "./CoursePage";

/** The page of one course. */
export default observer(function CourseDetailScreen(props: ScreenProps<"courseDetail">) {
  // Without an id the store is made for course 0. `classInfo` arrives as a route parameter and
  // goes through `readRecord` before the page uses it.
  const {
    id = 0,
    distribute_uid,
    fromDistribute,
    jumpToHome,
    classInfo,
  } = globalRouter.getParams(props);
  // The initializer runs on the first render only, so redraws keep the loaded data. A changed id
  // in the same mounted screen would not reach the store.
  const [store] = useState(() => new CourseDetailStore(id));
  // The sharing strip and the way back are siblings of the body, so they don't depend on what it
  // currently shows.
  return wrapWithBottomSafe(
    <>
      <DetailBody
        distributor={distribute_uid}
        renewOn={[COURSEDETAILKEY]}
        load={store.load}
        outline={() => (
          <>
            <DetailOutline isUnderButtons />
            <ShareHeader title="" courseId={id} opacity={0} jumpToHome={jumpToHome} />
          </>
        )}
      >
        {() =>
          store.isClosed() ? (
            <EmptyPageView title="课程" onPress={() => routeTo("courseList")} />
          ) : (
            <DetailContextContext
              value={{
                courseData: store.courseInfo,
                isVipUser: globalStore.learner.vipInfo?.isRunning() ?? false,
              }}
            >
              <GroupContextContext
                value={{ spellGroupData: store.groupInfo, isShowGroup: store.isShowGroup() }}
              >
                <CoursePage
                  store={store}
                  jumpToHome={jumpToHome}
                  classInfo={readRecord(classInfo)}
                />
              </GroupContextContext>
            </DetailContextContext>
          )
        }
      </DetailBody>
      {fromDistribute && !store.isClosed() ? (
        <ShareDistribution data={store.distribute} id={id} disType={ShareGoodsTypeEnum.COURSE} />
      ) : null}
      <BackFromLink />
    </>,
    { isBottomSafe: true },
    false,
  );
});
