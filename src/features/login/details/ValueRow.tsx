/*
 * A setting row that shows a chosen value, or a prompt in a paler style while there is none.
 */
import type { ComponentProps } from "react";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { SettingItem } from "../../../ui/form/SettingItem";

interface Props extends ComponentProps<typeof SettingItem> {
  value?: string;
}

/** A row whose value is chosen elsewhere. Without a title the value stands in its place. */
export function ValueRow({ title, value, isShowSplitLine = true, ...props }: Props) {
  // An empty text counts as no value too.
  const text = value || "请选择";
  const style = value ? styles.chosen : styles.empty;
  const texts = title
    ? { title, rightText: text, rightTextStyle: style }
    : { title: text, titleStyle: style };
  // The computed texts come after the caller's props, so they win over a rightText or titleStyle
  // passed in.
  return <SettingItem {...props} {...texts} isShowSplitLine={isShowSplitLine} />;
}

const styles = ScaledStyleSheet.create({
  chosen: { fontSize: 14, color: globalColors.titleColor },
  empty: { fontSize: 14, color: globalColors.supportColor },
});
