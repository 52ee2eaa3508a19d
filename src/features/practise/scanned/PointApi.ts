import { type Id, listOf, readFile, toRecord } from "../../../core/beans";
import { Http } from "../../../core/http/Http";
import { PractiseBottomBean } from "../../../school/practise/practiseBeans";

/** A question bank behind a printed code: its picture and its knowledge points. */
interface ScannedBank {
  /** 2 when it takes an exchange code to see it. */
  is_exchange: number;
  img_url: string;
  points: PractiseBottomBean[];
}

export const PointApi = {
  async getBankPointDetail(bank_id: Id): Promise<ScannedBank> {
    const reply = toRecord(await Http.postToRead("/api/app/bankCode", { bank_id }));
    return {
      is_exchange: Number(reply.is_exchange) || 0,
      img_url: readFile(toRecord(reply.bank_info).img_url),
      points: listOf(PractiseBottomBean, reply),
    };
  },
  exchangeBankCode: (bank_id: Id, exchange_number: string) =>
    Http.postToChange("/api/app/exchangeBankCode", { bank_id, exchange_number }),
};
