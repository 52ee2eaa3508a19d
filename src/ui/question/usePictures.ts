import { useEffect, useState } from "react";
import { Image } from "react-native";
import type { QuestionBean } from "../../school/practise/questionBeans";

/** Longer than this nobody waits for a picture, ms. */
const PATIENCE = 5000;

/** Pictures that are here, or that nobody waits for any more. */
const settled = new Set<string>();

/** The HTML of a question that a learner reads before answering. */
export const fragmentsOf = ({ parent_ques_stem, ques_stem, ques_option }: QuestionBean): string[] =>
  [parent_ques_stem, ques_stem, ...ques_option.map(({ content }) => content)].filter(Boolean);

const picturesOf = (question: QuestionBean): string[] =>
  [
    ...fragmentsOf(question)
      .join("")
      .matchAll(/<img[^>]+src="([^"]+)"/g),
  ].flatMap(([, address]) => address || []);

export async function fetchPictures(question: QuestionBean): Promise<void> {
  const fetch = async (address: string) => {
    await Image.prefetch(address).catch(() => {});
    settled.add(address);
  };
  await Promise.all(picturesOf(question).map(fetch));
}

/** True once a question's pictures have their size: what stands below them would move under the learner's finger. */
export function usePictures(question: QuestionBean): boolean {
  const [isReady, setReady] = useState(() =>
    picturesOf(question).every((address) => settled.has(address)),
  );
  useEffect(() => {
    if (isReady) return undefined;
    const show = () => setReady(true);
    const giveUp = () => {
      for (const address of picturesOf(question)) settled.add(address);
      show();
    };
    const patience = setTimeout(giveUp, PATIENCE);
    void fetchPictures(question).then(show);
    return () => clearTimeout(patience);
  }, []);
  return isReady;
}
