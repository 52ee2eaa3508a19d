import { View } from "react-native";
import { globalStyles } from "../../../core/style/colors";
import { itn } from "../../../core/text/dictionary";
import { FilteredList } from "../../../ui/catalogue/FilteredList";
import { classTab } from "../../../ui/catalogue/shopFilter";
import type { FilterTab } from "../../../ui/filter/filterTabs";
import { HeaderView } from "../../../ui/page/HeaderView";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { LibraryApi } from "../LibraryApi";
import { LibraryItem } from "./LibraryItem";

const loadFilter = async (): Promise<FilterTab[]> => [
  classTab(await LibraryApi.getLibraryClassify()),
  { tabType: "normal", title: "最新", queryKey: "time", selectIndex: 1 },
  { tabType: "normal", title: itn("hot"), queryKey: "hot" },
];

/** The documents of the school. */
export default function LibraryScreen() {
  return wrapWithSafe(
    <View style={globalStyles.flex}>
      <HeaderView title={itn("library")} />
      <FilteredList
        loadFilter={loadFilter}
        onFetch={({ page, id = 0, hot }) =>
          LibraryApi.getLibraryList({ page, id, order: hot === 1 ? "hot" : "id" })
        }
        renderItem={(item) => <LibraryItem data={item} />}
      />
    </View>,
  );
}
