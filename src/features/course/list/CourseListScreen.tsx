import { useState } from "react";
import { View } from "react-native";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalStyles } from "../../../core/style/colors";
import { itn } from "../../../core/text/dictionary";
import { ModuleTypeEnum } from "../../../school/common/constants";
import { CourseApi } from "../../../school/course/CourseApi";
import { isPublicCourse } from "../../../school/course/courseLabels";
import { COURSE_LIST_KEY } from "../../../school/course/courseVocabulary";
import { NewCourseTypeEnum } from "../../../school/course/periodVocabulary";
import CourseItemView from "../../../ui/cards/CourseItemView";
import { CatalogueList } from "../../../ui/catalogue/CatalogueList";
import { HeaderView } from "../../../ui/page/HeaderView";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { SearchHeadView } from "../../../ui/search/SearchHeadView";

/** The courses of the school; what the screen is opened with says which. */
export default function CourseListScreen(props: ScreenProps<"courseList">) {
  const [{ title: _, course_type = NewCourseTypeEnum.COMMON_COURSE, recommend = "", ...params }] =
    useState(() => globalRouter.getParams(props));
  useNextScreens("courseDetail", "courseSearch");
  const type = Number(course_type);
  const isPublic = isPublicCourse(type);
  return wrapWithSafe(
    <View style={globalStyles.flex}>
      <HeaderView title={itn("courseList")} />
      <SearchHeadView
        url="courseSearch"
        type={type}
        placeholder={isPublic ? "搜索公开课" : "搜索课程"}
      />
      <CatalogueList
        attributeKind={ModuleTypeEnum.COURSE}
        boughtKey={COURSE_LIST_KEY}
        onFetch={(query) =>
          CourseApi.getCourseList({ ...query, ...params, course_type, recommend })
        }
        renderItem={(course) => <CourseItemView data={course} isPublicCourse={isPublic} />}
      />
    </View>,
  );
}
