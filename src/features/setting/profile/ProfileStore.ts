import { runInAction } from "mobx";
import { readFile } from "../../../core/beans";
import { askTwiceForLearner } from "../../../core/http/askTwice";
import { followLearner } from "../../../core/http/httpHooks";
import { orFound } from "../../../core/http/lost/lostAnswers";
import { readAnew } from "../../../core/layOver";
import { makeStore } from "../../../core/makeStore";
import { CommonApi } from "../../../school/common/CommonApi";
import { AttrBean, UserInfoBean } from "../../../school/common/UserInfoBean";
import { globalStore } from "../../../school/globalStore";
import type { Learner } from "../../../school/Learner";
import type { ChosenArea } from "../../../ui/form/AreaSelect";
import { SettingApi, type UserAttributeBean } from "../SettingApi";
import { entriesWith, readValue } from "./attributes";

/** Fields of the profile, or the learner's value of one of the school's own attributes. */
type Change = Partial<Omit<UserInfoBean, "attr">> | AttrBean;

function withChange(user: UserInfoBean, change: Change): UserInfoBean {
  if (!(change instanceof AttrBean)) return Object.assign(new UserInfoBean(), user, change);
  const others = user.attr.filter(({ attr_id }) => attr_id !== change.attr_id);
  return Object.assign(new UserInfoBean(), user, { attr: [...others, change] });
}

/** Whether `stored` has all of the change, but for the names of areas, which the school writes in its own way. */
function hasChange(stored: object, change: Change): boolean {
  const known = new Map<string, unknown>(Object.entries(stored));
  return Object.entries(change).every(
    ([key, value]) => key.endsWith("_name") || known.get(key) === value,
  );
}

const stores = new WeakMap<Learner, ProfileStore>();

/** The learner's profile while it is edited. All pages share it, and it saves one change after the other. */
export class ProfileStore {
  /** The store of the present learner, with the profile loaded anew. */
  static async load(): Promise<ProfileStore> {
    const store = ProfileStore.current();
    // The page doesn't wait for the attributes. Their rows appear later.
    store.loadAttributes().catch(() => undefined);
    await globalStore.accountStore.renewUserInfo();
    return store;
  }

  /** For a page that changes a single value: loads only what isn't known yet. */
  static async open(isAttribute: boolean): Promise<ProfileStore> {
    const store = ProfileStore.current();
    await Promise.all([
      store.user.id || globalStore.accountStore.renewUserInfo(),
      !isAttribute || store.attributes.length || store.loadAttributes(),
    ]);
    return store;
  }

  private static current(): ProfileStore {
    const { learner } = globalStore;
    const store = stores.get(learner) ?? new ProfileStore(learner);
    stores.set(learner, store);
    return store;
  }

  /** The school's own attributes. */
  attributes: UserAttributeBean[] = [];
  /** Changes that are shown already, but not yet saved by the school. */
  private changes: readonly Change[] = [];
  private saving = Promise.resolve();

  private constructor(private readonly learner: Learner) {
    makeStore(this);
  }

  private async loadAttributes(): Promise<void> {
    const attributes = await askTwiceForLearner(SettingApi.getUserAttribute);
    runInAction(() => {
      this.attributes = attributes;
    });
  }

  get user(): UserInfoBean {
    return this.changes.reduce(withChange, this.learner.userInfo);
  }

  storedValue(attribute: UserAttributeBean): AttrBean {
    return readValue(attribute, this.user.attr);
  }

  saveValue(attribute: UserAttributeBean, fields: Partial<AttrBean>): Promise<void> {
    const value = Object.assign(this.storedValue(attribute), fields);
    const send = async () => {
      // It goes out with all others, which may have been changed on another device.
      const { learner } = this;
      await readAnew(
        (options) => learner.renew("userInfo", CommonApi.getUserInfo(options)),
        undefined,
      );
      const entries = entriesWith(value, this.learner.userInfo.attr, this.attributes);
      return SettingApi.setUserAttr(JSON.stringify(entries));
    };
    return this.save(value, send, () => readValue(attribute, this.learner.userInfo.attr));
  }

  saveAvatar(avatar: string): Promise<void> {
    return this.save({ avatar: readFile(avatar) }, () => SettingApi.setAvatar(avatar));
  }

  saveNickname(nickname: string): Promise<void> {
    return this.save({ nickname }, () => SettingApi.setNickName(nickname));
  }

  saveSex(sex: number): Promise<void> {
    return this.save({ sex }, () => SettingApi.setSex(sex));
  }

  /** As "yyyy-MM-dd". */
  saveBirthday(birthday: string): Promise<void> {
    return this.save({ birthday }, () => SettingApi.setBirthDay(birthday));
  }

  saveArea(area: ChosenArea): Promise<void> {
    const { provinceId, cityId, districtId } = area;
    return this.save(areaFields(area), () =>
      SettingApi.setAddress(String(cityId), districtId, String(provinceId)),
    );
  }

  /** Shows a change at once. One that the school refuses goes away again. `stored` is what the school has of it. */
  private save(
    change: Change,
    send: () => Promise<unknown>,
    stored: () => object = () => this.learner.userInfo,
  ): Promise<void> {
    const { learner } = this;
    const isSameLearner = followLearner();
    this.changes = [...this.changes, change];
    const saved = this.saving.then(async () => {
      try {
        // Another learner may have signed in while the change waited.
        if (!isSameLearner()) return;
        await orFound(send(), async () => {
          await globalStore.accountStore.renewUserInfo();
          return hasChange(stored(), change);
        });
        learner.changeUserInfo(withChange(learner.userInfo, change));
      } finally {
        runInAction(() => {
          this.changes = this.changes.filter((other) => other !== change);
        });
      }
    });
    this.saving = saved.catch(() => undefined);
    return saved;
  }
}

/** A chosen area as a record of the school; its names come with the next answer. */
export const areaFields = ({ provinceId, cityId, districtId, fullName }: ChosenArea) => ({
  province_id: provinceId,
  city_id: cityId,
  district_id: districtId,
  province_name: fullName,
  city_name: "",
  district_name: "",
});
