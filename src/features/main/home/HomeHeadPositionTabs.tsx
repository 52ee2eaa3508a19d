/*
 * Draws the strip of tabs and moves it so that the chosen one can be seen. The id of the section
 * in view comes from the parent, and the last id that has a tab is kept as state. A press is only
 * reported to the parent; the mark moves once the new id comes back as a prop.
 */
import { useEffect, useRef, useState } from "react";
import { ScrollView, type ScrollViewInstance, View, type ViewInstance } from "react-native";
import type { Id } from "../../../core/beans";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { HomeFloorBean } from "../../../school/main/mainBeans";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { useMouseScroll } from "../../../ui/kit/useMouseScroll";
import { headColor, headIcon } from "./headLook";

interface Props {
  tabs: readonly HomeFloorBean[];
  /** The section in view. While that has no tab, the last one stays chosen. */
  id: Id;
  onTabPress: (id: Id) => void;
  isLight: boolean;
}

/** A tab for each floor, in a strip that follows the chosen one. */
export function HomeHeadPositionTabs({ tabs, id, onTabPress, isLight }: Props) {
  // The first id is taken even if it has no tab. Then the index is -1 and no tab is marked until
  // an id with a tab arrives.
  const [chosen, setChosen] = useState(id);
  const indexOf = (wanted: Id) => tabs.findIndex((floor) => floor.channel_info.id === wanted);
  // Setting state while drawing makes React draw again at once, and it ends there, since chosen
  // then equals id. With tabs for 1 and 3, the ids 1, 2, 3 mark 1, 1, 3.
  if (id !== chosen && indexOf(id) !== -1) setChosen(id);
  const index = indexOf(chosen);

  const strip = useRef<ScrollViewInstance>(null);
  const row = useRef<ViewInstance>(null);
  // One array for the component's whole life, filled by place through the ref callbacks below.
  // React calls these with null when a tab goes, so a place can be empty.
  const views = useRef<(ViewInstance | null)[]>([]).current;
  useMouseScroll(strip);
  useEffect(() => {
    // One tab stays visible before the chosen one, so that the learner sees that there are more.
    const first = views[Math.max(index - 1, 0)];
    if (index === -1 || !first || !row.current) return;
    // Measured against the row, so the strip's present offset doesn't matter. The first tab begins
    // after the padding of 8 and leads to 0; one at 150 leads to 142.
    first.measureLayout(row.current, (x) =>
      strip.current?.scrollTo({ x: x - styles.tabs.paddingHorizontal, animated: true }),
    );
  }, [index, views]);

  return (
    <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
      <View ref={row} style={styles.tabs} role="tablist">
        {tabs.map(({ channel_info: { id, name } }, position) => (
          <Touchable
            key={id}
            ref={(view) => {
              views[position] = view;
            }}
            role="tab"
            aria-selected={position === index}
            activeOpacity={0.8}
            style={styles.tab}
            onPress={() => onTabPress(id)}
          >
            <Text
              style={[
                styles.name,
                position === index && styles.chosen,
                { color: headColor(isLight) },
              ]}
            >
              {name}
            </Text>
            {position === index ? (
              <Image picture={headIcon("select", isLight)} style={styles.underline} />
            ) : null}
          </Touchable>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * Padding, line and underline make 6 + 24 + 12 = 42, which fits into the 43 of the strip. The
 * chosen name is larger but keeps the line height, so the mark doesn't shift it down.
 */
const styles = ScaledStyleSheet.create({
  strip: { flexGrow: 0, height: 43 },
  tabs: { flexDirection: "row", paddingHorizontal: 8 },
  tab: { height: 43, paddingTop: 6, paddingHorizontal: 10, alignItems: "center" },
  name: { fontSize: 16, lineHeight: 24 },
  chosen: { fontSize: 18, fontWeight: "600" },
  underline: { width: 36, height: 12 },
});
