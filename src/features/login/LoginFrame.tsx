import type { ReactNode } from "react";
import { View } from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { FieldScroll } from "../../ui/kit/FieldScroll";

interface Props {
  children: ReactNode;
  /** Stands at the bottom edge, and below the form where the keyboard leaves little room. */
  footer?: ReactNode;
}

/** How the forms of a sign-in stand on the page. */
export const LoginFrame = ({ children, footer }: Props) => (
  <FieldScroll
    style={styles.page}
    contentContainerStyle={styles.column}
    showsVerticalScrollIndicator={false}
  >
    <View style={styles.form}>{children}</View>
    {footer}
  </FieldScroll>
);

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  column: { flexGrow: 1 },
  form: {
    flexGrow: 1,
    width: "100%",
    maxWidth: 440,
    alignSelf: "center",
    paddingHorizontal: 30,
  },
});
