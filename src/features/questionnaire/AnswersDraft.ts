import { reaction } from "mobx";
import { isRecord, type PlainRecord, toRecord } from "../../core/beans";
import { makeStore } from "../../core/makeStore";
import type { FormField } from "./FormField";

/** What a learner has answered and not sent yet, by the id of each field. */
export class AnswersDraft {
  record: PlainRecord | undefined = undefined;

  constructor() {
    makeStore(this);
  }

  restore(record: PlainRecord): void {
    this.record = record;
  }

  clear(): void {
    this.record = undefined;
  }

  /** Fills in what was answered before, and keeps what is answered from now on. */
  follow(fields: readonly FormField[]): void {
    for (const field of fields) {
      const written = this.record?.[field.id];
      if (isRecord(written)) field.restore(written);
    }
    reaction(
      // A text is news only when it differs.
      () => JSON.stringify(Object.fromEntries(fields.map(({ id, written }) => [id, written]))),
      (answers) => this.restore(toRecord(JSON.parse(answers))),
    );
  }
}
