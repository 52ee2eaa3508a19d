/*
 * Builds a whole document from the school's HTML and shows it in a web view. The page reports
 * pressed links as messages, which are opened here.
 */
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import type { WebViewMessageEvent } from "react-native-webview";
import { getBaseH5Url } from "../../school/config/webAddress";
import { globalStore } from "../../school/globalStore";
import { followLink } from "../../ui/html/followLink";
import { pageSource, readMessage, sitePage } from "../../ui/html/pageTemplate";
import { openSitePage } from "../../ui/html/sitePages";
import { WebPage } from "../../ui/html/WebPage";

/** A page with the school's own design. Its links to the school's site open in the app. */
export const SitePage = observer(function SitePage({ html }: { html: string }) {
  const base = getBaseH5Url();
  const h5Address = globalStore.configStore.configs.other_setting?.h5_address ?? "";
  // Keeps the same source object between renders, so the web view gets a new one only when the
  // HTML or an address changes.
  const source = useMemo(
    () => pageSource(sitePage(html, { base, h5Address })),
    [html, base, h5Address],
  );
  // Unreadable messages and other types are ignored. `openSitePage` tries the link first, and only
  // what it declines goes to `followLink`.
  const onMessage = ({ nativeEvent }: WebViewMessageEvent) => {
    const message = readMessage(nativeEvent.data);
    if (message?.type !== "link") return;
    const link = String(message.href);
    if (!openSitePage(link)) followLink(link, String(message.title));
  };
  return (
    <WebPage
      source={source}
      onMessage={onMessage}
      // The players of film sites don't start without it.
      domStorageEnabled={/<iframe/i.test(html)}
      sharedCookiesEnabled={false}
      allowsInlineMediaPlayback
      overScrollMode="never"
      textZoom={100}
    />
  );
});
