/*
 * Checks, by rendering a whole question in analysis mode, that a typed "<" survives in plain text
 * and that HTML answers are shown without their tags.
 */
import { render, screen } from "@testing-library/react-native";
import { PracticeType, QuestionTypeKey } from "../../../school/practise/practiseVocabulary";
import { readQuestion } from "../../../school/practise/questionBeans";
import { openStores } from "../../../school/testStores";
import { SingleQuestion } from "../QuestionContent";

test.each([
  ["if a<b:\n  b>a", "if a<b:\n  b>a"],
  ["<p>甲&lt;乙</p>", "甲<乙"],
])("%j reads %j", async (content, text) => {
  openStores();
  // The answer arrives as a JSON string, so the content is wrapped and serialised before
  // readQuestion gets it.
  const question = readQuestion({
    ques_type: QuestionTypeKey.BRIEFANSWER,
    user_answer: JSON.stringify({ content }),
  });
  await render(
    <SingleQuestion options={{ type: PracticeType.PAPER, isAnalysis: true }} question={question} />,
  );
  expect(screen.getByText(text)).toBeTruthy();
});
