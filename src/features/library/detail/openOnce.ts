import type { Id } from "../../../core/beans";
import { openFile } from "../../../core/host/openFile";
import { leaveNote, readNote } from "../../../core/platform/webEnvironment";

const noteOf = (id: Id) => `file ${id}`;

let cameBackFrom = readNote();

/** A browser leaves the page for the file. On the way back the file isn't opened again, or nobody could get back. */
export function openOnce(id: Id, uri: string): void {
  const isBack = cameBackFrom === noteOf(id);
  cameBackFrom = "";
  if (isBack) return;
  leaveNote(noteOf(id));
  openFile({ uri });
}
