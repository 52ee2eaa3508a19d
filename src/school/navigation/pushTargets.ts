/*
 * Turns the payload of a push message into a route with params and hands it to `MainRouterHelper`.
 * The payload is read into a record, then `template_type` picks the target from a table, except
 * for "detail", where `jump_type` picks it. A message that matches neither table opens nothing.
 */
import { type PlainRecord, readRecord } from "../../core/beans";
import type { RouteParams, TabName } from "../../core/router/routes";
import { MainRouterHelper } from "./MainRouterHelper";

/** Which screen a push message opens. The school and the host share these words. */

type Target = [route: TabName | "homeTab", params?: RouteParams];

const toMessages = (): Target => ["messageList"];
const toAppointments = (): Target => ["appointmentRecordList"];

/** By what the message is about (`template_type`). */
const TARGETS = new Map<unknown, (message: PlainRecord) => Target>([
  ["user_cancel_course_order", toMessages],
  ["cancel_order", toMessages],
  ["refund_success", toMessages],
  ["refund_fail", toMessages],
  ["system_message", toMessages],
  ["oto_order_refund_success", toMessages],
  ["oto_teacher_cancle", toMessages],
  ["open_message_list", toMessages],
  ["oto_pay_success", toAppointments],
  ["oto_before_start", toAppointments],
  ["oto_open_next_week", toAppointments],
  ["oto_connect_new_msg", ({ id, teacher_id }) => ["communicate", { id, teacher_id }]],
  ["live_open_course", ({ id }) => ["studyDetail", { course_id: id }]],
  ["order_no_pay", ({ order_type }) => ["orderList", { order_type }]],
  ["open_web_url", ({ url }) => ["web", { uri: url }]],
  ["open_index", () => ["homeTab"]],
]);

/** What a message of the type "detail" opens (`jump_type`). */
export const DetailJumpTypeEnum = { NOLINK: 0, COURSE: 1, GOODS: 2, NEWS: 3, LIBRARY: 4 } as const;

/**
 * NOLINK has no entry, so a "detail" message with `jump_type` 0 gets no target.
 */
const DETAIL_ROUTES: Record<number, TabName | undefined> = {
  [DetailJumpTypeEnum.COURSE]: "courseDetail",
  [DetailJumpTypeEnum.GOODS]: "goodsDetail",
  [DetailJumpTypeEnum.NEWS]: "newsDetail",
  [DetailJumpTypeEnum.LIBRARY]: "libraryDetail",
};

/** The screen of a push message, if it has one. */
export function pushTarget(message: PlainRecord): Target | undefined {
  const { template_type, jump_type, id } = message;
  if (template_type !== "detail") return TARGETS.get(template_type)?.(message);
  // The type may come as text: "2" becomes 2 and gives "goodsDetail". A missing one becomes NaN,
  // which finds no route.
  const route = DETAIL_ROUTES[Number(jump_type)];
  return route && [route, { id }];
}

/**
 * A payload that can't be read counts as an empty record and so opens nothing. The target is
 * spread without an `open` argument, so `pushMessageRouter` uses its default, "redirect".
 */
export function handlePushMessageRouter(payload?: unknown): void {
  const target = pushTarget(readRecord(payload) ?? {});
  if (target) MainRouterHelper.pushMessageRouter(...target);
}
