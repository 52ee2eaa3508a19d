import type { OnFailed } from "./mediaRules";
import { picks } from "./picks";

/** Browsers open the chooser only while they handle a press, so nothing may be awaited before. */
export async function chooseFile(
  attributes: { accept: string; capture?: string },
  onFailed: OnFailed | undefined,
  use: (file: File) => void | Promise<void>,
): Promise<void> {
  const input = document.createElement("input");
  Object.assign(input, { type: "file", hidden: true, ...attributes });
  const file = await new Promise<File | undefined>((resolve) => {
    input.onchange = () => resolve(input.files?.[0]);
    input.oncancel = () => resolve(undefined);
    document.body.append(input);
    input.click();
  });
  input.remove();
  if (!file) {
    onFailed?.(new Error("Nothing was picked"));
    return;
  }
  const end = picks.begin();
  try {
    await use(file);
  } finally {
    end();
  }
}
