/*
 * Draws a group as a card with two separate targets. CardGround takes the press that opens the
 * group, the picture and texts let touches through to it, and GroupButton handles its own. After a
 * change GroupButton calls updateList, by which the list that owns the card decides what to renew.
 */
import { View } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import type { GroupItemBean } from "../../../school/community/communityBeans";
import { CardGround } from "../../../ui/cards/CardGround";
import { Cover } from "../../../ui/cards/Cover";
import { Text } from "../../../ui/kit/Text";
import { GroupButton } from "./GroupButton";

interface Props {
  /**
   * The counts shown on the card come from here, so they change only when the list passes in new
   * data.
   */
  data: GroupItemBean;
  /** The learner has joined or left it. */
  updateList: () => void;
}

/**
 * Passes on the id alone, so the detail page gets nothing else from the card. The tiles of
 * HotGroups open their groups with it too.
 */
export const openGroup = ({ id }: GroupItemBean) => routeTo("communityGroupDetail", { id });

/** A group in a list. */
export const GroupItem = ({ data, updateList }: Props) => (
  <View style={styles.card}>
    <CardGround label={data.name} onPress={() => openGroup(data)} />
    <View style={styles.group} pointerEvents="none">
      <Cover url={data.image} style={styles.cover} />
      <View style={globalStyles.flex}>
        <Text style={styles.name} numberOfLines={1}>
          {data.name}
        </Text>
        <View style={styles.counts}>
          <Text style={styles.count}>{itn("post") + data.post_num}</Text>
          <Text style={styles.count}>{itn("member") + data.user_num}</Text>
        </View>
      </View>
    </View>
    <GroupButton group={data} updateList={updateList} />
  </View>
);

const styles = ScaledStyleSheet.create({
  card: {
    ...globalStyles.rowItemCenter,
    gap: 12,
    marginTop: 10,
    marginHorizontal: 11,
    padding: 15,
  },
  group: { ...globalStyles.rowItemCenter, flex: 1, gap: 12 },
  cover: { width: 49, height: 49 },
  name: { fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  counts: { flexDirection: "row", gap: 14, marginTop: 6 },
  count: { fontSize: 12, color: globalColors.quietColor },
});
