/*
 * Keeps one delivery address up to date while requests may overlap. Both a choice and a reload
 * hand their promise to take, which lets the newest request alone change the address, the loading
 * flag or report a failure.
 */
import { onlyNewest } from "../../../core/answersInOrder";
import type { Id } from "../../../core/beans";
import { errand } from "../../../core/errand";
import { makeStore } from "../../../core/makeStore";
import { AddressApi } from "../../../school/address/AddressApi";
import type { AddressItemBean } from "../../../school/address/AddressItemBean";
import { YesOrNoEnum } from "../../../school/common/constants";

/** The address to which an order is sent. If another one can't be loaded, the former one stays. */
export class AddressStore {
  address: AddressItemBean | undefined;
  /** An address is loading. */
  isAsked = false;
  private readonly ask = onlyNewest();
  private chosenId: Id | undefined;

  constructor() {
    makeStore(this);
  }

  choose(id: Id): Promise<void> {
    this.chosenId = id;
    return this.take(AddressApi.getDetail(id));
  }

  /** Loads the chosen address anew, or else the learner's default one. */
  load(): Promise<void> {
    // Without a match for chosenId the default address is taken; without a default the result is
    // undefined, which clears the address.
    const find = (addresses: AddressItemBean[]) =>
      addresses.find(({ id }) => id === this.chosenId) ??
      addresses.find(({ is_default }) => is_default === YesOrNoEnum.YES);
    return this.take(AddressApi.getList().then(find));
  }

  private take = errand(async (_, answer: Promise<AddressItemBean | undefined>) => {
    const isNewest = this.ask();
    this.setAsked(true);
    try {
      const address = await answer;
      if (isNewest()) this.setAddress(address);
    } catch (failure) {
      if (isNewest()) throw failure;
    } finally {
      // An older request that ends first must leave the flag set, since the newer one is still
      // loading.
      if (isNewest()) this.setAsked(false);
    }
  });

  private setAsked(isAsked: boolean): void {
    this.isAsked = isAsked;
  }

  private setAddress(address: AddressItemBean | undefined): void {
    this.address = address;
    this.chosenId = address?.id;
  }

  dispose(): void {
    // Starts a new turn without a request, so answers still under way no longer count as the
    // newest.
    this.ask();
  }
}
