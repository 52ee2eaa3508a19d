/*
 * Draws the state of one loaded group from the values that its caller passes in, and keeps no
 * state of its own. The rules in groupStatus pick the heading, the free seat and the texts of up
 * to two buttons; groupActions turns the same group into one handler for each text. The text of a
 * button is therefore also the key by which its handler is found.
 */
import { View } from "react-native";
import { countDownTimeFormat } from "../../../core/dates/ranges";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { GroupJoinStatus } from "../../../school/group/groupVocabulary";
import { requireSignIn } from "../../../school/session/requireSignIn";
import { TimeLeft } from "../../../ui/form/TimeLeft";
import { GroupMember } from "../../../ui/group/GroupMember";
import { Backdrop } from "../../../ui/kit/Backdrop";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { BarButton } from "../../../ui/page/FooterButton";
import { groupActions, type ShownGroup } from "./groupActions";
import { groupStatusText, leftAction, rightAction, showOther } from "./groupStatus";

/** How far the group is, who is in it, and what can be done. */
export function GroupCard(shown: ShownGroup) {
  const { group, groupId, isInvited } = shown;
  // Both may be "", which stands for no button. The checks `left ?` and `right ?` below hide the
  // button and also rule "" out of the type, as `run` has no entry for it.
  const left = leftAction(group, isInvited);
  const right = rightAction(group, isInvited);
  // Building the handlers does nothing yet; they run on a press. The right one runs only if
  // `requireSignIn()` returns something truthy, while the left one, which opens an order or the
  // page of the item, runs without that check.
  const run = groupActions(shown);
  // Unless both hold, `TimeLeft` isn't mounted at all and the line takes no room.
  const isCounting =
    group.group_status === GroupJoinStatus.WAIT && group.spell_group_end_time !== 0;
  // The first entry of `group_users` is marked as the leader by its place alone, so the list must
  // not be sorted or filtered before it is drawn. `uid` is the key of each seat and has to be
  // unique within the group.
  return (
    <Backdrop picture="module_group_detail_bg" style={styles.card}>
      <View style={globalStyles.rowCenter}>
        <Image picture="module_group_detail_title_left" style={styles.star} />
        <Text style={styles.status} role="heading">
          {groupStatusText(group, isInvited)}
        </Text>
        <Image picture="module_group_detail_title_right" style={styles.star} />
      </View>
      {isCounting ? (
        <TimeLeft endTime={group.end_time}>
          {(seconds) => (
            <Text style={styles.time}>
              {seconds > 0 ? `拼团剩余时间${countDownTimeFormat(seconds)}` : ""}
            </Text>
          )}
        </TimeLeft>
      ) : null}
      <View style={styles.members}>
        {group.group_users.map(({ uid, avatar }, index) => (
          <GroupMember key={uid} avatar={avatar} isLeader={index === 0} size={52} />
        ))}
        {showOther(group) ? (
          <Image picture="module_group_default_spell" style={styles.free} alt="待加入" />
        ) : null}
      </View>
      <Touchable style={styles.more} onPress={() => routeTo("groupUser", { id: groupId })}>
        <Text style={styles.moreText}>查看全部团员</Text>
        <Image picture="module_common_ic_arrow_right" style={styles.arrow} />
      </Touchable>
      <View style={styles.buttons}>
        {left ? (
          <BarButton type="ghost" onPress={run[left]}>
            {left}
          </BarButton>
        ) : null}
        {right ? (
          <BarButton type="primary" onPress={() => requireSignIn() && run[right]()}>
            {right}
          </BarButton>
        ) : null}
      </View>
    </Backdrop>
  );
}

/**
 * `free` is 52 by 52 to match the `size` given to each `GroupMember`; change them together, or the
 * free seat stands out of the row.
 */
const styles = ScaledStyleSheet.create({
  card: {
    marginTop: 10,
    paddingVertical: 24,
    paddingHorizontal: 15,
    borderRadius: 12,
    overflow: "hidden",
    backgroundColor: "#fff",
  },
  star: { width: 24, height: 12 },
  status: {
    flexShrink: 1,
    marginHorizontal: 4,
    textAlign: "center",
    fontSize: 15,
    lineHeight: 24,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  // Keeps its height before the first tick and after the last.
  time: {
    height: 20,
    marginTop: 6,
    textAlign: "center",
    fontSize: 13,
    lineHeight: 20,
    color: globalColors.mainTextColor,
    fontVariant: ["tabular-nums"],
  },
  members: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    gap: 16,
    marginTop: 20,
  },
  free: { width: 52, height: 52 },
  more: { ...globalStyles.rowCenter, marginTop: 12, paddingVertical: 10 },
  moreText: { fontSize: 13, color: globalColors.quietColor },
  arrow: { width: 5, height: 9.29, marginLeft: 6 },
  buttons: { flexDirection: "row", gap: 12, marginTop: 12 },
});
