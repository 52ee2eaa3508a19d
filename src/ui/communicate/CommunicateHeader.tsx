/*
 * Shows the teacher and the time of a lesson, with a button that opens the form for a new message
 * in a bottom modal. Apart from `info`, the props are meant for that form and are passed on
 * unchanged.
 */
import type { ComponentProps } from "react";
import { View } from "react-native";
import { schoolHours } from "../../core/dates/format";
import { showBottomModal } from "../../core/dialogs/dialogs";
import { globalColors, globalStyles } from "../../core/style/colors";
import { formColumn } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { CommunicateInfoBean } from "../../school/appointment/CommunicateApi";
import { Avatar } from "../kit/Avatar";
import { Button } from "../kit/Button";
import { Text } from "../kit/Text";
import { CommunicateSubmit } from "./CommunicateSubmit";

/**
 * Derived from the form's own props, so that one added there is asked of the page as well.
 * `onClose` is left out because the header supplies it.
 */
interface Props extends Omit<ComponentProps<typeof CommunicateSubmit>, "onClose"> {
  info: CommunicateInfoBean;
}

/** Whose lesson is talked about, and the way to write to the teacher. */
export function CommunicateHeader({ info, ...message }: Props) {
  const write = () => {
    // `close` has no value until `showBottomModal` returns, and the form is created before that.
    // The arrow function reads it only when the form closes.
    const close = showBottomModal(<CommunicateSubmit {...message} onClose={() => close()} />);
  };
  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <Avatar url={info.teacher_avatar} size={48} />
        <View style={styles.about}>
          <Text style={styles.name} numberOfLines={1}>
            讲师：{info.teacher_name}
          </Text>
          <Text style={styles.time}>上课时间：{schoolHours(info.course_time)}</Text>
        </View>
        <Button size="small" type="ghost" onPress={write}>
          发起沟通
        </Button>
      </View>
    </View>
  );
}

/**
 * `about` takes the width that is left, which keeps the button at the right edge.
 */
const styles = ScaledStyleSheet.create({
  bar: { backgroundColor: "#fff" },
  row: { ...globalStyles.rowItemCenter, ...formColumn, padding: 15 },
  about: { flex: 1, marginHorizontal: 10 },
  name: globalStyles.cardTitle,
  time: { marginTop: 2, fontSize: 12, lineHeight: 18, color: globalColors.contentColor },
});
