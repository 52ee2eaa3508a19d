import { answersInOrder, dropEarlier } from "../core/answersInOrder";
import type { Id } from "../core/beans";
import { makeStore } from "../core/makeStore";
import { UserInfoBean } from "./common/UserInfoBean";
import { SignBean, type UserCenterBean } from "./main/mainBeans";
import type { VipInfoBean } from "./vip/vipVocabulary";

/**
 * All that the app keeps of the one who is signed in. It goes as a whole when somebody else signs in, so nothing has to
 * be emptied by hand. An answer goes to the record of the learner who asked, and an older one never undoes a newer:
 *
 *   await globalStore.learner.renew("vipInfo", VipApi.getVipInfo());
 */
export class Learner {
  userInfo = new UserInfoBean();
  /** The figures of the personal centre; nothing while the school hasn't told. */
  userCenter?: UserCenterBean = undefined;
  /** The membership; nothing while the school hasn't told. */
  vipInfo?: VipInfoBean = undefined;
  sign = new SignBean();
  /** The balance of points that every page shows, once the school has told it. */
  points?: number = undefined;
  /** Homework not yet handed in. */
  homeWorkNumber = 0;
  /** Unread messages of all kinds. */
  unReadMsgCount = 0;
  /** Who has invited them to become a distributor, until their application has arrived. */
  inviter = "";
  /** The account for withdrawals that was chosen since the app was started; 0 for none. */
  alipayId: Id = 0;

  private readonly orders = new Map<keyof Facts, ReturnType<typeof answersInOrder>>();

  constructor() {
    makeStore(this);
  }

  private orderOf(field: keyof Facts): ReturnType<typeof answersInOrder> {
    const order = this.orders.get(field) ?? answersInOrder();
    this.orders.set(field, order);
    return order;
  }

  /** Rejects without an answer. */
  async renew<Field extends keyof Facts>(field: Field, answer: Promise<Facts[Field]>) {
    const isNews = this.orderOf(field)();
    const value = await answer;
    if (isNews()) this.set({ [field]: value });
  }

  /** For a change that the school has taken. */
  changeUserInfo(fields: Partial<UserInfoBean>): void {
    dropEarlier(this.orderOf("userInfo"));
    this.userInfo = Object.assign(new UserInfoBean(), this.userInfo, fields);
  }

  set(news: Partial<Facts>): void {
    Object.assign(this, news);
  }
}

type Facts = Omit<Learner, "set" | "renew" | "changeUserInfo">;
