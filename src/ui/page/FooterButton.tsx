import type { ComponentProps, ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { formColumn } from "../../core/style/column";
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
  /** Stand side by side in place of the button. */
  children?: ReactNode;
}

/** A button of the bar below; several share its width. */
export const BarButton = ({ style, ...props }: KitButton) => (
  <Button {...props} style={[styles.button, style]} />
);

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
  return (
    <View style={[styles.bar, style]}>
      <View style={[formColumn, styles.row]}>
        {children ?? (
          <BarButton
            {...btnProps}
            type={type || "primary"}
            style={buttonStyle}
            onPress={() => onSubmit?.()}
          >
            {title}
          </BarButton>
        )}
      </View>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  bar: {
    minHeight: 56,
    justifyContent: "center",
    paddingVertical: 6,
    backgroundColor: "#fff",
    boxShadow: "0 -4px 10px rgba(0, 0, 0, 0.05)",
  },
  // With large letters there is no room for the button beside the amount, and it goes below.
  row: {
    ...globalStyles.rowItemBetweenCenter,
    flexWrap: "wrap",
    columnGap: 12,
    rowGap: 6,
    paddingHorizontal: 16,
  },
  button: { flex: 1, height: 44, borderRadius: 22 },
});
