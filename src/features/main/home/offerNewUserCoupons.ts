import { plainToClass } from "../../../core/beans";
import { format } from "../../../core/dates/format";
import { globalRouter } from "../../../core/router/RouterManager";
import { StorageHelper } from "../../../core/storage/StorageHelper";
import { APP_SHOW_COUPON } from "../../../school/common/storageKeys";
import { CouponActionEnum } from "../../../school/coupon/CouponBean";
import { MainApi } from "../../../school/main/MainApi";
import { ports } from "../../../school/ports";

const COUPON_SHOW_COUNT = 3;

/** How often the learner was offered coupons on which day. */
class Offers {
  count = 0;
  time = "";
}

/** Shows what the school gives to new learners, but not more than three times a day, and only over the tabs. */
export async function offerNewUserCoupons(): Promise<void> {
  const coupons = await MainApi.getNewUserCoupon().catch(() => []);
  if (coupons.length === 0) return;

  const today = format(new Date(), "yyyy/MM/dd");
  const { count, time } = plainToClass(Offers, await StorageHelper.get(APP_SHOW_COUPON));
  if (!globalRouter.isCurrentRouteTop()) return;
  const before = time === today ? count : 0;
  void StorageHelper.save(APP_SHOW_COUPON, { count: before + 1, time: today });
  if (before >= COUPON_SHOW_COUNT) return;
  ports.showCouponSheet(CouponActionEnum.KNOWN, coupons, true);
}
