/*
 * Starts with no tabs and hands Tabs three of them after a second, which tries a row of tabs that
 * is empty at first.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Tabs } from "../../ui/kit/Tabs";

/**
 * The titles are all alike, so only the keys tell the tabs apart.
 */
const LATE = [1, 2, 3].map((key) => ({ title: "测试", key: String(key) }));

/** Tabs that come a second later than their screen. */
export default function TabsScreen() {
  const [tabs, setTabs] = useState<typeof LATE>([]);
  useEffect(() => {
    const timer = setTimeout(() => setTabs(LATE), 1000);
    // Leaving within the second cancels the change.
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.page}>
      <Tabs tabs={tabs} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: "red" } });
