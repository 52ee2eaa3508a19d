/*
 * Fills the engine's global object with what the app looks up there: tables of native modules, the
 * renderer's view manager and Expo's base classes. A call to the host has its arguments checked
 * before its prepared answer is given. Network requests are handed to the line's school and come
 * back as device events, while storage and blobs live in maps made anew at each install. The app's
 * event emitter and exception handler are read from the global object only when they are used, so
 * they may still be missing at install.
 */
import { hostAnswers } from "../../../src/core/host/testAnswers.ts";
import { checkArguments } from "../../../src/core/host/testArguments.ts";
import { insetsOf, isTablet, type Platform, SCALE, window } from "./device.ts";
import type { Engine } from "./engine.ts";
import type { Line } from "./line.ts";
import type { Media } from "./media.ts";
import type { Views } from "./views.ts";

/**
 * The native modules: what the app's host offers, and what React Native and the other packages bring along. Only
 * what the app waits for has an answer here.
 */

type Module = Record<string, unknown>;
type Done = (...results: unknown[]) => void;

const answer = (value: unknown) => () => value;
const promise = (value: unknown) => async () => value;

/** A module that takes every call. */
function moduleOf(methods: Module = {}): Module {
  // Given methods are looked up with `in` and not by value, so a key that is set to undefined
  // reads as undefined instead of becoming a function.
  return new Proxy(methods, {
    get(_, name) {
      if (name in methods) return methods[String(name)];
      // A function under `then` would make `await` take the module for a promise, and as it never
      // calls back, the wait would never end.
      if (typeof name === "symbol" || name === "then") return undefined;
      if (/^[A-Z]/.test(name)) return Emitter;
      if (name.endsWith("Async")) return promise(undefined);
      // Callers read fields of the constants, so these are an empty object where other calls give
      // undefined.
      return answer(name === "getConstants" ? {} : undefined);
    },
  });
}

/** What Expo's modules and the classes in them are made of. */
class Emitter {
  /**
   * Nothing is ever sent to the listener, but callers keep the result to call `remove` on it.
   */
  addListener() {
    return { remove() {} };
  }
  removeListener() {}
  removeAllListeners() {}
  emit() {}
  /** Of files. */
  validatePath() {}
}

/** The host's own modules. `onRefused` hears of a call that they refuse, which the app itself may well survive. */
const hostModulesOf = (platform: Platform, id: string, onRefused: (fault: unknown) => void) =>
  Object.fromEntries(
    Object.entries(hostAnswers).map(([name, answers]) => {
      // Every method name yields a function, so a call that has no answer is still checked, and
      // gives undefined if it passes.
      const get = (_: object, method: string) =>
        method === "getConstants"
          ? answer({})
          : (...given: unknown[]) => {
              try {
                checkArguments(`${name}.${method}`, given, { platform, id });
              } catch (fault) {
                onRefused(fault);
                throw fault;
              }
              // Read at the call, so an answer set in hostAnswers after the proxy was made counts
              // too. `Object` lets a module whose answers are null give undefined instead of
              // throwing.
              return Object(answers)[method];
            };
      return [name, new Proxy({}, { get })];
    }),
  );

/** The host's own views. Android is asked for each when it is first drawn, and iOS for all at once. */
const hostViews = { SvlVideoView: {}, WXCustomAppleView: {} };

/** The host lacks these modules, which some packages would use if they were there. */
const NOT_LINKED = [
  "NativeModulesProxy",
  "ExpoGo",
  "ExpoUpdates",
  "ExponentConstants",
  "PlatformLocalStorage",
  "RNC_AsyncSQLiteDBStorage",
];

/** The size of the window: Android tells it in pixels, iOS in points. */
function dimensions(platform: Platform) {
  const more = { scale: SCALE, fontScale: 1 };
  if (platform === "ios") return { window: { ...window, ...more }, screen: { ...window, ...more } };
  // The default window of 375 by 812 points becomes 1125 by 2436 pixels, with a densityDpi of 480.
  const [width, height] = [window.width * SCALE, window.height * SCALE];
  const pixels = { width, height, densityDpi: 160 * SCALE, ...more };
  return { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels };
}

const reactNativeVersion = { major: 0, minor: 88, patch: 2 };

const platformConstants: Record<Platform, object> = {
  android: { Version: 35, Release: "15", Model: "Phone", uiMode: "normal", reactNativeVersion },
  ios: { osVersion: "18.0", systemName: "iOS", interfaceIdiom: "phone", reactNativeVersion },
};

/** Puts the native side into the engine, before the app's script runs. */
export function installModules(
  engine: Engine,
  views: Views,
  media: Media,
  line: Line,
  platform: Platform,
): void {
  const { global } = engine;
  const insets = insetsOf(platform);
  hostAnswers.AppActionModule.getNativeSafeAreaInsets = { bottom: insets.bottom };
  const emit = (event: string, data: unknown) =>
    (global.__rctDeviceEventEmitter as { emit(...event: unknown[]): void }).emit(event, data);

  // One object serves under both names below. The batching method is present but undefined, so
  // that `moduleOf` makes no function of it and the app finds none.
  const animated = moduleOf({
    queueAndExecuteBatchedOperations: undefined,
    // Tells of no steps in between: 300 ms of the engine's time after its start, an animation is
    // finished at its target, whatever length it was given.
    startAnimatingNode(_id: number, _node: number, { toValue }: { toValue: number }, done: Done) {
      engine.later(() => done({ finished: true, value: toValue }), 300);
    },
    getValue: (_node: number, done: Done) => done(0),
  });
  // The global handler hears of a refusal first, then `hostModulesOf` throws the same fault to the
  // caller.
  const hostModules = hostModulesOf(platform, line.school.typeOfIds, (fault) =>
    (global.RN$handleException as (fault: unknown) => void)(fault),
  );
  const links = moduleOf({
    getInitialURL: promise(null),
    canOpenURL: promise(true),
    openURL: promise(true),
  });

  // Later entries win: a host module would replace a null of the same name, and those written out
  // below replace both.
  const modules: Record<string, Module | null> = {
    ...Object.fromEntries(NOT_LINKED.map((name) => [name, null])),
    ...hostModules,
    ...networkModules(line, emit, platform),
    RNCAsyncStorage: storageModule(),
    NativeAnimatedModule: animated,
    NativeAnimatedTurboModule: animated,
    IntentAndroid: links,
    LinkingManager: links,
    PermissionsAndroid: moduleOf({
      checkPermission: promise(true),
      requestPermission: promise("granted"),
    }),
    PlatformConstants: moduleOf({ getConstants: answer(platformConstants[platform]) }),
    SourceCode: moduleOf({ getConstants: answer({ scriptURL: "file:///app/index.bundle" }) }),
    StatusBarManager: moduleOf({ getConstants: answer({ HEIGHT: insets.top }) }),
    DeviceInfo: moduleOf({ getConstants: answer({ Dimensions: dimensions(platform) }) }),
    ExpoDevice: moduleOf({ deviceType: isTablet ? 2 : 1 }),
    RNCSafeAreaContext: moduleOf({
      getConstants: answer({
        initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...window } },
      }),
    }),
    RNViewShot: moduleOf({ captureRef: promise("") }),
    ImageLoader: moduleOf({
      async getSize(url: string) {
        const { width, height } = await media.sizeOf(url);
        // A picture of 600 by 400 is [600, 400] to iOS and { width: 600, height: 400 } to Android.
        return platform === "ios" ? [width, height] : { width, height };
      },
      prefetchImage: promise(true),
    }),
    NativeDOMCxx: moduleOf(views.measures),
    NativeMicrotasksCxx: moduleOf({ queueMicrotask }),
    NativePerformanceCxx: moduleOf({ now: engine.now }),
  };

  const find = (name: string): Module | null => {
    // An unknown name gets its module once and keeps it, so repeated lookups give the same object.
    // A null entry counts as known and stays null.
    if (!(name in modules)) modules[name] = moduleOf();
    return modules[name] ?? null;
  };

  Object.assign(global, {
    RN$Bridgeless: true,
    HermesInternal: { hasPromise: answer(true), getRuntimeProperties: answer({}) },
    RN$registerCallableModule() {},
    RN$LegacyInterop_UIManager_getConstants: answer(hostViews),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: answer({}),
    nativeLoggingHook() {},
    nativeFabricUIManager: views.manager,
    nativeModuleProxy: hostModules,
    __turboModuleProxy: find,
    expo: {
      EventEmitter: Emitter,
      NativeModule: class extends Emitter {},
      SharedObject: class extends Emitter {},
      SharedRef: class extends Emitter {},
      modules: new Proxy({}, { get: (_, name) => find(String(name)) }),
    },
  });
}

function storageModule(): Module {
  // Belongs to one install, so each phone begins with nothing stored.
  const stored = new Map<string, string>();
  return {
    // Answers in a microtask, never before the call has returned. The map is read there too, so a
    // `multiSet` made right after it in the same turn is already seen. A missing key gives null.
    multiGet: (keys: string[], done: Done) =>
      queueMicrotask(() =>
        done(
          null,
          keys.map((key) => [key, stored.get(key) ?? null]),
        ),
      ),
    // Writes at once and in order, so the last pair of a repeated key stays. Only the reply waits.
    multiSet(pairs: [string, string][], done: Done) {
      for (const [key, value] of pairs) stored.set(key, value);
      queueMicrotask(() => done(null));
    },
    multiRemove(keys: string[], done: Done) {
      for (const key of keys) stored.delete(key);
      queueMicrotask(() => done(null));
    },
    getAllKeys: (done: Done) => queueMicrotask(() => done(null, [...stored.keys()])),
  };
}

interface NetworkRequest {
  method: string;
  url: string;
  headers: Record<string, string>;
  data: { string?: string; formData?: FormPart[] };
  responseType: "text" | "base64" | "blob";
}

interface FormPart {
  fieldName: string;
  string?: string;
}

/** Requests go to the demo school, whatever their address. */
function networkModules(
  line: Line,
  emit: (event: string, data: unknown) => void,
  platform: Platform,
): Record<string, Module> {
  const blobs = new Map<string, Buffer>();
  let lastRequest = 0;

  async function send(id: number, { method, url, headers, data, responseType }: NetworkRequest) {
    const form = new FormData();
    // A part without `string` still goes along under its name with empty text, and of parts with
    // the same name only the last is kept.
    for (const { fieldName, string = "" } of data.formData ?? []) form.set(fieldName, string);
    const body = data.formData ? form : data.string;
    // The delay lies wholly on the way back: the school has dealt with the request before `travel`
    // begins.
    const reply = await line.school.fetch(url, { method, headers, body });
    const bytes = Buffer.from(await reply.arrayBuffer());
    await line.travel();
    // The app's request takes status and headers first, then the body, and counts as done at the
    // last event, so this order must stay.
    emit("didReceiveNetworkResponse", [id, reply.status, Object.fromEntries(reply.headers), url]);
    const blobId = String(id);
    // A blob's bytes stay on this side and the app gets a handle: 2048 bytes for request 7 become
    // { blobId: "7", offset: 0, size: 2048 }.
    if (responseType === "blob") blobs.set(blobId, bytes);
    emit("didReceiveNetworkData", [
      id,
      responseType === "blob"
        ? { blobId, offset: 0, size: bytes.length }
        : bytes.toString(responseType === "base64" ? "base64" : "utf8"),
    ]);
    emit("didCompleteNetworkResponse", [id, "", false]);
  }

  // Gives undefined for a blob that was never kept or has been released.
  const read = (encoding: BufferEncoding) => async (blob: { blobId: string }) =>
    blobs.get(blob.blobId)?.toString(encoding);

  return {
    Networking: moduleOf({
      sendRequest:
        platform === "ios"
          ? (request: NetworkRequest, done: Done) => {
              // On iOS the number is given out here, and the app must learn it because the events
              // name their request by it. On Android the app brings its own.
              done(++lastRequest);
              void send(lastRequest, request);
            }
          : (
              method: string,
              url: string,
              id: number,
              headers: [string, string][],
              data: NetworkRequest["data"],
              responseType: NetworkRequest["responseType"],
            ) =>
              void send(id, {
                method,
                url,
                headers: Object.fromEntries(headers),
                data,
                responseType,
              }),
    }),
    BlobModule: moduleOf({
      getConstants: answer({ BLOB_URI_SCHEME: "content", BLOB_URI_HOST: "blobs" }),
      release: (id: string) => blobs.delete(id),
    }),
    FileReaderModule: {
      readAsText: read("utf8"),
      readAsDataURL: async (blob: { blobId: string }) =>
        `data:application/octet-stream;base64,${await read("base64")(blob)}`,
    },
  };
}
