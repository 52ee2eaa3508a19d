/*
 * Explains a group buy in three numbered steps joined by dashed lines, under a title that leads to
 * the full introduction. It takes only `isShowGroup` from the group context and draws nothing
 * without an offer. The steps themselves are fixed texts, numbered by their place in the list.
 */
import { useContext } from "react";
import { View } from "react-native";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";
import { RightArrowContainer } from "../page/RightArrowContainer";
import { GroupContextContext } from "./GroupContext";

/**
 * Each text is also its step's React key, so no two may be alike. The line break inside keeps each
 * at two short lines, as three share the width.
 */
const STEPS = ["选择商品\n开团/参团", "付款成功\n邀请好友", "人满成团\n失败退款"];

/** How a group buy goes. */
export function GroupTheWay() {
  if (!useContext(GroupContextContext).isShowGroup) return null;
  return (
    <View style={styles.block}>
      <RightArrowContainer onPress={() => routeTo("groupIntroduce")}>
        <Text style={styles.title}>拼团玩法</Text>
      </RightArrowContainer>
      <View style={styles.steps}>
        {STEPS.map((step, index) => (
          <View key={step} style={styles.step}>
            {index > 0 ? <View style={styles.line} /> : null}
            <Text style={styles.number}>{index + 1}</Text>
            <Text style={styles.text}>{step}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The steps are equally wide, which the dashed line relies on: in a step 100 wide it runs from -50
 * to 50, from the middle of the step before to the middle of this one. Its `top` of 9 is half the
 * circle's 18, so a new circle size needs a new `top`, radius and line height.
 */
const styles = ScaledStyleSheet.create({
  block: { marginTop: 10, padding: 15, backgroundColor: "#fff" },
  title: { fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  steps: { flexDirection: "row", marginTop: 18 },
  step: { flex: 1, alignItems: "center" },
  // From the circle before to this one. Without a height, an iPhone would mix the dashes of two sides.
  line: {
    position: "absolute",
    top: 9,
    left: "-50%",
    width: "100%",
    height: 5,
    borderTopWidth: 1,
    borderStyle: "dashed",
    borderColor: globalColors.mainColorPale,
  },
  number: {
    ...globalStyles.center,
    width: 18,
    height: 18,
    borderRadius: 9,
    textAlign: "center",
    fontSize: 12,
    lineHeight: 18,
    color: "#fff",
    backgroundColor: globalColors.mainColor,
  },
  text: {
    marginTop: 8,
    textAlign: "center",
    fontSize: 12,
    lineHeight: 18,
    color: globalColors.contentColor,
  },
});
