import { actionBound, makeObservable, observable, reaction, runInAction, when } from "mobx";
import { isRecord, type PlainRecord, readRecord } from "../core/beans";
import { isReloaded } from "../core/platform/webEnvironment";
import { ModalManager } from "../core/router/ModalManager";
import { globalRouter } from "../core/router/RouterManager";
import { StorageHelper } from "../core/storage/StorageHelper";
import { tabStorage } from "../core/storage/tabStorage";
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
/** What visitors write on the pages that are open. */
const visitors = observable.map<string, Draft>([], { deep: false });

/**
 * What a learner writes outlives its page and the app, until the school has it. It waits for them alone; what they began
 * before signing in is theirs as well. Another visitor may come next, so what a visitor writes lasts as long as its page.
 */
export function draftOf<Own extends Draft>(subject: string, begin: () => Own): Own {
  const { isLogin } = globalStore.accountStore;
  const own = unsentKey(`draft_${subject}`);
  const visitor = unsentKey(`draft_${subject}`, 0);
  return runInAction(() => {
    const begun = [visitors.get(visitor), isLogin ? drafts.get(own) : undefined];
    const draft = (begun.find((one) => one && !one.isEmpty) ?? begin()) as Own;
    const left = draft.isEmpty ? leftBehind(visitor) : null;
    if (left) draft.restore(left);
    if (isLogin) {
      visitors.delete(visitor);
      drafts.set(own, draft);
      if (!kept.has(draft)) keep(draft, own);
    } else if (visitors.get(visitor) !== draft) keepWithPage(draft, visitor);
    return draft;
  });
}

/** What stood on this page before the browser has loaded it anew. */
const leftBehind = (key: string): PlainRecord | null =>
  isReloaded() && !globalRouter.canGoBack() ? readRecord(tabStorage.get(key)) : null;

function keepWithPage(draft: Draft, key: string): void {
  visitors.set(key, draft);
  const isOpen = globalRouter.followOpenPage();
  const end = reaction(
    () => JSON.stringify(draft.record),
    (record) => void tabStorage.set(key, record),
    { fireImmediately: true },
  );
  when(
    () => {
      ModalManager.watchMoves();
      return !isOpen() || visitors.get(key) !== draft;
    },
    () => {
      end();
      tabStorage.remove(key);
      if (visitors.get(key) === draft) visitors.delete(key);
    },
  );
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
