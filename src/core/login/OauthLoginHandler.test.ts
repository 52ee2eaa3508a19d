/*
 * Runs third-party sign-in against an in-memory school, with QQ's reply set by hand. The replaced
 * `fetch` sorts requests by host and path: QQ's get `qqReply`, logins are recorded and then passed
 * on to the school with the rest. Each sign-in ends in one of three places that the tests watch:
 * the `signedIn` mock, the router's `replace` or a toast.
 */
import { schoolFetch } from "../../../demo-school/inMemory.ts";
import { createSchool } from "../../../demo-school/school.ts";
import { overlays } from "../dialogs/overlays";
import { setGlobalStore } from "../globalStore";
import { installTestHost } from "../host/testHost";
import { RootStore } from "../RootStore";
import { globalRouter } from "../router/RouterManager";
import { OauthLoginHandler } from "./OauthLoginHandler";

/** What QQ answers when it is asked whose token it is. */
let qqReply: string;
/**
 * Bodies of the login requests in the order sent, whether or not the school accepts them.
 */
let requests: Record<string, unknown>[];
let replace: jest.SpyInstance;
const signedIn = jest.fn();

/**
 * Sets the school's reply to the login that follows. The address must be absolute, since the
 * replaced `fetch` parses it without a base.
 */
async function answer(reply: object): Promise<void> {
  const body = JSON.stringify({ path: "api/app/login", ...reply });
  await fetch("http://school.test/demo/answers", { method: "POST", body });
}

// School, request list and mocks start afresh for each test, but `qqReply` doesn't, so a test that
// signs in through QQ sets it first.
beforeEach(() => {
  requests = [];
  const school = schoolFetch(createSchool());
  globalThis.fetch = async (input, init) => {
    const { host, pathname } = new URL(String(input));
    if (host === "graph.qq.com") return new Response(qqReply);
    if (pathname === "/api/app/login") requests.push(JSON.parse(String(init?.body)));
    return school(input, init);
  };
  installTestHost();
  signedIn.mockReset();
  setGlobalStore(Object.assign(new RootStore(), { loginStore: { loginSuccessHandler: signedIn } }));
  replace = jest.spyOn(globalRouter, "replace").mockReset();
});

test("an unknown QQ account goes on to binding a number", async () => {
  // QQ wraps its JSON in a `callback( … );` call, and the id loses its prefix on the way: "UID_77"
  // is sent as "77".
  qqReply = 'callback( {"client_id":"1","openid":"O1","unionid":"UID_77"} );';
  await new OauthLoginHandler().oauthLogin('{"oauthType":1,"access_token":"T"}');
  expect(requests).toEqual([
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

test.each(["Bad gateway", 'callback( {"error":100016} );'])(
  "a QQ that answers %p is told, and nothing is sent",
  async (reply) => {
    // One reply isn't in the callback form, the other is but carries an error instead of an
    // openid; both must end before the school is asked.
    qqReply = reply;
    await new OauthLoginHandler().oauthLogin({ oauthType: 1, access_token: "T" });
    expect(overlays.toast?.text).toBe("请检查网络设置，或稍微再试");
    expect(requests).toEqual([]);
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

  // The code is 201 again, so only the message differs from the reply that led to binding. The
  // count of `replace` therefore has to stay at 1.
  await answer({ code: 201, msg: "密码错误" });
  await handler.appleLogin('{"apple_openid":"A","password":"secret"}');
  expect(replace).toHaveBeenCalledTimes(1);
  expect(requests[1]).toMatchObject({ type: 9, apple_openid: "A" });
  expect(JSON.stringify(requests)).not.toContain("secret");
});
