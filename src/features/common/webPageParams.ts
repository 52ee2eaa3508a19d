import { DOWNLOAD_FILE_TYPE } from "../../core/host/hostVocabulary";
import { globalRouter } from "../../core/router/RouterManager";
import type { Routes } from "../../core/router/routes";
import type { ScreenProps } from "../../core/router/routeTable";

/** What the in-app web page is asked to show. The fields after `jumpToHome` are for courseware. */
export function webPageParams(screen: Pick<ScreenProps<"web">, "route">) {
  const params = globalRouter.getParams(screen);
  const text = (key: keyof Routes["web"] | "title" | "jumpToHome", initial = "") =>
    String(params[key] || initial);
  const flag = (key: "needDownload" | "needMenu") => ["true", "1"].includes(text(key));
  return {
    uri: text("uri"),
    title: text("title"),
    /** "1" when the launch advert opened the page. */
    jumpToHome: text("jumpToHome"),
    /** The course or class of the file. */
    id: text("id"),
    datum_id: text("datum_id"),
    className: text("className"),
    needDownload: flag("needDownload"),
    needMenu: flag("needMenu"),
    fileType: text("fileType", DOWNLOAD_FILE_TYPE.SVL_CLASSWARE_FILE),
    secFileName: text("secFileName"),
    warkType: text("warkType"),
  };
}

export type WebPageParams = ReturnType<typeof webPageParams>;

export const isEbookReader = (uri: string): boolean => uri.includes("book/read-book");
