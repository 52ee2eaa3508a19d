import { runInAction } from "mobx";
import { type Id, isRecord, type PlainRecord, plainToClass } from "../../../core/beans";
import { readDay } from "../../../core/dates/format";
import { showToast } from "../../../core/dialogs/dialogs";
import { errand } from "../../../core/errand";
import { withLoadingDialog } from "../../../core/host/withLoadingDialog";
import { layOver, readAnew } from "../../../core/layOver";
import { makeStore } from "../../../core/makeStore";
import { isReloaded } from "../../../core/platform/webEnvironment";
import { globalRouter } from "../../../core/router/RouterManager";
import { YesOrNoEnum } from "../../../school/common/constants";
import { SexKey } from "../../../school/common/profileVocabulary";
import { globalStore } from "../../../school/globalStore";
import { LoginApi, LoginReplyBean } from "../../../school/login/LoginApi";
import { picks } from "../../../ui/upload/picks";
import { answersIn, isAnswered, isHalf } from "./answers";
import { type AttrsItemBean, CollectDataBean, type FixedItemBean, readForm } from "./collectBeans";

/** What the school asks before a sign-in counts. */
export class CollectUserInfoStore {
  collectData = new CollectDataBean();
  /** What the school had when the form came. */
  private known = answersIn(this.collectData);
  /** The reply to the sign-in that waits for these details. */
  loginInfo: PlainRecord = {};
  /** The options at which the wheels were left. */
  extraAttrItemList: { attr_id: Id; attr_val_id: Id }[] = [];
  /** The date that was chosen last. */
  birthDate: Date | undefined;
  /** Where the wheel of the sex stands. */
  radioVal: Id = SexKey.MAN;
  /** The name of the chosen city. */
  areaFullName = "";

  constructor() {
    makeStore(this);
  }

  get attrList(): AttrsItemBean[] {
    return this.collectData.attrs;
  }

  /** The learner isn't signed in yet, so this goes along with all that they send. */
  get token(): string {
    return plainToClass(LoginReplyBean, this.loginInfo).remember_token;
  }

  async load(): Promise<void> {
    // Anybody can open this address. Only the learner who came from the sign-in, or has reloaded, may go on with it.
    const { loginStore } = globalStore;
    if (!globalRouter.canGoBack() && !isReloaded()) await loginStore.giveUp();
    const loginInfo = await loginStore.getWaiting();
    runInAction(() => {
      this.loginInfo = loginInfo;
    });
    const form = readForm(await LoginApi.collectUserInfo(this.token));
    runInAction(() => {
      const { birthday, local_city } = form.fixed_attr;
      this.collectData = form;
      this.known = answersIn(form);
      this.extraAttrItemList = [];
      this.birthDate = readDay(birthday?.user_value);
      this.areaFullName = areaName(local_city?.user_value);
    });
  }

  /** Every date picker opens at the date that was chosen last. */
  get lastDay() {
    return { value: this.birthDate, onOk: this.setBirthDate };
  }

  setBirthDate(date: Date): void {
    this.birthDate = date;
  }

  setRadioVal(sex: Id): void {
    this.radioVal = sex;
  }

  setAreaFullName(name: string): void {
    this.areaFullName = name;
  }

  workingAnswer(attribute: AttrsItemBean): Id | undefined {
    return this.extraAttrItemList.find(({ attr_id }) => attr_id === attribute.id)?.attr_val_id;
  }

  setWorkingAnswer({ id }: AttrsItemBean, attr_val_id: Id): void {
    const others = this.extraAttrItemList.filter(({ attr_id }) => attr_id !== id);
    this.extraAttrItemList = [...others, { attr_id: id, attr_val_id }];
  }

  /** Sends the form, which ends the sign-in. */
  setUserAttr = errand(async (here) => {
    if (!picks.areDone()) return;
    const { fixed_attr, attrs } = this.collectData;
    const lacksFixed = Object.values(fixed_attr).some((item) => isMissing(item, !item.isEmpty));
    const lacksOwn = attrs.some((item) => isMissing(item, isAnswered(item), isHalf(item)));
    if (lacksFixed || lacksOwn) return;
    await withLoadingDialog(this.send());
    // A learner who has left meanwhile has given up the sign-in.
    await here(() =>
      globalStore.loginStore.loginSuccessHandler(this.loginInfo, { isAfterCollect: true }),
    );
  });

  /** The learner may have given some details on another device since. */
  private async send(): Promise<void> {
    const { known, token } = this;
    const mine = answersIn(this.collectData);
    const now = await readAnew(
      async (options) => answersIn(readForm(await LoginApi.collectUserInfo(token, options))),
      known,
    );
    const { local_city, ...fixed } = layOver(now.fixed, known.fixed, mine.fixed);
    const own = Object.values(layOver(now.own, known.own, mine.own)).filter(Boolean);
    const attr = own.length > 0 ? JSON.stringify(own) : undefined;
    await LoginApi.setCollectUserInfo({ ...fixed, ...areaIds(local_city), attr }, token);
  }
}

/** Tells the learner of a detail that the school insists on, or of which they have given a half. */
function isMissing(
  item: FixedItemBean | AttrsItemBean,
  isGiven: boolean,
  isHalfGiven = false,
): boolean {
  if (isGiven || (item.is_required !== YesOrNoEnum.YES && !isHalfGiven)) return false;
  showToast(`请完善${item.attr}`);
  return true;
}

function areaIds(area: unknown): PlainRecord {
  if (!isRecord(area)) return {};
  const { province_id, city_id, district_id } = area;
  return { province_id, city_id, district_id };
}

function areaName(area: unknown): string {
  if (!isRecord(area)) return "";
  const { province_name, city_name, district_name } = area;
  return [province_name, city_name, district_name].filter(Boolean).join("");
}
