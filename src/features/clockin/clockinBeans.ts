import { beanList, noFile, noId } from "../../core/beans";
import { YesOrNoEnum, YesOrNoExEnum } from "../../school/common/constants";
import { QuestionBean } from "../../school/practise/questionBeans";

/** Clock-in challenges as the school tells of them. Times are Unix seconds, amounts fen. */

export const ClockinStatusEnum = { NotBegin: 0, Process: 1, End: 2, Cancel: 3 } as const;
export const ClockinTypeEnum = { Free: 1, Fee: 2 } as const;
export const ClockinActivityItemTypeEnum = { Question: 1, Video: 2 } as const;

/** A question or a film. */
export class ClockinItemBean extends QuestionBean {
  id = noId();
  /** 0 until it is done. */
  is_question: number = YesOrNoExEnum.NO;
  /** A `YesOrNoEnum` value for a right and a wrong answer; any other is no verdict. */
  status = 0;
  /** The host's id of the film. */
  video_url = "";
}

/** What is to be done for one punch. */
export class ClockinStepBean {
  id = noId();
  type = 0;
  item_detail: ClockinItemBean[] = [];

  get isVideo(): boolean {
    return this.type === ClockinActivityItemTypeEnum.Video;
  }

  get isDone(): boolean {
    return this.item_detail.every(({ is_question }) => is_question !== YesOrNoExEnum.NO);
  }
}

/** A challenge in a list. */
export class ClockinRowBean {
  id = noId();
  /** The id of the challenge in the learner's own list. */
  activity_id = noId();
  title = "";
  cover_img = noFile();
  start_time = 0;
  end_time = 0;
  status: number = ClockinStatusEnum.NotBegin;
  price = 0;
  /** What the learner has won. */
  reward = 0;
}

class PersonBean {
  avatar = noFile();
}

class ClockinUserBean extends PersonBean {
  id = noId();
  user = new PersonBean();
}

export class ClockinBean extends ClockinRowBean {
  type = 0;
  /** What the winners share, and what each of them gets. */
  bonus = 0;
  per_bonus = 0;
  rabbit_activity_user = beanList(ClockinUserBean);
  user_num = 0;
  /** Counts the participants where `user_num` is 0. */
  part_num = 0;
  /** HTML. */
  rule = "";
  /** A `YesOrNoEnum` value: whether the learner takes part. */
  participate = 0;
  /** 0 while a step can be done. */
  is_take: number = YesOrNoExEnum.NO;
  /** How many punches it takes. */
  clock_num = 0;
  /** The steps, for those who take part. */
  rabbit_activity: ClockinStepBean[] = [];

  get hasJoined(): boolean {
    return this.participate === YesOrNoEnum.YES;
  }

  get isFree(): boolean {
    return this.type === ClockinTypeEnum.Free;
  }
}

export class PunchBean {
  /** Which punch of the challenge it was, from 1. */
  num = 0;
  created_at = 0;
}

export class MyClockinsBean {
  /** All that the learner has won. */
  reward = 0;
  data = beanList(ClockinRowBean);
}

export class ClockinFilmBean {
  /** What the host's player asks for. */
  token = "";
  /** For a browser. */
  url = noFile();
}

export class RewardWithdrawalBean {
  id = noId();
  drawal_time = 0;
  drawal_price = 0;
  /** A `YesOrNoEnum` value: paid out or failed; any other is under way. */
  drawal_type = 0;
}

export class RewardBean {
  reward_balance = 0;
  info = beanList(RewardWithdrawalBean);
}

export class ClockinAccountBean {
  id = noId();
  name = "";
  account = "";
}
