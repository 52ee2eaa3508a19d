import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, render } from "@testing-library/react-native";
import { schoolFetch } from "../../../demo-school/inMemory.ts";
import { createSchool } from "../../../demo-school/school.ts";
import { setGlobalStore } from "../../core/globalStore";
import { type HostAnswers, installTestHost } from "../../core/host/testHost";
import { HttpUpdateUrl } from "../../core/http/HttpUpdateUrl";
import { RootStore } from "../../core/RootStore";
import { globalRouter } from "../../core/router/RouterManager";
import { taskStartManager } from "../../core/tasks";
import { Root } from "../../shell/Root";
import { startUp } from "../../shell/startUp";

interface Start {
  host?: HostAnswers;
  /** Changes of the school's records. */
  changes?: object;
  /** The school's next answers, by path. */
  answers?: Record<string, object>;
  /** What the device has stored. */
  stored?: Record<string, unknown>;
}

installTestHost();
startUp();

/** For unit tests: the whole app on a phone, from its start on, with a host and a school of the test's own. */
export async function openApp({ changes = {}, answers = {}, stored = {}, ...start }: Start = {}) {
  jest.useFakeTimers({ doNotFake: ["nextTick", "queueMicrotask", "setImmediate"] });
  const school = schoolFetch(createSchool());
  await school("/demo/data", { method: "PATCH", body: JSON.stringify(changes) });
  const answer = (path: string, fields: object) =>
    school("/demo/answers", { method: "POST", body: JSON.stringify({ path, ...fields }) });
  for (const [path, fields] of Object.entries(answers)) await answer(path, fields);
  const requests: string[] = [];
  globalThis.fetch = (input, init) => {
    requests.push(String(input));
    return school(input, init);
  };
  await AsyncStorage.clear();
  for (const [key, value] of Object.entries(stored)) {
    await AsyncStorage.setItem(key, JSON.stringify(value));
  }
  const host = installTestHost(start.host);
  HttpUpdateUrl.baseUrl = "";
  taskStartManager.initTasks();
  setGlobalStore(new RootStore());
  await render(<Root />);
  await wait(0);
  return {
    host,
    /** The addresses that the app has asked for. */
    requests,
    /** Gives the school's next answer of a path. */
    answer,
  };
}

/** Lets time pass, and then whatever the school answers arrive. */
export const wait = (ms: number) =>
  act(async () => {
    await jest.advanceTimersByTimeAsync(ms);
    for (let turn = 0; turn < 100; turn++) await new Promise(setImmediate);
  });

export const shown = () => globalRouter.getCurrentRoute()?.name;
