/*
 * Draws an article of the shop as a row with an upright cover, title and instruction, and opens
 * `goodsDetail` when pressed. The prices sit in the `note` of the price line, and a `contentView`
 * replaces that line. An empty title falls back to the name.
 */
import type { ReactNode } from "react";
import { routeTo } from "../../core/router/RouterManager";
import type { GoodsBean } from "../../school/shop/shopBeans";
import { CardRow, type CardStyles } from "./CardFrame";
import { CardTitle } from "./CardTitle";
import { Cover } from "./Cover";
import { titleTags } from "./courseTexts";
import { Description } from "./Description";
import { PriceLine, Prices } from "./prices";

interface Props extends CardStyles {
  data: GoodsBean;
  /** In place of the prices. */
  contentView?: ReactNode;
}

/** A thing that is sent by post. */
export default function GoodsItem({ data: goods, contentView, ...frame }: Props) {
  // `titleTags` gets an object with just these two flags, so nothing else in the bean can
  // influence the tags.
  const { is_has_coupon, is_join_spell } = goods;
  return (
    <CardRow
      {...frame}
      onPress={() => routeTo("goodsDetail", { id: goods.id })}
      cover={<Cover url={goods.cover_img} isUpright />}
      title={
        <>
          <CardTitle
            text={goods.title || goods.name}
            tags={titleTags({ is_has_coupon, is_join_spell })}
          />
          <Description text={goods.instruction} lines={3} />
        </>
      }
      hasLine={!goods.isLastItem}
    >
      {contentView ?? (
        <PriceLine
          note={<Prices price={goods.price} former={goods.underlined_price} isEntityPrice />}
        />
      )}
    </CardRow>
  );
}
