import { makeAutoObservable, observableRef } from "mobx";
import type { Id } from "../../../core/beans";
import { errand } from "../../../core/errand";
import { AddressApi } from "../../../school/address/AddressApi";
import type { AddressItemBean } from "../../../school/address/AddressItemBean";
import { YesOrNoEnum } from "../../../school/common/constants";

/** Where an order is sent. An address that doesn't come leaves the one that stood there before. */
export class AddressStore {
  address: AddressItemBean | undefined;
  /** The address has yet to come. */
  isAsked = false;
  /** Counts the choices: the answer to an earlier one no longer matters. */
  private turn = 0;
  private chosenId: Id | undefined;

  constructor() {
    makeAutoObservable<this, "turn" | "chosenId" | "take">(
      this,
      { address: observableRef, turn: false, chosenId: false, take: false },
      { autoBind: true },
    );
  }

  choose(id: Id): Promise<void> {
    this.chosenId = id;
    return this.take(++this.turn, AddressApi.getDetail(id));
  }

  /** The address that was chosen, as it stands now, or the learner's default one. */
  load(): Promise<void> {
    const find = (addresses: AddressItemBean[]) =>
      addresses.find(({ id }) => id === this.chosenId) ??
      addresses.find(({ is_default }) => is_default === YesOrNoEnum.YES);
    return this.take(++this.turn, AddressApi.getList().then(find));
  }

  private take = errand(async (_, turn: number, answer: Promise<AddressItemBean | undefined>) => {
    this.setAsked(true);
    try {
      const address = await answer;
      if (turn === this.turn) this.setAddress(address);
    } catch (failure) {
      if (turn === this.turn) throw failure;
    } finally {
      if (turn === this.turn) this.setAsked(false);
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
    this.turn++;
  }
}
