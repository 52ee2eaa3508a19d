import { answersInOrder, dropEarlier } from "../core/answersInOrder";
import type { Id } from "../core/beans";
import { makeStore } from "../core/makeStore";
import { UserInfoBean } from "./common/UserInfoBean";
import { SignBean, type UserCenterBean } from "./main/mainBeans";
import type { VipInfoBean } from "./vip/vipVocabulary";

/**
 * All that the app keeps of the one who is signed in. It goes as a whole when somebody else signs in, so nothing has to
 * be emptied by hand. An answer is written into the record of the learner who asked:
 *
 *   const { learner } = globalStore;
 *   learner.set({ vipInfo: await VipApi.getVipInfo() });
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

  /** Several places ask for the profile or change it, and an older answer mustn't undo that. */
  private readonly ask = answersInOrder();

  constructor() {
    makeStore(this);
  }

  /** For a change that the school has taken. */
  changeUserInfo(fields: Partial<UserInfoBean>): void {
    dropEarlier(this.ask);
    this.userInfo = Object.assign(new UserInfoBean(), this.userInfo, fields);
  }

  async renewUserInfo(request: Promise<UserInfoBean>): Promise<void> {
    const isNews = this.ask();
    const userInfo = await request;
    if (isNews()) this.set({ userInfo });
  }

  set(news: Partial<Omit<Learner, "set" | "changeUserInfo" | "renewUserInfo">>): void {
    Object.assign(this, news);
  }
}
