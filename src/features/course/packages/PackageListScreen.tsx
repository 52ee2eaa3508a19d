/*
 * Lists the course packages under a search bar, narrowed by a filter whose choices come from the
 * server.
 */
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { CourseApi } from "../../../school/course/CourseApi";
import CoursePackageView from "../../../ui/cards/CoursePackageView";
import { FilteredList } from "../../../ui/catalogue/FilteredList";
import { choiceTab } from "../../../ui/filter/filterTabs";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { SearchablePage } from "../../../ui/search/SearchablePage";

/**
 * Each classification becomes one option, and the chosen option's id is meant for the query field
 * classify_id.
 */
async function loadFilter() {
  const kinds = await CourseApi.packageCourseClassify();
  const options = kinds.map(({ id, classify_name }) => ({ id, title: classify_name }));
  return [choiceTab("", "classify_id", options)];
}

/** Courses that are sold together. */
export default function PackageListScreen(props: ScreenProps<"coursePackage">) {
  // Without a recommend parameter the list asks with 0. The value is spread in after the query, so
  // a field of that name in the filter's query can't replace it.
  const { recommend = 0 } = globalRouter.getParams(props);
  useNextScreens("packageCourseDetail", "packageCourseSearch");
  return (
    <SearchablePage url="packageCourseSearch" placeholder="搜索课程包关键字">
      <FilteredList
        loadFilter={loadFilter}
        needsFilter
        onFetch={(query) => CourseApi.coursePackageFilterList({ ...query, recommend })}
        renderItem={(item) => <CoursePackageView data={item} />}
      />
    </SearchablePage>
  );
}
