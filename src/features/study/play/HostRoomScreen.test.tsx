/*
 * Opens links to the browser's lesson pages on a phone and looks at what comes out: a call to the
 * host's player, or a request for a room code.
 */
import { openStores, signIn } from "../../../school/testStores";
import { openScreen, shown, wait } from "../../../shell/testApp";

test("a link to a browser's page for a lesson opens it in the host, and leaves nothing behind", async () => {
  const { host, school } = openStores();
  await signIn(school);
  await openScreen("video", { course_id: 101, chapter_id: 10103 });
  await wait(1000);
  const [[film] = []] = host.callsOf("liveModule.playFullScreenVideo");
  expect(JSON.parse(String(film))).toMatchObject({ chapter_id: 10103, progressTime: 8 });
  expect(shown()).toBe("index");
});

// The parameters of a link are texts.
test.each([
  ["a lesson", { chapter_id: "31", type: "2" }, { chapter_id: "31", type: 2 }],
  ["a public class", { period_id: "32", type: "1" }, { chapter_id: 0, periods_id: "32", type: 7 }],
  ["a class's lesson", { arrange_id: "6", type: "3" }, { arrange_id: "6", type: 3 }],
  ["a meeting", { meeting_id: "4", type: "5" }, { meeting_id: "4", type: 5 }],
])("%s that has no room in browsers opens its own in the host", async (_, link, body) => {
  // The link's own values replace the zeros. A chapter "0" without a class or a meeting makes a
  // public class, so type 7 goes out though the link says 1; the other rows keep the type they ask
  // for, as a number.
  const { school } = openStores();
  await signIn(school);
  await openScreen("livePlay", { course_id: "101", chapter_id: "0", period_id: "0", ...link });
  await wait(1000);
  const [asked] = await school.requests("POST", "/api/app/appStudentRoomCode");
  expect(asked?.body).toMatchObject(body);
});
