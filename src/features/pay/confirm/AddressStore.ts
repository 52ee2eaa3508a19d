import { makeAutoObservable, observableRef } from "mobx";
import { atMost } from "../../../core/atMost";
import type { Id } from "../../../core/beans";
import { showFailure } from "../../../core/http/showFailure";
import { AddressApi } from "../../../school/address/AddressApi";
import type { AddressItemBean } from "../../../school/address/AddressItemBean";
import { YesOrNoEnum } from "../../../school/common/constants";

/** How long (ms) the learner is kept from ordering by an address that doesn't come. */
const ANSWER_LIMIT = 15_000;

/** Where an order is sent. An address that doesn't come leaves the one that stood there before. */
export class AddressStore {
  address: AddressItemBean | undefined;
  /** The address has yet to come. */
  isAsked = false;
  /** Counts the choices: the answer to an earlier one no longer matters. */
  private turn = 0;
  private chosenId: Id | undefined;

  constructor() {
    makeAutoObservable<this, "turn" | "chosenId">(
      this,
      { address: observableRef, turn: false, chosenId: false },
      { autoBind: true },
    );
  }

  async choose(id: Id): Promise<void> {
    this.chosenId = id;
    await this.take(AddressApi.getDetail(id));
  }

  /** The address that was chosen, as it stands now, or the learner's default one. */
  async load(): Promise<void> {
    const find = (addresses: AddressItemBean[]) =>
      addresses.find(({ id }) => id === this.chosenId) ??
      addresses.find(({ is_default }) => is_default === YesOrNoEnum.YES);
    await this.take(AddressApi.getList().then(find));
  }

  private async take(answer: Promise<AddressItemBean | undefined>): Promise<void> {
    const turn = ++this.turn;
    this.isAsked = true;
    let { address } = this;
    try {
      address = await atMost(ANSWER_LIMIT, answer);
    } catch (failure) {
      if (turn === this.turn) showFailure(failure);
    }
    if (turn === this.turn) this.setAddress(address);
  }

  private setAddress(address: AddressItemBean | undefined): void {
    this.address = address;
    this.chosenId = address?.id;
    this.isAsked = false;
  }

  dispose(): void {
    this.turn++;
  }
}
