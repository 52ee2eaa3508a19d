import { useEffect, useRef } from "react";
import { addEventListener } from "../../../core/events/EventListenerHelper";
import { PAY_END_EVENT } from "../../../core/events/eventNames";
import { ExamDetailRefreshKey } from "../../../school/exam/examVocabulary";

/** Calls back when the learner has signed up for an exam, begun it or handed it in. */
export function useExamChanges(onChange: () => void): void {
  const latest = useRef(onChange);
  latest.current = onChange;
  useEffect(() => {
    const call = () => latest.current();
    const subscriptions = [
      addEventListener(ExamDetailRefreshKey, call),
      addEventListener(PAY_END_EVENT, call),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
}
