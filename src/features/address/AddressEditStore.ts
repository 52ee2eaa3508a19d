import { type Id, type PlainRecord, plainToClass, readId } from "../../core/beans";
import { showToast } from "../../core/dialogs/dialogs";
import { errand } from "../../core/errand";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { orFound } from "../../core/http/lost/lostAnswers";
import { makeStore } from "../../core/makeStore";
import { globalRouter } from "../../core/router/RouterManager";
import type { Received } from "../../core/router/routes";
import { AddressApi, type AddressForm } from "../../school/address/AddressApi";
import { AddressItemBean, AddressListRefresh } from "../../school/address/AddressItemBean";
import { YesOrNoEnum } from "../../school/common/constants";
import { refreshOrders } from "../../school/order/orderBeans";
import type { ChosenArea } from "../../ui/form/AreaSelect";

const MOBILE = /^1[3-9]\d{9}$/;

/** An address that is written or changed: one of the learner's own, or that of an order. */
export class AddressEditStore {
  address = new AddressItemBean();
  areaFullname = "";
  readonly id: Id;
  private readonly orderId: Id;

  constructor({ id, orderId }: Received<"addressEdit">) {
    this.id = readId(id);
    this.orderId = readId(orderId);
    makeStore(this);
  }

  async load(): Promise<void> {
    this.setAddress(await AddressApi.getDetail(this.id));
  }

  /** It goes into the learner's list. */
  get isNew(): boolean {
    return !this.id && !this.orderId;
  }

  /** What the device keeps of a new address until it is saved. */
  get record(): PlainRecord | undefined {
    const { address, areaFullname } = this;
    const isBegun = address.user_name || address.mobile || address.address || areaFullname;
    return isBegun ? { ...address, areaFullname } : undefined;
  }

  restore({ areaFullname, ...address }: PlainRecord): void {
    this.address = plainToClass(AddressItemBean, address);
    this.areaFullname = String(areaFullname);
  }

  private setAddress(address: AddressItemBean): void {
    this.address = address;
    this.areaFullname = address.province_name + address.city_name + address.district_name;
  }

  change(changes: Partial<AddressForm>): void {
    this.address = Object.assign(new AddressItemBean(), this.address, changes);
  }

  chooseArea({ provinceId, cityId, districtId, fullName }: ChosenArea): void {
    this.change({ province_id: provinceId, city_id: cityId, district_id: districtId });
    this.areaFullname = fullName;
  }

  /** While one address is on its way the learner may write another, which is sent as well. */
  save = errand(async (here, typed: AddressItemBean = this.address) => {
    const { user_name, mobile, address, province_id, city_id, district_id, is_default } = typed;
    if (!MOBILE.test(mobile)) return showToast("手机号格式不正确");
    const form = { user_name, mobile, address, province_id, city_id, district_id, is_default };
    try {
      await this.send(form);
      here(() => globalRouter.goBack());
      // What was typed meanwhile stays.
      if (this.isNew && typed === this.address) this.setAddress(new AddressItemBean());
    } finally {
      // Without an answer it may be saved all the same.
      sendEvent(AddressListRefresh);
      if (this.orderId) refreshOrders();
    }
  });

  private send(form: AddressForm): Promise<unknown> {
    if (this.orderId) return AddressApi.reviseAddress(this.orderId, form);
    if (this.id) return AddressApi.editAddress(this.id, form);
    return orFound(AddressApi.addAddress(form), async () => {
      // The school makes a learner's first address the default, whatever the form says.
      const { is_default, ...wanted } = form;
      const fields = Object.entries(is_default === YesOrNoEnum.YES ? form : wanted);
      const addresses = await AddressApi.getList();
      return addresses.find((saved) => {
        const has = new Map<string, unknown>(Object.entries(saved));
        return fields.every(([name, value]) => has.get(name) === value);
      });
    });
  }
}
