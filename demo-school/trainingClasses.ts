import { isClassOver } from "./cards.ts";
import type { TrainingClass } from "./data/bundles.ts";
import { qrCode } from "./qrCode.ts";
import type { Call } from "./router.ts";

export const isClassDone = (item: TrainingClass, now: number): boolean =>
  item.state === "done" || isClassOver(item, now);

/** The first of its directions. */
export const directionOf = ({ data }: Call, { attr_val_ids }: TrainingClass): string =>
  Object.values(data.attributes)
    .flatMap(({ value }) => value)
    .find(({ id }) => attr_val_ids.includes(id))?.name ?? "";

/** What leads a learner from a class to its group chat: a link, or a code to scan. */
export function chatOf({ id, chat_link, state }: TrainingClass) {
  if (state !== "running")
    return { has_qrcode: 0, qrcode_type: 0, qrcode_title: "", qrcode_url: "" };
  const code = () => qrCode(`https://www.heyu.example/class/${id}`).toString("base64");
  return {
    has_qrcode: 1,
    qrcode_type: chat_link ? 2 : 1,
    qrcode_title: "加入班级群，和同学一起学",
    qrcode_url: chat_link || `data:image/png;base64,${code()}`,
  };
}
