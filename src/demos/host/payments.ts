/*
 * Starts the sample payments; the promises handed back fulfil with undefined even when the host's
 * promise rejects.
 */
import { NativeAction } from "../../core/host/NativeAction";
import { samples } from "../samples";

const ignore = () => {};

/** Sample payments; their results are ignored. */
export const payWithWeChat = () => NativeAction.weChatPay(samples.weChatPay).then(ignore, ignore);
export const payWithAlipay = () => NativeAction.aliPay(samples.aliPay).then(ignore, ignore);
