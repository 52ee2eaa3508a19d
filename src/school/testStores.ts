import AsyncStorage from "@react-native-async-storage/async-storage";
import { runInAction } from "mobx";
import { SchoolInMemory } from "../../demo-school/inMemory.ts";
import { overlays } from "../core/dialogs/overlays";
import { type HostAnswers, installTestHost } from "../core/host/testHost";
import { earlyAnswers } from "../core/http/earlyAnswers";
import { taskStartManager } from "../core/tasks";
import { globalStore, setGlobalStore } from "./globalStore";
import { RootStore } from "./RootStore";
import { HttpUpdateUrl } from "./sites/HttpUpdateUrl";

let isOpen = false;

/** Without `openStores` a screen would have no school, and fail for no visible reason. */
export function mustBeOpen(): void {
  if (!isOpen) throw new Error("openStores() comes first: it gives the test its school");
}

/**
 * For unit tests of stores, helpers and single views: the app's stores as after its installation, with a host and a
 * school of the test's own.
 *
 *   const { host, school } = openStores({ "AppActionModule.isSaasSchool": "1" });
 *   await school.answer({ path: "api/app/nav", code: 301, msg: "系统维护中" });
 */
export function openStores(answers: HostAnswers = {}) {
  void AsyncStorage.clear();
  taskStartManager.initTasks();
  earlyAnswers.clear();
  Object.assign(HttpUpdateUrl, { baseUrl: "", baseH5Url: "" });
  runInAction(() => Object.assign(overlays, { alerts: [], toast: null, dialogs: new Map() }));

  const host = installTestHost(answers);
  const school = new SchoolInMemory();
  globalThis.fetch = school.fetch;
  isOpen = true;
  setGlobalStore(new RootStore());
  return { host, school };
}

/** Signs in one of the school's learners, and waits for the profile. */
export async function signIn(school: SchoolInMemory, learner = 1): Promise<void> {
  globalStore.accountStore.loginSuccess(await school.openSession(learner), learner, false);
  await school.settled();
}
