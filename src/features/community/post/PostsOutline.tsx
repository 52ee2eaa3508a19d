import type { ReactNode } from "react";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";

interface Props {
  /** As high as what will stand above the posts. */
  top?: ReactNode;
  /** How many posts fit below `top`. */
  count?: number;
}

/** Grey shapes in the place of posts until they come. */
export const PostsOutline = ({ top, count = 3 }: Props) => (
  <View style={styles.page} accessible aria-busy aria-label="数据正在加载中">
    {top}
    <View style={column}>
      {Array.from({ length: count }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
        <View key={index} style={styles.card}>
          <View style={styles.head}>
            <View style={styles.avatar} />
            <View style={[styles.line, styles.name]} />
          </View>
          <View style={styles.line} />
          <View style={styles.line} />
          <View style={[styles.line, styles.last]} />
        </View>
      ))}
    </View>
  </View>
);

const styles = ScaledStyleSheet.create({
  page: { flex: 1, overflow: "hidden" },
  card: {
    gap: 12,
    marginVertical: 6,
    marginHorizontal: 11,
    padding: 16,
    borderRadius: 8,
    backgroundColor: "#fff",
  },
  head: { ...globalStyles.rowItemCenter, gap: 10 },
  avatar: {
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: globalColors.backgroundColor,
  },
  line: { height: 16, borderRadius: 4, backgroundColor: globalColors.backgroundColor },
  name: { width: 90 },
  last: { width: "60%" },
});
