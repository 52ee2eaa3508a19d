/*
 * Draws a row of equally wide tabs and underlines the selected one. The page passes in the section
 * in view as `index`, and a press goes back to it through `onTabPress`, so that the page can move
 * to that section. The selection is also kept here, which lets the mark follow a press without
 * waiting for the page.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { isWeb } from "../../core/platform/platform";
import { globalColors, globalStyles } from "../../core/style/colors";
import { column } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { useStateFrom } from "../kit/useStateFrom";
import { TAB_HEIGHT } from "./PositionStore";

interface Props {
  /**
   * The titles serve as React keys, so no two may be equal. The trial badge is also found by
   * title, so renaming the outline's tab means changing that comparison too.
   */
  tabs: string[];
  /** The section in view. */
  index: number;
  onTabPress: (index: number) => void;
  /** Marks the outline of a course that may be tried. */
  isAudition?: boolean;
  /**
   * Has an effect in the native apps only; on the web the strip is fully opaque whatever is
   * passed.
   */
  opacity?: number;
  /** Drawn inside every tab. */
  renderTabOther?: () => ReactNode;
}

/** The tabs of a detail page's sections, which stick to its top. */
export function HeadPositionTabs({
  tabs,
  index,
  onTabPress,
  isAudition = false,
  opacity = 1,
  renderTabOther,
}: Props) {
  const [selected, setSelected] = useStateFrom(index);
  // There is no check for the tab already selected: pressing it again calls `onTabPress` again.
  const press = (pressed: number) => {
    setSelected(pressed);
    onTabPress(pressed);
  };
  // The height is set here from the constant of `PositionStore` and not in the styles below, so
  // that the strip and the code sharing that constant agree.
  return (
    <View style={[styles.strip, { height: TAB_HEIGHT, opacity: isWeb() ? 1 : opacity }]}>
      <View role="tablist" style={[column, styles.tabs]}>
        {tabs.map((title, position) => (
          <Touchable
            key={title}
            role="tab"
            aria-selected={position === selected}
            style={styles.tab}
            onPress={() => press(position)}
          >
            <Text style={[styles.title, position === selected && styles.selected]}>{title}</Text>
            {position === selected ? <View style={styles.underline} /> : null}
            {isAudition && title === "课程大纲" ? (
              <Image picture="module_course_chapter_test" style={styles.badge} alt="试听" />
            ) : null}
            {renderTabOther?.()}
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * The badge starts 32 to the right of the tab's centre. A title of four characters at size 15 is
 * about 60 wide and reaches 30 from the centre, so the badge just clears it. A longer title or a
 * larger font needs a larger margin.
 */
const styles = ScaledStyleSheet.create({
  strip: { zIndex: 99, backgroundColor: "#fff" },
  tabs: { flex: 1, flexDirection: "row" },
  tab: { ...globalStyles.center, flex: 1 },
  title: { fontSize: 15, color: globalColors.quietColor },
  selected: { color: globalColors.mainColor },
  underline: {
    position: "absolute",
    bottom: 0,
    width: 60,
    height: 2,
    backgroundColor: globalColors.mainColor,
  },
  badge: { position: "absolute", top: 5, left: "50%", marginLeft: 32, width: 28, height: 14 },
});
