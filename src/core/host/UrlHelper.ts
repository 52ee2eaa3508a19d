import { getBaseUrl } from "./baseUrl";

/** A link to a chat group may stand in the place of its picture. */
const WHOLE = /^(https?:\/\/|data:|weixin:|mqq\w*:)/;

export const UrlHelper = {
  /** The address of a picture, film or file. A path of the school's server gets its base address; others are whole. */
  getImageSourceUrl(path: unknown): string {
    const text = String(path ?? "");
    if (WHOLE.test(text)) return text;
    const base = getBaseUrl();
    // Without its scheme a phone would look for the file on the device.
    if (text.startsWith("//")) return base.slice(0, base.indexOf("//")) + text;
    return base + text.replace(/^\//, "");
  },

  /** HTML with the addresses of its pictures and films completed. */
  completeHtml: (html: string): string =>
    html.replace(/<(img|video|audio|source)\b[^<>]*/gi, (tag) =>
      tag.replace(
        /(\s(?:src|data-src|poster)\s*=\s*["']?\s*)(?![a-z][a-z\d+.-]*:)([^\s"']+)/gi,
        (_, start: string, path: string) => start + UrlHelper.getImageSourceUrl(path),
      ),
    ),
};
