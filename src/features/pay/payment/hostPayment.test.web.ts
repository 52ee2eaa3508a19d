/*
 * Checks how a browser gets from an order to its payment: the way to WeChat's code and back, the
 * call to WeChat's bridge, and the step to an outside payment page. Most cases call the helpers
 * directly with the answers a school may give; one goes through PayStore against the test school.
 */
import { globalRouter } from "../../../core/router/RouterManager";
import { tabStorage } from "../../../core/storage/tabStorage";
import { globalStore } from "../../../school/globalStore";
import { PayApi } from "../../../school/pay/PayApi";
import { openStores, signIn } from "../../../school/testStores";
import { payInWechat, wayToCode } from "./inWechat.web";
import { wayTo } from "./outsidePage.web";
import { PayMethodEnum, PayStore } from "./PayStore";

const page = "https://school.example/h5/pay?order_id=7&type=1";
const relay = `https://login.example/h5/login-middle?saas_redirect_url=${encodeURIComponent("https://school.example/h5/pay")}`;

// A row holds the `redirect_uri` that the school gives, the one expected, and the expected state.
// The second differs from the page in scheme, case and path, as the host alone is compared, in
// lower case. The last has the school's host only in its query, so it stays as it is, with the
// state "theirs".
test.each([
  ["the school's site", "https://school.example/", page, "mine"],
  ["its address without a key", "http://School.example/wx?from=pay", page, "mine"],
  ["the page that schools share", "https://login.example/", relay, ""],
  ["the school's own relay", "https://relay.example/?to=school.example", undefined, ""],
])("WeChat leads back to the page that pays, by way of %s", (_, redirect, back, state) => {
  openStores();
  const login_auth_url = "https://login.example";
  globalStore.configStore.setConfigs({ system_webConfig: { login_auth_url } });
  const asked = { appid: "wx1", redirect_uri: redirect, response_type: "code", state: "theirs" };
  const address = `https://wechat.example/authorize?${new URLSearchParams(asked)}#wechat_redirect`;
  const way = wayToCode(address, page, "mine");
  const { searchParams, hash } = new URL(way?.address ?? "");
  // Comparing the pairs in order also shows that no parameter is added or lost.
  expect([...searchParams]).toEqual(
    Object.entries({ ...asked, redirect_uri: back ?? redirect, state: state || "theirs" }),
  );
  expect([way?.state, hash]).toEqual([state, "#wechat_redirect"]);
});

test("whoever has gone back before the school answers isn't sent to WeChat", async () => {
  const { school } = openStores();
  await signIn(school);
  jest.spyOn(navigator, "userAgent", "get").mockReturnValue("MicroMessenger/8.0");
  const store = new PayStore({ order_id: 20 });
  await store.load();
  store.choosePayType(PayMethodEnum.Wechat);
  // Set after `load` and for a single call, so that it is `pay` that finds its page left.
  jest.spyOn(globalRouter, "followPage").mockReturnValueOnce(() => false);
  await store.pay();
  expect(await school.requests("GET", "/api/app/pay/wxUrl")).toHaveLength(1);
  // `leaveForCode` stores this before it leaves, so null shows that it didn't get that far.
  expect(tabStorage.get("wechat_pay_asked")).toBeNull();
  jest.restoreAllMocks();
});

const params = { appId: "wx1", timeStamp: 1790000000, package: "prepay_id=P1" };

// In the last row `payment_number` stands among WeChat's parameters, and the exact comparison of
// `texts` shows that it isn't passed on.
test.each([
  ["as a part", { payment_number: "N1", response: params }],
  ["as JSON text", { payment_number: "N1", response: JSON.stringify(params) }],
  ["as the whole", { payment_number: "N1", ...params }],
])("WeChat gets texts, whether the school answers with them %s", async (_, data) => {
  const { school } = openStores();
  await school.answer({ path: "api/app/pay", data });
  const { payment_number, response } = await PayApi.getWechatSdkPayParams("1", "C1");
  const invoke = jest.fn((_name, _params, tell) => tell({ err_msg: "get_brand_wcpay_request:ok" }));
  const paid = payInWechat(response);
  // The bridge comes only after `payInWechat` has begun to listen for it. Awaiting `paid` any
  // earlier would wait for an event that is yet to be sent, until `PATIENCE` runs out.
  Object.assign(globalThis, { WeixinJSBridge: { invoke } });
  document.dispatchEvent(new Event("WeixinJSBridgeReady"));
  await paid;
  const texts = { ...params, timeStamp: "1790000000" };
  expect(invoke).toHaveBeenCalledWith("getBrandWCPayRequest", texts, expect.anything());
  expect(payment_number).toBe("N1");
  Object.assign(globalThis, { WeixinJSBridge: undefined });
});

const GATEWAY = "https://pay.example/gateway.do?charset=GBK";

test.each([
  [
    "a fragment",
    `<form name='f' action='${GATEWAY}' method='POST'><input type='hidden' name='method' value='wap.pay'/>
      <input type='hidden' name='action' value='{&quot;subject&quot;:&quot;A&amp;B&apos;s&quot;}'/>
      <input type='submit' value='ok'></form><script>document.forms['f'].submit();</script>`,
  ],
  [
    "a page",
    `<!DOCTYPE html><html><head><title>支付宝</title></head><body onload="f.submit()">
      <form action="/search"><input name="q"></form><form id="f" method="post"
      accept-charset="GBK" action="${GATEWAY}"><input name="method" value="wap.pay">
      <textarea name="action">{"subject":"A&amp;B's"}</textarea></form></body></html>`,
  ],
])("Alipay's form is sent as the school has written it, from %s", (_, html) => {
  const submit = jest.spyOn(HTMLFormElement.prototype, "submit").mockImplementation(function (
    this: HTMLFormElement,
  ) {
    // The form has fields named "action" and "method", which hide its properties of the same
    // names. The attributes still give the real values.
    const [action, method] = ["action", "method"].map((name) => this.getAttribute(name));
    expect([action, method?.toLowerCase()]).toEqual([GATEWAY, "post"]);
    // The fragment's form names no charset itself; there GBK stands only in the gateway's address.
    expect(this.getAttribute("accept-charset")).toBe("GBK");
    const fields = [...new FormData(this)];
    expect(fields).toEqual([
      ["method", "wap.pay"],
      ["action", '{"subject":"A&B\'s"}'],
    ]);
  });
  wayTo(html)?.();
  // `wayTo` may give null, and then the checks inside the mock would be skipped unnoticed.
  expect(submit).toHaveBeenCalledTimes(1);
  submit.mockRestore();
});

test.each([
  { mweb_url: "https://pay.example/" },
  '{"mweb_url":"https://pay.example/"}',
  "https://pay.example/",
])("a browser finds the payment page in %j", (answer) => expect(wayTo(answer)).not.toBeNull());

// For these `payWithHost` rejects before it shows the result page.
test.each([
  "",
  "app_id=1&sign=2",
  "javascript:alert(1)",
  '<form action="javascript:alert(1)"></form>',
  "<form></form>",
])("a browser can't pay with %p", (answer) => expect(wayTo(answer)).toBeNull());
