import type { ArrangedLesson, ContractItem, LessonContract } from "./data/arranged.ts";
import type { Order } from "./data/orders.ts";
import { type Call, nextId, ownedBy, signedIn } from "./router.ts";
import { PACK } from "./sales/wares.ts";

/** The lesson hours that learners have bought, and the lessons that take them. */

export const contractsOf = (call: Call): LessonContract[] =>
  ownedBy(signedIn(call), call.data.lessonContracts);

export const itemOf = (call: Call, id: number): ContractItem | undefined =>
  contractsOf(call)
    .flatMap(({ items }) => items)
    .find((item) => item.id === id);

export const contractWith = (call: Call, item: ContractItem): LessonContract | undefined =>
  contractsOf(call).find(({ items }) => items.includes(item));

/** Leave gives the hour back. */
export const lessonsOfItem = ({ data }: Call, item: ContractItem): ArrangedLesson[] =>
  Object.values(data.arrangedLessons).filter(
    ({ item_id, has_leave }) => item_id === item.id && !has_leave,
  );

/** The hours whose money goes back to the learner: those of the first subject. */
export function refundsOf({ data }: Call, { order_id, items }: LessonContract, item: ContractItem) {
  const line = data.orders[order_id]?.items.find(({ shop_type }) => shop_type === PACK);
  return item === items[0] && line
    ? { done: line.refunded_num, doing: line.refunding_num }
    : { done: 0, doing: 0 };
}

export function hoursLeft(call: Call, item: ContractItem): number {
  const contract = contractWith(call, item);
  const { done, doing } = contract ? refundsOf(call, contract, item) : { done: 0, doing: 0 };
  return item.hours - done - doing - lessonsOfItem(call, item).length;
}

/** The lessons of an outline by their places, from 1. */
export const plannedLessons = ({ chapters }: ContractItem): string[] =>
  chapters.flatMap(({ lessons }) => lessons);

/** What a paid package brings. */
export function handOutHours({ data, now }: Call, order: Order, packId: number): void {
  const pack = data.lessonPacks[packId];
  if (!pack) return;
  const id = nextId(data.lessonContracts);
  const { sign_type: type, name: title, classify_name, grade_name } = pack;
  data.lessonContracts[id] = {
    ...{ id, type, title, classify_name, grade_name, created_at: now },
    learner_id: order.learner_id,
    order_id: order.id,
    items: pack.pack_item.map(({ sub_name, class_hours: hours }, index) => ({
      ...{ id: id * 10 + 1 + index, sub_name, hours, chapters: [] },
    })),
  };
}
