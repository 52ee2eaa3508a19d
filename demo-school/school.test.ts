/*
 * Tests the demo school from outside, through the requests that the app sends and the control
 * requests that change, reset or inspect its state. Each test starts with a new school and the
 * records it is created with, on which many expected values rest. Most calls go through ask and
 * look at the code, msg or data of the answer; school.fetch is used where the HTTP status, headers
 * or raw body matter. Within a test the order of the requests counts, since codes, sessions and
 * balances change from one to the next.
 */
import { createCipheriv } from "node:crypto";
import { Resvg } from "@resvg/resvg-js";
import jsQR from "jsqr";
import { SchoolInMemory } from "./inMemory.ts";
import { createSchool } from "./school.ts";

let school: SchoolInMemory;

// Tests delete records, spend codes and queue answers, so sharing a school would make them depend
// on their order.
beforeEach(() => {
  school = new SchoolInMemory();
});

const ask = (...request: Parameters<SchoolInMemory["ask"]>) => school.ask(...request);

/**
 * Makes the form in which login expects a password: AES-256-CBC in base64. The key needs 32 bytes
 * and the vector 16, and both have to match what the school deciphers with.
 */
function encipher(password: string): string {
  const cipher = createCipheriv(
    "aes-256-cbc",
    "demo-school-login-password-key32",
    "demo-school-iv16",
  );
  // The padded last block comes from final. For a password as short as "Abc-1234" update returns
  // nothing yet, so the whole result would be lost without it.
  return cipher.update(password, "utf8", "base64") + cipher.final("base64");
}

/**
 * An account that every new school has. Type 1 signs in with the password, type 2 with an SMS
 * code.
 */
const learner = { type: 1, mobile: "13800000001", password: encipher("Abc-1234") };

describe("control requests", () => {
  // Host and port both have to match. "null" is what browsers send as the origin of a page that
  // has none of its own, such as a sandboxed frame.
  test.each([
    ["http://school.test", 200],
    ["http://evil.test", 403],
    ["http://school.test:81", 403],
    ["null", 403],
  ])("a page of %s gets %i", async (origin, status) => {
    const response = await school.fetch("http://school.test/demo/data", { headers: { origin } });
    expect(response.status).toBe(status);
  });

  test("a canned answer serves its number of requests, then the school answers again", async () => {
    await school.answer({ path: "api/app/nav", code: 301, msg: "系统维护中", times: 2 });
    // Without times, an answer serves a single request. It is queued behind the first one, which
    // still has two to serve.
    await school.answer({ path: "api/app/nav", status: 502, text: "<html>" });
    const codes = [(await ask("GET", "api/app/nav")).code, (await ask("GET", "api/app/nav")).code];
    expect(codes).toEqual([301, 301]);
    // Fetched directly, because this body is plain text and not the usual JSON with a code.
    const broken = await school.fetch("/api/app/nav");
    expect([broken.status, await broken.text()]).toEqual([502, "<html>"]);
    expect((await ask("GET", "api/app/nav")).data).toHaveLength(10);
  });

  test("the log holds what the app sent, and a reset forgets everything", async () => {
    await ask("POST", "api/app/complaint?from=course", { tag: 1 }, "abc");
    // toMatchObject also compares the length of an array, so this proves that the log has just the
    // one request and leaves out the control request that reads it.
    expect(await school.requests()).toMatchObject([
      {
        method: "POST",
        path: "/api/app/complaint",
        query: { from: "course" },
        headers: { authorization: "Bearer abc" },
        body: { tag: 1 },
      },
    ]);
    await school.change({ courses: { 101: { title: "改过的课" } } });
    await school.reset();
    expect(await school.requests()).toEqual([]);
    const { data } = await ask("GET", "api/app/courseInfo/basis_id=101");
    expect(data).toMatchObject({ info: { title: "初级会计实务·零基础精讲班" } });
  });

  test("a patch changes, adds and removes records", async () => {
    // An object is merged into its record and null removes it, for a single record or, as with
    // articles, for a whole table. Banner 1 keeps its link_type of 2 although only link_content is
    // sent.
    await school.change({
      banners: { 2: null, 3: null, 4: null, 1: { link_content: "110" } },
      config: { common_setting: { is_send_sms: 1 } },
      articles: null,
    });
    const banners = (await ask("GET", "api/app/banner")).data;
    expect(banners).toEqual([
      expect.objectContaining({ id: 1, link_type: 2, link_content: "110" }),
    ]);
    // The setting is_send_sms makes the school ask for a picture code first, which this request
    // doesn't carry.
    expect(
      (await ask("POST", "api/app/smsCode", { mobile: "13900000000", sms_type: "login" })).msg,
    ).toBe("图形验证码错误，请重新输入");
    // With the articles gone, their channel is still listed, only with an empty list.
    const news = { channel_info: expect.objectContaining({ type: 6 }), list: [] };
    expect((await ask("GET", "api/app/recommend/appIndex")).data).toContainEqual(news);
  });
});

describe("signing in", () => {
  // A password that wasn't enciphered gets the same answer as a wrong one, so the message doesn't
  // tell the two apart.
  test.each([
    ["a wrong password", { ...learner, password: encipher("Abc-1235") }, "手机号或密码错误"],
    ["a password in the clear", { ...learner, password: "Abc-1234" }, "手机号或密码错误"],
    [
      "an SMS code that nobody asked for",
      { type: 2, mobile: "13800000001", sms_code: "123456" },
      "请先获取验证码",
    ],
  ])("%s is refused", async (_, body, msg) => {
    expect(await ask("POST", "api/app/login", body)).toMatchObject({ code: 201, msg });
  });

  test("an unknown number becomes an account, once its code is right", async () => {
    const body = { type: 2, mobile: "13912345678", sms_code: "123456" };
    await ask("POST", "api/app/smsCode", { mobile: body.mobile, sms_type: "login" });
    // A wrong code must not use up the right one, as the next login relies on it.
    expect((await ask("POST", "api/app/login", { ...body, sms_code: "000000" })).code).toBe(201);
    const { data } = await ask("POST", "api/app/login", body);
    expect(data).toMatchObject({ first_login: 1, mobile: body.mobile });
    // The successful login has spent the code, so the same body fails now.
    expect(await ask("POST", "api/app/login", body)).toMatchObject({
      code: 201,
      msg: "请先获取验证码",
    });
    // The school hands out the first password in the clear, while login takes it enciphered only.
    const password = encipher(data.default_pass);
    expect(
      (await ask("POST", "api/app/login", { type: 1, mobile: body.mobile, password })).data.id,
    ).toBe(data.id);
    // The coupons that come with it are announced once.
    const coupons = async () =>
      (await ask("GET", "api/app/newUserCoupon", undefined, data.remember_token)).data;
    // The calls run one after the other, so the first gets both coupons and the second an empty
    // list.
    expect([await coupons(), await coupons()]).toMatchObject([[{ id: 1006 }, { id: 1007 }], []]);
  });

  test("a revoked token has to sign in again", async () => {
    const token = (await ask("POST", "api/app/login", learner)).data.remember_token;
    expect((await ask("GET", "api/app/userInfo?", undefined, token)).data).toMatchObject({
      nickname: "林小满",
    });
    // Removing the session is all it takes: code 202 tells the app to sign in again, unlike the
    // 201 of an ordinary refusal.
    await school.change({ sessions: { [token]: null } });
    expect((await ask("GET", "api/app/userInfo?", undefined, token)).code).toBe(202);
  });
});

test("a new mobile number needs the codes of both numbers", async () => {
  const token = (await ask("POST", "api/app/login", learner)).data.remember_token;
  const change = { mobile: "13700000000", old_sms_code: "123456", sms_code: "123456" };
  await ask("POST", "api/app/smsCode", { mobile: change.mobile, sms_type: "editMobile" });
  // Refused although the code for the new number is right, because the old number hasn't been
  // verified. The attempt must leave that code valid, since the same body succeeds further down.
  expect((await ask("POST", "api/app/user/changeMobile/verifyNew", change, token)).code).toBe(201);
  await ask("POST", "api/app/user/changeMobile/code", undefined, token);
  expect(
    (await ask("POST", "api/app/user/changeMobile/verifyOld", { sms_code: "123456" }, token)).code,
  ).toBe(200);
  expect((await ask("POST", "api/app/user/changeMobile/verifyNew", change, token)).code).toBe(200);
  // The old number belongs to nobody any more, so it counts as a new user.
  expect((await ask("GET", `api/app/checkUser/${learner.mobile}`)).data).toEqual({
    is_new_user: 1,
  });
  // The account keeps its id and password; only the number it signs in with has changed.
  expect((await ask("POST", "api/app/login", { ...learner, mobile: change.mobile })).data.id).toBe(
    1,
  );
});

test("a withdrawal lowers the balance, and more than the balance is refused", async () => {
  const token = (await ask("POST", "api/app/login", learner)).data.remember_token;
  const balance = async () =>
    (await ask("GET", "api/app/distribute/myIncarnated", undefined, token)).data.incarnate_income;
  const withdraw = async (amount: string) => {
    // Each withdrawal asks for a code of its own, so the second can't fail merely because the
    // first has spent it.
    await ask("POST", "api/app/smsCode", { mobile: learner.mobile, sms_type: "login" });
    const body = {
      mobile: learner.mobile,
      code: "123456",
      amount,
      incarnate_account_id: 1,
      type: 1,
      client: 2,
    };
    return (await ask("POST", "api/app/distribute/incarnate", body, token)).code;
  };
  const before = await balance();
  expect(await withdraw("12.5")).toBe(200);
  // The amount is sent in yuan and the balance kept in fen: "12.5" takes off 1250.
  expect(await balance()).toBe(before - 1250);
  // This is the whole balance from before the first withdrawal, and so 12.5 yuan more than is
  // left.
  expect(await withdraw(String(before / 100))).toBe(201);
});

test.each([
  ["api/distribute/item/share/608/1/1", "goods_detail?id=608&distribute_uid=1&share_source=1"],
  ["api/distribute/item/share/0/3/0", "distribute_recruit?distribute_uid=1&share_source=1"],
  [
    "api/app/spell/group/share/8",
    "group_detail?group_id=8&invite_uid=1&join_from=7&share_source=1",
  ],
])("the poster of %s has a code that opens %s", async (path, page) => {
  // The session belongs to learner 1, which is why the expected pages carry a 1 as distribute_uid
  // or invite_uid.
  const { data } = await ask("GET", path, undefined, await school.openSession());
  // Some answers name the picture in share_url, others in a list called img_src.
  const picture = await school.fetch(data.share_url ?? data.img_src[0]);
  const base64 = Buffer.from(await picture.arrayBuffer()).toString("base64");
  // jsQR reads raw pixels and not a PNG, so the picture is put into an SVG and rendered to get
  // them.
  const { width, height, pixels } = new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" width="750" height="1001"><image href="data:image/png;base64,${base64}"/></svg>`,
  ).render();
  const code = jsQR(new Uint8ClampedArray(pixels), width, height);
  // When no code is found, jsQR returns null; the optional access turns that into a failed
  // comparison instead of a crash.
  expect(code?.data).toBe(`${school.url}/h5/${page}`);
});

describe("uploads", () => {
  // Without a token the header reads "Bearer undefined", which belongs to no session; the test of
  // a visitor below makes use of that.
  async function upload(type: string, token?: string) {
    const form = new FormData();
    form.append("file[]", new Blob(["picture"], { type }), "猫.png");
    const response = await school.fetch("http://10.0.0.5:8080/api/app/public/images", {
      method: "POST",
      headers: { authorization: `Bearer ${token}` },
      body: form,
    });
    return response.json();
  }

  test("their addresses name the host that was asked", async () => {
    const { data } = await upload("image/png", await school.openSession());
    expect(data[0].originalName).toBe("猫.png");
    // Given a string, toMatch looks for it anywhere in the address, so the generated name after it
    // may vary.
    expect(data[0].path).toMatch("http://10.0.0.5:8080/demo/uploads/");
    const response = await school.fetch(data[0].path);
    expect(response.headers.get("content-type")).toBe("image/png");
    expect(await response.text()).toBe("picture");
  });

  // Pages and SVG can run scripts when a browser opens them. A list of types that starts with
  // image/png must not pass as a picture either.
  test.each(["text/html", "image/svg+xml", "application/xhtml+xml", "image/png, text/html", ""])(
    "one of the type %j is only downloaded, and never shown as a page",
    async (type) => {
      const { data } = await upload(type, await school.openSession());
      const { headers } = await school.fetch(data[0].path);
      expect(headers.get("content-type")).toBe("application/octet-stream");
      // Keeps browsers from guessing a type from the content, which would undo the neutral type
      // above.
      expect(headers.get("x-content-type-options")).toBe("nosniff");
    },
  );

  test("a visitor can't send any, and gets no signature for the storage", async () => {
    expect((await upload("image/png")).code).toBe(202);
    expect((await ask("POST", "api/app/public/file", { file: { base64: "" } })).code).toBe(202);
    expect((await ask("GET", "api/app/upload/signature?filename=a")).code).toBe(202);
    const body = { signature: "", file: { base64: "" } };
    expect((await ask("POST", "api/storage", body)).code).toBe(201);
    // The codes alone wouldn't show whether something was stored before the refusal, so the table
    // is checked too.
    expect((await school.data()).uploads).toEqual({});
  });
});

test("a form that breaks off is refused", async () => {
  // Passed straight to handle, so the body arrives just as written: it ends within the headers of
  // a part, with no blank line, content or closing boundary. The refusal is an HTTP status here
  // and not a code in the JSON.
  const { status } = await createSchool().handle({
    method: "POST",
    url: "/api/storage",
    headers: { "content-type": "multipart/form-data; boundary=x" },
    body: Buffer.from('--x\r\ncontent-disposition: form-data; name="file"'),
  });
  expect(status).toBe(400);
});
