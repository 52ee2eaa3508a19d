import { when } from "mobx";
import { showToast } from "../../core/dialogs/dialogs";
import { errand } from "../../core/errand";
import { openLink } from "../../core/host/openLink";
import { makeStore } from "../../core/makeStore";
import { isWeb } from "../../core/platform/platform";
import { globalRouter, routeTo } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { itn } from "../../core/text/dictionary";
import { draftOf } from "../../school/drafts";
import { ADDED_PARAMS } from "../../school/share/addedParams";
import type { Answers } from "./FormField";
import { isFramed } from "./preview";
import { QuestionnaireApi } from "./QuestionnaireApi";
import { QuestionnaireBean, readQuestionnaire } from "./questionnaireBeans";

const SHOW_TEXT = 1;

/** A questionnaire that the learner answers, or whose author looks at it. */
export class QuestionnaireStore {
  basisInfo = new QuestionnaireBean();
  isPreview = false;
  /** The form can only be looked at. */
  readonly disable: boolean;
  private readonly code: string;
  /** The answers that were sent last. */
  private sent = "";

  constructor(private readonly screen: ScreenProps<"questionnaire">) {
    const params = globalRouter.getParams(screen);
    this.disable = Number(params.disable) > 0;
    // Links name the code in different ways, but always last.
    const [, code] =
      Object.entries(params)
        .filter(([name]) => !ADDED_PARAMS.includes(name))
        .at(-1) ?? [];
    this.code = String(code ?? "");
    makeStore(this);
  }

  /** In a frame the page around this one posts the questionnaire. */
  async load(): Promise<void> {
    if (isFramed()) return when(() => this.isPreview);
    const questionnaire = await QuestionnaireApi.getQuestionnaireDetail({ code_num: this.code });
    if (!this.disable) for (const field of questionnaire.fields) field.keepIn(() => this.draft);
    this.show(questionnaire);
  }

  private get draft() {
    const given = this.basisInfo.fields.map((field) => [field.id, field.given]);
    return draftOf<Answers>(`answers to ${this.code}`, Object.fromEntries(given));
  }

  /** What the page around this one wants to see. */
  preview(record: unknown): void {
    this.isPreview = true;
    this.show(readQuestionnaire(record));
  }

  private show(questionnaire: QuestionnaireBean): void {
    this.basisInfo = questionnaire;
    globalRouter.setTitle(this.screen, questionnaire.title);
  }

  submit = errand(async (here) => {
    const { id, fields } = this.basisInfo;
    const missing = fields.find(({ isComplete }) => !isComplete);
    if (missing) {
      showToast(`请完善${missing.title}`);
      return;
    }
    if (this.disable || this.isPreview) return;
    const list = JSON.stringify(fields.map((field) => field.toAnswer()));
    // The page that follows may load slowly. A second press meanwhile mustn't send the same answers again.
    if (list !== this.sent) {
      await this.draft.send(async () => {
        await QuestionnaireApi.questionnaireSubmit({ code_num: id, list });
        for (const field of fields) field.settle();
      });
      this.sent = list;
    }
    here(() => this.finish());
  });

  private finish(): void {
    const { finish_page_type, finish_content } = this.basisInfo;
    if (finish_page_type === SHOW_TEXT)
      globalRouter.replace("questionnaireSuccess", { code: this.code });
    else if (isWeb()) openLink(finish_content);
    else routeTo("web", { title: itn("QuestionnaireSuccess"), uri: finish_content });
  }
}
