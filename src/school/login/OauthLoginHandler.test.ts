/*
 * Feeds accounts of QQ, WeChat and Apple to the handler and checks where each reply leads: to the
 * end of the sign-in, to the page that binds a number, or to a notice. The school is held in
 * memory, while the sign-in's end and the router's `replace` are mocks that only record what they
 * are given.
 */
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { overlays } from "../../core/dialogs/overlays";
import { globalRouter } from "../../core/router/RouterManager";
import { globalStore } from "../globalStore";
import { openStores } from "../testStores";
import { OauthLoginHandler } from "./OauthLoginHandler";

/** What QQ answers when it is asked whose token it is. */
let qqReply: string;
let school: SchoolInMemory;
let replace: jest.SpyInstance;
const signedIn = jest.fn();

const answer = (reply: object) => school.answer({ path: "api/app/login", ...reply });
const logins = async () =>
  (await school.requests("POST", "/api/app/login")).map(({ body }) => body);

beforeEach(() => {
  ({ school } = openStores());
  // QQ's part is answered from `qqReply`, read at the time of the request; the rest goes to the
  // school.
  globalThis.fetch = async (input, init) =>
    String(input).startsWith("https://graph.qq.com/")
      ? new Response(qqReply)
      : school.fetch(input, init);
  signedIn.mockReset();
  Object.assign(globalStore, { loginStore: { loginSuccessHandler: signedIn } });
  replace = jest.spyOn(globalRouter, "replace").mockReset();
});

test("an unknown QQ account goes on to binding a number", async () => {
  // The handler cuts out the text from the first brace to the last and drops `UID_`, so the school
  // gets 77.
  qqReply = 'callback( {"client_id":"1","openid":"O1","unionid":"UID_77"} );';
  await new OauthLoginHandler().oauthLogin('{"oauthType":1,"access_token":"T"}');
  expect(await logins()).toEqual([
    expect.objectContaining({
      type: 3,
      openid: "O1",
      unionid: "77",
      access_token: "T",
      mobile: "",
    }),
  ]);
  expect(replace.mock.calls).toEqual([
    ["bindMobile", { openid: "O1", type: 3, unionid: "77", access_token: "T" }],
  ]);
});

// Neither reply holds an `openid`: the first has no braces, the second only an error. The handler
// throws before it asks the school.
test.each(["Bad gateway", 'callback( {"error":100016} );'])(
  "a QQ that answers %p is told, and nothing is sent",
  async (reply) => {
    qqReply = reply;
    await new OauthLoginHandler().oauthLogin({ oauthType: 1, access_token: "T" });
    expect(overlays.toast?.text).toBe("请检查网络设置，或稍微再试");
    expect(await logins()).toEqual([]);
  },
);

test("a known WeChat account signs in", async () => {
  await answer({ data: { id: 1, remember_token: "t" } });
  await new OauthLoginHandler().oauthLogin({ oauthType: 2, openId: "O", unionid: "U" });
  expect(signedIn).toHaveBeenCalledWith({ id: 1, remember_token: "t" });
});

test("Apple's token of an unknown account goes on to binding, its saved password never does", async () => {
  const handler = new OauthLoginHandler();
  await answer({ code: 201, msg: "未绑定" });
  await handler.appleLogin('{"jwt_token":"J","apple_openid":"A"}');
  expect(replace.mock.calls).toEqual([
    ["bindMobile", { openid: "A", type: 9, unionid: "", access_token: "J" }],
  ]);

  // The same code 201 as above, but this path has no `readUnknown`, so the refusal doesn't turn
  // into an unknown account.
  await answer({ code: 201, msg: "密码错误" });
  await handler.appleLogin('{"apple_openid":"A","password":"secret"}');
  expect(replace).toHaveBeenCalledTimes(1);
  const sent = await logins();
  expect(sent[1]).toMatchObject({ type: 9, apple_openid: "A" });
  expect(JSON.stringify(sent)).not.toContain("secret");
});
