import { type Id, listOf } from "../../core/beans";
import { Http } from "../../core/http/Http";
import { ContractBean } from "./ContractBean";

/** The contracts of an order, or of a course or class; `content_type` is 2 for a class, 1 for anything else. */
export type ContractQuery = ({ order_id: Id } | { content_id: Id }) & { content_type: 1 | 2 };

export const OrderApi = {
  signContract: async (contract: ContractQuery) =>
    listOf(
      ContractBean,
      await Http.post("api/app/contract-sign/sign", contract, {}, { showLoading: true }),
    ),

  /** The contracts of an order to look at, once they are signed. */
  watchContract: async (contract: ContractQuery) =>
    listOf(
      ContractBean,
      await Http.get("api/app/contract-sign/file", contract, { showLoading: true }),
    ),
};
