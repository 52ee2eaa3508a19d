import type { ReturnPage } from "../../core/router/ReadMapManager";

/** A sign-in leads back to the page that asked for it. */
type SignIn = Partial<ReturnPage>;

declare module "../../core/router/routes" {
  interface Routes {
    login: SignIn;
    loginMiddle: { saas_redirect_url?: string; code?: string };
    bindMobile: SignIn & { openid: string; unionid: string; access_token?: string; type: number };
    collectUserInfo: SignIn;
    loginTip: object;
  }
}
