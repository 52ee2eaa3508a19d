/*
 * Fills one bean in two steps and sends it: the constructor puts in the outside account, and bind
 * adds the number and the code once they pass the check. After that the bean either goes to the
 * campus screen or signs the learner in.
 */
import { type PlainRecord, plainToClass } from "../../core/beans";
import { errand, type Here } from "../../core/errand";
import { withLoadingDialog } from "../../core/host/withLoadingDialog";
import { makeStore } from "../../core/makeStore";
import { isWeb } from "../../core/platform/platform";
import { globalRouter } from "../../core/router/RouterManager";
import { globalStore } from "../../school/globalStore";
import { InputCheckHelper } from "../../school/login/InputCheckHelper";
import { BindMobileBean, LoginApi } from "../../school/login/LoginApi";
import { isOwnAccount } from "../../school/login/OauthLoginHandler";

/** Signs in with an outside account that has no number yet, and ties one to it. */
export class BindMobileStore {
  mobile = "";
  smsCode = "";
  readonly bindMobileBean: BindMobileBean;

  constructor(params: PlainRecord) {
    // Where isOwnAccount says no, the account's fields stay undefined, but the type is still read.
    // A type such as "abc" gives NaN and so becomes 0.
    const { openid, unionid, access_token } = isOwnAccount(params) ? params : {};
    // Outside browsers the account goes out under two names: an openid "A" is sent as apple_openid
    // "A" too.
    this.bindMobileBean = plainToClass(BindMobileBean, {
      type: Number(params.type) || 0,
      openid,
      unionid,
      access_token,
      ...(isWeb() ? {} : { apple_openid: openid, jwt_token: access_token }),
    });
    makeStore(this);
  }

  setMobile(mobile: string): void {
    this.mobile = mobile;
  }

  setSmsCode(smsCode: string): void {
    this.smsCode = smsCode;
  }

  bind = errand(async (here) => {
    const { mobile, smsCode } = this;
    if (!InputCheckHelper.isMobileAndSmsCodePass(mobile, smsCode)) return;
    Object.assign(this.bindMobileBean, { mobile, sms_code: smsCode });
    await withLoadingDialog(this.send(here));
  });

  private async send(here: Here): Promise<void> {
    const bindBean = this.bindMobileBean;
    const { is_new_user } = await LoginApi.checkNewUser(bindBean.mobile);
    // Whether there is a choice of campus is asked for new users alone.
    if (is_new_user === 1 && (await globalStore.campusStore.hasChoice())) {
      // Once the learner has chosen where to register, that screen sends the bean.
      here(() => globalRouter.redirect("campus", { source: "register", bindBean }));
      return;
    }
    await globalStore.loginStore.signInWith(LoginApi.bindMobile(bindBean));
  }
}
