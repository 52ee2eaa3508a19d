import type { ComponentProps } from "react";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { SettingItem } from "./SettingItem";

interface Props extends ComponentProps<typeof SettingItem> {
  value?: string;
  /** Stands there without a value. */
  placeholder?: string;
}

/** A row whose value is chosen elsewhere. Without a title the value stands in its place. */
export function ValueRow({
  title,
  value,
  placeholder = "请选择",
  isShowSplitLine = true,
  ...props
}: Props) {
  const text = value || placeholder;
  const style = value ? styles.chosen : styles.empty;
  const texts = title
    ? { title, rightText: text, rightTextStyle: style }
    : { title: text, titleStyle: style };
  return <SettingItem {...props} {...texts} isShowSplitLine={isShowSplitLine} />;
}

const styles = ScaledStyleSheet.create({
  chosen: { fontSize: 14, color: globalColors.titleColor },
  empty: { fontSize: 14, color: globalColors.quietColor },
});
