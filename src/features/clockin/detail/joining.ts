import { schoolNow } from "../../../core/dates/timeManager";
import { isIOS } from "../../../core/platform/platform";
import { itn } from "../../../core/text/dictionary";
import { type ClockinBean, ClockinStatusEnum } from "../clockinBeans";
import { countDays } from "../list/countdown";

interface DetailButton {
  title: string;
  /** Without one the button only tells how things stand. */
  leadsTo?: "join" | "steps";
}

/** What the learner can do about a challenge; nothing where it was cancelled, or can't be paid for in this app. */
export function buttonOf(clockin: ClockinBean, hasJoined: boolean): DetailButton | undefined {
  const { NotBegin, Process, End } = ClockinStatusEnum;
  const { status, isFree, end_time, clock_num } = clockin;
  const mayJoin = isFree || !isIOS();
  const steps = { title: itn("clockinPunchNow"), leadsTo: "steps" } as const;
  const join = { title: "立即参加", leadsTo: "join" } as const;
  switch (status) {
    case NotBegin:
      return hasJoined ? steps : mayJoin ? join : undefined;
    case Process: {
      // One punch a day.
      const hasTime = countDays(schoolNow(), end_time) >= clock_num;
      return hasJoined ? steps : mayJoin && hasTime ? join : { title: "未参加" };
    }
    case End:
      return hasJoined ? { ...steps, title: "查看详情" } : { title: "活动已结束" };
    default:
      return undefined;
  }
}
