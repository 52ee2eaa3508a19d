/*
 * Draws the tab bar and turns presses into navigation. The navigator supplies the routes and the
 * open index, the main screen the texts, icons and style. These two lists are matched by index, so
 * they must have the same order and length. A press either opens a link outside the navigator or
 * emits tabPress and then navigates; the new state comes back as props and moves the highlight.
 */
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { openLink } from "../../core/host/openLink";
import { isWeb } from "../../core/platform/platform";
import { globalColors, readable } from "../../core/style/colors";
import { column } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { TabBarStyleEnum } from "../../school/main/mainVocabulary";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import type { TabBarProps } from "./TabNavigator";

export interface MyTabBean {
  /** What the school has entered for the tab: an address key, or an outside address. */
  route: string;
  text: string;
  icon: string;
  iconChecked: string;
}

interface Props extends TabBarProps {
  tabStyle: TabBarStyleEnum;
  tabList: MyTabBean[];
}

/** Large icons stand without a label. */
const isBig = (style: TabBarStyleEnum, isOpen: boolean) =>
  ({
    [TabBarStyleEnum.ONE]: false,
    [TabBarStyleEnum.TWO]: true,
    [TabBarStyleEnum.THREE]: isOpen,
    [TabBarStyleEnum.FOUR]: !isOpen,
  })[style];

export function MyTabBar({ state, navigation, tabStyle, tabList }: Props) {
  const { bottom } = useSafeAreaInsets();

  // Tells links from screens by the route's name, not by the address in tabList. An index without
  // a route is ignored.
  const press = (index: number) => {
    const route = state.routes[index];
    if (!route) return;
    // A link leaves the navigator's state untouched, so the tab that was open stays marked.
    if (route.name.startsWith("url")) {
      openLink(tabList[index]?.route ?? "");
      return;
    }
    // Emitted for the open tab too, so its screen can answer a repeated press. Navigation follows
    // only for another tab, and only if no listener has prevented it.
    const event = navigation.emit({ type: "tabPress", target: route.key, canPreventDefault: true });
    if (index !== state.index && !event.defaultPrevented) navigation.navigate(route.name);
  };

  return (
    <View style={styles.bar}>
      <View style={[column, styles.tabs]} role="tablist">
        {tabList.map(({ text, icon, iconChecked }, index) => {
          const isOpen = index === state.index;
          // With style THREE and index 1 open, tab 1 gets the big icon without a label, while the
          // others keep a small icon and their text. FOUR turns this round.
          const isIconBig = isBig(tabStyle, isOpen);
          return (
            <Touchable
              key={state.routes[index]?.key}
              role="tab"
              label={text}
              aria-selected={isOpen}
              activeOpacity={1}
              style={styles.tab}
              onPress={() => press(index)}
            >
              <View style={styles.content}>
                {/* Both are there from the start. Otherwise the place would be empty until the other one has come. */}
                <View style={isIconBig ? styles.bigIcon : styles.icon}>
                  <Image
                    url={icon}
                    style={[styles.picture, isOpen && styles.hidden]}
                    resizeMode="contain"
                  />
                  <Image
                    url={iconChecked}
                    style={[styles.picture, !isOpen && styles.hidden]}
                    resizeMode="contain"
                  />
                </View>
                {isIconBig ? null : (
                  <Text style={[styles.label, isOpen && styles.openLabel]} numberOfLines={1}>
                    {text}
                  </Text>
                )}
              </View>
              {isWeb() ? null : <View style={{ height: bottom }} />}
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The small icon with its margin and the label fill the content exactly: 4 + 25 + 20 = 49. Change
 * one and the others must follow. Both pictures are positioned absolutely, so they lie on top of
 * each other and the box around them must set the size.
 */
const styles = ScaledStyleSheet.create({
  bar: { backgroundColor: "#fff", boxShadow: "0 -1px 0 #f2f2f2" },
  tabs: { flexDirection: "row" },
  tab: { flex: 1 },
  content: { height: 49, alignItems: "center", justifyContent: "center" },
  icon: { width: 25, height: 25, marginTop: 4 },
  bigIcon: { width: 36, height: 36 },
  picture: { position: "absolute", width: "100%", height: "100%" },
  hidden: { opacity: 0 },
  label: { fontSize: 12, lineHeight: 20, color: readable("#b6b4be", globalColors.quietColor) },
  openLabel: { color: "#000" },
});
