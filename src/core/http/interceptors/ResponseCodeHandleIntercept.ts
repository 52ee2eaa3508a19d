import { isRecord, parseJson } from "../../beans";
import { showAlert, showNoTitleAlert, showToast } from "../../dialogs/dialogs";
import { overlays } from "../../dialogs/overlays";
import { NativeAction } from "../../host/NativeAction";
import { globalRouter } from "../../router/RouterManager";
import {
  type HttpRequest,
  type HttpResponse,
  isEnvelope,
  type RealTaskChain,
  type ResponseEnvelope,
} from "../HttpClient";
import { HttpCodeEnum } from "../HttpCodeEnum";
import { followSchool, httpHooks } from "../httpHooks";
import { NoAnswer } from "../NoAnswer";
import { refusal } from "../refusal";

/** Refusals whose reason the learner reads. */
const TOLD: number[] = [
  HttpCodeEnum.ERROR_INTERCEPT,
  HttpCodeEnum.LOGIN_TIME_OUT,
  HttpCodeEnum.SHOW_ALERT,
  HttpCodeEnum.SHOW_OTHER,
];

/** Does what the server's code asks for: tells the learner, signs them out, or leads them back to their campus. */
export const ResponseCodeHandleIntercept = {
  isShowSchoolTip: false,

  async intercept(chain: RealTaskChain): Promise<HttpResponse> {
    const request = chain.request();
    const isOnPage = globalRouter.followPage();
    const isOthers = followNextLearner();
    const answer = await chain.proceed(request);
    // Otherwise a post that waits for the upload of its picture would be sent in the next learner's name.
    if (isOthers()) throw new NoAnswer("Somebody else has signed in, or another school is open");
    const response = answer.response as Response;
    const envelope = parseJson(await response.text());
    if (!isEnvelope(envelope)) {
      // So answers the web server in front of the school, which takes files up to a size of its own.
      if (response.status === 413) throw refusal("文件太大，请换小一点的");
      throw new NoAnswer("The answer is no envelope");
    }

    const { code } = envelope;
    const msg = typeof envelope.msg === "string" ? envelope.msg : "";
    const { callback, clearSchool = true, goLoginAction = "push" } = request.extra;
    if (isUntold(request, code)) throw { ...envelope, msg };
    switch (code) {
      case HttpCodeEnum.SUCCESS:
        return { response: envelope };
      case HttpCodeEnum.ERROR_NOT_INTERCEPT:
        return { response: { ...envelope, msg }, isOrigin: true };
      case HttpCodeEnum.SCHOOL_DISABLE:
        if (!this.noNeedCrossSchoolTip(request, envelope)) this.showSchoolTip(msg);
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
    throw { ...envelope, msg };
  },

  /** A sign-in that goes on to the school's questions must not be interrupted. */
  noNeedCrossSchoolTip({ input }: HttpRequest, { data }: ResponseEnvelope): boolean {
    if (input.includes("api/app/user/collect")) return true;
    return input.includes("api/app/login") && isRecord(data) && Boolean(data.need_collect_data);
  },

  showSchoolTip(msg: string): void {
    if (this.isShowSchoolTip) return;
    this.isShowSchoolTip = true;
    const goHome = () => {
      this.isShowSchoolTip = false;
      httpHooks.onSchoolDisable();
    };
    void showAlert(msg, "", goHome, false);
  },
};

function isUntold({ init, extra }: HttpRequest, code: number): boolean {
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
