/*
 * Checks what reaches the host when lessons and material files are downloaded, and how the state
 * of a video is worded. The school in memory answers the request for a room code, and the test
 * host records the native calls, whose arguments are JSON texts. Both are made anew before each
 * test, so no answer or call carries over.
 */
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { overlays } from "../../core/dialogs/overlays";
import { installTestHost, type TestHost } from "../../core/host/testHost";
import { openStores } from "../testStores";
import { SVLDownloadHelper } from "./SVLDownloadHelper";

const path = "api/app/appStudentRoomCode";
const item = { SVLCourseID: "7" };
let host: TestHost;
let school: SchoolInMemory;

beforeEach(() => {
  ({ host, school } = openStores());
});

const token = { token: "t", video_id: 5, room_id: 1, user_number: 0 };
const room = { room_id: 2, user_number: 9 };
const user_info = { user_name: "小明", user_number: "8" };

// Both shapes must give the same result, as firstRecord takes the first entry of a list; the
// second token is ignored.
test.each([
  [
    "lists",
    { token_info: [token, { token: "other" }], room_info: [room], user_info, course_id: 7 },
  ],
  ["records", { token_info: token, room_info: room, user_info, course_id: 7 }],
])("a download starts with the token, the learner and the room, sent as %s", async (_, data) => {
  await school.answer({ path, data });
  await SVLDownloadHelper.downloadNormalVideoOrPlayBackMedia(item, {
    chapter_id: 3,
    periods_id: 4,
  });
  const [[sentItem, sentRoom] = []] = host.callsOf("AppActionModule.downloadVideoInfo");
  expect(JSON.parse(String(sentItem))).toEqual(item);
  // Later parts overwrite earlier ones: user_number is 0 in the token, "8" for the learner and
  // finally 9 from the room, and room_id goes from 1 to 2. Fields the answer lacks are undefined
  // and vanish in the JSON.
  expect(JSON.parse(String(sentRoom))).toEqual({
    ...token,
    user_name: "小明",
    course_id: 7,
    ...room,
  });
});

test.each([
  ["an empty answer", null, 200],
  ["an answer without a token", { token_info: [], user_info }, 200],
  ["a refusal", null, 500],
])("%s starts nothing", async (_, data, code) => {
  // An empty list has no first record, so the download ends before the host is called. The refused
  // request must not reject either, or the test would stop at the await.
  await school.answer({ path, data, code });
  await SVLDownloadHelper.downloadNormalVideoOrPlayBackMedia(item, {
    chapter_id: 3,
    periods_id: 4,
  });
  expect(host.callsOf("AppActionModule.downloadVideoInfo")).toEqual([]);
});

// The first row answers yes to both questions: downloaded is asked first and wins.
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
  const download = (url: string) =>
    SVLDownloadHelper.downloadFile({
      fileUrl: url,
      fileName: "讲义.pdf",
      datum_id: 12,
      className: "数学",
      courseId: 7,
      periodId: null,
      wareType: 2,
      fileType: "SVLClassWareFile",
      secFileName: "",
    });
  // An empty address shows a toast and returns early. This comes before the real download, since
  // the host's calls add up within a test.
  download("");
  expect(overlays.toast?.text).toBe("请上传课件");
  expect(host.callsOf("AppActionModule.downloadFileInfo")).toEqual([]);

  download("http://school.test/a.pdf");
  // The course id 7 and the kind 2 become texts, but a null period stays null instead of turning
  // into "null". datum_id isn't converted and stays a number.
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
