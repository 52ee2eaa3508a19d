/*
 * Shows a member's avatar and lays a badge over its lower edge for the leader.
 */
import { View } from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Avatar } from "../kit/Avatar";
import { Image } from "../kit/Image";

interface Props {
  avatar: string;
  /** Who opened the group. */
  isLeader: boolean;
  /**
   * Sizes the avatar only; the badge stays 30 by 15.
   */
  size: number;
}

/** A member of a group, by picture. */
export const GroupMember = ({ avatar, isLeader, size }: Props) => (
  <View>
    <Avatar url={avatar} size={size} />
    {isLeader ? <Image picture="module_group_team_leader" style={styles.badge} alt="团长" /> : null}
  </View>
);

/**
 * Being absolute, the badge takes no room, so all members stay equally high.
 */
const styles = ScaledStyleSheet.create({
  badge: { position: "absolute", bottom: -4, alignSelf: "center", width: 30, height: 15 },
});
