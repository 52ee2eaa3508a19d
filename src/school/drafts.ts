import { when } from "mobx";
import { type PlainRecord, readRecord } from "../core/beans";
import { layOver } from "../core/layOver";
import { MapStore } from "../core/MapStore";
import { isReloaded, watchStored } from "../core/platform/webEnvironment";
import { ModalManager } from "../core/router/ModalManager";
import { globalRouter } from "../core/router/RouterManager";
import { inTurn } from "../core/storage/inTurn";
import { getData, StorageHelper, saveData } from "../core/storage/StorageHelper";
import { tabStorage } from "../core/storage/tabStorage";
import { globalStore } from "./globalStore";
import { isSignInOpen } from "./login/afterLogin";
import { isAtWeChat } from "./login/OauthLoginHandler";
import { unsentKey } from "./session/unsentWork";

/** The fields of a form that differ from those of the blank one. */
interface Written extends PlainRecord {
  /** What a learner had written before they came back as a visitor and began anew. */
  below?: Written;
}

const writtenAt = (key: string): Written => globalStore.written.get(key);
/** By its key, a new object for each form that was sent. It holds none of the learner's words, who may have gone. */
const sent = new MapStore<object>();
const keyOf = (subject: string, learner?: 0) => unsentKey(`draft_${subject}`, learner);

/**
 * A form that is being written, with all that it holds. The form may close at a slip of the finger, the app or the
 * session may end: whoever has written it finds it again, in every tab, until the school has it. Ask for it at each
 * drawing, since another learner has another one:
 *
 *   const draft = draftOf(`rating of lesson ${id}`, { grade: 5, text: "" });
 *   <TextInput value={draft.form.text} onChangeText={(text) => draft.change({ text })} />
 *   await draft.send(({ grade, text }) => Api.rate(id, grade, text));
 *
 * A visitor's lies in the browser's tab as long as its page is open, since another visitor may come next; a sign-in from
 * there makes it the learner's.
 *
 * It is for what is new. Changes to what the school has already go with their page, and so does what is chosen for one
 * request alone: their store holds them.
 */
export function draftOf<Form extends object>(subject: string, blank: Form): Draft<Form> {
  const key = keyOf(subject, globalStore.accountStore.isLogin ? undefined : 0);
  if (!globalStore.written.has(key)) void inTurn(() => load(key));
  return new Draft(key, blank, sent.data.get(key));
}

export class Draft<Form extends object> {
  constructor(
    private readonly key: string,
    private readonly blank: Form,
    private readonly before: object | undefined,
  ) {}

  get form(): Form {
    const { below: _, ...changes } = writtenAt(this.key);
    return { ...this.blank, ...changes };
  }

  change(changes: Partial<Form>): void {
    // A picture may come after its form was sent. It isn't the next one's.
    if (sent.data.get(this.key) !== this.before) return;
    const { below } = writtenAt(this.key);
    const form = { ...this.form, ...changes };
    keep(this.key, { ...layOver<object>({}, this.blank, form), below });
  }

  /** The form is done once the school has it; an answer of `false` says that it hasn't. */
  async send<Answer>(request: (form: Form) => Promise<Answer>): Promise<Answer> {
    const { form } = this;
    const answer = await request(form);
    // What was written meanwhile stays.
    const isSame = JSON.stringify(this.form) === JSON.stringify(form);
    if (answer !== false && isSame) {
      sent.set(this.key, {});
      keep(this.key, writtenAt(this.key).below);
    }
    return answer;
  }
}

const isVisitors = (key: string) => /^unsent_(.*_)?0_draft_/.test(key);
const isBlank = (written: Written) => JSON.stringify(written) === "{}";

function keep(key: string, written: Written = {}): void {
  globalStore.written.set(key, written);
  const text = isBlank(written) ? "" : JSON.stringify(written);
  if (!isVisitors(key)) {
    void inTurn(() => (text ? saveData(key, text) : StorageHelper.deleteItem(key)));
    return;
  }
  const isNew = !tabStorage.get(key);
  tabStorage.set(key, text);
  if (isNew) whenVisitorGoes((isSignedIn) => handOver(key, isSignedIn));
}

async function readStored(key: string): Promise<Written> {
  const text = await (isVisitors(key) ? tabStorage.get(key) : getData(key));
  return readRecord(text) ?? {};
}

async function load(key: string): Promise<void> {
  const stored = await readStored(key);
  const { below = {}, ...top } = stored;
  const written = isBlank(top) ? below : stored;
  // What was written before the device has told lies over it.
  if (globalStore.written.has(key)) keep(key, { ...written, ...writtenAt(key) });
  else globalStore.written.set(key, written);
}

/** The visitor has gone, or is this learner now: what they have begun lies above what the learner had left. */
function handOver(key: string, isSignedIn: boolean): void {
  const begun = readRecord(tabStorage.get(key));
  tabStorage.remove(key);
  globalStore.written.set(key, {});
  if (!isSignedIn || !begun) return;
  const own = keyOf(key.slice(keyOf("", 0).length));
  void inTurn(async () => {
    const left = await readStored(own);
    // Whoever had to write the same once more wants it sent once.
    const isOther = !isBlank(left) && JSON.stringify(left) !== JSON.stringify(begun);
    keep(own, { ...begun, below: isOther ? left : undefined });
  });
}

/** Once the page that is open now has closed, unless for a sign-in, or that has succeeded. */
function whenVisitorGoes(then: (isSignedIn: boolean) => unknown): void {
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
  // Another tab has written or sent something.
  watchStored(async (changed) => {
    const { data, set } = globalStore.written;
    for (const key of changed ? [changed] : [...data.keys()].map(String))
      if (data.has(key)) set(key, await readStored(key));
  });
  const settle = (isSignedIn: boolean) => {
    for (const key of tabStorage.keys().filter(isVisitors)) void handOver(key, isSignedIn);
  };
  if (isReloaded() || (isSignInOpen() && isAtWeChat())) whenVisitorGoes(settle);
  else settle(false);
}
