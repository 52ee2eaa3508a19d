/*
 * Checks how watched time is reported from the host's floating player and from the playback of
 * one-to-one lessons. The tests emit the host's events and move time on with wait between them.
 * Film reports are caught by a spy on CommonApi, while playback reports are read from the requests
 * that reached the school.
 */
import { act } from "@testing-library/react-native";
import { globalRouter } from "../../core/router/RouterManager";
import { CommonApi } from "../../school/common/CommonApi";
import { SVLVideoPlayStatusEnum as Status } from "../../school/common/constants";
import { openStores, signIn } from "../../school/testStores";
import { openScreen, wait } from "../../shell/testApp";

test("a lesson opened from the study detail is reported as well", async () => {
  const report = jest.spyOn(CommonApi, "rememberVedioTime").mockResolvedValue(undefined);
  const { host, school } = openStores();
  await openScreen("home");
  await act(() => signIn(school));
  await act(async () => globalRouter.redirect("studyDetail"));
  host.emit("floatVideoPlayStatus", { playStatus: Status.SVLVideoPlayStatusPlaying });
  const progress = { chapter_id: 31, currentTime: 40, duration: 100 };
  host.emit("floatVideoPlayProgress", progress);
  // The position stays at 40 while time passes, so current_time 5 comes from the time that went by
  // and not from the distance in the film.
  await wait(5001);
  host.emit("floatVideoPlayProgress", progress);
  expect(report.mock.calls).toEqual([[{ chapter_id: 31, time: 40, current_time: 5 }]]);
});

test("each second of a film that was opened from a course's page is reported once", async () => {
  const report = jest.spyOn(CommonApi, "rememberVedioTime").mockResolvedValue(undefined);
  // If an earlier test's spy is still in place, spyOn returns that one with its calls, which would
  // be counted here.
  report.mockClear();
  const { host, school } = openStores();
  await openScreen("home");
  await act(() => signIn(school));
  const tell = (playStatus: number) => host.emit("floatVideoPlayStatus", { playStatus });
  tell(Status.SVLVideoPlayStatusReady);
  tell(Status.SVLVideoPlayStatusPlaying);
  for (let currentTime = 1; currentTime <= 60; currentTime++) {
    await wait(1000);
    host.emit("floatVideoPlayProgress", { chapter_id: 31, currentTime, duration: 60 });
  }
  tell(Status.SVLVideoPlayStatusReachEnd);
  await wait(6000);
  // A late event after the end must not add to the sum.
  host.emit("floatVideoPlayProgress", { chapter_id: 31, currentTime: 60, duration: 60 });
  const watched = report.mock.calls.map(([{ current_time }]) => current_time);
  // Only the sum matters, not how the 60 seconds are split into reports.
  expect(watched.reduce((sum, seconds) => sum + seconds, 0)).toBe(60);
});

test("a film that is closed isn't counted any more, whatever plays then", async () => {
  const report = jest.spyOn(CommonApi, "rememberVedioTime").mockResolvedValue(undefined);
  report.mockClear();
  const { host, school } = openStores();
  await openScreen("home");
  await act(() => signIn(school));
  const tell = (playStatus: number) => host.emit("floatVideoPlayStatus", { playStatus });
  tell(Status.SVLVideoPlayStatusPlaying);
  host.emit("floatVideoPlayProgress", { chapter_id: 31, currentTime: 1, duration: 60 });
  // Stopping after the first second must also make the reporter forget lesson 31.
  await act(async () => tell(Status.SVLVideoPlayStatusStopped));
  tell(Status.SVLVideoPlayStatusPlaying);
  // Thirteen seconds are more than two spans of five, so counting that went on would show. These
  // events name no chapter.
  for (let currentTime = 2; currentTime <= 14; currentTime++) {
    await wait(1000);
    host.emit("floatVideoPlayProgress", { currentTime, duration: 60 });
  }
  expect(report).not.toHaveBeenCalled();
});

test("the playback of a one-to-one lesson is reported once in ten seconds", async () => {
  const { host, school } = openStores();
  await openScreen("home");
  const progress = { course_basis_id: 7, course_periods_id: 8, total_time: 60, last_time: 5 };
  host.emit("playBackProgress", progress);
  await wait(20_000);
  host.emit("playBackProgress", progress);
  // Comes right after the previous event, so it must not cause a second request.
  host.emit("playBackProgress", { ...progress, current_time: 20 });
  await wait(100);
  const sent = await school.requests("POST", "/api/app/course/playBack");
  // Three events lead to one request. It says 10 seconds, although 20 went by and the last event
  // claims 20 itself.
  expect(sent.map(({ body }) => body)).toEqual([{ ...progress, current_time: 10 }]);
});
