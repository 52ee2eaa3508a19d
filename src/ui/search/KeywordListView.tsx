import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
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
          const text = store.isClassSearch ? name : title;
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: two courses may have the same title
            <Touchable key={index} style={styles.row} onPress={() => store.searchPress(text)}>
              <Text style={styles.text} numberOfLines={1}>
                {text.split(searchText).map((piece, position) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: pieces have nothing else to tell them apart
                  <Text key={position}>
                    {position > 0 ? <Text style={styles.typed}>{searchText}</Text> : null}
                    {piece}
                  </Text>
                ))}
              </Text>
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
});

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
