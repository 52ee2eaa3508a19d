/*
 * Checks that a sign-in code is relayed only to known sites, and that account ids from a link
 * aren't taken over when a number is bound.
 */
import { setGlobalStore } from "../../school/globalStore";
import { RootStore } from "../../school/RootStore";
import { BindMobileStore } from "./BindMobileStore";
import { relayTarget } from "./relayTarget";

// The space after the comma shows that names are trimmed. The port is part of the host, so
// b.school.example without 8443 is refused.
jest.mock("../../core/platform/settings", () => ({
  settings: { relayHosts: "a.school.example, b.school.example:8443" },
}));

const page = "https://login.example/h5/login-middle?x=1";

// The code "C&1" must arrive as C%261, or its end would become a second parameter. An empty
// redirect leads to the page itself, with its old query replaced.
test.each([
  ["", "https://login.example/h5/login-middle?code=C%261"],
  ["/h5/login", "https://login.example/h5/login?code=C%261"],
  ["https://a.school.example/h5/login", "https://a.school.example/h5/login?code=C%261"],
  ["https://a.school.example/?id=1", null],
  ["/?device_type=xcx&group_img=https://evil.example/p.png", null],
  ["https://b.school.example:8443/", "https://b.school.example:8443/?code=C%261"],
  ["https://b.school.example/", null],
  ["http://a.school.example/h5/login", null],
  ["https://evil.example/", null],
  ["//evil.example", null],
  ["https://a.school.example@evil.example/", null],
  ["https://a.school.example.evil.example/", null],
  ["javascript:alert(1)//", null],
  ["ftp://a.school.example/", null],
  ["https://", null],
])("the code of a sign-in for %p goes to %p", (redirect, target) => {
  expect(relayTarget(redirect, "C&1", page)).toBe(target);
});

test("a link can't have a stranger's account tied to the learner's number", () => {
  setGlobalStore(new RootStore());
  // Parameters from an address are texts, so type "10" marks a link and the ids are dropped; the
  // app itself passes the number 10.
  const { bindMobileBean } = new BindMobileStore({ openid: "O", unionid: "U", type: "10" });
  expect(bindMobileBean).toMatchObject({ type: 10, openid: "", unionid: "" });
  const own = new BindMobileStore({ openid: "O", unionid: "U", type: 10 });
  expect(own.bindMobileBean).toMatchObject({ openid: "O", unionid: "U", apple_openid: "" });
});
