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
