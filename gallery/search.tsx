import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { SearchType } from "../src/core/common/constants";
import { showToast } from "../src/core/dialogs/dialogs";
import { globalColors, globalStyles } from "../src/core/style/colors";
import { Text } from "../src/ui/kit/Text";
import type { RefreshListHandle } from "../src/ui/list/RefreshListView";
import { SearchHeadView } from "../src/ui/search/SearchHeadView";
import { SearchListView } from "../src/ui/search/SearchListView";
import { SearchScreen } from "../src/ui/search/SearchScreen";
import { Sample } from "./frame/Sample";
import type { Family } from "./frame/shelves";

class Course {
  id = 0;
  title = "";
}

const CourseRow = ({ data }: { data: Course }) => <Text style={styles.row}>{data.title}</Text>;

function Results() {
  const list = useRef<RefreshListHandle>(null);
  return (
    <View style={globalStyles.flex}>
      <SearchScreen
        searchHistorySaveKey="GALLERY_COURSES"
        inputPlaceHolder="搜索课程"
        needSearchKeyWordList
        renderContentList={(text) => (
          <SearchListView
            ref={list}
            searchText={text}
            type={SearchType.COURSE}
            courseType={1}
            bean={Course}
            ItemView={CourseRow}
          />
        )}
        onListRefresh={() => list.current?.onRefresh()}
      />
    </View>
  );
}

const Picking = () => (
  <View style={globalStyles.flex}>
    <SearchScreen
      searchHistorySaveKey="GALLERY_TEACHERS"
      onSearch={(text) => showToast(`筛选“${text}”`)}
    />
  </View>
);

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

const styles = StyleSheet.create({
  row: {
    padding: 15,
    marginTop: 1,
    fontSize: 15,
    color: globalColors.titleColor,
    backgroundColor: "#fff",
  },
});
