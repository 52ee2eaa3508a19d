import { getBaseUrl } from "./baseUrl";

export const UrlHelper = {
  /** The address of a picture, film or file. A path of the school's server gets its base address; others are whole. */
  getImageSourceUrl(path: unknown): string {
    const text = String(path ?? "");
    return /^([a-z][a-z\d+.-]*:|\/\/)/.test(text) ? text : getBaseUrl() + text.replace(/^\//, "");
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
