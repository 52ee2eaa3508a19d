/*
 * Shows a title, a scrolling body that the caller supplies, and one button. The button calls
 * closeModal and no callback of the caller, so this has to be opened as a modal.
 */
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { closeModal } from "../../core/dialogs/dialogs";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Button } from "../../ui/kit/Button";
import { Text } from "../../ui/kit/Text";

/** A dialog with a text of the school. */
export const TitlePopup = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <Text style={styles.title} role="heading">
      {title}
    </Text>
    <ScrollView style={styles.content}>{children}</ScrollView>
    <Button type="primary" style={styles.button} onPress={() => closeModal()}>
      我知道了
    </Button>
  </View>
);

/**
 * The body grows to fill the card's minimum height when the text is short, and scrolls beyond 260,
 * which keeps the button below a long text in view.
 */
const styles = ScaledStyleSheet.create({
  card: {
    alignSelf: "center",
    width: 320,
    maxWidth: "92%",
    minHeight: 300,
    paddingVertical: 20,
    borderRadius: 12,
    backgroundColor: "#fff",
  },
  title: { textAlign: "center", fontSize: 17, fontWeight: "bold", color: globalColors.titleColor },
  content: { flexGrow: 1, maxHeight: 260, marginVertical: 15, paddingHorizontal: 30 },
  button: { height: 40, marginHorizontal: 30 },
});
