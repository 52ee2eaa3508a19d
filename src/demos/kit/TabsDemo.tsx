/*
 * Draws three tabs, each with a scrolling list of its own. Tabs gets the titles through its tabs
 * and one child for each of them, both made from TABS, so the two keep the same number and order.
 */
import { ScrollView, View } from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Tabs } from "../../ui/kit/Tabs";
import { Text } from "../../ui/kit/Text";

/**
 * The titles are also the keys of the lists, so they must differ.
 */
const TABS = ["1st", "2nd Tab", "3rd Tab12"].map((title) => ({ title }));
/**
 * Shown twice over, which gives six rows in a list.
 */
const NAMES = ["First Item", "Second Item", "Third Item"];

/** Tabs with a list below each. */
export default function TabsDemo() {
  return (
    <View style={styles.page}>
      <Tabs tabs={TABS}>
        {TABS.map(({ title }) => (
          <ScrollView key={title}>
            {[...NAMES, ...NAMES].map((name, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: each name stands there twice
              <View key={index} style={styles.item}>
                <Text style={styles.title}>{name}</Text>
              </View>
            ))}
          </ScrollView>
        ))}
      </Tabs>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  page: { flex: 1, marginTop: 80 },
  item: { padding: 20, marginVertical: 8, marginHorizontal: 16, backgroundColor: "#f9c2ff" },
  title: { fontSize: 32 },
});
