import { DeviceEventEmitter, NativeModules, Platform } from "react-native";
import type { HostModules } from "../platform/hostModules";
import { hostAnswers } from "./testAnswers";
import { checkArguments } from "./testArguments";

/**
 * A stand-in for the native host in unit tests:
 *
 *   const host = installTestHost({ "AppActionModule.getAppName": "My school" });
 *   expect(host.callsOf("liveModule.playBackRoom")).toEqual([[room, expect.any(Function)]]);
 *
 * It answers as the host of a single school. The platform is that of the test file: `X.test.ios.ts` runs as on iOS.
 */

type Calls<M> = M extends keyof HostModules ? `${M}.${keyof HostModules[M] & string}` : never;
/** A module and one of its calls: "AppActionModule.getAppName". */
export type HostCall = Calls<keyof HostModules>;

/** What the host answers: a value, or a function of the call's arguments that returns or throws. */
export type HostAnswers = Partial<Record<HostCall, unknown>>;

const DEFAULT_ANSWERS: HostAnswers = Object.fromEntries(
  Object.entries(hostAnswers).flatMap(([module, answers]) =>
    Object.entries(answers).map(([method, answer]) => [`${module}.${method}`, answer]),
  ),
);

export type TestHost = ReturnType<typeof installTestHost>;

export function installTestHost(given: HostAnswers = {}) {
  const answers: HostAnswers = { ...DEFAULT_ANSWERS, ...given };
  /** Every call in its order: its name, then its arguments. */
  const calls: [HostCall, ...unknown[]][] = [];

  const call = (name: HostCall, args: unknown[]) => {
    checkArguments(name, args, { platform: Platform.OS });
    calls.push([name, ...args]);
    const answer = answers[name];
    return typeof answer === "function" ? answer(...args) : answer;
  };
  for (const module of Object.keys(hostAnswers)) {
    NativeModules[module] = new Proxy(
      {},
      {
        get:
          (_, method) =>
          (...args: unknown[]) =>
            call(`${module}.${String(method)}` as HostCall, args),
      },
    );
  }

  return {
    /** May be changed between calls. */
    answers,
    calls,
    /** The arguments of each call of that name. */
    callsOf: (name: HostCall): unknown[][] =>
      calls.filter(([called]) => called === name).map(([, ...args]) => args),
    /** Sends an event of the host to the app. */
    emit: (event: string, data?: unknown): void => DeviceEventEmitter.emit(event, data),
  };
}
