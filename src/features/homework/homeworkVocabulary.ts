import type { PictureKey } from "../../core/pictures/images";
import { HWSTATUS } from "../../school/practise/practiseVocabulary";

/** 0 stands for homework in any state. */
export const ALL = 0;

export const homeworkStatus: Record<number, string> = {
  [ALL]: "全部",
  [HWSTATUS.NOSUBMIT]: "待提交",
  [HWSTATUS.NOREVIEW]: "待批改",
  [HWSTATUS.ISREVIEW]: "已批改",
  [HWSTATUS.EXPIRED]: "已过期",
  [HWSTATUS.HASWITHDRAWN]: "已撤回",
};

export const homeworkStatusImg: Record<number, PictureKey> = {
  [HWSTATUS.NOSUBMIT]: "module_homework_not_done",
  [HWSTATUS.NOREVIEW]: "module_homework_ready",
  [HWSTATUS.ISREVIEW]: "module_homework_done",
  [HWSTATUS.EXPIRED]: "module_homework_over_done",
  [HWSTATUS.HASWITHDRAWN]: "module_homework_close",
};

export const DEADLINE = "yyyy.MM.dd hh:mm:ss";

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    /** `true` has the lists keep their rows while they load. */
    [HOMEWORK_DONE]: true;
  }
}

/** A homework was handed in: lists and counts are out of date. */
export const HOMEWORK_DONE = "homeworkDone";
