/*
 * Draws one course package as a card row that opens `packageCourseDetail` with the package's id.
 * The bean is unpacked here and its values go to the shared parts, while the remaining props pass
 * untouched to `CardRow`. The first price line pairs the number of courses with the former price,
 * the second pairs the sales with the current one.
 */
import { routeTo } from "../../core/router/RouterManager";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { CoursePackageBean } from "../../school/course/courseBeans";
import { Image } from "../kit/Image";
import { FormerPrice } from "../price/FormerPrice";
import { CardRow, type CardStyles } from "./CardFrame";
import { CardTitle } from "./CardTitle";
import { Cover } from "./Cover";
import { signUpText } from "./courseTexts";
import { Price, PriceLine } from "./prices";

interface Props extends CardStyles {
  data: CoursePackageBean;
}

/** Several courses that are sold together. */
export default function CoursePackageView({ data: item, ...frame }: Props) {
  // Here `price` is the current price and `sale_money` the former one: with 80 and 100 the card
  // gives 80 to `Price` and 100 to `FormerPrice`. If the two are equal, `FormerPrice` is left out.
  const { id, cover_img, package_name, course_total, price, sale_money, sales_num } = item;
  return (
    <CardRow
      {...frame}
      onPress={() => routeTo("packageCourseDetail", { id })}
      cover={<Cover url={cover_img} />}
      mark={
        item.isBuy() ? (
          <Image picture="module_course_ic_sign_up" style={styles.signedUp} alt="已报名" />
        ) : null
      }
      title={<CardTitle text={package_name} />}
      hasLine={!item.isLastItem}
    >
      <PriceLine note={`包含${course_total}门课程`}>
        {sale_money === price ? null : <FormerPrice price={sale_money} />}
      </PriceLine>
      <PriceLine note={signUpText(sales_num)}>
        <Price price={price} />
      </PriceLine>
    </CardRow>
  );
}

const styles = ScaledStyleSheet.create({
  signedUp: { position: "absolute", top: 0, right: 0, width: 45, height: 34.5 },
});
