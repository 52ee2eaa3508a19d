/*
 * Fills the shared card row with a package's cover, name, prices and number of buyers, and opens
 * its detail page on a press. The styles of the list or home page pass through `frame` untouched.
 */
import { routeTo } from "../../core/router/RouterManager";
import type { ClassPackageBean } from "../../school/course/courseBeans";
import { getClassPackageTypeName } from "../../school/course/courseLabels";
import { FormerPrice } from "../price/FormerPrice";
import { CardRow, type CardStyles } from "./CardFrame";
import { CardTitle } from "./CardTitle";
import { Cover, CoverLabel } from "./Cover";
import { buyersText } from "./courseTexts";
import { Price, PriceLine } from "./prices";

interface Props extends CardStyles {
  data: ClassPackageBean;
}

/** A package of lesson hours. */
export default function ClassPackageView({ data: item, ...frame }: Props) {
  const { id, name, cover_img, sale_price, original_price, type, sign_type } = item;
  // The label uses `sign_type` when `type` is 0 or empty. A former price equal to the sale price
  // is left out: 200 and 200 show one price, 300 and 200 show both.
  return (
    <CardRow
      {...frame}
      onPress={() => routeTo("classPackageDetail", { id })}
      cover={
        <Cover url={cover_img}>
          <CoverLabel text={getClassPackageTypeName(type || sign_type)} />
        </Cover>
      }
      title={<CardTitle text={name} />}
      hasLine={!item.isLastItem}
    >
      <PriceLine>
        {original_price === sale_price ? null : <FormerPrice price={original_price} />}
      </PriceLine>
      <PriceLine note={buyersText(item.buyNumber())}>
        <Price price={sale_price} />
      </PriceLine>
    </CardRow>
  );
}
