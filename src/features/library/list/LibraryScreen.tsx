/*
 * Lists the school's documents under tabs for the class and the order. The tabs' choices reach
 * onFetch by their query keys, and it turns them into one query for LibraryApi.
 */
import { itn } from "../../../core/text/dictionary";
import { FilteredList } from "../../../ui/catalogue/FilteredList";
import { classTab } from "../../../ui/catalogue/shopFilter";
import type { FilterTab } from "../../../ui/filter/filterTabs";
import { TitledPage } from "../../../ui/page/TitledPage";
import { LibraryApi } from "../LibraryApi";
import { LibraryItem } from "./LibraryItem";

const loadFilter = async (): Promise<FilterTab[]> => [
  classTab(await LibraryApi.getLibraryClassify()),
  { tabType: "normal", title: "最新", queryKey: "time", selectIndex: 1 },
  { tabType: "normal", title: itn("hot"), queryKey: "hot" },
];

/** The documents of the school. */
export default function LibraryScreen() {
  // Without a class the id is 0, which asks for all. Any hot other than 1 means newest first.
  return (
    <TitledPage>
      <FilteredList
        loadFilter={loadFilter}
        onFetch={({ page, id = 0, hot }) =>
          LibraryApi.getLibraryList({ page, id, order: hot === 1 ? "hot" : "id" })
        }
        renderItem={(item) => <LibraryItem data={item} />}
      />
    </TitledPage>
  );
}
