import type { Clock } from "../clock.ts";
import { media, richText } from "./media.ts";

/** A clock-in challenge. */
export interface ClockIn {
  id: number;
  title: string;
  cover_img: string;
  poster_img: string;
  start_time: number;
  end_time: number;
  /** Fen. */
  price: number;
  bonus: number;
  user_num: number;
  rule: string;
}

export function clockInData(clock: Clock) {
  const clockIns: Record<string, ClockIn> = {
    1: {
      id: 1,
      title: "二十一天早起背书",
      cover_img: media("clock-in-1.jpg"),
      poster_img: media("poster-1.jpg"),
      start_time: clock.at(-6),
      end_time: clock.at(15, "23:59"),
      price: 0,
      bonus: 500000,
      user_num: 3842,
      rule: richText("每天早上九点前完成三道题。坚持满二十一天，平分奖金池。"),
    },
    2: {
      id: 2,
      title: "七天行测速算挑战",
      cover_img: media("clock-in-2.jpg"),
      poster_img: media("poster-2.jpg"),
      start_time: clock.at(3),
      end_time: clock.at(10, "23:59"),
      price: 990,
      bonus: 200000,
      user_num: 516,
      rule: richText("每天十道速算题，正确率达到八成算完成一天。"),
    },
  };
  return { clockIns };
}
