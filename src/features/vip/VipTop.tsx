/*
 * Draws the dark band at the head of the membership page. VipTop chooses between a visitor, whose
 * press asks for a sign-in, and the learner with avatar, name and badge. Below the name,
 * Membership tells the state of the membership. It all comes from globalStore, and the observers
 * redraw when a sign-in or a late answer changes it.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { schoolTime } from "../../core/dates/format";
import { globalStyles } from "../../core/style/colors";
import { column } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { globalStore } from "../../school/globalStore";
import { requireSignIn } from "../../school/session/requireSignIn";
import { Avatar } from "../../ui/kit/Avatar";
import { GradientView } from "../../ui/kit/GradientView";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { gold } from "./gold";
import { VipIcon } from "./VipIcon";

/** The learner, and until when they are a member, if they are one. */
export const VipTop = observer(function VipTop() {
  return (
    <GradientView colors={[gold.night, gold.dusk]} angle={300}>
      <View style={[column, styles.band]}>
        <Image picture="module_vip_crown" style={styles.crown} />
        {globalStore.accountStore.isLogin ? <Learner /> : <Visitor />}
      </View>
    </GradientView>
  );
});

/**
 * The picture's 58 equals the learner's avatar of 54 plus the ring's border of 2 on either side,
 * so the texts don't shift on signing in.
 */
const Visitor = () => (
  <Touchable style={styles.person} onPress={requireSignIn}>
    <Image picture="module_vip_ic_avatar" style={styles.avatar} />
    <View style={styles.texts}>
      <Text style={styles.name}>登录/注册</Text>
      <Text style={styles.line}>登录后查看</Text>
    </View>
  </Touchable>
);

const Learner = observer(function Learner() {
  // An undefined vipInfo means that the school hasn't answered yet, not that there is no
  // membership. Until then there is no badge, and a line with a single space holds the height, so
  // a member is never briefly called a non-member.
  const { userInfo, vipInfo } = globalStore.learner;
  const { avatar, nickname } = userInfo;
  return (
    <View style={styles.person}>
      <View style={styles.ring}>
        <Avatar url={avatar} size={54} />
      </View>
      <View style={styles.texts}>
        <View style={globalStyles.rowItemCenter}>
          <Text style={styles.name} numberOfLines={1}>
            {nickname}
          </Text>
          {vipInfo ? <VipIcon /> : null}
        </View>
        {vipInfo ? <Membership /> : <Text style={styles.line}> </Text>}
      </View>
    </View>
  );
});

const Membership = observer(function Membership() {
  const { vipInfo } = globalStore.learner;
  // A record without a vip_id is the school's answer for somebody who never had a membership. One
  // that has expired keeps its id and goes on below.
  if (!vipInfo?.vip_id)
    return <Text style={styles.line}>暂未开通，快去开通会员享受会员特权吧～</Text>;
  // The level's name stays after the end; just the date gives way to 已过期.
  return (
    <View style={styles.state}>
      <Text style={[styles.line, styles.level]} numberOfLines={1}>
        {vipInfo.name}
      </Text>
      <Text style={styles.line}>
        {vipInfo.isRunning()
          ? `有效期至${schoolTime(vipInfo.end_at, "yyyy/MM/dd hh:mm:ss")}`
          : "已过期"}
      </Text>
    </View>
  );
});

/**
 * The band's hidden overflow cuts off the crown, which sticks out 8 above it. The name may shrink,
 * so a long nickname is shortened and leaves room for the badge.
 */
const styles = ScaledStyleSheet.create({
  // The white sheet below covers its foot.
  band: { paddingTop: 24, paddingBottom: 40, paddingHorizontal: 15, overflow: "hidden" },
  crown: {
    position: "absolute",
    top: -8,
    right: 12,
    width: 108,
    height: 108,
    opacity: 0.1,
    transform: [{ rotate: "14deg" }],
  },
  person: globalStyles.rowItemCenter,
  ring: { borderRadius: 29, borderWidth: 2, borderColor: gold.light },
  avatar: { width: 58, height: 58, borderRadius: 29 },
  texts: { flex: 1, gap: 6, marginLeft: 12 },
  name: {
    flexShrink: 1,
    marginRight: 6,
    fontSize: 18,
    lineHeight: 26,
    fontWeight: "bold",
    color: gold.pale,
  },
  state: { flexDirection: "row", flexWrap: "wrap", columnGap: 8 },
  line: { fontSize: 12, lineHeight: 18, color: gold.light },
  level: { fontWeight: "bold" },
});
