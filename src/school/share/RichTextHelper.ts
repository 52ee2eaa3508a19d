import { routeTo } from "../../core/router/RouterManager";

/** The class by which the server marks the pictures of a rich text that open in the viewer. */
const MARKER = "rich-text-img-preview";

function openPicture({ target }: MouseEvent): void {
  if (!(target instanceof HTMLImageElement) || !target.classList.contains(MARKER)) return;
  routeTo("bigImage", { images: [{ url: target.currentSrc || target.src }], index: 0 });
}

/** In a browser rich text is part of the page, so one listener for the whole page catches taps on its pictures. */
export const RichTextHelper = {
  bindRichTextImgPreview: () => document.body.addEventListener("click", openPicture),
  removeBindRichTextImgPreview: () => document.body.removeEventListener("click", openPicture),
};
