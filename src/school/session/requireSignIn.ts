import { isWeb } from "../../core/platform/platform";
import { globalStore } from "../globalStore";

/** True when signed in; otherwise opens the sign-in, from which a browser comes back to this page. */
export const requireSignIn = (): boolean => globalStore.accountStore.checkLogin("push", isWeb());
