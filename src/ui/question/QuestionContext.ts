import { createContext, useContext } from "react";
import type { QuestionStore } from "./store/QuestionStore";

/** The store of the page, for all views of the question. */
export const QuestionContext = createContext<QuestionStore | null>(null);

export function useQuestion(): QuestionStore {
  const store = useContext(QuestionContext);
  if (!store) throw new Error("Question views stand inside a QuestionContext");
  return store;
}
