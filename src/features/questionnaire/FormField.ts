import { type Id, isRecord, listFrom, type PlainRecord, readId, toRecord } from "../../core/beans";
import { dayText } from "../../core/dates/format";
import { makeStore } from "../../core/makeStore";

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

/** One field of a form with the learner's answer. Which properties hold the answer depends on the kind of field. */
export class FormField {
  text = "";
  /** Ids of options, in the order in which they were chosen. */
  chosen: readonly Id[] = [];
  /** Written beside "其他"; undefined until then. */
  other: string | undefined = undefined;
  /** The options are unfolded. */
  isOpen: boolean | undefined = undefined;
  /** Street and number, typed below the district. */
  address = "";
  area: PlainRecord = {};

  readonly options: readonly FieldOption[];

  constructor(private readonly record: PlainRecord) {
    const { user_answer, address, province_id, city_id, distinct_id } = record;
    const answer = typeof user_answer === "number" ? String(user_answer) : user_answer;
    this.options = listFrom(record.options)
      .filter(isRecord)
      .map(({ id, content }) => ({ id: readId(id), content: String(content ?? "") }));
    if (this.isChoice) this.chosen = readIds(answer);
    else if (typeof answer === "string")
      this.text = this.type === Kind.DATE ? readDay(answer) : answer;
    this.address = typeof address === "string" ? address : "";
    if (province_id) this.area = { province_id, city_id, distinct_id };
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
      return option ? { id, content: id === OTHER ? (this.other ?? "") : option.content } : [];
    });
  }

  // Answering

  /** What the device keeps of the answer until it is sent: no number of an identity card. */
  get written(): PlainRecord {
    const { type, text, chosen, other, address, area } = this;
    return { text: type === Kind.ID ? undefined : text, chosen, other, address, area };
  }

  restore({ text, chosen, other, address, area }: PlainRecord): void {
    this.text = String(text ?? this.text);
    // The school may have taken an option away meanwhile.
    const ids = listFrom(chosen).map(readId);
    this.chosen = ids.filter((id) => this.options.some((option) => option.id === id));
    this.other = typeof other === "string" ? other : undefined;
    this.address = String(address ?? "");
    this.area = toRecord(area);
  }

  write(text: string): void {
    this.text = text;
  }

  select(id: Id): void {
    if (!this.isMultiple) this.chosen = [id];
    else if (this.chosen.includes(id)) this.chosen = this.chosen.filter((one) => one !== id);
    else this.chosen = [...this.chosen, id];
  }

  writeOther(text: string): void {
    this.other = text;
    // Chooses "其他", too: the folded field shows only what is chosen.
    if (this.type === Kind.PULLSINGLECHOICE) this.select(OTHER);
  }

  fold(): void {
    this.isOpen = !this.isOpen;
  }

  setAddress(address: string): void {
    this.address = address;
  }

  setArea(fullName: string, area?: PlainRecord): void {
    this.text = fullName;
    if (area) this.area = area;
  }

  // Handing in

  get isComplete(): boolean {
    const { text, chosen, address } = this;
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
        return text !== "" && address !== "";
      case Kind.GRADE:
        return Number(text) > 0;
      default:
        return text !== "";
    }
  }

  /** The field as the school sent it, with the answer. */
  toAnswer(): PlainRecord {
    const { record, id, type, other, isOpen, area, address, checked } = this;
    return {
      ...record,
      component_id: id,
      options: type === Kind.GRADE ? GRADES : listFrom(record.options),
      user_answer: this.answer,
      ...(this.isChoice && { checkItem: this.isMultiple ? checked : (checked[0]?.content ?? "") }),
      ...(other !== undefined && { other }),
      ...(isOpen !== undefined && { isOpen }),
      ...(type === Kind.ADDRESS && { ...area, address }),
    };
  }

  private get answer(): string | number {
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
