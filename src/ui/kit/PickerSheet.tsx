import { type ReactNode, useEffect, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { Modal } from "./Modal";
import { Text } from "./Text";
import { Touchable } from "./Touchable";
import { settleWheels } from "./Wheel";

/** What every picker that opens from the bottom of the screen takes. */
export interface PickerSheetProps {
  /** A press on it opens the picker. */
  children?: ReactNode;
  title?: string;
  /** Names a picker without a title for screen readers. */
  label?: string;
  okText?: string;
  dismissText?: string;
  onDismiss?: () => void;
  disabled?: boolean;
  /** Style of what stands around the children. */
  style?: StyleProp<ViewStyle>;
}

interface Props extends PickerSheetProps {
  wheels: ReactNode;
  onOpen: () => void;
  onConfirm: () => void;
}

export function PickerSheet({
  children,
  title,
  label = title,
  okText = itn("confirm"),
  dismissText = itn("cancel"),
  onDismiss,
  disabled = false,
  style,
  wheels,
  onOpen,
  onConfirm,
}: Props) {
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    onOpen();
    setOpen(true);
  };
  const dismiss = () => {
    setOpen(false);
    onDismiss?.();
  };
  const [isConfirmed, setConfirmed] = useState(false);
  const confirm = () => {
    settleWheels();
    setOpen(false);
    setConfirmed(true);
  };
  useEffect(() => {
    if (!isConfirmed) return;
    setConfirmed(false);
    // One drawing later, so that `onConfirm` knows where the wheels have settled.
    onConfirm();
  }, [isConfirmed]);
  return (
    <>
      <Touchable onPress={open} clickEnable={!disabled} style={style}>
        {/* Whatever the children do with a tap, here it opens the picker. */}
        <View pointerEvents="none">{children}</View>
      </Touchable>
      <Modal
        visible={isOpen}
        popup
        maskClosable
        maskStyle={styles.mask}
        label={label}
        onClose={dismiss}
      >
        <View style={styles.sheet}>
          <View style={styles.bar}>
            <Touchable onPress={dismiss} style={styles.button}>
              <Text style={styles.label}>{dismissText}</Text>
            </Touchable>
            <Text style={styles.title}>{title}</Text>
            <Touchable onPress={confirm} style={styles.button}>
              <Text style={[styles.label, styles.end]}>{okText}</Text>
            </Touchable>
          </View>
          {wheels}
        </View>
      </Modal>
    </>
  );
}

const styles = ScaledStyleSheet.create({
  mask: { backgroundColor: "rgba(0,0,0,0.5)" },
  sheet: { backgroundColor: "#fff" },
  bar: {
    flexDirection: "row",
    alignItems: "center",
    height: 46,
    borderBottomWidth: 1,
    borderColor: globalColors.splitLine,
  },
  button: { width: 80, height: 46, justifyContent: "center", paddingHorizontal: 15 },
  label: { fontSize: 16, color: globalColors.mainColor },
  end: { textAlign: "right" },
  title: { flex: 1, textAlign: "center", fontSize: 16, color: globalColors.titleColor },
});
