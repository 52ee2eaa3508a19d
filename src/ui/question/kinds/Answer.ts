import { readFile } from "../../../core/beans";
import { makeStore } from "../../../core/makeStore";
import type { SavedAnswer } from "../../../school/practise/PractiseApi";
import { ANSWERSTATUS, lettersOf } from "../../../school/practise/practiseVocabulary";
import type { AttachmentBean, QuestionBean } from "../../../school/practise/questionBeans";
import { kindOf } from "./questionKinds";

/** An answer as the school stores it. */
export type StoredAnswer = Pick<SavedAnswer, "user_answer" | "attachments">;

export const isSameAnswer = (one: StoredAnswer, other: StoredAnswer): boolean =>
  one.user_answer === other.user_answer && one.attachments === other.attachments;

/** What a learner answers to one question. Which of the fields count depends on its kind. */
export class Answer {
  /** The ids of the chosen options, in the order in which they were chosen. */
  chosen: readonly number[] = [];
  blanks: readonly string[] = [];
  content = "";
  /** The pictures in a short answer, as the school has named them. */
  images: readonly string[] = [];
  files: readonly AttachmentBean[] = [];
  /** The learner has changed it since the school got it. */
  isTouched = false;
  /** What the school may have: first what it had, then all that has gone out. Whoever sends calls `noteSending` before. */
  before: readonly StoredAnswer[] = [];

  /** Begins with what the school has stored. */
  constructor(private readonly question: QuestionBean) {
    Object.assign(this, kindOf(question).read(question));
    makeStore(this);
    this.before = [this.asStored];
  }

  noteSending(): void {
    this.before = [...this.before, this.asStored];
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

  /** The addresses of the images, complete. */
  get pictures(): string[] {
    return this.images.map(readFile);
  }

  /** As the school stores it, without the files. */
  get text(): string {
    return kindOf(this.question).write(this);
  }

  get attachments(): string {
    return this.files.length > 0 ? JSON.stringify(this.files) : "";
  }

  get asStored(): StoredAnswer {
    return { user_answer: this.text, attachments: this.attachments };
  }

  get letters(): string {
    return lettersOf(this.chosen);
  }

  isRightBlank(index: number): boolean {
    const text = this.blanks[index];
    return Boolean(text && this.question.rightBlanks[index]?.includes(text));
  }

  /** The app's own grade, for questions of which the school keeps no report. */
  get status(): number {
    return this.isEmpty ? ANSWERSTATUS.NODONE : kindOf(this.question).grade(this, this.question);
  }
}
