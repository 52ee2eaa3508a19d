import type { ComponentProps, ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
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

/** The bar at the bottom of a form: one wide button. */
export const FooterButton = ({
  title,
  onSubmit,
  type,
  btnProps,
  style,
  buttonStyle,
  children,
}: Props) => (
  <View style={[styles.bar, style]}>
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

const styles = ScaledStyleSheet.create({
  bar: {
    height: 56,
    justifyContent: "center",
    backgroundColor: "#fff",
    boxShadow: "0 -4px 10px rgba(0, 0, 0, 0.05)",
  },
  button: { height: 44, borderRadius: 22, marginVertical: 5, marginHorizontal: 16 },
});
