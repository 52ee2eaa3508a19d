import { makeAutoObservable, observableRef } from "mobx";
import { isRecord, listFrom, parseJson } from "../../core/beans";
import { ANSWERSTATUS, lettersOf, QuestionTypeKey } from "./practiseVocabulary";
import { type AttachmentBean, type QuestionBean, readAttachments } from "./questionBeans";

const BETWEEN_BLANKS = "@@";

/** What a learner answers to one question. Which of the fields count depends on its kind. */
export class Answer {
  /** The ids of the chosen options, in the order in which they were chosen. */
  chosen: readonly number[] = [];
  blanks: readonly string[] = [];
  content = "";
  /** Addresses of the pictures in a short answer. */
  images: readonly string[] = [];
  files: readonly AttachmentBean[] = [];

  /** Begins with what the school has stored. */
  constructor(private readonly question: QuestionBean) {
    const { ques_type, user_answer, attachments, rightBlanks } = question;
    if (question.isSingle || question.isMultiple) this.chosen = readIds(user_answer);
    if (ques_type === QuestionTypeKey.FILLBLANK) {
      const stored = readBlanks(user_answer);
      const length = Math.max(rightBlanks.length, stored.length);
      this.blanks = Array.from({ length }, (_, index) => stored[index] ?? "");
    }
    if (ques_type === QuestionTypeKey.BRIEFANSWER) {
      const stored = parseJson(user_answer);
      if (isRecord(stored)) {
        this.content = typeof stored.content === "string" ? stored.content : "";
        this.images = listFrom(stored.images).map(String);
      }
      this.files = readAttachments(attachments);
    }
    makeAutoObservable<this, "question">(
      this,
      {
        question: false,
        chosen: observableRef,
        blanks: observableRef,
        images: observableRef,
        files: observableRef,
      },
      { autoBind: true },
    );
  }

  choose(id: number): void {
    this.chosen = [id];
  }

  /** Adds an option, or takes it out again. */
  toggle(id: number): void {
    this.chosen = this.chosen.includes(id)
      ? this.chosen.filter((chosen) => chosen !== id)
      : [...this.chosen, id];
  }

  fill(index: number, text: string): void {
    this.blanks = this.blanks.map((blank, place) => (place === index ? text : blank));
  }

  write(part: Partial<Pick<Answer, "content" | "images" | "files">>): void {
    Object.assign(this, part);
  }

  get isEmpty(): boolean {
    const { chosen, blanks, content, images, files } = this;
    return (
      !content && [chosen, blanks.filter(Boolean), images, files].every(({ length }) => !length)
    );
  }

  /** As the school stores it. */
  get text(): string {
    const { question, chosen, blanks, content, images } = this;
    if (question.ques_type === QuestionTypeKey.FILLBLANK) return blanks.join(BETWEEN_BLANKS);
    if (question.ques_type === QuestionTypeKey.BRIEFANSWER)
      return this.isEmpty ? "" : JSON.stringify({ content, images });
    return chosen.join(",");
  }

  /** The files go beside the answer. */
  get attachments(): string {
    return this.files.length > 0 ? JSON.stringify(this.files) : "";
  }

  get letters(): string {
    return lettersOf(this.chosen);
  }

  isRightBlank(index: number): boolean {
    const text = this.blanks[index];
    return Boolean(text && this.question.rightBlanks[index]?.includes(text));
  }

  /** Grades the answer here, for questions that no report is kept of. */
  get status(): number {
    const { question, chosen, isEmpty } = this;
    if (isEmpty || question.ques_type === QuestionTypeKey.MATERIAL) return ANSWERSTATUS.NODONE;
    if (question.ques_type === QuestionTypeKey.BRIEFANSWER) return ANSWERSTATUS.NOSUPORT;
    const { rightIds, rightBlanks } = question;
    const isRight =
      question.ques_type === QuestionTypeKey.FILLBLANK
        ? rightBlanks.every((_, index) => this.isRightBlank(index))
        : chosen.length === rightIds.length && chosen.every((id) => rightIds.includes(id));
    return isRight ? ANSWERSTATUS.RIGHT : ANSWERSTATUS.ERROR;
  }
}

/** An id, ids joined by ",", or a list of them. */
function readIds(stored: unknown): number[] {
  const ids = Array.isArray(stored) ? stored : String(stored ?? "").split(",");
  return ids.flatMap((id) => Number(id) || []);
}

const readBlanks = (stored: unknown): string[] => {
  if (Array.isArray(stored)) return stored.map(String);
  return typeof stored === "string" && stored ? stored.split(BETWEEN_BLANKS) : [];
};
