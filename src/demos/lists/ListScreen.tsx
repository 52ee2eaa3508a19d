/*
 * Fetches the four sections after a second and draws each as one row with its title, above a band
 * of two blocks and a text. No section header is passed, and the dishes inside a section aren't
 * drawn.
 */
import { View } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../../ui/kit/Text";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { Row } from "./Row";
import { later, SECTIONS } from "./samples";

/** The same sections as plain rows, above a band of blocks. */
export default function ListScreen() {
  return (
    <View style={globalStyles.flex}>
      <RefreshListView
        onFetch={() => later(1000, SECTIONS)}
        renderItem={({ item }) => <Row text={item.title} />}
      />
      <View style={styles.band}>
        <View style={styles.blue} />
        <View style={styles.red} />
        <Text>Hello World!</Text>
      </View>
    </View>
  );
}

/**
 * blue and red share the width that the text leaves in the band as 3 to 5.
 */
const styles = ScaledStyleSheet.create({
  band: { flexDirection: "row", height: 100, padding: 20 },
  blue: { flex: 0.3, backgroundColor: "blue" },
  red: { flex: 0.5, backgroundColor: "red" },
});
