/*
 * Lists the packages of lesson hours under a search bar, with filters that are partly fixed and
 * partly told by the school. The tabs are loaded by a function outside the component, so it stays
 * the same from one render to the next. Each query of the list is completed with the screen's own
 * parameter before it goes to the school.
 */
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { CourseApi } from "../../../school/course/CourseApi";
import { ClassLiveStatusText, TeachingTypeText } from "../../../school/course/courseVocabulary";
import ClassPackageView from "../../../ui/cards/ClassPackageView";
import { FilteredList } from "../../../ui/catalogue/FilteredList";
import { choiceTab, optionsOf } from "../../../ui/filter/filterTabs";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { SearchablePage } from "../../../ui/search/SearchablePage";

/** The school may leave out the lists that it doesn't use. */
async function loadFilter() {
  const { courseClassify, grades, subjects } = await CourseApi.classPackFilter();
  // The first two tabs come from fixed vocabularies and don't depend on the answer. A list that is
  // left out makes its entry undefined, and the filter at the end drops it: without grades, four
  // of the five tabs remain. An empty list is truthy and keeps its tab.
  return [
    choiceTab("授课类型", "sign_type", optionsOf(ClassLiveStatusText)),
    choiceTab("上课方式", "teaching_type", optionsOf(TeachingTypeText)),
    courseClassify &&
      choiceTab(
        "课程分类",
        "course_classify_id",
        courseClassify.map(({ id, classify_name }) => ({ id, title: classify_name })),
      ),
    grades &&
      choiceTab(
        "年级",
        "grade_id",
        grades.map(({ id, name }) => ({ id, title: name })),
      ),
    subjects &&
      choiceTab(
        "科目",
        "subject_id",
        subjects.map(({ id, sub_name }) => ({ id, title: sub_name })),
      ),
  ].filter((tab) => tab !== undefined);
}

/** Lesson hours that are bought in advance. */
export default function HoursListScreen(props: ScreenProps<"periods">) {
  // A missing `recommend` is sent as 0.
  const { recommend = 0 } = globalRouter.getParams(props);
  useNextScreens("classPackageDetail", "classPackageSearch");
  // `recommend` follows the spread of the query, so the screen's value wins over one of the same
  // name chosen there.
  return (
    <SearchablePage url="classPackageSearch" placeholder="搜索课时包关键字">
      <FilteredList
        loadFilter={loadFilter}
        needsFilter
        tabLimit={3}
        onFetch={(query) => CourseApi.classPackageList({ ...query, recommend })}
        renderItem={(item) => <ClassPackageView data={item} />}
      />
    </SearchablePage>
  );
}
