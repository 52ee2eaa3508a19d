import {
  noFile,
  noId,
  type Page,
  pageOf,
  plainToClass,
  readFile,
  toRecord,
} from "../../core/beans";
import { NoOrYesEnum } from "../common/constants";
import { textsIn } from "./teacherBeans";

/** A teacher's answer. Times in Unix seconds. */
export class RecoverInfo {
  teacher_id = noId();
  avatar = noFile();
  content = "";
  image: unknown = null;
  created_at = 0;

  images(): string[] {
    return textsIn(this.image).map(readFile);
  }
}

/** A learner's question to a teacher. */
export class ConsultBean {
  id = noId();
  title = "";
  details = "";
  teacher_id = noId();
  is_top: number = NoOrYesEnum.NO;
  is_recover: number = NoOrYesEnum.NO;
  upvote_num = 0;
  /** 1 when the learner has voted for it. */
  is_upvote = 0;
  /** 1 when the learner has asked it. */
  is_my_create = 0;
  avatar = noFile();
  nickname = "";
  created_at = 0;
  recover_info = new RecoverInfo();
}

/** How many questions there are: all, answered, and waiting. */
export class ExtraBean {
  all_recover_num = 0;
  recover_num = 0;
  not_recover_num = 0;
}

export interface ConsultPage extends Page<ConsultBean> {
  extra: ExtraBean;
}

export const readConsultPage = (reply: unknown): ConsultPage => ({
  ...pageOf(ConsultBean, reply),
  extra: plainToClass(ExtraBean, toRecord(reply).extra),
});
