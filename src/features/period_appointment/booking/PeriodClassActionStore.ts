import { type Id, readId } from "../../../core/beans";
import { formatInBeijing, schoolHours } from "../../../core/dates/format";
import { showToast } from "../../../core/dialogs/dialogs";
import { errand } from "../../../core/errand";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { orFound } from "../../../core/http/lost/lostAnswers";
import { Refusal } from "../../../core/http/Refusal";
import { makeStore } from "../../../core/makeStore";
import { globalRouter } from "../../../core/router/RouterManager";
import type { Received } from "../../../core/router/routes";
import { globalStore } from "../../../school/globalStore";
import { schoolToday, weeksBetween } from "../../../ui/calendar/calendarDates";
import type { PickerItem } from "../../../ui/kit/PickerView";
import { APPOINT_ANSWERED } from "../events";
import {
  type BookablePeriodBean,
  type OptionalContractBean,
  PeriodAppointmentApi,
} from "../PeriodAppointmentApi";

/** What is chosen one after the other. */
export type Field = "contract" | "grade" | "classify" | "subject" | "lesson";

const NOTHING: Record<Field, Id | undefined> = {
  contract: undefined,
  grade: undefined,
  classify: undefined,
  subject: undefined,
  lesson: undefined,
};

/** What is booked, for so many lesson hours. */
type Period = Pick<BookablePeriodBean, "type" | "start_play" | "end_play"> & {
  section_price: number;
};

const isNamed = ({ label }: PickerItem) => label !== "";

/** How long (ms) after an answer the teacher's page, which is open below, loads its periods again. */
const HEARD_AFTER = 500;

/** The booking of one period, against one of the learner's packages. */
export class PeriodClassActionStore {
  contracts: readonly OptionalContractBean[] = [];
  /** The lessons of the chosen subject's outline, if it has one. */
  lessons: readonly PickerItem[] = [];
  chosen = NOTHING;
  /** Why the school has refused. */
  warning = "";
  private period: Period = { section_price: 0, type: 0, start_play: 0, end_play: 0 };

  constructor(private readonly params: Received<"periodsClassAction">) {
    makeStore(this);
  }

  async load(): Promise<void> {
    const [contracts, period] = await Promise.all([
      PeriodAppointmentApi.getOptionalContracts(this.params.teacher_id ?? 0),
      this.readPeriod(),
    ]);
    this.show(contracts, period);
  }

  private show(contracts: readonly OptionalContractBean[], period: Period): void {
    this.contracts = contracts;
    this.period = period;
  }

  /** The teacher's page hands over numbers. An address, which anybody can write, holds texts: there the school is asked. */
  private async readPeriod(): Promise<Period> {
    const { teacher_id = 0, section_price, type, start_play, end_play } = this.params;
    if (
      typeof section_price === "number" &&
      typeof type === "number" &&
      typeof start_play === "number" &&
      typeof end_play === "number"
    )
      return { section_price, type, start_play, end_play };
    const [teacher, period] = await Promise.all([
      PeriodAppointmentApi.getTeacherInfo(teacher_id),
      this.findPeriod(),
    ]);
    if (!period) throw new Refusal("该时段不存在");
    return { ...period, section_price: teacher.section_price };
  }

  get price(): string {
    return `${this.period.section_price}课时`;
  }

  get mode(): string {
    return this.period.type === 1 ? "直播" : "线下授课";
  }

  get time(): string {
    const { start_play, end_play } = this.period;
    const start = formatInBeijing(start_play, "yyyy/MM/dd hh:mm");
    const end = formatInBeijing(end_play, "hh:mm");
    return schoolHours(`${start}-${end}`);
  }

  private get contract(): OptionalContractBean | undefined {
    return this.contracts.find(({ contracts_id }) => contracts_id === this.chosen.contract);
  }

  private get item() {
    return this.contract?.contracts_item.findLast(
      ({ subject_id }) => subject_id === this.chosen.subject,
    );
  }

  optionsOf(field: Field): readonly PickerItem[] {
    const { contract, contracts, lessons } = this;
    switch (field) {
      case "contract":
        return contracts.map((entry) => ({
          label: entry.contracts_title,
          value: entry.contracts_id,
        }));
      case "grade":
        return contracts
          .map(({ grade_name, grade_id }) => ({ label: grade_name, value: grade_id }))
          .filter(isNamed);
      case "classify":
        return contract
          ? [{ label: contract.classify_name, value: contract.classify_id }].filter(isNamed)
          : [];
      case "subject":
        return (contract?.contracts_item ?? []).map(({ sub_name, subject_id }) => ({
          label: sub_name,
          value: subject_id,
        }));
      case "lesson":
        return lessons;
    }
  }

  textOf(field: Field): string | undefined {
    const value = this.chosen[field];
    return this.optionsOf(field).find((option) => option.value === value)?.label;
  }

  /** What has to be chosen before a field. */
  missingFor(field: Field): string {
    if (field === "contract" || field === "grade") return "";
    if (!this.contract) return "请先选择课时包";
    return field === "lesson" && !this.item ? "请先选择科目" : "";
  }

  /** Another package clears the category and the subject. The lessons stay until another subject is chosen. */
  choose(field: Field, value: Id | undefined): void {
    if (value === undefined) return;
    const dependent = field === "contract" ? { classify: undefined, subject: undefined } : {};
    this.chosen = { ...this.chosen, [field]: value, ...dependent };
    if (field === "subject") void this.loadLessons();
  }

  private async loadLessons(): Promise<void> {
    this.chosen = { ...this.chosen, lesson: undefined };
    this.lessons = [];
    const { item } = this;
    if (item?.is_set_chapters !== 1) return;
    // Without an answer there is nothing to choose: the lesson is never required.
    const chapters = await PeriodAppointmentApi.inviteTeacherOptionalChapter(
      item.contracts_item_id,
    ).catch(() => []);
    if (item !== this.item) return;
    this.setLessons(
      chapters.flatMap(({ children }) =>
        children.map(({ id, title }) => ({ label: title, value: id })),
      ),
    );
  }

  private setLessons(lessons: readonly PickerItem[]): void {
    this.lessons = lessons;
  }

  private setWarning(warning: string): void {
    this.warning = warning;
  }

  /** Whether the school wants a grade or a category. Packages needn't have one. */
  isWanted(field: "grade" | "classify"): boolean {
    const isOpen = field === "classify" && !this.contract;
    return globalStore.configStore.getSwitch(field) && (isOpen || this.optionsOf(field).length > 0);
  }

  private get missing(): string {
    const { chosen } = this;
    if (this.isWanted("grade") && chosen.grade === undefined) return "请选择年级";
    if (this.isWanted("classify") && chosen.classify === undefined) return "请选择分类";
    if (chosen.subject === undefined) return "请选择科目";
    return chosen.contract === undefined ? "请选择课时包" : "";
  }

  /** Looks in the teacher's week. */
  private async findPeriod() {
    const { invite_course_id, teacher_id = 0, start_play } = this.params;
    const day = formatInBeijing(Number(start_play) || 0, "yyyy-MM-dd");
    const { invite_course } = await PeriodAppointmentApi.getInviteCourse(
      weeksBetween(schoolToday(), day),
      teacher_id,
    );
    return invite_course.find(({ id }) => id === readId(invite_course_id));
  }

  /** Whether the period is the learner's by now. */
  private async findBooking() {
    const period = await this.findPeriod();
    return period?.user_id === globalStore.accountStore.user_id ? { error: "" } : undefined;
  }

  submit = errand(async (here) => {
    if (this.missing) return showToast(this.missing);
    const { invite_course_id = 0, teacher_id = 0 } = this.params;
    const booking = PeriodAppointmentApi.appointClass({
      invite_course_id,
      contracts_item_id: this.item?.contracts_item_id ?? 0,
      chapter_id: this.chosen.lesson ?? "",
      teacher_id,
    });
    const { error } = await orFound(booking, this.findBooking);
    setTimeout(() => sendEvent(APPOINT_ANSWERED), HEARD_AFTER);
    // The period may be taken by this learner: an earlier booking went through without an answer.
    const isOwn = error && (await this.findBooking().catch(() => undefined));
    if (error && !isOwn) this.setWarning(error);
    else here(() => globalRouter.replace("appointSuccess", { teacher_id }));
  });
}
