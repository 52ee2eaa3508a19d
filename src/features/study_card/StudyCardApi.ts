import { type Id, listOf, toRecord } from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";

/** A card that the learner has used. */
export class UsedCardBean {
  used_at = 0;
  card_number = "";
  /** What it brought. */
  title = "";
}

/** Number and password as they were typed. */
export interface StudyCard {
  card_number: string;
  card_pwd: string;
}

const NOTHING_TO_SEND = 1;

export const StudyCardApi = {
  getList: async () => listOf(UsedCardBean, await Http.postToRead("api/app/myStudy")),

  /** Whether an address is needed. Rejects when the card can't be used. */
  async checkExchange({ card_number, card_pwd }: StudyCard): Promise<boolean> {
    const reply = await Http.get(path`api/app/check/course/${card_number}/${card_pwd}`);
    return Number(toRecord(reply).status) !== NOTHING_TO_SEND;
  },

  exchange: (card: StudyCard, address_id?: Id) =>
    Http.postToChange(
      "api/app/checkout/studyCard",
      { ...card, ...(address_id ? { address_id } : {}) },
      {},
      { identity: card.card_number },
    ),
};
