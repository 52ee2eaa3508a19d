/*
 * Shows the store's facts as rows of a name above its value, in the order given. Names are the
 * keys, so no two facts may share one. A fact without a value still gets its row, with an empty
 * text.
 */
import { ScrollView, View } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Text } from "../../../ui/kit/Text";
import type { TeacherDetailStore } from "./TeacherDetailStore";

/** What the school says of a teacher. */
export const TeacherDetailView = ({ facts }: Pick<TeacherDetailStore, "facts">) => (
  <ScrollView style={styles.page} contentContainerStyle={column}>
    {facts.map(({ name, value }, index) => (
      <View key={name} style={[styles.row, index > 0 && styles.line]}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.value}>{value}</Text>
      </View>
    ))}
  </ScrollView>
);

/**
 * Rows after the first draw the line above themselves, so three facts have two lines between them
 * and none at the edges.
 */
const styles = ScaledStyleSheet.create({
  page: { backgroundColor: "#fff" },
  row: { marginHorizontal: 15, paddingVertical: 15 },
  line: { borderTopWidth: 1, borderColor: globalColors.splitLine },
  name: { fontSize: 12, color: globalColors.quietColor },
  value: { marginTop: 8, fontSize: 14, lineHeight: 22, color: globalColors.titleColor },
});
