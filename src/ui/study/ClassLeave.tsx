import { type StyleProp, View, type ViewStyle } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { leaveState } from "../../school/study/leaveState";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";

interface Props {
  /** A `LeaveStatusEnum` value. */
  leave_status?: number;
  /** 1 when leave may be asked for, 2 when not; 0 shows nothing of leave. */
  leave_allow?: number;
  onLeave: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Whether the learner has leave from a lesson of a class, and the way to ask for it. */
export function ClassLeave({ leave_status = 0, leave_allow = 0, onLeave, style }: Props) {
  const leave = leaveState(leave_status, leave_allow);
  if (!leave) return null;
  return (
    <View style={[styles.line, style]}>
      <Text style={styles.state}>{leave.text}</Text>
      {leave.button ? (
        <Touchable style={globalStyles.rowItemCenter} onPress={onLeave}>
          <Text style={styles.button}>{leave.button}</Text>
          <Image picture="module_myclasses_icon_class_right" style={styles.arrow} />
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  line: { ...globalStyles.rowItemBetweenCenter, minHeight: 32, marginTop: 8 },
  state: { fontSize: 13, color: globalColors.quietColor },
  button: { paddingVertical: 6, fontSize: 13, color: globalColors.mainTextColor },
  arrow: { width: 12, height: 12, marginLeft: 4 },
});
