import { actionBound, makeObservable, observable, reaction } from "mobx";
import { isRecord, type PlainRecord } from "../core/beans";
import { StorageHelper } from "../core/storage/StorageHelper";
import { globalStore } from "./globalStore";
import { unsentKey } from "./session/unsentWork";

/** Something that is being written. */
interface Draft {
  readonly isEmpty: boolean;
  /** What the device keeps of it. */
  readonly record: PlainRecord;
  /** Goes on with such a record. */
  restore: (record: PlainRecord) => void;
}

export class TextDraft implements Draft {
  text = "";

  constructor() {
    makeObservable(this, { text: observable, setText: actionBound });
  }

  setText(text: string): void {
    this.text = text;
  }

  /** The school has this text. What was typed since it was sent stays. */
  forget(sent: string): void {
    if (this.text === sent) this.setText("");
  }

  get isEmpty(): boolean {
    return this.text === "";
  }

  get record(): PlainRecord {
    return { text: this.text };
  }

  restore({ text }: PlainRecord): void {
    this.setText(String(text));
  }
}

const drafts = new Map<string, Draft>();

/**
 * What somebody writes outlives its page and the app, until the school has it. It waits for them alone; what they began
 * before signing in is theirs as well.
 */
export function draftOf<Own extends Draft>(subject: string, begin: () => Own): Own {
  const { isLogin } = globalStore.accountStore;
  const visitors = unsentKey(`draft_${subject}`, 0);
  const own = isLogin ? unsentKey(`draft_${subject}`) : visitors;
  const begun = [visitors, own].map((place) => drafts.get(place));
  const draft = (begun.find((one) => one && !one.isEmpty) ?? begin()) as Own;
  drafts.delete(visitors);
  drafts.set(own, draft);
  if (isLogin && !kept.has(draft)) keep(draft, own);
  return draft;
}

const kept = new WeakSet<Draft>();

/** Stores it on the device, too: Android may close the app while the learner takes a picture. */
function keep(draft: Draft, key: string): void {
  kept.add(draft);
  void StorageHelper.get(key).then((record) => {
    if (draft.isEmpty && isRecord(record)) draft.restore(record);
  });
  reaction(
    () => (draft.isEmpty ? undefined : draft.record),
    (record) => void (record ? StorageHelper.save(key, record) : StorageHelper.deleteItem(key)),
    { fireImmediately: !draft.isEmpty },
  );
}
