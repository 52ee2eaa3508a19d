import { atMost } from "../../../core/atMost";
import { readRecord } from "../../../core/beans";
import { showToast } from "../../../core/dialogs/dialogs";
import { pageUrl } from "../../../core/platform/webEnvironment";
import type { Received } from "../../../core/router/routes";
import { tabStorage } from "../../../core/storage/tabStorage";
import { randomText, relayTo } from "../../../school/login/OauthLoginHandler";
import { PayApi } from "../../../school/pay/PayApi";
import type { PaymentBean } from "../../../school/pay/payBeans";
import type { Ordered } from "./hostPayment";

/**
 * WeChat's own browser opens no payment page. There the school must first hear from WeChat who pays: the browser leaves
 * for an address of WeChat's, which sends it back with a `code`. So the page is loaded anew, and the payment goes on by
 * itself.
 */

/** Holds in the session storage for which order the browser has left, and the state that comes back with the code. */
const ASKED = "wechat_pay_asked";

/** How long (ms) the press lasts while the browser leaves. */
const LEAVING = 5000;
/** How long (ms) WeChat may take to put its bridge into the page. */
const PATIENCE = 10_000;

/** The order for which this browser has asked the code in the page's address; nothing for any other code. */
export function askedFor({ code, state, order_id }: Received<"pay">): string | undefined {
  const asked = code ? readAsked() : null;
  if (!asked || (asked.state && asked.state !== state)) return undefined;
  // A relay drops all parameters but the code.
  return String(order_id ?? asked.order_id) === asked.order_id ? asked.order_id : undefined;
}

const readAsked = () =>
  readRecord(tabStorage.get(ASKED)) as { order_id: string; state: string } | null;

/** Opens the payment with the code that the browser has brought, once. Otherwise leaves for one, and gives nothing. */
export async function openInWechat({
  order_number,
  params,
  here,
}: Ordered): Promise<PaymentBean | undefined> {
  if (askedFor(params)) {
    tabStorage.remove(ASKED);
    return PayApi.getWechatSdkPayParams(order_number, String(params.code));
  }
  const address = await PayApi.getWechatInlinePayUrl(order_number);
  await here(() => leaveForCode(address, String(params.order_id)));
  return undefined;
}

async function leaveForCode(address: string, order_id: string): Promise<void> {
  const way = wayToCode(address, pageUrl(), randomText());
  if (!way) return showToast("学校没有开通在微信里付款，请联系客服");
  if (!tabStorage.set(ASKED, JSON.stringify({ order_id, state: way.state })))
    return showToast("这里无法保存付款进度，请点击右上角按钮，选择在浏览器中打开");
  // In place of this page, which the browser will open anew.
  window.location.replace(way.address);
  await new Promise((resolve) => setTimeout(resolve, LEAVING));
}

const hostOf = (address: string) => /^https?:\/\/([^/?#]+)/i.exec(address)?.[1]?.toLowerCase();

/**
 * Where the browser gets a code, and the state that comes back with it. The school may know only its site as the place to
 * come back to, or the page that many schools share for WeChat; then this makes it the `page`. The school's own relay
 * stays.
 */
export function wayToCode(
  address: string,
  page: string,
  state: string,
): { address: string; state: string } | null {
  if (!hostOf(address)) return null;
  const way = new URL(address);
  const back = hostOf(way.searchParams.get("redirect_uri") ?? "");
  // It takes no address with parameters.
  const relay = relayTo(page.replace(/\?.*/, ""));
  if (back === hostOf(page)) {
    way.searchParams.set("redirect_uri", page);
    way.searchParams.set("state", state);
    return { address: way.href, state };
  }
  if (back === hostOf(relay)) way.searchParams.set("redirect_uri", relay);
  return { address: way.href, state: "" };
}

interface Bridge {
  invoke(name: string, params: object, done: (result: { err_msg?: string }) => void): void;
}

/** WeChat may put it into the page later than the page's own scripts. */
function findBridge(): Promise<Bridge> {
  const page = globalThis as { WeixinJSBridge?: Bridge };
  const come = new Promise<Bridge>((resolve) => {
    const take = () => page.WeixinJSBridge && resolve(page.WeixinJSBridge);
    document.addEventListener("WeixinJSBridgeReady", take, { once: true });
    take();
  });
  return atMost(PATIENCE, come);
}

/** Has WeChat pay. If that fails, it rejects with a text for the learner. */
export async function payInWechat(response: unknown): Promise<void> {
  const bridge = await findBridge().catch(() => {
    throw "微信没有打开付款，请稍后再试";
  });
  // WeChat takes texts alone.
  const texts = Object.entries(readRecord(response) ?? {}).map(([key, value]) => [
    key,
    String(value),
  ]);
  const { err_msg = "" } = await new Promise<{ err_msg?: string }>((resolve) =>
    bridge.invoke("getBrandWCPayRequest", Object.fromEntries(texts), resolve),
  );
  if (err_msg.endsWith(":cancel")) throw "支付取消";
  if (!err_msg.endsWith(":ok")) throw "支付失败";
}
