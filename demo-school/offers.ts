import type { GroupOffer } from "./data/groupBuys.ts";
import type { Call } from "./router.ts";

/** What runs at the moment for one thing that the school sells. */

export const isRunning = (
  { start_time, end_time }: { start_time: number; end_time: number },
  now: number,
) => start_time <= now && now < end_time;

export const COURSE = 1;
export const CLASS = 2;

/** The flash sale of a course or a class. */
export const flashSale = ({ data, now }: Call, shopType: number, id: number) =>
  Object.values(data.timeDiscounts).find(
    (sale) => sale.shop_type === shopType && sale.shop_id === id && isRunning(sale, now),
  );

export const groupOffer = ({ data, now }: Call, kind: GroupOffer["kind"], id: number) =>
  Object.values(data.groupOffers).find(
    (offer) => offer.kind === kind && offer.item_id === id && isRunning(offer, now),
  );

/** The joint enrolments in which a course takes part. */
export const jointDiscounts = ({ data, now }: Call, courseId: number) =>
  Object.values(data.jointDiscounts).filter(
    (joint) =>
      isRunning(joint, now) && joint.courses.some(({ course_id }) => course_id === courseId),
  );
