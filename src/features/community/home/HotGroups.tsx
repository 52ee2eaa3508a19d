/*
 * Draws a heading that leads to the page of all groups, and below it a strip of tiles that scrolls
 * sideways. A tile works like the card of GroupItem: CardGround opens the group, picture and name
 * let touches through, and GroupButton joins or leaves. No updateList is passed, so after a press
 * the button changes its own flag and nothing here is loaded again. Without groups only the
 * heading is left.
 */
import { useRef } from "react";
import { ScrollView, type ScrollViewInstance, View } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { GroupItemBean } from "../../../school/community/communityBeans";
import { CardGround } from "../../../ui/cards/CardGround";
import { Cover } from "../../../ui/cards/Cover";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { useMouseScroll } from "../../../ui/kit/useMouseScroll";
import { GroupButton } from "../groups/GroupButton";
import { openGroup } from "../groups/GroupItem";

/** The liveliest groups, and the way to all of them. */
export function HotGroups({ groups }: { groups: readonly GroupItemBean[] }) {
  // Shared by the ScrollView and useMouseScroll. It is null as long as there are no groups, since
  // the ScrollView isn't rendered then.
  const strip = useRef<ScrollViewInstance>(null);
  // Stands before the check for groups, as React needs the same hooks at each render.
  useMouseScroll(strip);
  return (
    <View style={column}>
      <Touchable style={styles.head} onPress={() => routeTo("communityGroup")}>
        <Text style={styles.title}>热门圈子</Text>
        <Text style={styles.more}>更多</Text>
        <Image picture="module_community_icon_fourm_right_arrow" style={styles.arrow} />
      </Touchable>
      {groups.length > 0 ? (
        <ScrollView
          ref={strip}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.groups}
        >
          {groups.map((group) => (
            <View key={group.id} style={styles.tile}>
              <CardGround label={group.name} onPress={() => openGroup(group)} />
              <View style={styles.group} pointerEvents="none">
                <Cover url={group.image} style={styles.cover} />
                <Text style={styles.name} numberOfLines={1}>
                  {group.name}
                </Text>
              </View>
              <GroupButton group={group} />
            </View>
          ))}
        </ScrollView>
      ) : null}
    </View>
  );
}

/**
 * The padding at the sides of `groups` belongs to the content that scrolls, so tiles move right up
 * to the edge of the strip. In a tile 14 on both sides leave 116 - 28 = 88 for the name, and a
 * longer one is cut.
 */
const styles = ScaledStyleSheet.create({
  head: { ...globalStyles.rowItemCenter, height: 40, paddingHorizontal: 11 },
  title: { flex: 1, fontSize: 16, fontWeight: "bold", color: globalColors.titleColor },
  more: { fontSize: 13, color: globalColors.quietColor },
  arrow: { width: 7, height: 12, marginLeft: 5 },
  // On phones the boards below are white, like the cards, and would seem to belong to them without a distance.
  groups: { gap: 12, paddingHorizontal: 11, paddingBottom: 12, web: { paddingBottom: 0 } },
  tile: {
    alignItems: "center",
    justifyContent: "space-between",
    width: 116,
    height: 147,
    padding: 14,
  },
  group: { alignItems: "center", width: "100%" },
  cover: { width: 49, height: 49 },
  name: { maxWidth: "100%", marginTop: 8, fontSize: 13, color: globalColors.titleColor },
});
