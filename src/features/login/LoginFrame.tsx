import type { ReactNode } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { FieldScroll } from "../../ui/kit/FieldScroll";

interface Props {
  children: ReactNode;
  /** The page's title bar, which a browser has itself. */
  header?: ReactNode;
  /** Stands at the bottom edge, and below the form where the keyboard leaves little room. */
  footer?: ReactNode;
}

/** How the forms of a sign-in stand on the page, whose colour begins behind the status bar. */
export function LoginFrame({ children, header, footer }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      {header}
      <FieldScroll
        style={styles.scroll}
        contentContainerStyle={styles.column}
        showsVerticalScrollIndicator={false}
      >
        <View style={styles.form}>{children}</View>
        {footer}
      </FieldScroll>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  page: {
    flex: 1,
    backgroundColor: "#fff",
    backgroundImage: `linear-gradient(${globalColors.mainColorLight1}, transparent 260px)`,
  },
  scroll: { flex: 1 },
  column: { flexGrow: 1 },
  form: {
    flexGrow: 1,
    width: "100%",
    maxWidth: 440,
    alignSelf: "center",
    paddingHorizontal: 30,
  },
});
