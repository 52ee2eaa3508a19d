/*
 * Lists courses under a search bar, either public ones or the others. The parameters of the screen
 * are read once and become part of each query, so a link can narrow the list by fields that this
 * code doesn't name. The kind of course also sets the search's hint and how the cards are drawn.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { ModuleTypeEnum } from "../../../school/common/constants";
import { CourseApi } from "../../../school/course/CourseApi";
import { isPublicCourse } from "../../../school/course/courseLabels";
import { COURSE_LIST_KEY } from "../../../school/course/courseVocabulary";
import { NewCourseTypeEnum } from "../../../school/course/periodVocabulary";
import { ShopType, ShopTypeEnum } from "../../../school/order/orderVocabulary";
import CourseItemView from "../../../ui/cards/CourseItemView";
import { CatalogueList } from "../../../ui/catalogue/CatalogueList";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { SearchablePage } from "../../../ui/search/SearchablePage";

/** The courses of the school, or those that the screen's parameters choose. */
export default observer(function CourseListScreen(props: ScreenProps<"courseList">) {
  // State without a setter keeps the parameters of the first render. `title` is taken out so that
  // it isn't sent to the school as a filter; whatever isn't named here stays in `params` and is
  // sent.
  const [{ title: _, course_type = NewCourseTypeEnum.COMMON_COURSE, recommend = "", ...params }] =
    useState(() => globalRouter.getParams(props));
  useNextScreens("courseDetail", "courseSearch");
  // Lets the kind be given as text, too: "3" becomes 3 before it is compared.
  const type = Number(course_type);
  const isPublic = isPublicCourse(type);
  // In the query the screen's parameters come after the learner's choices and win over them.
  // `COURSE_LIST_KEY` is the event that the free enrolments send when they succeed.
  return (
    <SearchablePage
      url="courseSearch"
      type={type}
      placeholder={`搜索${isPublic ? ShopType[ShopTypeEnum.PUBLIC_CLASS] : "课程"}`}
    >
      <CatalogueList
        attributeKind={ModuleTypeEnum.COURSE}
        boughtKey={COURSE_LIST_KEY}
        onFetch={(query) =>
          CourseApi.getCourseList({ ...query, ...params, course_type, recommend })
        }
        renderItem={(course) => <CourseItemView data={course} isPublicCourse={isPublic} />}
      />
    </SearchablePage>
  );
});
