/*
 * Sets up the shared search screen for teachers: what to search for, which bean holds a result and
 * which card draws it. Searches are remembered under a key of their own.
 */
import { SearchType } from "../../../school/common/constants";
import { TeacherItemBean } from "../../../school/teacher/TeacherItemBean";
import TeacherItem from "../../../ui/cards/TeacherItem";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { SearchListScreen } from "../../../ui/search/SearchListScreen";

export default function TeacherSearchScreen() {
  useNextScreens("teacherDetail");
  return (
    <SearchListScreen
      searchHistorySaveKey="TEACHERHISTORYSEARCH"
      type={SearchType.TEACHER}
      bean={TeacherItemBean}
      ItemView={TeacherItem}
    />
  );
}
