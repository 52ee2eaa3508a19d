/*
 * Checks that a learner whose school has failed can still get to another one, both when the app
 * starts there and after a move there. Each failure is set in broken once both schools have been
 * visited; startApp keeps answering, so the broken school can still be chosen.
 */
import { HttpCodeEnum } from "../../core/http/HttpCodeEnum";
import { HttpUpdateUrl } from "../../school/sites/HttpUpdateUrl";
import { has, openApp, press, shown, wait } from "../../shell/testApp";
import { broken, choose, isLost, openSchools, restart } from "./testSchools";

/**
 * The HTTP status is 200, and the refusal lies in the code of the body.
 */
const says = (code: number) => async () => Response.json({ code, msg: "网校已停用" });
const { SHOW_ALERT, SCHOOL_DISABLE } = HttpCodeEnum;

test.each([
  ["can't be reached", isLost],
  ["is silent", () => new Promise<Response>(() => {})],
  ["has moved", async () => new Response("<html>", { status: 404 })],
  ["refuses everything", says(0)],
  ["refuses everything with an alert", says(SHOW_ALERT)],
  ["has closed its campuses", says(SCHOOL_DISABLE)],
  ["has no tabs", async () => Response.json({ code: 200, msg: "", data: [] })],
])("a school that %s leads to the others, at the start and after a move", async (_, answer) => {
  await openSchools();
  await openApp();
  await choose("yunlu");
  await choose("heyu");
  broken.set("heyu", answer);
  await restart();
  await leave();

  await choose("heyu");
  await leave();
});

async function leave() {
  // A silent school is given up only after half a minute.
  for (let second = 0; second < 40; second++) await wait(1000);
  expect(shown()).toBe("home");
  // Some of the failures put up an alert, which has to be closed before the page can be used.
  if (has("确定")) await press("确定");
  await press("切换网校", "云麓书院");
  await wait(2000);
  expect(shown()).toBe("index");
  expect(HttpUpdateUrl.baseUrl).toBe("http://yunlu.test/");
}
