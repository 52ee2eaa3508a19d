/*
 * Draws a centred placeholder page with a title and a fixed hint, using nothing of the route but
 * its name, which also serves as the `testID`.
 */
import { View } from "react-native";
import { RouteTable, type ScreenProps } from "../../core/router/routeTable";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";

/** Stands in for a screen that isn't built yet. */
export function NotBuiltScreen({ route }: ScreenProps) {
  // A route without an entry or title shows its own name. An empty title would stay empty, since
  // `??` replaces only null and undefined.
  const title = RouteTable[route.name]?.title ?? route.name;
  return (
    <View style={[globalStyles.flex, globalStyles.center, styles.page]} testID={route.name}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.hint}>页面正在建设中，敬请期待</Text>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  page: { backgroundColor: globalColors.backgroundColor },
  title: { fontSize: 20, fontWeight: "600", color: globalColors.titleColor },
  hint: { marginTop: 12, fontSize: 14, color: globalColors.supportColor },
});
