import { type Id, readId } from "../../core/beans";
import { showToast } from "../../core/dialogs/dialogs";
import { errand } from "../../core/errand";
import { sendEvent } from "../../core/events/EventListenerHelper";
import type { HttpOptions } from "../../core/http/HttpClient";
import { orFound } from "../../core/http/lost/lostAnswers";
import { readAnew } from "../../core/layOver";
import { makeStore } from "../../core/makeStore";
import { globalRouter } from "../../core/router/RouterManager";
import type { Received } from "../../core/router/routes";
import { AddressApi, type AddressForm } from "../../school/address/AddressApi";
import { AddressItemBean, AddressListRefresh } from "../../school/address/AddressItemBean";
import { YesOrNoEnum } from "../../school/common/constants";
import { type Draft, draftOf } from "../../school/drafts";
import { OrderApi } from "../../school/order/OrderApi";
import { refreshOrders } from "../../school/order/orderBeans";
import type { ChosenArea } from "../../ui/form/AreaSelect";

/** What is written into the form; the parts of the area are chosen together. */
interface Changes extends Partial<AddressForm> {
  area?: Pick<AddressForm, "province_id" | "city_id" | "district_id"> & { areaFullname: string };
}

const withArea = (address: AddressItemBean) => {
  const { province_name, city_name, district_name } = address;
  return { ...address, areaFullname: province_name + city_name + district_name };
};

const MOBILE = /^1[3-9]\d{9}$/;

/** An address that is written or changed: one of the learner's own, or that of an order. */
export class AddressEditStore {
  /** What the school has. */
  private saved = withArea(new AddressItemBean());
  /** What is changed here of an address that the school has. It goes with the page. */
  private changes: Changes = {};
  readonly id: Id;
  private readonly orderId: Id;

  constructor({ id, orderId }: Received<"addressEdit">) {
    this.id = readId(id);
    this.orderId = readId(orderId);
    makeStore(this);
  }

  async load(): Promise<void> {
    this.setSaved(withArea(await AddressApi.getDetail(this.id)));
  }

  private setSaved(address: typeof this.saved): void {
    this.saved = address;
  }

  /** A new address waits until it is saved. */
  private get draft(): Draft<Changes> | undefined {
    return this.id || this.orderId ? undefined : draftOf<Changes>("new address", this.saved);
  }

  get address() {
    const { area, ...changes } = this.draft?.form ?? this.changes;
    return { ...this.saved, ...changes, ...area };
  }

  change(changes: Changes): void {
    if (this.draft) this.draft.change(changes);
    else this.changes = { ...this.changes, ...changes };
  }

  chooseArea({ provinceId, cityId, districtId, fullName }: ChosenArea): void {
    const ids = { province_id: provinceId, city_id: cityId, district_id: districtId };
    this.change({ area: { ...ids, areaFullname: fullName } });
  }

  save = errand(async (here) => {
    if (!MOBILE.test(this.address.mobile)) return showToast("手机号格式不正确");
    try {
      await (this.draft?.send(this.send) ?? this.send());
      here(() => globalRouter.goBack());
    } finally {
      // Without an answer it may be saved all the same.
      sendEvent(AddressListRefresh);
      if (this.orderId) refreshOrders();
    }
  });

  private async send(): Promise<unknown> {
    // Another device may have changed it since.
    if (this.id) this.setSaved(withArea(await readAnew(this.find, this.saved)));
    const { user_name, mobile, address, province_id, city_id, district_id, is_default } =
      this.address;
    const form = { user_name, mobile, address, province_id, city_id, district_id, is_default };
    if (this.orderId) return AddressApi.reviseAddress(this.orderId, form);
    return this.id ? AddressApi.editAddress(this.id, form) : this.add(form);
  }

  private async find(options: HttpOptions): Promise<AddressItemBean> {
    // The address of an order has another id once it was changed.
    const order = this.orderId ? await OrderApi.getDetail(this.orderId, options) : undefined;
    return AddressApi.getDetail(order?.address_id || this.id, options);
  }

  private add(form: AddressForm): Promise<unknown> {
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
