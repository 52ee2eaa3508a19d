import { View } from "react-native";
import { isIOS } from "../../core/platform/platform";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { ShopDisCountBean } from "../../school/course/offerBeans";
import { Backdrop } from "../kit/Backdrop";
import { Image } from "../kit/Image";
import { FormerPrice } from "../price/FormerPrice";
import { PriceView } from "../price/PriceView";
import { CountdownView } from "./CountdownView";

interface Props {
  sale: ShopDisCountBean;
  /** What is sold. Its own prices are shown until the record of the sale has come. */
  item: { price: number; limit_time_price: number };
  /** Shows the former price also when it is 0. */
  isFormerShown?: boolean;
  /** The sale has ended while the page is open. */
  onEnd: () => void;
}

/** In place of the price while a flash sale runs. */
export function FlashSaleBand({ sale, item, isFormerShown = false, onEnd }: Props) {
  const { price, discount_price } = sale.id
    ? sale
    : { ...item, discount_price: item.limit_time_price || undefined };
  return (
    <Backdrop picture="module_course_image_flash_sale_price_bg" style={styles.band}>
      <View style={styles.row}>
        <PriceView
          price={discount_price}
          fontSize={24}
          color="#fff"
          isNeedShowFree={false}
          isEntityPrice={!isIOS()}
        />
        <Image picture="module_course_icon_flash_sale_price" style={styles.badge} alt="限时购" />
      </View>
      <View style={globalStyles.rowItemBetweenCenter}>
        <FormerPrice
          isAlwaysShowPrice={isFormerShown}
          isNeedShowFree={false}
          price={price}
          color="#fff"
          isEntityPrice={!isIOS()}
        />
        {sale.end_time > 0 ? (
          <CountdownView endTime={sale.end_time * 1000} style={styles.countdown} onEnd={onEnd} />
        ) : null}
      </View>
    </Backdrop>
  );
}

const styles = ScaledStyleSheet.create({
  band: { height: 64, justifyContent: "center", gap: 2, paddingHorizontal: 15 },
  row: { ...globalStyles.rowItemCenter, gap: 8 },
  badge: { width: 44, height: 18 },
  countdown: { fontSize: 13, color: "#fff", fontVariant: ["tabular-nums"] },
});
