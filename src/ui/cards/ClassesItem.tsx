/*
 * Maps a class onto the shared card row, with its picture, tags, prices and number of learners.
 * Whether the user already owns the class decides most of it: an owned one shows that it is signed
 * up for, and neither tags, flash sale mark nor prices. As an observer it is drawn again when
 * observable fields it has read change.
 */
import { observer } from "mobx-react-lite";
import { routeTo } from "../../core/router/RouterManager";
import type { ClassesBean } from "../../school/classes/classBeans";
import { FormerPrice } from "../price/FormerPrice";
import { CardRow, type CardStyles } from "./CardFrame";
import { CardTitle } from "./CardTitle";
import { Cover, CoverLabel, FlashSaleMark } from "./Cover";
import { courseCountText, learnersText } from "./classTexts";
import { sellingPrice, titleTags } from "./courseTexts";
import { isOwned } from "./ownership";
import { Price, PriceLine, SignedUp } from "./prices";

interface Props extends CardStyles {
  data: ClassesBean;
}

/** A class in a list. */
export default observer(function ClassesItem({ data: item, ...frame }: Props) {
  const isOwn = isOwned(item.has_buy);
  const { is_has_coupon, is_discount, is_join_spell } = item;
  // A free class gets no former price: with `price` 0 and `underlined_price` 100, the 100 stays
  // hidden, while the lower line still shows the selling price.
  return (
    <CardRow
      {...frame}
      onPress={() => routeTo("classesDetail", { id: item.id })}
      cover={
        <Cover url={item.cover_image}>
          {item.isLimitTime() && !isOwn ? <FlashSaleMark /> : null}
          <CoverLabel text={courseCountText(item)} fontSize={10} />
        </Cover>
      }
      title={
        <CardTitle
          text={item.name}
          // Without the flash sale, which the cover shows.
          tags={isOwn ? [] : titleTags({ is_has_coupon, is_discount, is_join_spell })}
        />
      }
      hasLine={!item.isLastItem}
    >
      <PriceLine>
        {isOwn || item.price === 0 ? null : <FormerPrice price={item.underlined_price} />}
      </PriceLine>
      <PriceLine note={learnersText(item)}>
        {isOwn ? <SignedUp /> : <Price price={sellingPrice(item)} />}
      </PriceLine>
    </CardRow>
  );
});
