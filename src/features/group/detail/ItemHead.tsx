/*
 * Shows the item of a group in one of two forms, a course or a book, chosen by which name is
 * filled in. Both forms get the same group, and a press on either calls `openItem`, which picks
 * the page by `course` too, so head and target agree.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { GroupDetailBean } from "../../../school/group/groupBeans";
import { ShopType } from "../../../school/order/orderVocabulary";
import { Cover } from "../../../ui/cards/Cover";
import { Label } from "../../../ui/cards/Label";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { PriceView } from "../../../ui/price/PriceView";
import { openItem } from "./groupActions";

interface Props {
  group: GroupDetailBean;
}

/** What the group buys, and for how much; leads to its page. */
export function ItemHead({ group }: Props) {
  // The course comes first: a group with both names is drawn as a course. With neither name
  // nothing is drawn.
  if (group.course) return <GroupDetailCourseHead group={group} />;
  return group.book ? <GroupDetailBookHead group={group} /> : null;
}

/**
 * `observer` draws this again when a MobX observable that it reads while rendering changes; what
 * its children read is up to them.
 */
const GroupDetailCourseHead = observer(function GroupDetailCourseHead({ group }: Props) {
  // A `course_type` that `ShopType` doesn't know gives undefined, and the label is left out while
  // the title takes the whole row.
  const kind = ShopType[group.course_type];
  return (
    <Touchable style={styles.card} onPress={() => openItem(group)}>
      <View style={globalStyles.rowItemCenter}>
        {kind ? (
          <Label text={kind} color={globalColors.mainTextColor} fontSize={11} style={styles.kind} />
        ) : null}
        <Text style={styles.title} numberOfLines={1}>
          {group.course}
        </Text>
      </View>
      <View style={styles.foot}>
        <Text style={styles.quiet}>共{group.period_number}课时</Text>
        <PriceView price={group.spell_price} fontSize={18} />
      </View>
    </Touchable>
  );
});

/**
 * Passes `isEntityPrice`, unlike the course above, because goods are paid in money also where iOS
 * shows coins. The title may take two lines here, the course's only one.
 */
const GroupDetailBookHead = ({ group }: Props) => (
  <Touchable style={[styles.card, styles.row]} onPress={() => openItem(group)}>
    <Cover isUpright url={group.cover_img} style={styles.cover} />
    <View style={styles.texts}>
      <Text style={styles.name} numberOfLines={2}>
        {group.book}
      </Text>
      <PriceView isEntityPrice price={group.spell_price} fontSize={18} />
    </View>
  </Touchable>
);

/**
 * `title` and `texts` have `flex: 1` so that a long name is cut or wrapped within the row and
 * doesn't push past its edge.
 */
const styles = ScaledStyleSheet.create({
  card: { padding: 15, borderRadius: 12, backgroundColor: "#fff" },
  kind: {
    height: 18,
    marginRight: 6,
    borderRadius: 4,
    backgroundColor: globalColors.mainColorLight1,
  },
  title: { flex: 1, fontSize: 16, fontWeight: "bold", color: globalColors.titleColor },
  foot: { ...globalStyles.rowItemBetweenCenter, marginTop: 12 },
  quiet: { fontSize: 13, color: globalColors.quietColor },
  row: { flexDirection: "row" },
  cover: { width: 66, height: 92, marginRight: 12 },
  texts: { flex: 1, justifyContent: "space-between", alignItems: "flex-start" },
  name: { fontSize: 16, lineHeight: 24, fontWeight: "bold", color: globalColors.titleColor },
});
