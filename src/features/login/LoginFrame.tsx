import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";

interface Props {
  children: ReactNode;
  /** Stays at the bottom edge. */
  footer?: ReactNode;
}

/** How the forms of a sign-in stand on the page. */
export const LoginFrame = ({ children, footer }: Props) => (
  <View style={styles.page}>
    <ScrollView
      contentContainerStyle={styles.form}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      {children}
    </ScrollView>
    {footer}
  </View>
);

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  form: { width: "100%", maxWidth: 440, alignSelf: "center", paddingHorizontal: 30 },
});
