/*
 * Tells whether the page runs in a frame and takes questionnaires that the surrounding page posts.
 */
import { toRecord } from "../../core/beans";

export const isFramed = (): boolean => window.self !== window.top;

export function listenForPreviews(onPreview: (record: unknown) => void): () => void {
  // Other scripts and frames can post messages to this window as well, so a message counts only if
  // it comes from the page's own origin and carries a `questionnaire`.
  const take = ({ origin, data }: MessageEvent) => {
    const { questionnaire } = toRecord(data);
    if (origin === window.location.origin && questionnaire) onPreview(questionnaire);
  };
  // Removing a listener needs the very same function, hence the named `take`.
  window.addEventListener("message", take);
  return () => window.removeEventListener("message", take);
}
