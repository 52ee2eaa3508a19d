import { showToast } from "../dialogs/dialogs";

export async function copyText(text: string, notice = "复制成功"): Promise<void> {
  const isCopied = await navigator.clipboard?.writeText(text).then(
    () => true,
    () => false,
  );
  showToast(isCopied || copySelection(text) ? notice : "复制失败，请手动复制");
}

/** The older way, for pages without the right to the clipboard. A browser copies only while something is selected. */
function copySelection(text: string): boolean {
  const selected = document.createElement("span");
  selected.textContent = "-";
  selected.style.cssText = "position: fixed; opacity: 0; user-select: text";
  const put = (event: ClipboardEvent) => {
    event.clipboardData?.setData("text/plain", text);
    event.preventDefault();
  };
  document.body.append(selected);
  document.addEventListener("copy", put);
  window.getSelection()?.selectAllChildren(selected);
  const isCopied = document.execCommand("copy");
  document.removeEventListener("copy", put);
  selected.remove();
  return isCopied;
}
