/*
 * Loads the home page's floors on mount and draws some of them several times, once for each style
 * number, so that the variants stand on one page. Every render builds restyled copies from the
 * floors in state, turns them into rows with convertIndexData and draws a HomeCard for each row.
 */
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { convertIndexData } from "../src/features/main/home/convertIndexData";
import { HomeCard } from "../src/features/main/home/HomeCard";
import { MainApi } from "../src/school/main/MainApi";
import type { HomeFloorBean } from "../src/school/main/mainBeans";
import type { Family } from "./frame/shelves";

/** The floors of the demo school's home page that can be drawn in several ways, in each of them. */
function FloorStyles() {
  const [floors, setFloors] = useState<HomeFloorBean[]>([]);
  useEffect(() => {
    void MainApi.getAppIndex().then(setFloors);
  }, []);

  // Copies the floor and its channel_info, so the loaded data stays unchanged while several styles
  // are made from it. A floor not found, as before loading ends, gives an empty array, which
  // flatMap drops. The style number is added to the name to tell the copies apart.
  const inStyle = (type: number, style_type: number) => {
    const floor = floors.find(({ channel_info }) => channel_info.type === type);
    if (!floor) return [];
    const name = `${floor.channel_info.name} ${style_type}`;
    return { ...floor, channel_info: { ...floor.channel_info, name, style_type } };
  };
  const rows = convertIndexData([
    ...[1, 2, 3].flatMap((style) => inStyle(1, style)),
    ...[1, 2].flatMap((style) => inStyle(5, style)),
    ...[1, 2].flatMap((style) => inStyle(10, style)),
  ]);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {rows.map((row) => (
        <View key={row.index}>
          <HomeCard row={row} isBeside={false} isAlone={false} />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { paddingHorizontal: 12 } });

export default { FloorStyles } satisfies Family;
