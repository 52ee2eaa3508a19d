import { asSent, type Id, noFile, noId, numberOrNone } from "../../core/beans";

export class TeacherItemBean {
  /** The id that the detail page takes, unless it is 0; then `id` is. */
  teacher_id = noId();
  id = noId();
  real_name = "";
  teacher_name = "";
  photo = noFile();
  avatar = noFile();
  level = "";
  level_name = "";
  marketing_language = "";
  introduction = "";
  /** 1 when learners may consult the teacher. */
  is_consult = 0;
  /** 1 when the teacher can be booked for lesson periods. */
  is_invite_teacher = 0;
  /** Set by lists on the row that closes a floor or a page. */
  isLastItem = false;

  showConsult(): boolean {
    return this.is_consult === 1;
  }

  getId(): Id {
    return this.teacher_id || this.id;
  }
}

export const AppointmentSexEnum = { MALE: 0, FEMALE: 1 } as const;

export const AppointmentSex: Record<number, string> = {
  [AppointmentSexEnum.MALE]: "男",
  [AppointmentSexEnum.FEMALE]: "女",
};

/** Whether the learner follows a teacher. */
export const AppointmentConcernEnum = { UNCONCERN: 0, CONCERN: 1 } as const;

/** A teacher who can be booked for one-to-one lessons. */
export class OtoTeacherBean {
  teacher_id = noId();
  avatar = noFile();
  real_name = "";
  is_collect: number = AppointmentConcernEnum.UNCONCERN;
  sex = numberOrNone();
  teach_age = asSent(0);
}
