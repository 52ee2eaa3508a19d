/*
 * Frames the given content with a bar that holds a cancel and a confirm button. Cancel closes the
 * modal by itself, while confirm leaves that to the owner, who may also refuse and keep the popup
 * open, as DraftPopup does when its draft isn't ready.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { closeModal } from "../../core/dialogs/dialogs";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { settleWheels } from "../kit/Wheel";

interface Props {
  content?: ReactNode;
  /** The popup stays open until this closes it. */
  confirmOnPress: () => void;
}

/** What `showBottomModal` shows to let the learner edit one value. */
export function PopupView({ content, confirmOnPress }: Props) {
  const confirm = () => {
    // Has to run before the owner's handler, since that may close the popup and take the wheels
    // away.
    settleWheels();
    confirmOnPress();
  };
  return (
    <View style={styles.panel}>
      <View style={styles.bar}>
        <Touchable style={styles.button} onPress={() => closeModal()}>
          <Text style={styles.label}>取消</Text>
        </Touchable>
        <Touchable style={styles.button} onPress={confirm}>
          <Text style={styles.label}>确认</Text>
        </Touchable>
      </View>
      {content}
    </View>
  );
}

/**
 * The buttons are as high as the bar, so its full height can be pressed.
 */
const styles = ScaledStyleSheet.create({
  panel: { minHeight: 264, backgroundColor: "#fff" },
  bar: {
    ...globalStyles.rowItemBetweenCenter,
    minHeight: 46,
    borderBottomWidth: 1,
    borderColor: globalColors.splitLine,
  },
  button: { height: 46, justifyContent: "center", paddingHorizontal: 15 },
  label: { fontSize: 16, color: globalColors.mainColor },
});
