import { act, fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../../core/dialogs/overlays";
import { lockToPortrait } from "../../../core/platform/orientation";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import { globalStore } from "../../../school/globalStore";
import { openStores, signIn } from "../../../school/testStores";
import { openScreen, wait } from "../../../shell/testApp";

// Replaces the module with mocks, so that a call to `lockToPortrait` can be checked without a
// device.
jest.mock("../../../core/platform/orientation");

/**
 * Opens a course for a signed-in learner. Extra params come last and can replace the course id or
 * the title.
 */
async function openCourse(id: number, params?: object) {
  // The host reports one film as downloaded, 2010101, and the others as missing. The id is turned
  // into a string first, so a number matches too.
  const { host, school } = openStores({
    "AppActionModule.isValidateCompleteItemWithVideoId": (video: unknown) =>
      String(video) === "2010101" ? "1" : "0",
  });
  await signIn(school);
  await openScreen("studyDetail", { course_id: id, title: "我的课", ...params });
  return { host, school };
}

test("a lesson plays in the host from where the learner left it, and the screen stands upright afterwards", async () => {
  const { host } = await openCourse(101);
  await fireEvent.press(screen.getByText("借和贷到底是什么意思"));
  await wait(0);
  // Takes the first argument of the first call. If there was no call, `film` is undefined and the
  // parsing below throws, which fails the test.
  const [[film] = []] = host.callsOf("liveModule.playFullScreenVideo");
  expect(JSON.parse(String(film))).toMatchObject({ chapter_id: "10103", progressTime: 8 });
  await act(async () => globalRouter.goBack());
  await wait(1000);
  expect(lockToPortrait).toHaveBeenCalled();
});

test("back from the host's player, the outline shows how far the lesson is", async () => {
  const { host } = await openCourse(101);
  expect(screen.getByText("已观看40%")).toBeVisible();
  host.emit("key_player_status_video", { playStatus: 3 });
  // The lesson starts at 40%, which is 8 of 20 seconds. The host then reports 14 and 20, with time
  // after each for the report to be dealt with.
  for (const currentTime of [14, 20]) {
    host.emit("key_player_progress_change", { chapter_id: 10103, currentTime, duration: 20 });
    await wait(6000);
  }
  host.emit("key_player_close_video");
  await wait(1000);
  // Checks that the old figure is gone, not which one has taken its place.
  expect(screen.queryByText("已观看40%")).toBeNull();
});

test("back from another page or from a live room, the outline shows what has become of a lesson", async () => {
  const { host, school } = await openCourse(130);
  await fireEvent.press(screen.getByText("双师直播"));
  const title = "名师面对面";
  // The lesson is looked up by title, because changes to the school's data need its id.
  const lesson = Object.values((await school.data()).lessons).find((one) => one.title === title);
  const change = (fields: object) => school.change({ lessons: { [lesson?.id ?? 0]: fields } });
  expect(screen.getByText("已结束")).toBeVisible();

  await act(async () => routeTo("studyCalendar"));
  // An end far in the future makes the ended lesson a live one. The page can learn of it only by
  // loading again after the way back.
  await change({ end_play: 9_999_999_999 });
  await act(async () => globalRouter.goBack());
  await wait(1000);
  expect(screen.getByText("直播中")).toBeVisible();

  await fireEvent.press(screen.getByText(title));
  await wait(0);
  // An end long past together with a replay turns the live lesson into one with a playback.
  await change({ end_play: 1, has_no_replay: false });
  // The second argument is the callback for a closed room; calling it plays the part of the host
  // when the learner leaves.
  const [[, onClosed] = []] = host.callsOf("liveModule.playScRoomLive");
  await act(async () => (onClosed as () => void)());
  await wait(1000);
  expect(screen.getByText("回放")).toBeVisible();
});

test("films and materials can be downloaded, but not twice", async () => {
  const { host } = await openCourse(101);
  // The finished film still has a control, but a press only brings up a toast.
  await fireEvent.press(screen.getByLabelText("已下载"));
  expect(overlays.toast?.text).toBe("已下载完成");
  // The first lesson's film is already there, so the first open control is that lesson's material
  // and the next one the second lesson's film.
  const [material, film] = screen.getAllByLabelText("下载");
  for (const control of [material, film]) if (control) await fireEvent.press(control);
  await wait(0);

  // The host gets two JSON strings in one call: the facts about the lesson and the room with its
  // video.
  const [[facts, room] = []] = host.callsOf("AppActionModule.downloadVideoInfo");
  expect(JSON.parse(String(facts))).toMatchObject({
    SVLChapterId: 10102,
    SVLCourseTitle: "我的课",
    SVLRoomType: "NormalDownload",
  });
  expect(JSON.parse(String(room))).toMatchObject({ video_id: 2_010_102 });
  const [[file] = []] = host.callsOf("AppActionModule.downloadVideoCourseFile");
  expect(JSON.parse(String(file))).toMatchObject({ courseId: 101, fileSortId: 10101 });
});

test("a certificate that comes while another page covers the course is shown on the way back", async () => {
  const { school } = openStores();
  await signIn(school);
  // The answer takes 3000, long enough for the calendar to cover the course before the certificate
  // arrives.
  await school.answer({ path: "api/app/myStudy/course/110", delay: 3000 });
  await openScreen("studyDetail", { course_id: 110 });
  await act(async () => routeTo("studyCalendar"));
  await wait(3000);
  const certificates = () => screen.queryAllByLabelText("证书");
  // The course has loaded by now, yet nothing may appear over the calendar.
  expect(certificates()).toEqual([]);
  await act(async () => globalRouter.goBack());
  await wait(1000);
  expect(certificates()).toHaveLength(1);
});

test("a course's certificate shows even if the settings come later", async () => {
  const { school } = openStores();
  // Empty settings leave the switch for certificates off, so none may show until the settings are
  // filled in below.
  await school.answer({ path: "api/app/systemSet/available/oauthConfig", data: {} });
  await signIn(school);
  await openScreen("studyDetail", { course_id: 110 });
  await wait(1000);
  expect(screen.queryByLabelText("证书")).toBeNull();
  await act(async () => globalStore.configStore.setOAutoConfig({ mpLogin: { mp_switch: 1 } }));
  await wait(1000);
  expect(screen.getByLabelText("证书")).toBeTruthy();
});

test("a contract that was signed opens the lessons, however its sheet is closed", async () => {
  const { school } = await openCourse(129);
  // Presses the first control that offers a download; it is used once before and once after the
  // signing.
  const download = async () => {
    const [control] = screen.getAllByLabelText("下载");
    if (control) await fireEvent.press(control);
  };
  await download();
  await wait(0);
  // Marks the unsigned orders as signed in the school's data, as if the learner had done it, and
  // then closes the sheet by its cross.
  const { orders } = await school.data();
  for (const { id } of Object.values(orders).filter(({ sign_status }) => sign_status === 0))
    await school.change({ orders: { [id]: { sign_status: 1 } } });
  await fireEvent.press(screen.getByLabelText("关闭"));
  await wait(1000);
  // Forgets the request of the first press, so that the last check counts only what the second one
  // causes.
  await school.forgetRequests();
  await download();
  await wait(0);
  expect(await school.requests("POST", "/api/app/contract-sign/sign")).toEqual([]);
});

test("before a download an open contract has to be signed", async () => {
  const { host, school } = await openCourse(129);
  // Presses every control, so films and materials are both held back by the contract.
  for (const download of screen.getAllByLabelText("下载")) await fireEvent.press(download);
  await wait(0);
  expect(await school.requests("POST", "/api/app/contract-sign/sign")).not.toEqual([]);
  expect(host.callsOf("AppActionModule.downloadVideoInfo")).toEqual([]);
});
