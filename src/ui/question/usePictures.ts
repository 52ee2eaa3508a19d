import { useEffect, useState } from "react";
import { Image } from "react-native";
import { atMost } from "../../core/atMost";
import { UrlHelper } from "../../core/host/UrlHelper";
import type { QuestionBean } from "../../school/practise/questionBeans";
import { isWeChatPicture } from "../html/mendHtml";

/** How long (ms) the options wait for a picture. */
const PATIENCE = 5000;

/** Pictures that have come, or have taken too long. */
const settled = new Set<string>();
const underWay = new Map<string, Promise<void>>();

/** The HTML of a question that a learner reads before answering. */
export const fragmentsOf = ({ parent_ques_stem, ques_stem, ques_option }: QuestionBean): string[] =>
  [parent_ques_stem, ques_stem, ...ques_option.map(({ content }) => content)]
    .filter(Boolean)
    .map(UrlHelper.completeHtml);

const picturesOf = (question: QuestionBean): string[] =>
  [
    ...fragmentsOf(question)
      .join("")
      .matchAll(/<img[^>]*\ssrc="([^"]+)"/g),
  ].flatMap(([, address = ""]) => (isWeChatPicture(address) ? [] : address));

async function fetchPicture(address: string): Promise<void> {
  await atMost(PATIENCE, Image.prefetch(address)).catch(() => {});
  settled.add(address);
}

/** Ends when all have come or taken too long. The time counts from the first call for each picture. */
export async function fetchPictures(question: QuestionBean): Promise<void> {
  const fetch = (address: string) => {
    const picture = underWay.get(address) ?? fetchPicture(address);
    underWay.set(address, picture);
    return picture;
  };
  await Promise.all(picturesOf(question).map(fetch));
}

/** True once a question's pictures have come. Before, the options below them would move under the learner's finger. */
export function usePictures(question: QuestionBean): boolean {
  const [isReady, setReady] = useState(() =>
    picturesOf(question).every((address) => settled.has(address)),
  );
  useEffect(() => {
    if (!isReady) void fetchPictures(question).then(() => setReady(true));
  }, []);
  return isReady;
}
