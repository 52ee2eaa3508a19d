import type { ComponentProps, ReactNode } from "react";
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Button } from "../kit/Button";

type KitButton = ComponentProps<typeof Button>;

interface Props {
  title?: string;
  onSubmit?: () => void;
  type?: KitButton["type"];
  btnProps?: Partial<KitButton>;
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  /** Stand in the bar in place of the button. */
  children?: ReactNode;
}

const FORM_WIDTH = 640;

/** Keeps a form in the middle of a wide window, as wide as the button below it. */
export const formColumn = {
  width: "100%",
  maxWidth: FORM_WIDTH,
  alignSelf: "center",
} as const satisfies ViewStyle;

/** The bar at the bottom of a form: one wide button. */
export function FooterButton({
  title,
  onSubmit,
  type,
  btnProps,
  style,
  buttonStyle,
  children,
}: Props) {
  const { width } = useWindowDimensions();
  const paddingHorizontal = Math.max(0, (width - FORM_WIDTH) / 2);
  return (
    <View style={[styles.bar, { paddingHorizontal }, style]}>
      {children ?? (
        <Button
          {...btnProps}
          type={type || "primary"}
          style={[styles.button, buttonStyle]}
          onPress={() => onSubmit?.()}
        >
          {title}
        </Button>
      )}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  bar: {
    height: 56,
    justifyContent: "center",
    backgroundColor: "#fff",
    boxShadow: "0 -4px 10px rgba(0, 0, 0, 0.05)",
  },
  button: { height: 44, borderRadius: 22, marginVertical: 5, marginHorizontal: 16 },
});
