/*
 * Lays a list of suggestions over its parent's area and hands the text of a tapped row to the
 * store. Rows and typed text both come from the store, read while rendering so that the observer
 * can follow them. A tap on a row counts even while the keyboard is up.
 */
import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Touchable } from "../kit/Touchable";
import { KeywordHighlightText } from "./KeywordHighlightText";
import type { SearchStore } from "./SearchStore";

/** Suggestions over the history; what the learner typed stands out in them. */
export const KeywordListView = observer(function KeywordListView({
  store,
}: {
  store: SearchStore;
}) {
  const { searchList, searchText } = store;
  return (
    <View style={styles.cover}>
      <ScrollView style={styles.list} keyboardShouldPersistTaps="handled">
        {searchList.map(({ name, title }, index) => {
          // The same text is shown and handed to searchPress, so a tap passes on just what the row
          // says.
          const text = store.isClassSearch ? name : title;
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: two courses may have the same title
            <Touchable key={index} style={styles.row} onPress={() => store.searchPress(text)}>
              <KeywordHighlightText
                value={text}
                delimiter={searchText}
                delimiterStyle={styles.typed}
                style={styles.text}
                numberOfLines={1}
              />
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
});

/**
 * The cover fills its parent and has no lengths to scale. With flexGrow 0 the list is no taller
 * than its rows need, and the dimmed cover shows below it.
 */
const styles = {
  ...StyleSheet.create({
    cover: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0,0,0,0.2)" },
  }),
  ...ScaledStyleSheet.create({
    list: { flexGrow: 0, backgroundColor: "#fff" },
    row: { height: 40, justifyContent: "center", paddingHorizontal: 15 },
    text: { fontSize: 14, color: globalColors.titleColor },
    typed: { color: "red" },
  }),
};
