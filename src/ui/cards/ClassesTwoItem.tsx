/*
 * Maps a class onto the shared card row without a cover, and puts the large title, the teachers
 * and the course count together in its title slot. Ownership switches the tags off and swaps both
 * prices for the signed-up note. Since no `cover` is passed, `CardRow` sets the price line at a
 * fixed gap below the title, not at the foot.
 */
import { observer } from "mobx-react-lite";
import { routeTo } from "../../core/router/RouterManager";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { ClassesBean } from "../../school/classes/classBeans";
import { FormerPrice } from "../price/FormerPrice";
import { CardRow, type CardStyles } from "./CardFrame";
import { CardTitle } from "./CardTitle";
import { courseCountText, learnersText } from "./classTexts";
import { sellingPrice, titleTags } from "./courseTexts";
import { Label } from "./Label";
import { isOwned } from "./ownership";
import { Price, PriceLine, SignedUp } from "./prices";
import { TeacherStrip } from "./TeacherStrip";

interface Props extends CardStyles {
  data: ClassesBean;
}

/** A class without its picture, but with its teachers. */
export default observer(function ClassesTwoItem({ data: item, ...frame }: Props) {
  const isOwn = isOwned(item.has_buy);
  // `is_limit_time` goes to the tags here, because there is no cover to carry the mark of a flash
  // sale.
  const { is_has_coupon, is_discount, is_join_spell, is_limit_time } = item;
  return (
    <CardRow
      {...frame}
      onPress={() => routeTo("classesDetail", { id: item.id })}
      title={
        <>
          <CardTitle
            text={item.name}
            tags={
              isOwn ? [] : titleTags({ is_has_coupon, is_discount, is_join_spell, is_limit_time })
            }
            isLarge
          />
          <TeacherStrip
            teachers={item.teachers.map(({ real_name, avatar }) => ({ name: real_name, avatar }))}
          />
          <Label text={courseCountText(item)} style={styles.count} />
        </>
      }
      hasLine={!item.isLastItem}
    >
      <PriceLine note={learnersText(item)}>
        {isOwn ? (
          <SignedUp />
        ) : (
          <>
            <FormerPrice price={item.underlined_price} />
            <Price price={sellingPrice(item)} />
          </>
        )}
      </PriceLine>
    </CardRow>
  );
});

/**
 * `alignSelf` keeps the count as wide as its text; the column would otherwise stretch its dark
 * ground over the full width.
 */
const styles = ScaledStyleSheet.create({
  count: {
    alignSelf: "flex-start",
    marginTop: 10,
    height: 18,
    borderRadius: 3,
    backgroundColor: "rgba(15, 20, 28, 0.7)",
  },
});
