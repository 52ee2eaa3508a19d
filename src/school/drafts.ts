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

/** By the key of whoever writes them. */
const drafts = observable.map<string, Draft>([], { deep: false });

/**
 * What a learner writes outlives its page and the app, until the school has it. It waits for them alone. Another visitor
 * may come next, so what a visitor writes lasts as long as its page; if they sign in there, it is theirs.
 */
export function draftOf<Own extends Draft>(subject: string, begin: () => Own): Own {
  const { isLogin } = globalStore.accountStore;
  const keyOf = (learner?: 0) => unsentKey(`draft_${subject}`, learner);
  const key = isLogin ? keyOf() : keyOf(0);
  const begun = drafts.get(key);
  if (begun && !begun.isEmpty) return begun as Own;
  const draft = begin();
  if (isLogin) keep(draft, key);
  else keepWithPage(draft, key, keyOf);
  return draft;
}

/** Stores it on the device, too: Android may close the app while the learner takes a picture. */
function keep(draft: Draft, key: string): void {
  runInAction(() => drafts.set(key, draft));
  void StorageHelper.get(key).then((record) => {
    if (draft.isEmpty && isRecord(record)) draft.restore(record);
  });
  reaction(
    () => (draft.isEmpty ? undefined : draft.record),
    (record) => void (record ? StorageHelper.save(key, record) : StorageHelper.deleteItem(key)),
    { fireImmediately: !draft.isEmpty },
  );
}

/** `ownKey` gives the key of the learner who has signed in. */
function keepWithPage(draft: Draft, key: string, ownKey: () => string): void {
  runInAction(() => drafts.set(key, draft));
  // What stood on this page before the browser has loaded it anew.
  const left = isReloaded() && globalRouter.isFirstPage() && readRecord(tabStorage.get(key));
  if (left) draft.restore(left);
  const end = reaction(
    () => JSON.stringify(draft.record),
    (record) => void tabStorage.set(key, record),
    { fireImmediately: true },
  );
  const isOpen = globalRouter.followOpenPage();
  const isSignedIn = () => globalStore.accountStore.isLogin;
  when(
    () => {
      ModalManager.watchMoves();
      return isSignedIn() || !isOpen() || drafts.get(key) !== draft;
    },
    () => {
      end();
      if (drafts.get(key) !== draft) return;
      drafts.delete(key);
      tabStorage.remove(key);
      if (!isSignedIn()) return;
      const own = ownKey();
      const before = drafts.get(own);
      if (!draft.isEmpty || !before) return keep(draft, own);
      // An empty one mustn't hide what the learner has written before, and goes on with it.
      if (!before.isEmpty) draft.restore(before.record);
      const record = JSON.stringify(draft.record);
      when(
        () => JSON.stringify(draft.record) !== record,
        () => keep(draft, own),
      );
    },
  );
}
