/*
 * Draws the top of the learner's group page: a band with avatar and name, a card of order entries
 * laid over it, and a heading for the list below. The counts come in as a prop and are joined to
 * the entries on each render, while the learner's data is read from the global store. A press on
 * an entry opens the order list with that entry's tab number.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import type { PictureKey } from "../../../core/pictures/images";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { globalStore } from "../../../school/globalStore";
import type { MyGroupsBean } from "../../../school/group/groupBeans";
import { Avatar } from "../../../ui/kit/Avatar";
import { Backdrop } from "../../../ui/kit/Backdrop";
import { Badge } from "../../../ui/kit/Badge";
import { Grid } from "../../../ui/kit/Grid";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";

interface Entry {
  text: string;
  icon: PictureKey;
  /** The tab of the order list. */
  page: number;
  /**
   * Names the field of the counts that the badge shows. Without it the badge gets undefined as its
   * text, as for "全部订单".
   */
  count?: keyof MyGroupsBean;
}

/**
 * The order here is the order in the grid, but `page` is independent of it: the third entry opens
 * tab 5 and the fourth opens tab 0.
 */
const ENTRIES: Entry[] = [
  { text: "待支付", icon: "module_group_pay", page: 1, count: "wait_for_pay" },
  { text: "拼团中", icon: "module_group_spell", page: 2, count: "spelling" },
  { text: "交易完成", icon: "module_group_already", page: 5, count: "finished" },
  { text: "全部订单", icon: "module_group_order", page: 0 },
];

/** Who is signed in, the ways to their orders, and the title of what follows. */
export const MyGroupHead = ({ counts }: { counts: MyGroupsBean }) => (
  <View style={styles.head}>
    <Backdrop picture="module_group_bg" style={styles.band}>
      <Learner />
    </Backdrop>
    <View style={[column, styles.place]}>
      <Grid
        data={ENTRIES.map((entry) => ({
          ...entry,
          mark: <Count text={entry.count && counts[entry.count]} />,
        }))}
        onPress={({ page }) => routeTo("orderList", { from: "group", page })}
        style={styles.card}
      />
    </View>
    <View style={styles.divider}>
      <View style={styles.bar} />
      <Image picture="module_group_love" style={styles.love} />
      <Text style={styles.title} role="heading">
        你可能还喜欢
      </Text>
      <View style={styles.bar} />
    </View>
  </View>
);

/**
 * The store is read inside this observer, so a new avatar or nickname redraws it. MyGroupHead is
 * no observer and wouldn't notice the change.
 */
const Learner = observer(function Learner() {
  const { avatar, nickname } = globalStore.learner.userInfo;
  return (
    <View style={[column, styles.learner]}>
      <Avatar url={avatar} size={52} />
      <Text style={styles.name} numberOfLines={1}>
        {nickname}
      </Text>
    </View>
  );
});

const Count = ({ text }: { text?: number }) => (
  <Badge
    corner
    size={16}
    text={text}
    dotColor="#fff"
    textStyle={styles.count}
    style={styles.badge}
  />
);

/**
 * The heights belong together. The learner's row takes 20 + 52 + 20 = 92, and the card begins at
 * 124 - 32 = 92, right below it. A change to the band, the padding or the avatar's size needs a
 * matching margin.
 */
const styles = ScaledStyleSheet.create({
  head: { backgroundColor: globalColors.backgroundColor },
  band: { height: 124 },
  learner: { ...globalStyles.rowItemCenter, gap: 12, paddingHorizontal: 15, paddingVertical: 20 },
  name: { flex: 1, fontSize: 18, fontWeight: "bold", color: "#fff" },
  // Half over the band.
  place: { marginTop: -32, paddingHorizontal: 15 },
  card: { paddingVertical: 4, borderRadius: 8, backgroundColor: "#fff" },
  badge: { top: -6, right: -10, borderWidth: 1, borderColor: globalColors.redPoint },
  count: { color: globalColors.redPoint },
  divider: { ...globalStyles.rowCenter, gap: 6, paddingVertical: 16 },
  bar: { width: 16, height: 2, borderRadius: 1, backgroundColor: globalColors.mainColorLight3 },
  love: { width: 16, height: 16 },
  title: { fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
});
