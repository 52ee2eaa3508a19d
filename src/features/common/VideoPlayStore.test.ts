/*
 * Drives the store with a fake clock and a fake player, without drawing anything. Each film starts
 * 20 seconds long with the hiding of its controls under way, so the waits count from there: 2000
 * ms hide the controls, and 300 ms settle that a tap stays single.
 */
import { clockText, VideoPlayStore } from "./VideoPlayStore";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (time: number) => jest.advanceTimersByTime(time);

function openFilm() {
  const store = new VideoPlayStore();
  const seek = jest.fn();
  store.player = { seek };
  store.hideLater();
  store.onLoad(20);
  return { store, seek };
}

test("one tap shows or hides the controls, two pause or go on", () => {
  const { store } = openFilm();
  wait(2000);
  expect(store.visible).toBe(false);

  store.tap();
  wait(299);
  expect(store.visible).toBe(false);
  wait(1);
  expect(store.visible).toBe(true);

  store.tap();
  wait(300);
  expect([store.visible, store.paused]).toEqual([false, false]);

  store.tap();
  wait(100);
  store.tap();
  // The second tap within 300 ms pauses at once, and the first no longer shows the controls.
  expect(store.paused).toBe(true);
  wait(300);
  expect(store.visible).toBe(false);

  // The third of three quick taps begins anew.
  for (let tap = 0; tap < 3; tap++) store.tap();
  // The first two taps end the pause; the third shows the controls when its 300 ms are over.
  wait(300);
  expect([store.visible, store.paused]).toEqual([true, false]);
});

test("at the end it offers to play from the start", () => {
  const { store, seek } = openFilm();
  store.onProgress(19.8);
  // This is 100 ms short of the hiding, so the end has to call it off for the controls to stay.
  wait(1900);
  store.onEnd();
  // A late report after the end must not take the shown time from 20 back to 0.
  store.onProgress(0);
  wait(5000);
  expect([store.visible, store.paused, store.currentTime]).toEqual([true, true, 20]);
  expect(seek.mock.calls).toEqual([[0]]);
});

test("a film that the browser doesn't start keeps its play button", () => {
  const { store } = openFilm();
  store.setPaused(true);
  wait(5000);
  expect(store.visible).toBe(true);
  store.togglePlay();
  store.setPaused(false);
  wait(2000);
  expect([store.visible, store.paused]).toEqual([false, false]);
});

test("while a finger winds the film its own progress waits, and the bar stays", () => {
  const { store, seek } = openFilm();
  store.slide(12);
  // The finger is still down, so this report is ignored and the time stays at 12 until release
  // seeks to 14.
  store.onProgress(3);
  wait(5000);
  expect([store.visible, store.currentTime]).toEqual([true, 12]);
  store.release(14);
  store.onProgress(14.2);
  expect(seek.mock.calls).toEqual([[14]]);
  expect(store.currentTime).toBe(14.2);
  wait(2000);
  expect(store.visible).toBe(false);
});

test.each([
  [9.9, "00:09"],
  [75 * 60 + 3, "75:03"],
  [0, "00:00"],
])("%p seconds read %s", (time, text) => expect(clockText(time)).toBe(text));
