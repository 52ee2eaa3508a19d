import type { ReactNode } from "react";
import { plainToClass } from "../../core/beans";
import { globalRouter } from "../../core/router/RouterManager";
import { CardRow, type CardStyles } from "./CardFrame";
import { CardTitle } from "./CardTitle";
import { Cover } from "./Cover";
import { titleTags } from "./courseTexts";
import { Description } from "./Description";
import { FormerPrice, Price, PriceLine } from "./prices";
import { GoodsBean } from "./shopBeans";

interface Props extends CardStyles {
  data: object;
  /** In place of the prices. */
  contentView?: ReactNode;
}

/** A thing that is sent by post. */
export default function GoodsItem({ data, contentView, ...frame }: Props) {
  const goods = plainToClass(GoodsBean, data);
  const { is_has_coupon, is_join_spell } = goods;
  return (
    <CardRow
      {...frame}
      onPress={() => globalRouter.push("goodsDetail", { id: goods.id })}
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
          note={
            <>
              <Price price={goods.price} isEntityPrice />
              <FormerPrice price={goods.underlined_price} isEntityPrice />
            </>
          }
        />
      )}
    </CardRow>
  );
}
