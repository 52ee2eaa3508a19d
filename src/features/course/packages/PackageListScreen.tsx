import { View } from "react-native";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalStyles } from "../../../core/style/colors";
import { itn } from "../../../core/text/dictionary";
import { CourseApi } from "../../../school/course/CourseApi";
import CoursePackageView from "../../../ui/cards/CoursePackageView";
import { FilteredList } from "../../../ui/catalogue/FilteredList";
import { choiceTab } from "../../../ui/filter/filterTabs";
import { HeaderView } from "../../../ui/page/HeaderView";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { SearchHeadView } from "../../../ui/search/SearchHeadView";

async function loadFilter() {
  const kinds = await CourseApi.packageCourseClassify();
  const options = kinds.map(({ id, classify_name }) => ({ id, title: classify_name }));
  return [choiceTab("", "classify_id", options)];
}

/** Courses that are sold together. */
export default function PackageListScreen(props: ScreenProps<"coursePackage">) {
  const { recommend = 0 } = globalRouter.getParams(props);
  useNextScreens("packageCourseDetail", "packageCourseSearch");
  return wrapWithSafe(
    <View style={globalStyles.flex}>
      <HeaderView title={itn("coursePackage")} />
      <SearchHeadView url="packageCourseSearch" placeholder="搜索课程包关键字" />
      <FilteredList
        loadFilter={loadFilter}
        needsFilter
        onFetch={(query) => CourseApi.coursePackageFilterList({ ...query, recommend })}
        renderItem={(item) => <CoursePackageView data={item} />}
      />
    </View>,
  );
}
