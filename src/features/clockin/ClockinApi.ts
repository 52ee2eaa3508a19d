import {
  type Id,
  isRecord,
  listFrom,
  listOf,
  type PlainRecord,
  pageOf,
  plainToClass,
  recordOf,
  toRecord,
} from "../../core/beans";
import { Http } from "../../core/http/Http";
import { NoAnswer } from "../../core/http/NoAnswer";
import { path } from "../../core/http/path";
import { QuestionTypeKey } from "../../school/practise/practiseVocabulary";
import {
  ClockinAccountBean,
  ClockinBean,
  ClockinFilmBean,
  ClockinItemBean,
  ClockinRowBean,
  ClockinStepBean,
  MyClockinsBean,
  PunchBean,
  RewardBean,
} from "./clockinBeans";

/** What a learner has done for a punch. */
export interface PunchAnswer {
  activity_item_detail_id: Id;
  /** An option's id, several joined by ",", or the seconds that a film was watched. */
  user_answer: number | string;
}

export const ClockinApi = {
  getClockinList: async (query: PlainRecord) =>
    pageOf(ClockinRowBean, await Http.get("api/app/clockIn/take/getList", query)),

  /** If the session has ended, the sign-in leads back to the challenge, and the campus stays. */
  getClockinDetail: async (id: Id) =>
    recordOf(
      ClockinBean,
      await Http.get(path`api/app/clockIn/take/info/${id}`, undefined, {
        goLoginAction: "replace",
        clearSchool: false,
      }),
      { id },
    ),

  /** A challenge with its steps, for those who take part. */
  async getClockinInfo(id: Id): Promise<ClockinBean> {
    const reply = toRecord(await Http.get(path`api/app/clockIn/takeInfo/${id}`));
    const clockin = recordOf(ClockinBean, reply, { id });
    clockin.rabbit_activity = recordsIn(reply.rabbit_activity).map(readStep);
    return clockin;
  },

  getRecords: async (id: Id) =>
    listOf(PunchBean, await Http.get(path`api/app/clockIn/take/detail/${id}`)),

  getVideoToken: async (videoId: Id) =>
    plainToClass(ClockinFilmBean, await Http.get(path`api/app/clockIn/take/videoToken/${videoId}`)),

  /** A step is punched once, so a second try with other answers is the same change. */
  submitTake: (answers: PunchAnswer[], stepId: Id) =>
    Http.postToChange(
      "api/app/clockIn/take",
      { dataInfo: JSON.stringify(answers) },
      {},
      { identity: stepId },
    ),

  getMyTakeDetail: async (query: PlainRecord) =>
    plainToClass(MyClockinsBean, await Http.get("api/app/clockIn/myTake/detail", query)),

  // What was won

  getWidthdrawRecord: async () =>
    plainToClass(RewardBean, await Http.get("api/app/clockIn/withdrawal")),

  getAccount: async () =>
    listOf(ClockinAccountBean, await Http.get("api/app/clockIn/withdrawal/account/list")),

  /** What can be withdrawn, and the account it goes to, if there is one. */
  async getWithdrawAndAccount() {
    const [{ reward_balance }, [account]] = await Promise.all([
      ClockinApi.getWidthdrawRecord(),
      ClockinApi.getAccount(),
    ]);
    return { reward_balance, account };
  },

  /** An empty id makes a new account. */
  saveAccount: (id: Id, name: string, account: string) =>
    Http.postToChange("api/app/clockIn/withdrawal/account", { id, name, account }),

  /** The amount is in yuan, as it was typed. Tells whether the school pays it out. */
  submitWithdraw: async (accountId: Id, drawal_price: string, code: string) =>
    Number(
      await Http.post(
        path`api/app/clockIn/withdrawal/true/${accountId}`,
        { drawal_price, code },
        {},
        { identity: drawal_price },
      ),
    ) === 1,
};

/** Without its steps or their questions a challenge would seem done. */
function recordsIn(list: unknown): PlainRecord[] {
  if (!Array.isArray(list)) throw new NoAnswer("The challenge has no steps");
  return list.filter(isRecord);
}

const readStep = (step: PlainRecord): ClockinStepBean => {
  const { item_detail, ...fields } = step;
  return Object.assign(plainToClass(ClockinStepBean, fields), {
    item_detail: recordsIn(item_detail).map(readItem),
  });
};

function readItem(item: PlainRecord): ClockinItemBean {
  const { answer, ques_option, ques_type } = item;
  const hasOptions = [QuestionTypeKey.MULTIPLECHOICE, QuestionTypeKey.INDEFINITECHOICE].some(
    (type) => type === Number(ques_type),
  );
  if (hasOptions && answer === undefined) throw new NoAnswer("The question has no answer");
  return plainToClass(ClockinItemBean, {
    ...item,
    user_answer: answer,
    ques_option: listFrom(ques_option),
  });
}
