import type { Id } from "../beans";

/** Names of the events that several features share. An event of one feature alone is named in that feature. */

/** An order is paid; data `{ id }` of the order. */
export const PAY_END_EVENT = "PAY_END_EVENT";
/** The list of the open bottom sheet has changed; data `{ list }`. */
export const BOTTOM_LIST_REFRESH = "BOTTOM_LIST_REFRESH";
/** A share poster was chosen; data `{ item, url }`. */
export const SHARE_SHOT_IMGAE = "SHARE_SHOT_IMGAE";
export const SIGN_INFO_REFRESH = "SIGN_INFO_REFRESH";
/** Every open popover closes. */
export const HIDE_POPOVER_ALERT = "HIDE_POPOVER_ALERT";
/** A page opened from the launch advert goes back. */
export const APP_LAUNCH_ACTION = "app_launch_action";
/** A live or playback room is about to open. */
export const ENTER_LIVE_BACK_TEMPLATE = "enter_live_back_template";
export const ENTER_WAITING_LOADING = "waiting_loading";

/** Events that the native host emits. */
export const UploadRecordConsts = {
  FLOAT_PLAY_STATUS: "floatVideoPlayStatus",
  FLOAT_PLAY_PROGRESS: "floatVideoPlayProgress",
  PUSH_MESSAGE_ROUTER: "pushMessageRouter",
  PLAY_BACK_PROGRESS: "playBackProgress",
} as const;

declare module "./EventListenerHelper" {
  interface Events {
    [PAY_END_EVENT]: { id?: Id } | undefined;
    [BOTTOM_LIST_REFRESH]: { list: unknown[] };
    [SHARE_SHOT_IMGAE]: { item: object; url: string };
    [SIGN_INFO_REFRESH]: undefined;
    [HIDE_POPOVER_ALERT]: undefined;
    [APP_LAUNCH_ACTION]: undefined;
    [ENTER_LIVE_BACK_TEMPLATE]: undefined;
    [ENTER_WAITING_LOADING]: undefined;
  }
}
