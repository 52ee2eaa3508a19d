/*
 * Clicks on real DOM images check that the listener on the body opens a marked picture, ignores a
 * plain one, and does nothing once removed.
 */
import { globalRouter } from "../../core/router/RouterManager";
import { RichTextHelper } from "./RichTextHelper";

test("a tap on a marked picture opens it in the viewer", () => {
  const push = jest.spyOn(globalRouter, "push").mockImplementation(() => {});
  document.body.innerHTML = `
    <img id="plain" src="http://school.test/a.png">
    <img id="marked" class="rich-text-img-preview wide" src="http://school.test/b.png">`;
  const tap = (id: string) => document.getElementById(id)?.click();

  RichTextHelper.bindRichTextImgPreview();
  tap("plain");
  expect(push).not.toHaveBeenCalled();
  tap("marked");
  expect(push.mock.calls).toEqual([
    ["bigImage", { images: [{ url: "http://school.test/b.png" }], index: 0 }],
  ]);

  // Removal works because it passes the same function that was added, so the count stays at one.
  RichTextHelper.removeBindRichTextImgPreview();
  tap("marked");
  expect(push).toHaveBeenCalledTimes(1);
});
