/*
 * Lays a dimmed cover with the earned points over its parent, and leaves it to the parent to take
 * it away. It keeps no state: the close button calls onClose, and useDialog gets the same callback
 * together with the cover's ref.
 */
import { useRef } from "react";
import { Image, StyleSheet, View, type ViewInstance } from "react-native";
import { image } from "../../core/pictures/images";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { useDialog } from "../../ui/kit/layers";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";

interface Props {
  points: number;
  /**
   * Has to unmount the component, which can't hide itself.
   */
  onClose: () => void;
}

/** Tells what today's sign-in has earned, until it is closed. */
export function SignCompleted({ points, onClose }: Props) {
  // Still null during the first render, so the ref is handed on and not the view.
  const cover = useRef<ViewInstance>(null);
  useDialog(cover, onClose);
  return (
    <View ref={cover} style={styles.cover} role="alertdialog" aria-label="签到成功" aria-modal>
      <View>
        <Image source={image("module_sign_bg_signed")} style={styles.picture} alt="签到成功" />
        <View style={styles.text}>
          <Text style={styles.earned} role="alert">
            恭喜获得{points}积分
          </Text>
        </View>
        <Touchable style={styles.close} label="关闭" hitSlop={12} onPress={onClose}>
          <Image source={image("module_sign_close")} style={styles.icon} alt="" />
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The text and the close button are positioned absolutely, so the picture alone gives their parent
 * its size, and their offsets count from the picture's edges.
 */
const styles = ScaledStyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    ...globalStyles.center,
    zIndex: 1,
    backgroundColor: "rgba(0, 0, 0, 0.5)",
  },
  picture: { width: 192, height: 219 },
  text: { position: "absolute", top: 165, left: 0, right: 0 },
  earned: { textAlign: "center", fontSize: 13, lineHeight: 20, color: "#fff" },
  close: { position: "absolute", top: 0, right: -14 },
  icon: { width: 20, height: 20 },
});
