/*
 * Draws the coloured head of a group's page, with its counts, the button for joining or leaving,
 * and a line each for introduction and announcement. Unlike GroupButton it keeps no flag of its
 * own: what it shows comes from `detail`. After setMembership it therefore calls onUserAddChange,
 * and the button changes once the owner passes in a new detail.
 */
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import type { GroupDetailBean } from "../../../school/community/communityBeans";
import { Cover } from "../../../ui/cards/Cover";
import { GradientView } from "../../../ui/kit/GradientView";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { useErrand } from "../../../ui/kit/useErrand";
import { IsAddGroupEnum } from "../communityVocabulary";
import { HeaderLineBox } from "./HeaderLineBox";
import { setMembership } from "./setMembership";

interface Props {
  detail: GroupDetailBean;
  /** The learner has joined or left. */
  onUserAddChange: () => Promise<unknown>;
}

/**
 * Made once outside the component, so GradientView gets the same array at each render.
 */
const GROUND = [globalColors.mainColor1, globalColors.mainColor];

/** What a group is, and the way into it and out of it. */
export function GroupDetailHeader({ detail, onUserAddChange }: Props) {
  // Picks the filled style, and is also the membership that a press asks for: for an outsider it
  // is true, so setMembership joins.
  const isOut = detail.is_user_add === IsAddGroupEnum.No;
  const toggle = useErrand(async () => {
    // If this rejects, onUserAddChange isn't called and the old detail stays on show.
    await setMembership(detail.id, isOut);
    // Awaited, so that the errand isn't over before the owner has finished its own work on the
    // change.
    await onUserAddChange();
  });
  return (
    <GradientView colors={GROUND} angle={93}>
      <View style={[column, styles.head]}>
        <View style={styles.row}>
          <Cover url={detail.image} style={styles.cover} />
          <View style={globalStyles.flex}>
            <Text style={styles.name} numberOfLines={2} role="heading">
              {detail.name}
            </Text>
            <View style={styles.counts}>
              <Text style={styles.count}>{itn("post") + detail.post_num}</Text>
              <Text style={styles.count}>{itn("member") + detail.user_num}</Text>
            </View>
          </View>
          <Touchable style={[styles.button, isOut && styles.join]} onPress={toggle}>
            <Text style={[styles.buttonText, isOut && styles.joinText]}>
              {itn(detail.is_user_add === IsAddGroupEnum.YES ? "haveJoin" : "join")}
            </Text>
          </Touchable>
        </View>
        <HeaderLineBox lineType="introduction" content={detail.introduction} />
        <HeaderLineBox lineType="announcement" content={detail.announcement} />
      </View>
    </GradientView>
  );
}

/**
 * `join` is laid over `button`: it replaces the border colour and adds a white ground, so a
 * member's button is a mere outline.
 */
const styles = ScaledStyleSheet.create({
  head: { padding: 15 },
  row: { ...globalStyles.rowItemCenter, gap: 12, marginBottom: 15 },
  cover: { width: 62, height: 62 },
  name: { fontSize: 17, lineHeight: 23, fontWeight: "bold", color: "#fff" },
  counts: { flexDirection: "row", gap: 14, marginTop: 6 },
  count: { fontSize: 12, color: "#fff" },
  button: {
    ...globalStyles.center,
    width: 66,
    height: 28,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: globalColors.unEnableColor,
  },
  join: { borderColor: "#fff", backgroundColor: "#fff" },
  buttonText: { fontSize: 12, color: globalColors.unEnableColor },
  joinText: { color: globalColors.mainColor },
});
