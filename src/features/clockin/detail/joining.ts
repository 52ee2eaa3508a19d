import { schoolNow } from "../../../core/dates/timeManager";
import { isIOS } from "../../../core/platform/platform";
import type { TextKey } from "../../../core/text/dictionary";
import { type ClockinBean, ClockinStatusEnum } from "../clockinBeans";
import { countDays } from "../list/countdown";

interface DetailButton {
  title: TextKey;
  /** Without one the button only tells how things stand. */
  leadsTo?: "join" | "steps";
}

/** What the learner can do about a challenge; nothing where it was cancelled, or can't be paid for in this app. */
export function buttonOf(clockin: ClockinBean, hasJoined: boolean): DetailButton | undefined {
  const { NotBegin, Process, End } = ClockinStatusEnum;
  const { status, isFree, end_time, clock_num } = clockin;
  const mayJoin = isFree || !isIOS();
  const steps = { title: "clockinPunchNow", leadsTo: "steps" } as const;
  const join = { title: "clockinJoinNow", leadsTo: "join" } as const;
  switch (status) {
    case NotBegin:
      return hasJoined ? steps : mayJoin ? join : undefined;
    case Process: {
      // One punch a day.
      const hasTime = countDays(schoolNow(), end_time) >= clock_num;
      return hasJoined ? steps : mayJoin && hasTime ? join : { title: "clockinNotJoin" };
    }
    case End:
      return hasJoined ? { ...steps, title: "clockinViewDetail" } : { title: "clockinFinished" };
    default:
      return undefined;
  }
}
