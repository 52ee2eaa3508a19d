/*
 * Lists a teacher's courses page by page: the list gives the page number, and the request adds the
 * teacher's id to it. The event for the end of a payment is the refresh key, so that a purchase
 * can bring the courses up to date.
 */
import type { Id } from "../../../core/beans";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { PAY_END_EVENT } from "../../../school/pay/payEvents";
import { TeacherApi } from "../../../school/teacher/TeacherApi";
import CourseItemView from "../../../ui/cards/CourseItemView";
import { RefreshListView } from "../../../ui/list/RefreshListView";

/** The courses that a teacher gives. */
export const MainCourseView = ({ id }: { id: Id }) => (
  <RefreshListView
    isNeedSlogan={false}
    isOfLearner
    refreshKeys={PAY_END_EVENT}
    onFetch={(page) => TeacherApi.getMainCourse(page, id)}
    renderItem={({ item }) => <CourseItemView data={item} />}
    placeHolderProps={{ emptyStyle: styles.empty }}
  />
);

const styles = ScaledStyleSheet.create({ empty: { minHeight: 470 } });
