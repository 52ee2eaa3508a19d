import { actionBound, makeObservable, observable, reaction, when } from "mobx";
import { isRecord, type PlainRecord, readRecord } from "../core/beans";
import { isReloaded, watchStored } from "../core/platform/webEnvironment";
import { ModalManager } from "../core/router/ModalManager";
import { globalRouter } from "../core/router/RouterManager";
import { StorageHelper, saveData } from "../core/storage/StorageHelper";
import { tabStorage } from "../core/storage/tabStorage";
import { globalStore } from "./globalStore";
import { isSignInOpen } from "./login/afterLogin";
import { isAtWeChat } from "./login/OauthLoginHandler";
import { unsentKey } from "./session/unsentWork";

/** Something that is being written. */
interface Draft {
  /** What is kept of it; none while nothing is written. */
  readonly record: PlainRecord | undefined;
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

  get record(): PlainRecord | undefined {
    return this.text ? { text: this.text } : undefined;
  }

  restore({ text }: PlainRecord): void {
    this.setText(String(text));
  }
}

/** By its key: the one that was changed last. */
const drafts = new Map<string, Draft>();
const keyOf = (subject: string, learner?: 0) => unsentKey(`draft_${subject}`, learner);

/**
 * A draft has one owner and one place. A learner's lies on the device until the school has it. A visitor's lies in the
 * browser's tab as long as its page is open, since another visitor may come next; a sign-in from there makes it the
 * learner's.
 */
export function draftOf<Own extends Draft>(subject: string, begin: () => Own): Own {
  const { isLogin } = globalStore.accountStore;
  const begun = drafts.get(keyOf(subject, isLogin ? undefined : 0));
  if (begun?.record) return begun as Own;
  const draft = begin();
  if (isLogin) keepOnDevice(draft, subject);
  else keepInTab(draft, subject);
  return draft;
}

/** Has each change stored; no text when there is nothing left. */
const watch = (draft: Draft, key: string, store: (text?: string) => unknown) =>
  reaction(
    () => draft.record && JSON.stringify(draft.record),
    (text) => {
      drafts.set(key, draft);
      store(text);
    },
    { fireImmediately: draft.record !== undefined },
  );

function keepOnDevice(draft: Draft, subject: string): void {
  const key = keyOf(subject);
  const begun = drafts.get(key);
  if (!draft.record && begun?.record) draft.restore(begun.record);
  watch(draft, key, (text) => (text ? saveData(key, text) : StorageHelper.deleteItem(key)));
  if (draft.record) return;
  // Android may have closed the app while the learner took a picture.
  void StorageHelper.get(key).then((record) => {
    if (drafts.get(key) === begun && isRecord(record)) draft.restore(record);
  });
}

function keepInTab(draft: Draft, subject: string): void {
  const key = keyOf(subject, 0);
  const left = readRecord(tabStorage.get(key));
  if (left) draft.restore(left);
  const end = watch(draft, key, (text = "") => tabStorage.set(key, text));
  whenVisitorGoes((isSignedIn) => {
    end();
    drafts.delete(key);
    tabStorage.remove(key);
    if (isSignedIn) keepOnDevice(draft, subject);
  });
}

/** Once the page that is open now has closed, unless for a sign-in, or that has succeeded. */
function whenVisitorGoes(then: (isSignedIn: boolean) => void): void {
  const { accountStore } = globalStore;
  const isOpen = globalRouter.followOpenPage();
  const isForm = isSignInOpen();
  when(
    () => {
      ModalManager.watchMoves();
      return accountStore.isLogin || !(isOpen() || isSignInOpen());
    },
    () => {
      // Whoever gives up the sign-in is back on the page that it has covered.
      const isBack = isForm && !accountStore.isLogin && !globalRouter.isCurrentRouteTop();
      if (isBack) whenVisitorGoes(then);
      else then(accountStore.isLogin);
    },
  );
}

/** The browser has loaded the app. What its tab holds is the visitor's who was there before, and may be another one. */
export function takeOverTab(): void {
  // Another tab may have sent a draft that this one has open, too.
  watchStored((key) => (key ? drafts.delete(key) : drafts.clear()));
  const start = keyOf("", 0);
  const clear = (isSignedIn: boolean) => {
    for (const key of tabStorage.keys().filter((one) => one.startsWith(start))) {
      const text = tabStorage.get(key);
      tabStorage.remove(key);
      if (isSignedIn && text) void saveData(keyOf(key.slice(start.length)), text);
    }
  };
  if (isReloaded() || (isSignInOpen() && isAtWeChat())) whenVisitorGoes(clear);
  else clear(false);
}
