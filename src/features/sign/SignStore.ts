import { observable, runInAction } from "mobx";
import { errand } from "../../core/errand";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { orFound } from "../../core/http/lost/lostAnswers";
import { Refusal } from "../../core/http/Refusal";
import { makeStore } from "../../core/makeStore";
import { globalStore } from "../../school/globalStore";
import { SIGN_INFO_REFRESH } from "../../school/person/personEvents";
import { schoolToday } from "../../ui/calendar/calendarDates";
import { type Month, thisMonth } from "./Month";
import { SignApi, type SignedDayBean } from "./SignApi";

/** A date without leading zeros, which schools write differently. */
const keyOf = (date: string) => date.split("-").map(Number).join("-");

/** As the school wants it: "2027-1". */
const textOf = ({ year, month }: Month) => `${year}-${month}`;

async function findToday(): Promise<SignedDayBean | undefined> {
  const days = await SignApi.getCurrentMonthSignDay(textOf(thisMonth()));
  return days.find(({ date }) => keyOf(date) === keyOf(schoolToday()));
}

/** An errand, so that several pages sign the learner in only once. Resolves to the refusal if the school refuses. */
const signIn = errand(() =>
  orFound(SignApi.signIn(), findToday).catch((failure: unknown) => {
    if (failure instanceof Refusal) return failure;
    throw failure;
  }),
);

/** The sign-ins of one learner. */
export class SignStore {
  /** HTML. */
  rules = "";
  month: Month = thisMonth();
  /** What today's sign-in has earned, until the learner sees it. */
  earned: number | undefined = undefined;
  /** What each day has earned. Answers only add days, so that a late one removes nothing. */
  private readonly points = new Map<string, number>();
  private signedOn = "";

  constructor() {
    makeStore<this, "points">(this, { points: observable });
  }

  /** What a day of the month on show has earned; nothing when the learner didn't sign in. */
  pointsOf(day: number): number | undefined {
    return this.points.get(`${textOf(this.month)}-${day}`);
  }

  /** Signs the learner in, unless that is done for today, or refused. */
  signInToday = errand(async () => {
    // An answer may come after midnight.
    const today = schoolToday();
    if (this.signedOn === today) return;
    this.setMonth(thisMonth());
    const { is_sign, sign_rules } = await SignApi.isSign();
    runInAction(() => {
      this.rules = sign_rules.point_sign_rule_info;
    });
    if (is_sign === 1) {
      this.signedOn = today;
      return;
    }
    const answer = signIn();
    void this.loadMonth();
    const signed = await answer;
    if (signed) this.signedOn = today;
    if (signed instanceof Refusal) throw signed;
    // Without an answer the sign-in may have gone through all the same. The month then shows it.
    if (signed) this.addDays([signed]);
    else void this.loadMonth();
    globalStore.personStore.getPoints();
    this.setEarned(signed?.point);
    sendEvent(SIGN_INFO_REFRESH);
  });

  setMonth(month: Month): void {
    this.month = month;
    void this.loadMonth();
  }

  setEarned(points?: number): void {
    this.earned = points;
  }

  async loadMonth(): Promise<void> {
    // Without an answer the days keep their plain numbers.
    await SignApi.getCurrentMonthSignDay(textOf(this.month)).then(this.addDays, () => {});
  }

  /** The school may send two records of a day. The first one counts. */
  private addDays(days: readonly SignedDayBean[]): void {
    for (const { date, point } of [...days].reverse()) this.points.set(keyOf(date), point);
  }
}
