import { observable, runInAction } from "mobx";
import type { Id } from "../../core/beans";
import { showToast } from "../../core/dialogs/dialogs";
import { errand } from "../../core/errand";
import { makeStore } from "../../core/makeStore";
import { globalRouter } from "../../core/router/RouterManager";
import { globalStore } from "../../school/globalStore";
import { ShopTypeEnum } from "../../school/order/orderVocabulary";
import { PayApi } from "../../school/pay/PayApi";
import { readOrder } from "../../school/pay/readOrder";
import { requireSignIn } from "../../school/session/requireSignIn";
import { VipApi } from "../../school/vip/VipApi";
import {
  VipCoursesInfoBean,
  VipLevelItemBean,
  VipPriceItemBean,
} from "../../school/vip/vipVocabulary";

const PAGE_OFF = 2;

export const isPageOff = (): boolean =>
  globalStore.configStore.configs.vip_setting?.switch_state === PAGE_OFF;

export const isSamePeriod = (left: VipPriceItemBean, right?: VipPriceItemBean): boolean =>
  left.type === right?.type && left.type_open_number === right.type_open_number;

/** What the school sells as memberships, and what of it the learner has chosen. */
export class VipStore {
  vipLevels: VipLevelItemBean[] = [];
  curLevel = new VipLevelItemBean();
  /** Undefined until the levels have come, and for a level that isn't sold here. */
  curPrice: VipPriceItemBean | undefined;
  /** The member courses, by level. */
  courses: Record<Id, VipCoursesInfoBean> = {};

  constructor() {
    makeStore(this, { courses: observable });
  }

  /** Undefined until they have loaded. */
  get vipCoursesInfo(): VipCoursesInfoBean | undefined {
    return this.courses[this.curLevel.id];
  }

  async load(): Promise<VipLevelItemBean[]> {
    const { accountStore, personStore } = globalStore;
    if (isPageOff()) {
      showToast("无此页面");
      this.vipLevels = [];
      this.curLevel = new VipLevelItemBean();
      return [];
    }
    const [levels] = await Promise.all([
      VipApi.getLevels(),
      // For a visitor the school would refuse this, and the app would open the sign-in.
      accountStore.isLogin && personStore.loadVipInfo(),
    ]);
    return levels;
  }

  /** The page loads again after a sign-in. What the learner has chosen stays. */
  setVipLevels(levels: VipLevelItemBean[]): void {
    const level = levels.find(({ id }) => id === this.curLevel.id) ?? levels[0];
    if (!level) {
      this.curPrice ??= new VipPriceItemBean();
      return;
    }
    this.vipLevels = levels;
    this.setCurLevel(
      level,
      level.price_data.find((price) => isSamePeriod(price, this.curPrice)),
    );
  }

  private setCurLevel(level: VipLevelItemBean, price = level.price_data[0]): void {
    this.curLevel = level;
    this.curPrice = price;
    const { [level.id]: known = new VipCoursesInfoBean() } = this.courses;
    void VipApi.getVipCourseInfo(level.id)
      .catch(() => known)
      .then((courses) =>
        runInAction(() => {
          this.courses[level.id] = courses;
        }),
      );
  }

  changeCurLevel(id: Id): void {
    const level = this.vipLevels.find((other) => other.id === id);
    if (level) this.setCurLevel(level);
  }

  changeCurPrice(price: VipPriceItemBean): void {
    this.curPrice = price;
  }

  /** Leads to the checkout, unless the school refuses: a lower level, say, while a higher one runs. */
  openVip = errand(async (here) => {
    if (!this.curLevel.id || !requireSignIn()) return;
    const wanted = {
      id: this.curLevel.id,
      type: ShopTypeEnum.VIP,
      vip_type: this.curPrice?.type ?? 0,
      type_open_number: this.curPrice?.type_open_number ?? 0,
      isEntityGoods: true,
    };
    await PayApi.getShopInfo(readOrder(wanted));
    here(() => globalRouter.redirect("payConfirm", wanted));
  });
}
