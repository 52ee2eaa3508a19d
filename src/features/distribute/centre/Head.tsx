/*
 * Draws the top of the distribution centre: a picture with the user on it, and a bar with the
 * balance that overlaps its lower edge. The two take different beans, each undefined until the
 * load is done. Avatar, name and level appear only with the user, while the ways to the plan and
 * to the withdrawal are there from the start. The overlap rests on heights and a margin in
 * `styles` that belong together.
 */
import { StyleSheet, View } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type {
  DistributeCenterBean,
  DistributeUserBean,
} from "../../../school/distribute/distributeBeans";
import { DistributeApplyStatusEnum } from "../../../school/distribute/distributeVocabulary";
import { Avatar } from "../../../ui/kit/Avatar";
import { GradientView } from "../../../ui/kit/GradientView";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { Sum } from "../Sum";

interface UserProps {
  /** None until it has come. */
  user: DistributeUserBean | undefined;
  /** A `DistributeApplyStatusEnum`. */
  status: number | undefined;
}

/**
 * The boxes around the avatar and the texts are drawn even without a user. One has a fixed size
 * and the other takes the free width, so nothing moves when the user comes.
 */
export const UserView = ({ user, status }: UserProps) => (
  <View style={styles.head}>
    <Image picture="module_distribute_bg" style={StyleSheet.absoluteFill} />
    <View style={[column, styles.user]}>
      <View style={styles.avatar}>{user ? <Avatar url={user.avatar} size={52} /> : null}</View>
      <View style={styles.texts}>{user ? <Name {...{ user, status }} /> : null}</View>
      <Touchable style={styles.plan} onPress={() => routeTo("distributeRecruit")}>
        <Text style={styles.planText}>分销计划</Text>
        <Image picture="module_distribute_ic_right_arrow" style={styles.arrow} />
      </Touchable>
    </View>
  </View>
);

/**
 * Drawn only once there is a user, and the intersection takes undefined out of the type of `user`.
 * The mark beside the name appears for the status CLEAR alone; undefined or NaN shows none.
 */
const Name = ({ user, status }: UserProps & { user: DistributeUserBean }) => (
  <>
    <View style={globalStyles.rowItemCenter}>
      <Text style={styles.name} numberOfLines={1}>
        {user.nickname}
      </Text>
      {status === DistributeApplyStatusEnum.CLEAR ? (
        <Text style={styles.cleared}>已清退</Text>
      ) : null}
    </View>
    <Touchable style={styles.level} onPress={() => routeTo("distributeLevel")}>
      <Text style={styles.levelName} numberOfLines={1}>
        {user.level_name}
      </Text>
    </Touchable>
  </>
);

/**
 * The button leads to the withdrawal whatever the balance is, even before it has come.
 */
export const BalanceView = ({ center }: { center: DistributeCenterBean | undefined }) => (
  <View style={styles.balance}>
    <Text style={styles.label}>余额：</Text>
    <View style={globalStyles.flex}>
      <Sum price={center?.with_drawable} fontSize={18} />
    </View>
    <Touchable onPress={() => routeTo("distributeWithdraw")}>
      <GradientView colors={["#DB4F33", "#C93A20"]} angle={270} style={styles.button}>
        <Text style={styles.buttonText}>提现</Text>
      </GradientView>
    </Touchable>
  </View>
);

/**
 * The bar is 50 high and moved up by 25, so it covers the lowest 25 of the 116 of `head`. That
 * leaves 91, the height of `user`, which centres the row in the part that stays visible. Change
 * one of these and the others have to follow. In the line of the name only `name` may shrink, so a
 * long nickname is cut and the mark behind it stays whole.
 */
const styles = ScaledStyleSheet.create({
  head: { height: 116 },
  user: { ...globalStyles.rowItemCenter, height: 91, paddingLeft: 15 },
  avatar: { width: 52, height: 52, borderRadius: 26, backgroundColor: "rgba(255, 255, 255, 0.3)" },
  texts: { flex: 1, gap: 5, marginLeft: 12 },
  name: { flexShrink: 1, fontSize: 18, lineHeight: 25, fontWeight: "bold", color: "#fff" },
  cleared: { flexShrink: 0, marginLeft: 6, fontSize: 12, color: "rgba(255, 255, 255, 0.9)" },
  level: {
    alignSelf: "flex-start",
    maxWidth: "100%",
    height: 18,
    justifyContent: "center",
    paddingHorizontal: 8,
    borderRadius: 9,
    backgroundColor: "#fff",
  },
  levelName: { fontSize: 11, color: globalColors.mainTextColor },
  plan: { ...globalStyles.rowItemCenter, paddingVertical: 12, paddingHorizontal: 15 },
  planText: { fontSize: 13, color: "#fff" },
  arrow: { width: 5, height: 9, marginLeft: 5 },
  balance: {
    ...globalStyles.rowItemCenter,
    alignSelf: "center",
    width: "100%",
    height: 50,
    marginTop: -25,
    paddingLeft: 20,
    paddingRight: 10,
    borderRadius: 25,
    backgroundColor: "#fff",
    boxShadow: "0 2px 8px rgba(0, 0, 0, 0.06)",
  },
  label: { fontSize: 14, color: globalColors.contentColor },
  button: { ...globalStyles.center, width: 64, height: 30, borderRadius: 15 },
  buttonText: { fontSize: 14, fontWeight: "bold", color: "#fff" },
});
