import { lazyScreen } from "../../../ui/page/lazyScreen";

const hostRoom = lazyScreen(() => import("./HostRoomScreen"));

/** Links to the pages on which a browser plays lessons lead into the host's rooms and player. */
export const playScreens = { video: hostRoom, livePlay: hostRoom, playMiddle: hostRoom };
