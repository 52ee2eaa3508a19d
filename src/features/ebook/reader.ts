import type { Id } from "../../core/beans";
import { NativeAction } from "../../core/host/NativeAction";
import { openLink } from "../../core/host/openLink";
import { isWeb } from "../../core/platform/platform";
import { routeTo } from "../../core/router/RouterManager";

export const readerAddress = (id: Id): string =>
  `${NativeAction.getEbookDetailUrl()}?book_id=${id}`;

/** Opens an e-book that the learner owns. */
export function openReader(id: Id): void {
  const uri = readerAddress(id);
  if (isWeb()) openLink(uri);
  // Unlike `web`, this page doesn't go back with a swipe: in a book a swipe turns the leaves.
  else routeTo("webView", { uri, title: "" });
}
