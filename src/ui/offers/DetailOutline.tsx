import type { ComponentProps, ReactNode } from "react";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { column } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { FirstOutline } from "../states/FirstOutline";
import { DetailHead } from "./DetailHead";

interface Props extends Pick<ComponentProps<typeof DetailHead>, "shape" | "isUnderButtons"> {
  /** The outline of the head, for a page that begins with something else than a `DetailHead`. */
  head?: ReactNode;
}

/** The outline of a detail page, until its content comes. */
export function DetailOutline({ head, ...measures }: Props) {
  return (
    <FirstOutline>
      <View style={globalStyles.flex} accessible aria-busy aria-label="数据正在加载中">
        <View style={[globalStyles.flex, column]}>
          {head ?? (
            <DetailHead cover="" {...measures}>
              <OutlineLines />
            </DetailHead>
          )}
          <View style={styles.section} />
        </View>
        <View style={styles.bar} />
      </View>
    </FirstOutline>
  );
}

/** Grey lines in place of the head's texts. */
export const OutlineLines = () => (
  <View style={styles.lines}>
    {(["30%", "90%", "60%", "45%"] as const).map((width) => (
      <View key={width} style={[styles.line, { width }]} />
    ))}
  </View>
);

const styles = ScaledStyleSheet.create({
  lines: { gap: 14, padding: 15, backgroundColor: "#fff" },
  line: { height: 16, borderRadius: 4, backgroundColor: globalColors.backgroundColor },
  section: { flex: 1, marginTop: 10, backgroundColor: "#fff" },
  bar: { height: 56, backgroundColor: "#fff" },
});
