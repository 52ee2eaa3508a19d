/*
 * Compares what pages say when the school writes its answers in different dialects. For each group
 * of addresses, one round records the words of every page, and then each dialect gets a round of
 * its own against that record. The recording has to wait until a page is quiet, as there is
 * nothing yet to compare it with; the later rounds simply read again until the words match.
 */
import type { Page } from "@playwright/test";
import { type DialectName, dialects } from "../demo-school/dialects";
import { expect, follow, test } from "./school";

/** Pages that show much of what a school reckons and counts. The phones' check reads all the others. */
const walks = {
  courses: [
    "/",
    "/home/study",
    "/h5/courseList",
    "/h5/course_detail?id=101",
    "/h5/classes_detail?id=201",
    "/h5/packageCourseDetail?id=302",
    "/h5/classPackageDetail?id=403",
    "/h5/discount_detail?course_id=102&discount_id=1",
    "/h5/study_detail?course_id=130",
    "/h5/my_classes_detail?id=7000205",
    "/h5/teacher_detail?id=1",
    "/h5/lesson_detail?id=503",
    "/h5/schedule",
    "/h5/contract_outline?contracts_id=41",
  ],
  exams: [
    "/home/practise",
    "/h5/practise_report?id=15001",
    "/h5/practise_exam_mine",
    "/h5/practise_exam_detail?id=902",
    "/h5/practise_exam_detail?id=903",
    "/h5/practise_exam_report?id=15102",
    "/h5/homework",
    "/h5/homework_detail?id=1",
    "/h5/homework_report?id=4",
    "/h5/clockin_detail?id=3",
    "/h5/certificate",
  ],
  money: [
    "/home/person",
    "/h5/order_list",
    "/h5/order_detail?order_id=3",
    "/h5/pay_confirm?id=102&type=1",
    "/h5/goods_detail?id=608",
    "/h5/group_detail?group_id=8",
    "/h5/vip",
    "/h5/distribute",
    "/h5/distribute_level",
    "/h5/integral_goods?id=19001",
  ],
};

/** What the page says, without its clocks. Rates stand as the school has written them: "8.50折". */
const words = async (page: Page) =>
  (await page.locator("body").innerText())
    .replace(/\d+ : \d+ : \d+|(\d+[天时分])+\d+秒/g, "")
    .replace(/[\d.]+(?=[%折])/g, (rate) => String(Number(rate)));

/** Gives what the page says once all has come that it has asked for. */
function reader(page: Page): () => Promise<string> {
  // Holds the requests still under way. The reader has to be made before the first page is opened,
  // or earlier requests would go uncounted.
  const waiting = new Set();
  page.on("request", (request) => {
    if (/fetch|xhr|script/.test(request.resourceType())) waiting.add(request);
  });
  page.on("response", (response) => waiting.delete(response.request()));
  page.on("requestfailed", (request) => waiting.delete(request));
  return async () => {
    let said = "";
    // Four rounds in a row must bring the same words with nothing under way. The first words
    // differ from the empty start and set the count to 0, so a page that is still from then on is
    // returned after the fifth round, about half a second. A page that never rests is ended only
    // by the test's timeout.
    for (let quiet = 0; quiet < 4; ) {
      await page.waitForTimeout(100);
      const now = await words(page);
      quiet = now === said && waiting.size === 0 ? quiet + 1 : 0;
      said = now;
    }
    return said;
  };
}

for (const [name, addresses] of Object.entries(walks)) {
  test(`pages about ${name} say the same, however the school writes its answers`, async ({
    page,
    school,
  }) => {
    const read = reader(page);
    await school.signIn(page);
    await page.goto("/");
    const said = new Map<string, string>();
    for (const address of addresses) {
      await follow(page, address);
      said.set(address, await read());
    }
    for (const dialect of Object.keys(dialects) as DialectName[]) {
      await school.write(dialect);
      // Loading the app anew drops what it holds in memory from the dialect before.
      await page.goto("/");
      for (const address of addresses) {
        await follow(page, address);
        const place = `${address}, where the school writes ${dialect}`;
        // A soft failure is noted under its address and dialect and the walk goes on, so one run
        // can show several differing pages.
        await expect
          .soft(async () => {
            expect(await words(page)).toBe(said.get(address));
          }, place)
          .toPass({ timeout: 15_000 });
      }
    }
  });
}
