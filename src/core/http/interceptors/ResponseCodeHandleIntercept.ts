import { isRecord, parseJson, toRecord } from "../../beans";
import { showNoTitleAlert, showToast } from "../../dialogs/dialogs";
import { overlays } from "../../dialogs/overlays";
import { NativeAction } from "../../host/NativeAction";
import { globalRouter } from "../../router/RouterManager";
import { itn } from "../../text/dictionary";
import type { HttpRequest, HttpResponse, RealTaskChain, ResponseEnvelope } from "../HttpClient";
import { HttpCodeEnum } from "../HttpCodeEnum";
import { followSchool, httpHooks } from "../httpHooks";
import { NoAnswer } from "../NoAnswer";
import { Refusal } from "../Refusal";

/** Refusals whose reason the learner reads. */
const TOLD: number[] = [
  HttpCodeEnum.ERROR_INTERCEPT,
  HttpCodeEnum.LOGIN_TIME_OUT,
  HttpCodeEnum.SHOW_ALERT,
  HttpCodeEnum.SHOW_OTHER,
];

/** Does what the server's code asks for: tells the learner, signs them out, or leads them back to their campus. */
export const ResponseCodeHandleIntercept = {
  async intercept(chain: RealTaskChain): Promise<HttpResponse> {
    const request = chain.request();
    const isOnPage = globalRouter.followPage();
    const isOthers = followNextLearner();
    const answer = await chain.proceed(request);
    // Otherwise a post that waits for the upload of its picture would be sent in the next learner's name.
    if (isOthers()) throw new NoAnswer("Somebody else has signed in, or another school is open");
    const response = answer.response as Response;
    const { code, msg: reason, data } = toRecord(parseJson(await response.text()));
    if (typeof code !== "number") {
      // So answers the web server in front of the school, which takes files up to a size of its own.
      if (response.status === 413) throw new Refusal("文件太大，请换小一点的");
      throw new NoAnswer("The answer is no envelope");
    }

    const msg = typeof reason === "string" ? reason : "";
    const envelope = { code, msg, data };
    const refusal = new Refusal(msg, code, data);
    const { callback, clearSchool = true, goLoginAction = "push" } = request.extra;
    if (isQuiet(request, code)) throw refusal;
    switch (code) {
      case HttpCodeEnum.SUCCESS:
        return { response: envelope };
      case HttpCodeEnum.ERROR_NOT_INTERCEPT:
        if (request.init.isOriginResponse) return { response: envelope };
        break;
      case HttpCodeEnum.SCHOOL_DISABLE:
        if (!this.noNeedCrossSchoolTip(request, envelope)) showSchoolTip(msg);
        return { response: envelope };
      case HttpCodeEnum.ERROR_INTERCEPT:
        showToast(msg);
        NativeAction.hideLoadingDialog();
        callback?.(envelope);
        break;
      case HttpCodeEnum.LOGIN_TIME_OUT:
        if (isOfEarlierSession(request)) break;
        showToast(msg);
        httpHooks.onSessionEnd({
          clearSchool,
          goLoginAction,
          purpose: request.purpose,
          isOnPage: isOnPage(),
        });
        break;
      case HttpCodeEnum.SHOW_ALERT:
        showAlertOnce(msg);
        break;
      case HttpCodeEnum.SHOW_OTHER:
        showToast(msg);
        break;
    }
    throw refusal;
  },

  /** A sign-in that goes on to the school's questions must not be interrupted. */
  noNeedCrossSchoolTip({ input }: HttpRequest, { data }: ResponseEnvelope): boolean {
    if (input.includes("api/app/user/collect")) return true;
    return input.includes("api/app/login") && isRecord(data) && Boolean(data.need_collect_data);
  },
};

/** Once, however many answers say so. */
function showSchoolTip(msg: string): void {
  const { onSchoolDisable: onPress } = httpHooks;
  if (overlays.alerts.some(({ buttons }) => buttons[0]?.onPress === onPress)) return;
  overlays.alert("", msg, [{ text: itn("confirm"), onPress }]);
}

function isQuiet({ init, extra }: HttpRequest, code: number): boolean {
  if (extra.isQuiet) return TOLD.includes(code);
  const isVisitor = !init.headers.Authorization;
  return Boolean(extra.isForLearners) && isVisitor && code === HttpCodeEnum.LOGIN_TIME_OUT;
}

/** A page asks for many things at once, and all may be refused for the same reason. */
function showAlertOnce(msg: string): void {
  if (msg && !overlays.alerts.some(({ message }) => message === msg)) void showNoTitleAlert(msg);
}

/**
 * Gives a function that tells later whether another learner has signed in since, or the learner has moved to another
 * school. For `followLearner` a sign-out counts, too.
 */
function followNextLearner(): () => boolean {
  const isVisitor = !httpHooks.token();
  const learner = httpHooks.learner();
  const isSameSchool = followSchool();
  return () => !isSameSchool() || (!isVisitor && httpHooks.learner() !== learner);
}

/** The learner has signed in or out since the request, so the end of its session doesn't concern them. */
function isOfEarlierSession({ init, extra }: HttpRequest): boolean {
  const token = httpHooks.token();
  return !extra.token && init.headers.Authorization !== (token ? `Bearer ${token}` : undefined);
}
