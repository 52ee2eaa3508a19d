import type { Clock } from "../clock.ts";
import { media } from "./media.ts";

export interface Courseware {
  id: number;
  ware_url: string;
  /** 1 a document, 3 a recording. */
  ware_type: number;
  ware_filename: string;
}

/** A lesson out of a lesson-hour package, which the school has arranged for a learner. */
export interface ArrangedLesson {
  id: number;
  learner_id: number;
  /** 1 alone, 2 in a small group, 3 in a class. */
  type: number;
  /** 1 online, 2 face to face. */
  class_type: number;
  teacher_id: number;
  chapter_title: string;
  sub_name: string;
  classify_name: string;
  grade_name: string;
  /** The room in which it is held. */
  class_name: string;
  start_at: number;
  end_at: number;
  notes: Courseware[];
  notes_url: string;
  has_attended: boolean;
  has_leave: boolean;
  /** What the learner and the teacher say of it. */
  s_remark: string;
  t_remark: string;
}

/** A meeting of a class with its head teacher. */
export interface ClassMeeting {
  id: number;
  class_id: number;
  meeting_name: string;
  teacher_name: string;
  start_at: number;
  end_at: number;
}

export function arrangedData(clock: Clock) {
  const arrangedLessons: Record<string, ArrangedLesson> = {};
  const lesson = (fields: Partial<ArrangedLesson>, days: number, from: string, to: string) => {
    const id = 1 + Object.keys(arrangedLessons).length;
    arrangedLessons[id] = {
      id,
      learner_id: 1,
      type: 1,
      class_type: 1,
      teacher_id: 3,
      chapter_title: "",
      sub_name: "试讲",
      classify_name: "教师资格",
      grade_name: "小学语文",
      class_name: "",
      start_at: clock.at(days, from),
      end_at: clock.at(days, to),
      notes: [],
      notes_url: "",
      has_attended: false,
      has_leave: false,
      s_remark: "",
      t_remark: "",
      ...fields,
    };
  };
  const handout = {
    id: 1,
    ware_url: media("handout.pdf"),
    ware_type: 1,
    ware_filename: "讲义.pdf",
  };
  const recording = {
    id: 2,
    ware_url: media("lesson.mp3"),
    ware_type: 3,
    ware_filename: "示范朗读.mp3",
  };
  lesson(
    {
      chapter_title: "第一课时",
      has_attended: true,
      notes_url: media("handout.pdf"),
      t_remark: "开场很自然，板书可以再收一收。",
    },
    -1,
    "10:00",
    "11:00",
  );
  lesson({ chapter_title: "第二课时", notes: [handout, recording] }, 0, "20:30", "21:30");
  lesson({ type: 2, chapter_title: "小组互评", sub_name: "说课" }, 1, "10:00", "11:30");
  lesson(
    {
      type: 3,
      class_type: 2,
      teacher_id: 1,
      sub_name: "板书",
      class_name: "滨江校区 A101",
      notes_url: media("handout.pdf"),
    },
    1,
    "14:00",
    "16:00",
  );

  const classMeetings: Record<string, ClassMeeting> = {};
  const meeting = (meeting_name: string, days: number, from: string, to: string) => {
    const id = 1 + Object.keys(classMeetings).length;
    classMeetings[id] = {
      ...{ id, class_id: 205, meeting_name, teacher_name: "周晓棠" },
      start_at: clock.at(days, from),
      end_at: clock.at(days, to),
    };
  };
  meeting("开班第一次班会", -15, "19:00", "19:40");
  meeting("月末复盘班会", 0, "18:30", "19:10");
  meeting("考前动员班会", 6, "19:00", "19:40");
  return { arrangedLessons, classMeetings };
}
