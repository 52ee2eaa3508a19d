/*
 * Shows the shared question view for two routes. The route's name picks both the source of the
 * questions and the practice type, and `Question` does the rest.
 */
import { useState } from "react";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { PracticeType } from "../../../school/practise/practiseVocabulary";
import { Question } from "../../../ui/question/Question";
import { favourites, mistakes } from "./ownQuestions";

type Props = ScreenProps<"practiseMistakeQuestion" | "practiseCollectionQuestion">;

/** The learner's mistakes, or the favourites: the route says which. */
export default function OwnQuestionsScreen(props: Props) {
  const isMistakes = props.route.name === "practiseMistakeQuestion";
  // The initializer runs once per mount, so renders keep the same `quesApi` and later params
  // aren't read.
  const [quesApi] = useState(() =>
    (isMistakes ? mistakes : favourites)(globalRouter.getParams(props)),
  );
  const type = isMistakes ? PracticeType.ERROR : PracticeType.COLLECTION;
  return <Question options={{ type }} quesApi={quesApi} />;
}
