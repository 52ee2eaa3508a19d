/*
 * Builds the sample group purchases: offers with a lower price for buying together, and the groups
 * that learners have opened on them. Two local helpers fill one record per call, keyed by id, and
 * both maps are returned side by side. The offers have to be filled first, because a group's
 * status is worked out from the head count of its offer. Times are counted from the clock passed
 * in, so a group opened three hours ago is so whenever the data is built.
 */
import type { Clock } from "../clock.ts";
import { DONE_GROUP_ORDER, FULL_GROUP_ORDER, WAITING_GROUP_ORDER } from "./sampleOrders.ts";

/** An item that costs less when several learners buy it together. */
export interface GroupOffer {
  id: number;
  kind: "course" | "goods";
  item_id: number;
  spell_price: number;
  /** What whoever opens a group pays, 0 for the same. */
  head_price: number;
  /** Members that a group needs. */
  user_num: number;
  start_time: number;
  end_time: number;
  stock: number;
  sales_num: number;
  /** The most pieces that one member may take. */
  spell_limit: number;
}

export interface Group {
  id: number;
  offer_id: number;
  created_at: number;
  end_time: number;
  /** Who has paid, the opener first. */
  members: { learner_id: number; order_id: number; join_at: number }[];
  /** 1 filled, 2 waiting, 3 failed. */
  status: number;
}

export function groupBuyData(clock: Clock) {
  const groupOffers: Record<string, GroupOffer> = {};
  const offer = (
    id: number,
    kind: GroupOffer["kind"],
    item_id: number,
    spell_price: number,
    fields: Partial<GroupOffer> = {},
  ) => {
    // The spread comes last, so a call replaces just the defaults it names: offer 16002 needs 2
    // members instead of 3 and sets its own price for the opener.
    groupOffers[id] = {
      id,
      kind,
      item_id,
      spell_price,
      head_price: 0,
      user_num: 3,
      start_time: clock.at(-9),
      end_time: clock.at(21, "23:59"),
      stock: 300,
      sales_num: 84,
      spell_limit: 1,
      ...fields,
    };
  };
  offer(16001, "course", 104, 52000);
  offer(16002, "course", 108, 49900, { user_num: 2, head_price: 45900 });
  offer(16003, "course", 116, 99000, { user_num: 5 });
  offer(16004, "goods", 601, 4500, { user_num: 2, spell_limit: 3 });
  offer(16005, "goods", 602, 2390, { user_num: 2, spell_limit: 5 });
  offer(16006, "goods", 604, 2990, { user_num: 2, spell_limit: 2 });
  offer(16007, "course", 105, 99000, { user_num: 4 });
  offer(16008, "course", 107, 39900);
  offer(16009, "goods", 603, 15900, { user_num: 5 });
  offer(16010, "goods", 609, 2600, { user_num: 2, head_price: 2200 });
  offer(16011, "goods", 606, 3900, { user_num: 2 });
  offer(16012, "goods", 612, 1990, { stock: 60, sales_num: 60 });
  offer(16013, "goods", 613, 12800);

  const groups: Record<string, Group> = {};
  // `hours` tells how long ago the group was opened. `order_id` reaches only the entry of learner
  // 1; the other members get 0.
  const group = (id: number, offer_id: number, hours: number, members: number[], order_id = 0) => {
    const created_at = clock.now - hours * 3600;
    // Each further member joins 40 minutes after the one before. Group 9 has members 6 and 1 on an
    // offer for 2, so it is filled; group 8 has one of 2 and waits. An offer id missing from the
    // map counts as needing 0 members, which gives status 1.
    groups[id] = {
      id,
      offer_id,
      created_at,
      end_time: created_at + 24 * 3600,
      members: members.map((learner_id, index) => ({
        learner_id,
        order_id: learner_id === 1 ? order_id : 0,
        join_at: created_at + index * 2400,
      })),
      status: members.length < (groupOffers[offer_id]?.user_num ?? 0) ? 2 : 1,
    };
  };
  group(1, 16001, 3, [5, 8]);
  group(2, 16001, 7, [9]);
  group(3, 16002, 2, [4]);
  group(4, 16004, 5, [6]);
  group(5, 16003, 11, [7, 10]);
  group(6, 16005, 1, [2]);
  // Its 24 hours ended 16 hours ago, yet it counts as filled, since status looks at the number of
  // members and not at the time.
  group(7, 16001, 40, [4, 6, 10]);
  group(8, 16005, 2, [1], WAITING_GROUP_ORDER);
  group(9, 16004, 20, [6, 1], FULL_GROUP_ORDER);
  group(10, 16006, 260, [1, 8], DONE_GROUP_ORDER);
  group(11, 16010, 4, [7]);
  return { groupOffers, groups };
}
