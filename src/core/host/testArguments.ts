/*
 * Checks a call to a host module against a table that lists the `typeof` names of each method's
 * arguments. `kindsOf` builds the table for a platform and a kind of id; `checkArguments` compares
 * it with the values given and throws when kind, number or order differ.
 */
import type { HostModules } from "../platform/hostModules";

/** The kinds of values that the host's modules declare for their arguments. All tests use these. */

type Kinds = {
  /**
   * A method may be left out of the table. `checkArguments` then takes it for one without
   * arguments, so calls such as `getAppName` need no entry.
   */
  [Name in keyof HostModules]: { [Method in keyof HostModules[Name]]?: string[] };
};

/** `id` is the kind of the ids that the school sends, which the app hands on unchanged. */
function kindsOf(platform: string, id: string): Kinds {
  // Android wants a text here and other platforms an object, so the same call can pass on one and
  // throw on the other.
  const record = platform === "android" ? "string" : "object";
  const room = [record, "function"];
  const sender = { addListener: ["string"], removeListeners: ["number"] };
  return {
    AppActionModule: {
      ...sender,
      saveSwitchSchoolInfo: ["string"],
      getSwitchSchoolId: ["string"],
      saveInfo: ["string"],
      saveAppNativeUserInfo: ["string"],
      authorLogin: ["number"],
      deleteOauth: ["number"],
      initSvlSdk: ["object"],
      configApprecordedResponseEvent: ["string"],
      downloadVideoInfo: [record, record],
      downloadFileInfo: [record],
      downloadVideoCourseFile: [record],
      configDownloadRequestToken: ["string"],
      isValidateCompleteItemWithFileUrl: ["string", "string"],
      isValidateDownloaingItemWithFileUrl: ["string", "string"],
      getValidateDownloadingProgressWithUrl:
        platform === "android" ? ["string", "string"] : ["string"],
      isValidateCompleteItemWithVideoId: [id, "string"],
      isValidateDownloadingItemWithVideoId: [id, "string"],
      getValidateDownloadingProgressWithVideoId: [id, "string"],
      getValidateDownloadingItemWithVideoId: [id, "string"],
      toPage: ["string", "object"],
      openDocumentPreview: ["string", "string"],
      alertDocumentMenu: ["string", "string"],
      toNativeAndroidEBook: ["string", "string", "string", "string"],
      openUrlInExternalBrowser: ["string"],
      setBadgerNumber: ["number"],
      setEnable: ["boolean"],
      initProtectEye: ["string", "boolean"],
      switchEyeProtect: ["boolean"],
    },
    liveModule: {
      ...sender,
      playOTOLive: room,
      playSVSellLive: room,
      playScRoomLive: room,
      playBackRoom: room,
      playFullScreenVideo: room,
      initSdkDomain: ["string"],
    },
    WeChatModule: { share: ["object", "function"], openWXMiniProgram: ["string", "string"] },
    AppShareModule: { share: ["object", "function"] },
    AliPayModule: { pay: ["string", "boolean"] },
    CrashReportModule: { startWithAppId: ["string"] },
    WeChat: {
      registerApp: platform === "android" ? ["string"] : ["string", "string"],
      pay: ["object"],
    },
  };
}

/** Refuses a call as React Native's bridge does, which takes neither a text for a number nor one argument too few. */
export function checkArguments(
  call: string,
  given: unknown[],
  { platform, id = "number" }: { platform: string; id?: string },
): void {
  // A name without a dot leaves `method` empty, finds no list and so counts as a call without
  // arguments.
  const [module = "", method = ""] = call.split(".");
  const kinds: Record<string, Record<string, string[]>> = kindsOf(platform, id);
  // As texts, two lists can be compared at once: ["string", "number"] becomes "string,number", and
  // an empty list becomes "".
  const declared = String(kinds[module]?.[method] ?? []);
  // `typeof null` is "object", so null gets a kind of its own; otherwise it would pass where an
  // object is declared. An array still counts as "object", and an undefined that is passed on
  // counts as an argument.
  const kindsGiven = String(given.map((value) => (value === null ? "null" : typeof value)));
  if (kindsGiven !== declared)
    throw new TypeError(`${call} takes (${declared}), and was given (${kindsGiven})`);
}
