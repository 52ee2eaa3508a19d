/*
 * Draws one button for each entry of `SORTS` and the filter button after them, all working on the
 * same `CatalogueStore`. A press or a confirmed filter is written to the store first, and only
 * then is `onChange` called, so whoever loads the list there finds the new choice. The row renders
 * again by itself, as it observes the store.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import type { PictureKey } from "../../core/pictures/images";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import type { CatalogueStore, CourseListSortBean } from "./CatalogueStore";
import { SORTS } from "./CatalogueStore";
import { CourseListFilterButton } from "./CourseListFilterButton";

interface Props {
  store: CatalogueStore;
  /** Another order or filter: the list on show begins anew. */
  onChange: () => void;
}

/** The ways to sort the list, and its filter. */
export const SortRow = observer(function SortRow({ store, onChange }: Props) {
  const sort = (by: CourseListSortBean) => {
    // A second press on the price swaps 3 and 4. A second press on another sort leaves the id as
    // it is, but `onChange` is called all the same.
    store.setCurrentSortId(by);
    onChange();
  };
  return (
    <View style={styles.row}>
      {SORTS.map((by) => {
        // Price counts as chosen with 3 and with 4. The -1 of the other sorts matches nothing, as
        // no sort has that id.
        const isChosen = [by.id, by.twoId].includes(store.currentSortId);
        return (
          <Touchable
            key={by.id}
            style={styles.sort}
            onPress={() => sort(by)}
            aria-pressed={isChosen}
          >
            <Text style={[styles.title, isChosen && styles.chosen]}>{by.title}</Text>
            {by.twoId === -1 ? null : (
              <Image picture={arrows(by, store.currentSortId)} style={styles.arrows} />
            )}
          </Touchable>
        );
      })}
      <CourseListFilterButton
        filterData={store.filterData}
        onSelect={(selection) => {
          // The first index of the selection is the tab, so this can move the current tab as well
          // as the filter.
          store.setFilter(selection);
          onChange();
        }}
      />
    </View>
  );
});

/**
 * Used only where there is a `twoId`. For the price, 3 gives picture "two", 4 gives "three", and a
 * sort by anything else gives "one".
 */
function arrows({ id, twoId }: CourseListSortBean, chosen: number): PictureKey {
  if (chosen === id) return "module_course_icon_sort_price_two";
  return chosen === twoId
    ? "module_course_icon_sort_price_three"
    : "module_course_icon_sort_price_one";
}

const styles = ScaledStyleSheet.create({
  row: { ...globalStyles.rowItemCenter, height: 40, backgroundColor: "#fff" },
  sort: { ...globalStyles.rowCenter, flex: 1, maxWidth: 110, height: "100%" },
  title: { fontSize: 13, color: globalColors.supportColor },
  chosen: { color: globalColors.mainColor1 },
  arrows: { width: 8, height: 12, marginLeft: 4 },
});
