/*
 * Draws an e-book as a row with an upright cover, title, author and brief, and opens
 * `eBooksDetail` when pressed. Price and purchase state together choose the coupon tag, the former
 * price and the wording for a free book. A `contentView` replaces the price line but leaves the
 * rest as it is.
 */
import type { ReactNode } from "react";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors } from "../../core/style/colors";
import { itn } from "../../core/text/dictionary";
import type { EbookBean } from "../../school/shop/shopBeans";
import { FormerPrice } from "../price/FormerPrice";
import { CardRow, type CardStyles } from "./CardFrame";
import { CardTitle } from "./CardTitle";
import { Cover } from "./Cover";
import { Description } from "./Description";
import { Price, PriceLine } from "./prices";

interface Props extends CardStyles {
  data: EbookBean;
  /** In place of the line with buyers and price. */
  contentView?: ReactNode;
}

/** An e-book in a list. */
export default function EbookItem({ data: book, contentView, ...frame }: Props) {
  // `is_buy` is tested for 0 at the coupon and for 1 at the wording and its colour, so any other
  // value gets neither the coupon nor the look of a bought book.
  const { id, price, is_buy, underlined_price } = book;
  // A free book has no coupon tag and no former price, and its title gets 0 instead of 2 as its
  // number of lines.
  const isFree = price === 0;
  return (
    <CardRow
      {...frame}
      onPress={() => routeTo("eBooksDetail", { id })}
      cover={<Cover url={book.cover_img} isUpright />}
      title={
        <>
          <CardTitle
            text={book.name}
            tags={[
              !isFree && book.is_has_coupon === 1 && is_buy === 0 && "module_goods_icon_coupon",
            ]}
            numberOfLines={isFree ? 0 : 2}
          />
          <Description text={`作者：${book.author}`} lines={1} />
          <Description text={book.brief} lines={2} />
        </>
      }
      hasLine={!book.isLastItem}
    >
      {contentView ?? (
        <PriceLine note={`${book.sales_num}人已购买`}>
          {isFree ? null : <FormerPrice price={underlined_price} isEntityPrice />}
          <Price
            price={price}
            isEntityPrice
            freeText={is_buy === 1 ? "已购买" : itn("free")}
            freeStyle={is_buy === 1 && { color: globalColors.gradientEndColor }}
          />
        </PriceLine>
      )}
    </CardRow>
  );
}
