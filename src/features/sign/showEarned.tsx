/*
 * Opens a transparent full-screen modal with the points of a sign-in, which its button closes
 * through closeModal. It keeps no state: the number is passed in once, and the caller decides when
 * to show it.
 */
import { View } from "react-native";
import { closeModal, showFullScreenModal } from "../../core/dialogs/dialogs";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";

/** Shows what today's sign-in has earned. Covers the mask, so that only the button closes it, and no tap beside it. */
export const showEarned = (points: number) =>
  showFullScreenModal(<SignCompleted points={points} />, { label: "签到成功", transparent: true });

/**
 * The outer view takes up the whole modal and centres the picture. The inner one is only as large
 * as the picture, so that the text and the button keep their places on it whatever the window's
 * size.
 */
const SignCompleted = ({ points }: { points: number }) => (
  <View style={[globalStyles.flex, globalStyles.center]}>
    <View>
      <Image picture="module_sign_bg_signed" style={styles.picture} alt="签到成功" />
      <View style={styles.text}>
        <Text style={styles.earned} role="alert">
          恭喜获得{points}积分
        </Text>
      </View>
      <Touchable style={styles.close} label="关闭" onPress={() => closeModal()}>
        <Image picture="module_sign_close" style={styles.icon} />
      </Touchable>
    </View>
  </View>
);

/**
 * The text starts 165 down a picture of 219, so its line of 20 ends at 185. The button sticks out
 * 14 to the right.
 */
const styles = ScaledStyleSheet.create({
  picture: { width: 192, height: 219 },
  text: { position: "absolute", top: 165, left: 0, right: 0 },
  earned: { textAlign: "center", fontSize: 13, lineHeight: 20, color: "#fff" },
  close: { position: "absolute", top: 0, right: -14 },
  icon: { width: 20, height: 20 },
});
