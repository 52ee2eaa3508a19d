import { Fragment, type ReactNode, useEffect, useState } from "react";
import { addEventListener } from "../../core/events/EventListenerHelper";
import { ListenerKeyEvent } from "../../school/study/studyVocabulary";

/** Begins anew when the learner goes to another campus, which has other things and sorts them otherwise. */
export function OfCampus({ children }: { children: ReactNode }) {
  const [visits, setVisits] = useState(0);
  useEffect(() => {
    const count = () => setVisits((before) => before + 1);
    const visit = addEventListener(ListenerKeyEvent.SwitchOnlineSchool, count);
    return () => visit.remove();
  }, []);
  return <Fragment key={visits}>{children}</Fragment>;
}
