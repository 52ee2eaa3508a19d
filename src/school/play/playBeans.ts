import { isRecord, type PlainRecord } from "../../core/beans";

/** What the server sends for a room or a player, and the host needs to open it. */

/** `type` 2 is a recorded video, anything else a room. */
export class TokenInfo {
  course_periods_id = 0;
  video_id = 0;
  student_code = 0;
  type = 0;
  /** "huifang" is a playback, "zhibo" a live room. */
  sub_type = "huifang";
  room_id = 0;
  token = "";
}

export class RoomInfo {
  room_id = 0;
  user_number = 0;
  user_name = "";
  user_role = 0;
  user_avatar = "";
  sign = "";
  group_id = 0;
  class_type = 0;
}

/** The token of a one-to-one lesson, which holds its room too. */
export class OTOTokenInfo extends TokenInfo {
  course_chapter_id = 0;
  user_number = 0;
  user_name = "";
  user_role = 0;
  user_avatar = "";
  sign = "";
  group_id = 0;
  class_type = 0;
}

/** The course's part of a play request. */
export class PlayBean {
  course_id = 0;
  /** Anything but 0 is a selling live room. */
  enable_live_sell = 0;
  double_speed_play = 0;
  user_info = { user_name: "", user_number: "" };
  course_type = 0;
  /** The kind of the lesson. */
  periods_type = 0;
  /** 1 opens the one-to-one live room. */
  live_type = 1;
  type = 0;
}

/** `token_info` and `room_info` come as a record or as a list whose first entry counts. */
export function firstRecord(value: unknown): PlainRecord | undefined {
  const first = Array.isArray(value) ? value[0] : value;
  return isRecord(first) ? first : undefined;
}
