/*
 * Checks what the download helper hands to the host app, while an in-memory school answers in
 * place of a server. `answerWith` sets the answer of one path, the helper then asks for it, and
 * the tests compare the calls that the test host has recorded.
 */
import { schoolFetch } from "../../../demo-school/inMemory.ts";
import { createSchool } from "../../../demo-school/school.ts";
import { overlays } from "../dialogs/overlays";
import { setGlobalStore } from "../globalStore";
import { installTestHost } from "../host/testHost";
import { RootStore } from "../RootStore";
import { SVLDownloadHelper } from "./SVLDownloadHelper";

const ROOM_CODE = "api/app/appStudentRoomCode";
const item = { SVLCourseID: "7" };

/**
 * The new school must stand behind the global `fetch` before the post, so that this post and the
 * helper's later request reach the same one.
 */
async function answerWith(data: unknown, code = 200) {
  const school = createSchool();
  globalThis.fetch = schoolFetch(school);
  await fetch("/demo/answers", {
    method: "POST",
    body: JSON.stringify({ path: ROOM_CODE, code, data }),
  });
}

beforeEach(() => {
  installTestHost();
  setGlobalStore(new RootStore());
});

/**
 * Token, room and learner disagree on purpose: the result must carry room_id 2 and user_number 9,
 * so the room wins over the token's 1 and 0 and the learner's "8".
 */
const token = { token: "t", video_id: 5, room_id: 1, user_number: 0 };
const room = { room_id: 2, user_number: 9 };
const user_info = { user_name: "小明", user_number: "8" };

test.each([
  [
    "lists",
    { token_info: [token, { token: "other" }], room_info: [room], user_info, course_id: 7 },
  ],
  ["records", { token_info: token, room_info: room, user_info, course_id: 7 }],
])("a download starts with the token, the learner and the room, sent as %s", async (_, data) => {
  const host = installTestHost();
  await answerWith(data);
  await SVLDownloadHelper.downloadNormalVideoOrPlayBackMedia(item, 3, 4);
  const [[sentItem, sentRoom] = []] = host.callsOf("AppActionModule.downloadVideoInfo");
  expect(JSON.parse(String(sentItem))).toEqual(item);
  expect(JSON.parse(String(sentRoom))).toEqual({
    ...token,
    user_name: "小明",
    course_id: 7,
    ...room,
  });
});

// The helper must also resolve in these cases; a rejection would fail the test at its await.
test.each([
  ["an empty answer", null, 200],
  ["an answer without a token", { token_info: [], user_info }, 200],
  ["a refusal", null, 500],
])("%s starts nothing", async (_, data, code) => {
  const host = installTestHost();
  await answerWith(data, code);
  await SVLDownloadHelper.downloadNormalVideoOrPlayBackMedia(item, 3, 4);
  expect(host.callsOf("AppActionModule.downloadVideoInfo")).toEqual([]);
});

// The host answers in texts, and a finished download wins: with "1" for both, the first case still
// reads as downloaded.
test.each([
  ["1", "1", "已下载"],
  ["0", "1", "下载中"],
  ["0", "0", "下载"],
])("a video that is downloaded %p and downloading %p reads %p", (downloaded, downloading, text) => {
  installTestHost({
    "AppActionModule.isValidateCompleteItemWithVideoId": downloaded,
    "AppActionModule.isValidateDownloadingItemWithVideoId": downloading,
  });
  expect(SVLDownloadHelper.getDownloadStateText(5, "BigDownload")).toBe(text);
});

test("a material file goes to the host with its ids as texts", () => {
  const host = installTestHost();
  const download = (url: string) =>
    SVLDownloadHelper.downloadFile(url, "讲义.pdf", 12, "数学", 7, null, 2, "SVLClassWareFile", "");
  download("");
  expect(overlays.toast?.text).toBe("请上传课件");
  expect(host.calls).toEqual([]);

  download("http://school.test/a.pdf");
  // Only course_id and wareType become texts, 7 to "7" and 2 to "2"; datum_id stays a number, and
  // a null period_id stays null.
  expect(JSON.parse(String(host.callsOf("AppActionModule.downloadFileInfo")[0]?.[0]))).toEqual({
    fileName: "讲义.pdf",
    fileUrl: "http://school.test/a.pdf",
    className: "数学",
    course_id: "7",
    period_id: null,
    datum_id: 12,
    wareType: "2",
    fileType: "SVLClassWareFile",
    secFileName: "",
  });
});
