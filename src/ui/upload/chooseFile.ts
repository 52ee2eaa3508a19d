/*
 * Lets the user choose one file through a hidden input, blanks the place in it and hands it to
 * `use`. From the choice until `use` has settled the file counts as under way in `picks`, so a
 * form can be held back meanwhile.
 */
import { errand } from "../../core/errand";
import { onDemand } from "../../core/onDemand";
import { isMedia, type OnFailed } from "./mediaRules";
import { picks } from "./picks";

interface Choice {
  accept: string;
  capture?: string;
}
type Use = (file: File) => void | Promise<void>;

/** Browsers open the chooser only while they handle a press, so nothing may be awaited before. */
export const chooseFile = errand(
  async (_, attributes: Choice, onFailed: OnFailed | undefined, use: Use) => {
    const input = document.createElement("input");
    Object.assign(input, { type: "file", hidden: true, ...attributes });
    const file = await new Promise<File | undefined>((resolve) => {
      input.onchange = () => resolve(input.files?.[0]);
      // Without this a cancelled chooser would leave the promise pending and the input in the
      // page.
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
      await use(await withoutPlace(file));
    } finally {
      end();
    }
  },
);

const blanker = onDemand(() => import("./blankPlace"));

/** The same file, but a photo or film doesn't tell where it was taken. */
async function withoutPlace(file: File): Promise<File> {
  const { name, type, size, lastModified } = file;
  if (!isMedia(type)) return file;
  const { blankPlace } = await blanker();
  const { from, bytes } = await blankPlace(
    type,
    size,
    async (start, length) => new Uint8Array(await file.slice(start, start + length).arrayBuffer()),
  );
  // The bytes take the place of just as many. For a film without `moov` they are empty and begin
  // at 0, and the last slice is the whole file.
  const parts = [file.slice(0, from), bytes, file.slice(from + bytes.length)];
  return new File(parts, name, { type, lastModified });
}
