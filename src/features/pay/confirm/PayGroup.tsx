/*
 * Draws a card that promises the group on payment and shows its first two members, the leader and
 * one more. The avatars come from the order's priced info in the store, and the card changes
 * nothing there.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { GroupMember } from "../../../ui/group/GroupMember";
import { Avatar } from "../../../ui/kit/Avatar";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Card } from "../../../ui/page/Card";
import type { PayConfirmStore } from "./PayConfirmStore";

/** The group that the order opens or joins. */
export const PayGroup = observer(function PayGroup({ store }: { store: PayConfirmStore }) {
  // The order of the list matters: the first avatar gets the leader's mark. With one avatar
  // `second` is empty and the placeholder picture takes its place; a third or later one isn't
  // drawn.
  const [leader = "", second = ""] = store.info.spell_avatar;
  return (
    <Card style={styles.card}>
      <Text style={styles.text}>支付成功，即可开团成功</Text>
      <View style={styles.members}>
        <GroupMember isLeader avatar={leader} size={52} />
        {second ? (
          <Avatar url={second} size={52} />
        ) : (
          <Image picture="module_group_default_spell" style={styles.free} alt="待加入" />
        )}
      </View>
    </Card>
  );
});

const styles = ScaledStyleSheet.create({
  card: { alignItems: "center" },
  text: { fontSize: 15, color: globalColors.titleColor },
  members: { flexDirection: "row", gap: 24, marginTop: 12, marginBottom: 4 },
  free: { width: 52, height: 52 },
});
