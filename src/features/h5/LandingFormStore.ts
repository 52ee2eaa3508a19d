import { showToast } from "../../core/dialogs/dialogs";
import { errand } from "../../core/errand";
import { makeStore } from "../../core/makeStore";
import { draftOf } from "../../school/drafts";
import {
  LandingApi,
  type LandingFieldBean,
  type LandingPageBean,
  LandingTypeEnum,
} from "./LandingApi";

/** Where a visitor came from. */
export interface Visit {
  id: string;
  channel: string;
}

/** What the visitor has written into one field. */
export class LandingAnswer {
  /** The SMS code that proves a mobile number. */
  code = "";

  constructor(
    readonly field: LandingFieldBean,
    private readonly form: LandingFormStore,
  ) {
    makeStore(this);
  }

  get content(): string {
    return this.form.draft.form[this.field.id] ?? "";
  }

  setContent(content: string): void {
    this.form.draft.change({ [this.field.id]: content });
  }

  setCode(code: string): void {
    this.code = code;
  }

  isMobilePass(): boolean {
    if (!this.content) return refuse("请输入手机号");
    return /^1\d{10}$/.test(this.content) || refuse("请输入正确格式的手机号");
  }

  isPass(): boolean {
    const { type, title } = this.field;
    if (!this.content) return refuse(`请输入${title}`);
    if (type !== LandingTypeEnum.Mobile) return true;
    return this.isMobilePass() && (Boolean(this.code) || refuse("请输入手机验证码"));
  }

  toJSON() {
    const { id, type } = this.field;
    const answer = { id, type, content: this.content };
    return type === LandingTypeEnum.Mobile ? { ...answer, code: this.code } : answer;
  }
}

function refuse(text: string): false {
  showToast(text);
  return false;
}

const KNOWN_TYPES: number[] = Object.values(LandingTypeEnum);

/** The modal host that shows the captcha, above the sheet that asks for the code. */
export const SmsPopupModalKey = "SmsCodeVerify";

/** The form of a landing page, from its opening until it was accepted. */
export class LandingFormStore {
  readonly title: string;
  readonly answers: LandingAnswer[];
  private isAccepted = false;

  constructor(
    page: LandingPageBean,
    private readonly visit: Visit,
  ) {
    this.title = page.btn_title;
    // Nobody could answer a field that isn't drawn.
    this.answers = page.land_page_attr
      .filter(({ type }) => KNOWN_TYPES.includes(type))
      .map((field) => new LandingAnswer(field, this));
    makeStore(this);
  }

  get draft() {
    const blank = Object.fromEntries(this.answers.map(({ field }) => [field.id, ""]));
    return draftOf(`form of landing page ${this.visit.id}`, blank);
  }

  /** True once the school has accepted the answers; never twice. */
  submit = errand(async () => {
    if (this.isAccepted || !this.answers.every((answer) => answer.isPass())) return false;
    await this.draft.send(() => LandingApi.submit(this.answers, this.visit.id, this.visit.channel));
    this.isAccepted = true;
    showToast("提交成功");
    return true;
  });
}
