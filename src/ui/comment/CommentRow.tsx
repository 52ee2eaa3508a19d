/*
 * Lays out something that was said: the avatar at the left, beside it the name above the time, and
 * below these whatever the caller passes as children. It keeps no state.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Avatar } from "../kit/Avatar";
import { Text } from "../kit/Text";

interface Props {
  avatar: string;
  name: string;
  /**
   * Shown as it comes, so the caller formats it: the components that use this row choose different
   * date patterns.
   */
  time: string;
  /** Beside the name, at the right. */
  action?: ReactNode;
  /** What is said. */
  children: ReactNode;
}

/** Who has said something, and when. */
export const CommentRow = ({ avatar, name, time, action, children }: Props) => (
  <View style={styles.row}>
    <Avatar url={avatar} size={36} />
    <View style={styles.comment}>
      <View style={styles.top}>
        <View style={globalStyles.flex}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <Text style={styles.time}>{time}</Text>
        </View>
        {action}
      </View>
      {children}
    </View>
  </View>
);

/**
 * The dividing line belongs to `comment` and not to `row`, so it starts to the right of the avatar
 * instead of running below it.
 */
const styles = ScaledStyleSheet.create({
  row: { flexDirection: "row", paddingTop: 16, paddingHorizontal: 15 },
  comment: {
    flex: 1,
    marginLeft: 10,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderColor: globalColors.splitLine,
  },
  top: { flexDirection: "row", marginBottom: 8 },
  name: { fontSize: 14, color: globalColors.titleColor },
  time: { marginTop: 3, fontSize: 12, color: globalColors.quietColor },
});
