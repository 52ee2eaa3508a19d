import { type Id, isRecord, listFrom, type PlainRecord, readId } from "../../core/beans";
import { dayText } from "../../core/dates/format";
import { makeStore } from "../../core/makeStore";
import type { Draft } from "../../school/drafts";

export const AttrValTypeEnum = {
  SINGLELINETEXT: 1,
  MULTILINETEXT: 2,
  SINGLECHOICE: 3,
  MULTIPLECHOICE: 4,
  PULLSINGLECHOICE: 5,
  PULLMULTIPLECHOICE: 6,
  GRADE: 7,
  NAME: 8,
  MOBILE: 9,
  MAIL: 10,
  ADDRESS: 11,
  ID: 12,
  DATE: 13,
  PARAGRAPHS: 14,
} as const;

const Kind = AttrValTypeEnum;

export interface FieldOption {
  /** 0 stands for whatever the learner writes beside it. */
  id: Id;
  content: string;
}

const OTHER = 0;
const GRADES = [1, 2, 3, 4, 5];
export const DAY = "yyyy-MM-dd";

const MAIL = /^[A-Za-z\d]+([-_.][A-Za-z\d]+)*@([A-Za-z\d]+[-.])+[A-Za-z\d]{2,4}$/;

/** Which of these hold the answer depends on the kind of field. */
interface Answer {
  text: string;
  /** Ids of options, in the order in which they were chosen. */
  chosen: readonly Id[];
  /** Written beside "其他"; missing until then. */
  other?: string;
  /** Street and number, typed below the district. */
  address: string;
  area: PlainRecord;
}

/** By the ids of the fields. */
export type Answers = Record<Id, Answer>;

/** One field of a form with the learner's answer. */
export class FormField {
  /** The answer that the school has, and whatever no draft keeps. */
  given: Answer;
  /** What is written into the whole form. */
  private draft: (() => Draft<Answers>) | undefined = undefined;
  /** The options are unfolded. */
  isOpen: boolean | undefined = undefined;

  readonly options: readonly FieldOption[];

  constructor(private readonly record: PlainRecord) {
    const { user_answer, address, province_id, city_id, distinct_id } = record;
    const answer = typeof user_answer === "number" ? String(user_answer) : user_answer;
    this.options = listFrom(record.options)
      .filter(isRecord)
      .map(({ id, content }) => ({ id: readId(id), content: String(content ?? "") }));
    const text = this.isChoice || typeof answer !== "string" ? "" : answer;
    this.given = {
      text: this.type === Kind.DATE ? readDay(text) : text,
      chosen: this.isChoice ? readIds(answer) : [],
      address: typeof address === "string" ? address : "",
      area: province_id ? { province_id, city_id, distinct_id } : {},
    };
    makeStore(this);
  }

  get id(): Id {
    return readId(this.record.id);
  }

  get type(): number {
    return Number(this.record.component_type) || 0;
  }

  get title(): string {
    return String(this.record.question_title ?? "");
  }

  get tips(): string {
    return String(this.record.tips ?? "");
  }

  get sort(): number {
    return Number(this.record.sort) || 0;
  }

  get isRequired(): boolean {
    return Number(this.record.is_required) === 1 && this.type !== Kind.PARAGRAPHS;
  }

  get isMultiple(): boolean {
    return this.type === Kind.MULTIPLECHOICE || this.type === Kind.PULLMULTIPLECHOICE;
  }

  private get isChoice(): boolean {
    return (
      this.isMultiple || this.type === Kind.SINGLECHOICE || this.type === Kind.PULLSINGLECHOICE
    );
  }

  /** The chosen options with their texts. */
  get checked(): FieldOption[] {
    return this.chosen.flatMap((id) => {
      const option = this.options.find((one) => one.id === id);
      return option
        ? { id, content: id === OTHER ? (this.answer.other ?? "") : option.content }
        : [];
    });
  }

  // Answering

  /** No device keeps the number of an identity card. */
  keepIn(draft: () => Draft<Answers>): void {
    if (this.type !== Kind.ID) this.draft = draft;
  }

  get answer(): Answer {
    return this.draft?.().form[this.id] ?? this.given;
  }

  private change(changes: Partial<Answer>): void {
    const answer = { ...this.answer, ...changes };
    if (this.draft) this.draft().change({ [this.id]: answer });
    else this.given = answer;
  }

  /** The school has the answer. */
  settle(): void {
    this.given = this.answer;
  }

  get text(): string {
    return this.answer.text;
  }

  /** The school may have taken an option away meanwhile. */
  get chosen(): Id[] {
    return this.answer.chosen.filter((id) => this.options.some((option) => option.id === id));
  }

  write(text: string): void {
    this.change({ text });
  }

  select(id: Id): void {
    const others = this.isMultiple ? this.chosen.filter((one) => one !== id) : [];
    const isChosen = this.isMultiple && this.chosen.includes(id);
    this.change({ chosen: isChosen ? others : [...others, id] });
  }

  writeOther(text: string): void {
    this.change({ other: text });
    // Chooses "其他", too: the folded field shows only what is chosen.
    if (this.type === Kind.PULLSINGLECHOICE) this.select(OTHER);
  }

  fold(): void {
    this.isOpen = !this.isOpen;
  }

  setAddress(address: string): void {
    this.change({ address });
  }

  setArea(fullName: string, area = this.answer.area): void {
    this.change({ text: fullName, area });
  }

  // Handing in

  get isComplete(): boolean {
    const { text, chosen } = this;
    if (!this.isRequired) return true;
    if (this.isChoice) return chosen.length > 0;
    switch (this.type) {
      case Kind.MOBILE:
        return text.length >= 11;
      case Kind.MAIL:
        return MAIL.test(text);
      case Kind.ID:
        return text.length >= 18;
      case Kind.ADDRESS:
        return text !== "" && this.answer.address !== "";
      case Kind.GRADE:
        return Number(text) > 0;
      default:
        return text !== "";
    }
  }

  /** The field as the school sent it, with the answer. */
  toAnswer(): PlainRecord {
    const { record, id, type, isOpen, checked } = this;
    const { other, area, address } = this.answer;
    return {
      ...record,
      component_id: id,
      options: type === Kind.GRADE ? GRADES : listFrom(record.options),
      user_answer: this.sentAnswer,
      ...(this.isChoice && { checkItem: this.isMultiple ? checked : (checked[0]?.content ?? "") }),
      ...(other !== undefined && { other }),
      ...(isOpen !== undefined && { isOpen }),
      ...(type === Kind.ADDRESS && { ...area, address }),
    };
  }

  private get sentAnswer(): string | number {
    if (this.isMultiple) return this.chosen.join(",");
    if (this.isChoice) return this.chosen[0] ?? "";
    return this.type === Kind.GRADE ? this.text || 0 : this.text;
  }
}

const readIds = (answer: unknown): Id[] =>
  typeof answer === "string" && answer ? answer.split(",").map(readId) : [];

/** A stored date may be a number of milliseconds. */
const readDay = (answer: string): string =>
  answer && !answer.includes("-") ? dayText(Number(answer) / 1000) : answer;
