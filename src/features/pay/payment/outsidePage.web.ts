import { readRecord } from "../../../core/beans";
import { openLink } from "../../../core/host/openLink";
import { isWebAddress } from "../../../ui/html/webAddress";

/**
 * How the browser gets to the payment page that a school answers with: WeChat's record with its address, a bare address,
 * or the HTML form that Alipay's libraries make, which would submit itself. Only the form's fields are taken; none of the
 * answer's scripts run. Null for what only a phone's app can open.
 */
export function wayTo(response: unknown): (() => void) | null {
  const answer = String(readRecord(response)?.mweb_url ?? response);
  const address = answer.trim();
  if (isWebAddress(address)) return () => openLink(address);
  const page = new DOMParser().parseFromString(answer, "text/html");
  const form = page.querySelector<HTMLFormElement>('form[action*="//"]');
  // Fields can have names such as "action" and "method", and would hide the form's own properties.
  const action = form?.getAttribute("action")?.trim() ?? "";
  return form && isWebAddress(action) ? () => submit(form, action) : null;
}

function submit(source: HTMLFormElement, action: string): void {
  const form = document.createElement("form");
  form.action = action;
  form.method = source.getAttribute("method") ?? "get";
  // Alipay reads the fields in the charset that its address names.
  form.acceptCharset =
    source.getAttribute("accept-charset") ?? /charset=([\w-]+)/i.exec(action)?.[1] ?? "utf-8";
  for (const [name, value] of new FormData(source)) {
    const field = document.createElement("input");
    Object.assign(field, { type: "hidden", name, value });
    form.append(field);
  }
  document.body.append(form);
  HTMLFormElement.prototype.submit.call(form);
  form.remove();
}
