/*
 * Draws the heading of one floor of the home page: a grey strip, then a row with icon, name and
 * subheading, and an arrow that leads to more. Icon, subheading and arrow appear only if the
 * channel asks for them. The floor's type and style decide whether the row is a white box or lies
 * plainly on the grey.
 */
import { View } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { YesOrNoEnum } from "../../../school/common/constants";
import type { ChannelInfoBean } from "../../../school/main/mainBeans";
import { RouterTypeEnum as Type } from "../../../school/main/mainVocabulary";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { openMore } from "./homeLinks";

/** The title of a floor. */
export function ChannelView({ channel, isTop }: { channel: ChannelInfoBean; isTop: boolean }) {
  // A LESSON floor with style_type 2, or with none, is plain; with 1 it is white. Floors of other
  // types stay white whatever their style_type.
  const type = channel.type;
  // The cards of these floors may lie on the grey page instead of a white box, and so does their title.
  const isPlain = (type === Type.OPEN_COURSE || type === Type.LESSON) && channel.style_type !== 1;
  // Later styles win, so the order in the array matters: plain takes away the left padding and the
  // white, and first then removes the top padding of 15. That last step applies only to a plain
  // title at the top.
  return (
    <>
      <View style={styles.bar} />
      <View style={[styles.box, isPlain && styles.plain, isPlain && isTop && styles.first]}>
        <View style={styles.texts}>
          {channel.icon ? <Image url={channel.icon} style={styles.icon} /> : null}
          <Text style={styles.name} role="heading" numberOfLines={1}>
            {channel.name}
          </Text>
          {channel.subheading ? (
            <>
              <Text style={styles.divider}>|</Text>
              <Text style={styles.subheading} numberOfLines={1}>
                {channel.subheading}
              </Text>
            </>
          ) : null}
        </View>
        {channel.show_more === YesOrNoEnum.YES ? (
          <Touchable
            style={styles.more}
            label={`更多${channel.name}`}
            onPress={() => openMore(channel)}
          >
            <Image picture="module_main_go" style={styles.arrow} />
          </Touchable>
        ) : null}
      </View>
    </>
  );
}

/**
 * The icon is positioned absolutely, so it takes no room and the name begins at the same place
 * with or without it. In a narrow row the subheading is cut short first, since the name doesn't
 * shrink. The padding of more enlarges the small arrow's touch area to 26.5 by 31.
 */
const styles = ScaledStyleSheet.create({
  bar: { height: 12, backgroundColor: globalColors.backgroundColor },
  box: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingTop: 15,
    paddingLeft: 18,
    paddingRight: 8,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: "#fff",
  },
  first: { paddingTop: 0 },
  // Begins at the left edge of its cards.
  plain: { paddingLeft: 0, backgroundColor: globalColors.backgroundColor },
  texts: { flexShrink: 1, flexDirection: "row", alignItems: "center" },
  icon: { position: "absolute", left: -8, top: -4, width: 27, height: 27 },
  name: { flexShrink: 0, fontSize: 18, fontWeight: "bold", color: globalColors.titleColor },
  divider: { marginHorizontal: 8, fontSize: 12, color: "#d8d8d8" },
  subheading: { flexShrink: 1, fontSize: 12, color: globalColors.quietColor },
  more: { padding: 10 },
  arrow: { width: 6.5, height: 11 },
});
