import { makeAutoObservable, observableRef, runInAction } from "mobx";
import { showAlert, showToast } from "../../core/dialogs/dialogs";
import { openLink } from "../../core/host/openLink";
import { showFailure } from "../../core/http/showFailure";
import { oneAtATime } from "../../core/oneAtATime";
import { isWeb } from "../../core/platform/platform";
import { globalRouter, routeTo } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { itn } from "../../core/text/dictionary";
import { LoadState } from "../../ui/states/LoadState";
import { isFramed } from "./preview";
import { QuestionnaireApi } from "./QuestionnaireApi";
import { ErrorStatus, QuestionnaireBean, readQuestionnaire } from "./questionnaireBeans";

/** The app's own parameters of the address. */
const OWN_PARAMS = ["share_source", "disable", "school_id"];
const SHOW_TEXT = 1;

/** A questionnaire that the learner answers, or whose author looks at it. */
export class QuestionnaireStore {
  loadState: LoadState = LoadState.Loading;
  /** What the last load has failed of. */
  failure: unknown;
  basisInfo = new QuestionnaireBean();
  isPreview = false;
  /** The form is to look at only. */
  readonly disable: boolean;
  private readonly code: string;

  constructor(private readonly screen: ScreenProps<"questionnaire">) {
    const params = globalRouter.getParams(screen);
    this.disable = Number(params.disable) > 0;
    // Links name the code in different ways, but always last.
    const [, code] =
      Object.entries(params)
        .filter(([name]) => !OWN_PARAMS.includes(name))
        .at(-1) ?? [];
    this.code = String(code ?? "");
    makeAutoObservable<this, "screen" | "code">(
      this,
      {
        basisInfo: observableRef,
        failure: false,
        disable: false,
        screen: false,
        code: false,
        submit: false,
      },
      { autoBind: true },
    );
  }

  /** In a frame the page around it hands the questionnaire over. */
  async getQuestionnaireDetail(): Promise<void> {
    if (isFramed()) return;
    this.loadState = LoadState.Loading;
    try {
      const { code } = this;
      this.show(await QuestionnaireApi.getQuestionnaireDetail({ code_num: code }));
    } catch (failure) {
      this.failure = failure;
      runInAction(() => (this.loadState = LoadState.Error));
    }
  }

  /** What the page around this one wants to see. */
  preview(record: unknown): void {
    this.isPreview = true;
    this.show(readQuestionnaire(record));
  }

  private show(questionnaire: QuestionnaireBean): void {
    if (questionnaire.error_status === ErrorStatus.REFUSED) {
      void showAlert(questionnaire.msg);
      return;
    }
    this.basisInfo = questionnaire;
    this.loadState = LoadState.Finish;
    globalRouter.setTitle(this.screen, questionnaire.title);
  }

  submit = oneAtATime(async () => {
    const { id, fields } = this.basisInfo;
    const missing = fields.find(({ isComplete }) => !isComplete);
    if (missing) {
      showToast(`请完善${missing.title}`);
      return;
    }
    if (this.disable || this.isPreview) return;
    const list = JSON.stringify(fields.map((field) => field.toAnswer()));
    try {
      await QuestionnaireApi.questionnaireSubmit({ code_num: id, list });
      this.finish();
    } catch (failure) {
      showFailure(failure);
    }
  });

  private finish(): void {
    const { finish_page_type, finish_content } = this.basisInfo;
    if (Number(finish_page_type) === SHOW_TEXT)
      globalRouter.replace("questionnaireSuccess", { code: this.code });
    else if (isWeb()) openLink(finish_content);
    else routeTo("web", { title: itn("QuestionnaireSuccess"), uri: finish_content });
  }
}
