/*
 * Checks the browser's `copyText` with the clipboard granted, refused and absent. Both ways of
 * copying end in `write`, which fills `copied`, so one expectation serves all three.
 */
import { overlays } from "../dialogs/overlays";
import { copyText } from "./copyText";

let copied: string | undefined;

async function write(text: string): Promise<void> {
  copied = text;
}

/** The older way: the browser asks the page what to copy. */
function copySelection() {
  const setData = (_: string, text: string) => write(text);
  const event = Object.assign(new Event("copy"), { clipboardData: { setData } });
  // Nothing is copied while nothing is selected, so the test fails if `copyText` stops selecting
  // its helper element.
  if (!window.getSelection()?.toString()) return false;
  document.dispatchEvent(event);
  return true;
}

const refuse = () => Promise.reject(new Error("NotAllowedError"));

test.each([
  ["with the right to the clipboard", write, () => false],
  ["without it", refuse, copySelection],
  ["in an old browser", undefined, copySelection],
])("%s a text is copied", async (_, writeText, execCommand) => {
  Object.assign(document, { execCommand });
  Object.assign(navigator, { clipboard: writeText && { writeText } });
  for (const text of ["https://school.test/?a=1&b=<i>", ""]) {
    // Cleared so that the second round can't pass on the first one's text: the empty text must
    // arrive as "", not stay undefined.
    copied = undefined;
    await copyText(text);
    expect([copied, overlays.toast?.text]).toEqual([text, "复制成功"]);
  }
  // The helper element must be gone from the page.
  expect(document.body.textContent).toBe("");
});

test("the learner reads that a browser has copied nothing", async () => {
  Object.assign(document, { execCommand: () => false });
  Object.assign(navigator, { clipboard: { writeText: refuse } });
  await copyText("a");
  expect(overlays.toast?.text).toBe("复制失败，请手动复制");
});
