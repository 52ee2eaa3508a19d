/*
 * Shows the search screens in three settings: with a list of results, handing the text to a
 * caller, and as a head alone. Results tells a general list screen what to search for, which bean
 * to read and which view draws an item, so these three must fit together. The pages share no state
 * and use different history keys.
 */
import { View } from "react-native";
import { showToast } from "../src/core/dialogs/dialogs";
import { globalStyles } from "../src/core/style/colors";
import { SearchType } from "../src/school/common/constants";
import { CourseItemBean } from "../src/school/course/courseBeans";
import CourseItemView from "../src/ui/cards/CourseItemView";
import { SearchHeadView } from "../src/ui/search/SearchHeadView";
import { SearchListScreen } from "../src/ui/search/SearchListScreen";
import { SearchScreen } from "../src/ui/search/SearchScreen";
import { Sample } from "./frame/Sample";
import type { Family } from "./frame/shelves";

const Results = () => (
  <View style={globalStyles.flex}>
    <SearchListScreen
      searchHistorySaveKey="GALLERY_HISTORY"
      inputPlaceHolder="搜索课程"
      needSearchKeyWordList
      type={SearchType.COURSE}
      courseType={1}
      bean={CourseItemBean}
      ItemView={CourseItemView}
    />
  </View>
);

/**
 * Has no list of its own: the entered text comes back through onSearch, and a toast makes it
 * visible here.
 */
const Picking = () => (
  <View style={globalStyles.flex}>
    <SearchScreen
      searchHistorySaveKey="GALLERY_TEACHERS_HISTORY"
      onSearch={(text) => showToast(`筛选“${text}”`)}
    />
  </View>
);

/**
 * The two heads differ in their url and in the type, which the first leaves out.
 */
const Boxes = () => (
  <View>
    <Sample title="SearchHeadView" wide>
      <SearchHeadView url="teacherSearch" placeholder="搜索名师关键字" />
    </Sample>
    <Sample title="type" wide>
      <SearchHeadView url="courseSearch" placeholder="搜索公开课" type={SearchType.PUBLIC} />
    </Sample>
  </View>
);

export default {
  "With results": Results,
  "For another screen": Picking,
  SearchHeadView: Boxes,
} satisfies Family;
