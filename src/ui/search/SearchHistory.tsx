/*
 * Shows the earlier searches as chips under a heading, with one button that clears them all. The
 * texts are read from the store, and deletions go back to it; as an observer the component redraws
 * when the store's history changes. What a press on a text does is left to the parent, which
 * either searches here or hands the text to another screen. With no history the heading and the
 * clear button still stand.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import type { SearchStore } from "./SearchStore";

interface Props {
  /**
   * Created and disposed of by the page around this list.
   */
  store: SearchStore;
  onPress: (text: string) => void;
}

/**
 * `store.deleteAll` is passed on without a wrapper, so the store's methods must be bound to it.
 * Each text serves as its chip's key, which requires a history without duplicates. The text and
 * the cross are separate touchables side by side, so deleting an entry does not also search for
 * it.
 */
export const SearchHistory = observer(function SearchHistory({ store, onPress }: Props) {
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Text style={styles.title} role="heading">
          历史搜索
        </Text>
        <Touchable style={styles.clear} onPress={store.deleteAll} label="清空历史搜索">
          <Image picture="module_common_clear" style={styles.clearIcon} />
        </Touchable>
      </View>
      <View style={styles.chips}>
        {store.historySearch.map((text) => (
          <View key={text} style={styles.chip}>
            <Touchable style={styles.text} onPress={() => onPress(text)}>
              <Text style={styles.label} numberOfLines={1}>
                {text}
              </Text>
            </Touchable>
            <Touchable
              style={styles.delete}
              onPress={() => store.deleteHistorySearchStorage(text)}
              label={`删除${text}`}
            >
              <Image picture="module_course_delete_small" style={styles.deleteIcon} />
            </Touchable>
          </View>
        ))}
      </View>
    </View>
  );
});

/**
 * A chip is at most as wide as the row, and its text may shrink, so a long entry is cut to one
 * line while the cross keeps its 30 units.
 */
const styles = ScaledStyleSheet.create({
  block: { paddingBottom: 15, backgroundColor: "#fff" },
  head: { ...globalStyles.rowItemBetweenCenter, height: 40, paddingLeft: 15 },
  title: { fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  clear: { ...globalStyles.center, height: "100%", paddingHorizontal: 15 },
  clearIcon: { width: 17, height: 17 },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 10, paddingHorizontal: 15 },
  chip: {
    ...globalStyles.rowItemCenter,
    maxWidth: "100%",
    height: 30,
    borderRadius: 15,
    backgroundColor: globalColors.backgroundColor,
  },
  text: { flexShrink: 1, height: "100%", justifyContent: "center", paddingLeft: 14 },
  label: { fontSize: 13, color: globalColors.contentColor },
  delete: { ...globalStyles.center, width: 30, height: "100%" },
  deleteIcon: { width: 10, height: 10 },
});
