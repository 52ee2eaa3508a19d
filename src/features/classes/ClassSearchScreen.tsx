/*
 * Sets up the shared search screen for classes: which history it keeps, what it looks for and how
 * a result is drawn. `bean` and `ItemView` belong together, since the card draws what the bean
 * holds.
 */
import { ClassesBean } from "../../school/classes/classBeans";
import { SearchType } from "../../school/common/constants";
import { NewCourseTypeEnum } from "../../school/course/periodVocabulary";
import ClassesItem from "../../ui/cards/ClassesItem";
import { useNextScreens } from "../../ui/page/useNextScreens";
import { SearchListScreen } from "../../ui/search/SearchListScreen";

export default function ClassSearchScreen() {
  useNextScreens("classesDetail");
  // The two type props come from different vocabularies and can't be swapped.
  return (
    <SearchListScreen
      searchHistorySaveKey="CLASSESHISTORYSEARCH"
      inputPlaceHolder="搜索班级"
      needSearchKeyWordList
      configSearchType={NewCourseTypeEnum.CLASS_COURSE}
      type={SearchType.CLASS}
      bean={ClassesBean}
      ItemView={ClassesItem}
    />
  );
}
