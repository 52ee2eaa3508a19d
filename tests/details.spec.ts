/*
 * Walks through the form that asks a learner for details after the sign-in: filled in completely,
 * refused for a gap or a picture, and sent again when no proper answer came. The helpers lead to
 * the form and work its sheets and picture tiles, and the tests then compare the page and the
 * recorded requests with what was entered. An answer set on the school has to be in place before
 * the step that asks for it.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./school";

const button = (page: Page, name: string) => page.getByRole("button", { name });

/** Signs in the learner whom the school asks for details first. */
async function signIn(page: Page) {
  await page.goto("/h5/login");
  await button(page, "密码登录").click();
  await page.getByPlaceholder("请输入手机号").fill("13800000003");
  const password = page.getByPlaceholder("请输入密码");
  await password.fill("Abc-1234");
  await password.press("Enter");
  // The form's own button marks the end of the sign-in, so callers can fill in fields at once.
  await expect(button(page, "完成")).toBeVisible();
}

/** Opens the first picker of that name, chooses these and confirms. */
async function pick(page: Page, name: string, ...choices: string[]) {
  // Several pickers can share a name. The loop over 请选择 relies on a picker losing that name once
  // it holds a value, so that the same call reaches the next one.
  await button(page, name).first().click();
  const sheet = page.getByRole("dialog");
  const confirm = sheet.getByRole("button", { name: /^确[定认]$/ });
  // In its first moment a sheet takes no press, and a test that waits for a row would turn the wheel.
  await confirm.click({ trial: true });
  // Choices are pressed in the order given. Without choices the loop does nothing, and the value
  // on which the sheet opened is confirmed.
  for (const choice of choices) await sheet.getByText(choice, { exact: true }).click();
  await confirm.click();
  // The next call looks for a dialog again and must not find this one while it is still closing.
  await expect(sheet).toHaveCount(0);
}

/** Adds a picture through the tile that stands first. */
async function addPicture(page: Page, name: string) {
  await page.getByRole("button", { name: "添加图片" }).first().click();
  // Waiting starts before the press that opens the chooser, and is awaited only after it; the
  // other way round the event could be missed or the test would hang.
  const chooser = page.waitForEvent("filechooser");
  await button(page, "从手机相册选择").click();
  // The content is just the bytes of the file's name, so the test needs no picture on disk.
  const file = { name, mimeType: "image/png", buffer: Buffer.from(name) };
  await (await chooser).setFiles(file);
}

test("a learner tells all that the school asks, and is signed in then", async ({
  page,
  school,
}) => {
  await signIn(page);
  await page.getByLabel("昵称").fill("晚风");
  await pick(page, "性别", "保密");
  await pick(page, "出生日期");
  // The districts of another province have to come first.
  await pick(page, "所在城市", "四川省", "锦江区");
  await pick(page, "学历", "本科");
  // The second press on 健康 takes it off again, so two of the three directions are left and the
  // form sends "21,23".
  await pick(page, "感兴趣的方向", "公考", "健康", "财会", "健康");
  await page.getByLabel("目前的职业").fill("教师");
  await page.getByLabel("身份证号").fill("11010119900101001X");
  await pick(page, "计划考试日期");
  // The area of the address and both ends of the time slot have no title.
  for (let left = 3; left > 0; left--) await pick(page, "请选择");
  await page.getByLabel("详情地址").fill("江南大道588号");
  await page.getByLabel("学习目标").fill("一次通过");

  await addPicture(page, "me.png");
  await expect(page.getByText("1张/1")).toBeVisible();
  await addPicture(page, "a.png");
  await expect(page.getByText("1张/9")).toBeVisible();
  await addPicture(page, "b.png");
  await expect(page.getByText("2张/9")).toBeVisible();

  // The refusal meets the first press only. The second one sends the same form again without any
  // field being filled in anew.
  await school.answer({ path: "api/app/user/collect/set", code: 201, msg: "系统繁忙" });
  await button(page, "完成").click();
  await expect(page.getByText("系统繁忙")).toBeVisible();
  await button(page, "完成").click();
  await expect(page).toHaveURL("/home/person");

  const requests = await school.requests("POST");
  // The refused attempt went to the same path, so the last request is the one that was accepted.
  const sent = requests.findLast(({ path }) => path === "/api/app/user/collect/set");
  // The school's own questions travel as JSON text in attr, so they are taken out and parsed apart
  // from the fixed fields.
  const { attr, ...fixed } = (sent?.body ?? {}) as Record<string, string>;
  expect(fixed).toEqual({
    avatar: expect.stringContaining("avatar-3.jpg"),
    nickname: "晚风",
    sex: 3,
    birthday: expect.stringMatching(/^\d{4}-\d\d-\d\d$/),
    province_id: "24",
    city_id: "25",
    district_id: 26,
  });
  // Uploads are numbered in the order of sending: 1 is the single photo, 2 and 3 are the diplomas,
  // which are sent as JSON text within the JSON.
  const [photo, ...diplomas] = [1, 2, 3].map((id) => `${school.url}/demo/uploads/${id}`);
  const seconds = expect.any(Number);
  expect(JSON.parse(attr ?? "")).toEqual([
    { attr_id: 1, attr_val: 13 },
    { attr_id: 2, attr_val: "21,23" },
    { attr_id: 3, attr_val: "教师" },
    { attr_id: 4, attr_val: "11010119900101001X" },
    { attr_id: 5, province_id: 1, city_id: 2, district_id: 3, address: "江南大道588号" },
    { attr_id: 6, attr_val: "一次通过" },
    { attr_id: 7, attr_val: seconds },
    { attr_id: 8, start_time: seconds, end_time: seconds },
    { attr_id: 9, attr_val: photo },
    { attr_id: 10, attr_val: JSON.stringify(diplomas) },
  ]);
  const uploads = requests.filter(({ path }) => path === "/api/app/public/images");
  // The pictures go up before the form is accepted, and have to carry the same authorization as
  // the form itself.
  expect(uploads.map(({ headers }) => headers.authorization)).toEqual(
    Array(3).fill(sent?.headers.authorization),
  );
});

test("what is missing or refused is told, and nothing typed is lost", async ({ page, school }) => {
  await signIn(page);
  await page.getByLabel("目前的职业").fill("教师");
  await button(page, "完成").click();
  await expect(page.getByText("请完善学历")).toBeVisible();

  await school.answer({ path: "api/app/public/images", code: 201, msg: "图片过大" });
  await addPicture(page, "me.png");
  await expect(page.getByText("图片过大")).toBeVisible();
  await expect(page.getByText("0张/1")).toBeVisible();
  await expect(page.getByLabel("目前的职业")).toHaveValue("教师");
  // Neither the missing answer nor the refused picture may lead to a form being sent.
  expect(await school.requests("POST", "/api/app/user/collect/set")).toEqual([]);
});

test("a form without an answer is just sent again, and whoever leaves it isn't signed in", async ({
  page,
  school,
}) => {
  const set = "api/app/user/collect/set";
  // With no questions to answer, the form can be sent as it is. This has to be set before signIn,
  // which ends on the loaded form.
  await school.answer({ path: "api/app/user/collect", data: { fixed_attr: {}, attrs: [] } });
  await signIn(page);
  await school.answer({ path: set, acts: true, status: 502, text: "" });
  await button(page, "完成").click();
  await expect(page.getByRole("status")).toHaveText("请检查网络设置，或稍微再试");

  await school.answer({ path: set, delay: 1000 });
  // The late answer is awaited after the learner has gone back, so the checks below run when it
  // could do harm.
  const answer = page.waitForResponse(`**/${set}`);
  await button(page, "完成").click();
  await page.goBack();
  await answer;
  await page.waitForTimeout(500);
  await expect(page).toHaveURL(/login/);
  // A full load shows whether the late answer left a session behind: the page must still offer the
  // sign-in.
  await page.goto("/home/person");
  await expect(page.getByText("登录/注册")).toBeVisible();
});
