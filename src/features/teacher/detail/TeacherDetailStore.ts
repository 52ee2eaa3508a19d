import type { Id } from "../../../core/beans";
import { makeStore } from "../../../core/makeStore";
import { TeacherApi } from "../../../school/teacher/TeacherApi";
import { type TeacherDetailBean, TeacherHead } from "../../../school/teacher/teacherBeans";

/** What learners can rate: lessons booked with lesson hours, and paid one-to-one lessons. */
export const ReviewKind = { PERIODS: 1, BILLING: 2 } as const;
export type ReviewKind = (typeof ReviewKind)[keyof typeof ReviewKind];

interface Fact {
  name: string;
  value: string;
}

/** A teacher can be booked in two ways, in one of them, or not at all; what the page shows follows from that. */
export class TeacherDetailStore {
  head = new TeacherHead();
  facts: readonly Fact[] = [];
  /** The reviews that the learner has chosen. */
  private chosen: ReviewKind | undefined;

  constructor(readonly id: Id) {
    makeStore(this);
  }

  /** Gives paid one-to-one lessons. */
  get isBilling(): boolean {
    return Boolean(this.head.teacher?.level_name);
  }

  /** Takes bookings with lesson hours. */
  get isPeriods(): boolean {
    return this.head.inviteTeacher !== null;
  }

  /** The teacher's id for bookings with lesson hours, which may be another one. */
  get periodsId(): Id {
    return this.head.inviteTeacher?.teacher_id || this.id;
  }

  /** What the top of the page shows of the teacher. */
  get info() {
    return this.head.inviteTeacher ?? this.head.teacher;
  }

  get tabs(): readonly string[] {
    const tabs = ["讲师介绍", "主讲课程"];
    return this.isBilling || this.isPeriods ? [...tabs, "学员评价"] : tabs;
  }

  get active(): ReviewKind {
    return this.chosen ?? (this.isPeriods ? ReviewKind.PERIODS : ReviewKind.BILLING);
  }

  changeActive(kind: ReviewKind): void {
    this.chosen = kind;
  }

  load() {
    const { id } = this;
    return Promise.all([TeacherApi.getTeacherDetailInfo(id), TeacherApi.getTeacherHeadInfo(id)]);
  }

  take([{ attr, intro }, head]: [TeacherDetailBean, TeacherHead]): void {
    this.head = head;
    this.facts = [
      ...attr.map(({ attr_name, attr_value: [first] }) => ({
        name: attr_name,
        value: first?.attr_value_name ?? "",
      })),
      { name: "老师简介", value: intro },
    ];
  }
}
