import {
  type Id,
  isRecord,
  noFile,
  noId,
  plainToClass,
  readFile,
  toRecord,
} from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";

/** What learner and teacher write to each other about one lesson. */

/** Who has written a message. */
export const CommunicateBelongEnum = { ME: 0, TEACHER: 1 } as const;

/** A picture or another file. */
export interface SentFile {
  name: string;
  path: string;
}

export class CommunicateInfoBean {
  teacher_avatar = noFile();
  teacher_name = "";
  course_time = "";
}

export class CommunicateRecordBean {
  id = noId();
  /** A `CommunicateBelongEnum` value. */
  belong: number = CommunicateBelongEnum.ME;
  teacher_name = "";
  content = "";
  created_at = 0;
  pictures: SentFile[] = [];
  files: SentFile[] = [];
}

export interface Communication {
  base_info: CommunicateInfoBean;
  records: CommunicateRecordBean[];
}

export interface CommunicateDraft {
  text: string;
  images: readonly SentFile[];
}

/** Files come as records from their address to their name. */
const filesOf = (list: unknown): SentFile[] =>
  Array.isArray(list)
    ? list.flatMap((entry) =>
        Object.entries(toRecord(entry)).map(([path, name]) => ({
          path: readFile(path),
          name: String(name),
        })),
      )
    : [];

const readRecord = (value: unknown): CommunicateRecordBean => {
  const { img_url, file } = toRecord(value);
  const record = plainToClass(CommunicateRecordBean, value);
  return Object.assign(record, { pictures: filesOf(img_url), files: filesOf(file) });
};

/** A booked lesson, its teacher and the learner. */
export interface LessonParties {
  oto_course_id: Id;
  teacher_id: Id;
  user_id: Id;
}

export const CommunicateApi = {
  async getInfo(parties: LessonParties): Promise<Communication> {
    const reply = toRecord(await Http.postToRead("api/app/oto/communicate/index", parties));
    // The messages come in groups, which are a list or have names.
    const groups = Object.values(Object(reply.communicate));
    return {
      base_info: plainToClass(CommunicateInfoBean, reply.base_info),
      records: groups.flat().filter(isRecord).map(readRecord),
    };
  },

  submit: (parties: LessonParties, { text, images }: CommunicateDraft) =>
    Http.post("api/app/oto/communicate/send", {
      ...parties,
      content: text,
      img_url: JSON.stringify(images.map(({ path, name }) => ({ [path]: name }))),
    }),

  delete: (recordId: Id) => Http.delete(path`api/app/oto/communicate/${recordId}`),
};
