import { routeTo } from "../../core/router/RouterManager";

/** The class by which the server marks the pictures of a rich text that open in the viewer. */
const MARKER = "rich-text-img-preview";

export function openMarkedPicture({ target }: MouseEvent): void {
  const picture = target as HTMLImageElement;
  if (!picture.matches(`img.${MARKER}`)) return;
  routeTo("bigImage", { images: [{ url: picture.currentSrc || picture.src }], index: 0 });
}

/** In a browser rich text is part of the page, so one listener for the whole page catches taps on its pictures. */
export const RichTextHelper = {
  bindRichTextImgPreview: () => document.body.addEventListener("click", openMarkedPicture),
  removeBindRichTextImgPreview: () => document.body.removeEventListener("click", openMarkedPicture),
};
