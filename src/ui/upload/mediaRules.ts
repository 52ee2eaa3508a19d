import { showToast } from "../../core/dialogs/dialogs";
import type { UploadFile } from "../../school/common/CommonApi";

/** What the learner may pick, on phones and in browsers. */

/** The pick is under way until this has settled. */
export type OnPicked = (files: UploadFile[]) => void | Promise<void>;
/** Also called when the learner cancels. */
export type OnFailed = (error: unknown) => void;

/** In MB of a million bytes. */
export const MAX_VIDEO_SIZE = 50;

export const PICTURE_TYPES = ["image/gif", "image/jpeg", "image/jpg", "image/png"];

export const isContainImage = (mime = ""): boolean => PICTURE_TYPES.includes(mime.toLowerCase());

/** Photos and films tell where they were taken. */
export const isMedia = (mime: string): boolean => /^(image|video)/.test(mime);

export function isVideoAllowed(bytes = 0): boolean {
  if (bytes <= MAX_VIDEO_SIZE * 1_000_000) return true;
  showToast(`最大${MAX_VIDEO_SIZE}M`);
  return false;
}
