import { useRef } from "react";
import { useInView } from "../kit/useInView";
import { schoolToday } from "./calendarDates";

/** Whoever comes back to a calendar on the next day sees that day, unless they had chosen another one. */
export function useNewDay(store: { selectDate: string }, select: (day: string) => void): void {
  const today = useRef(schoolToday());
  useInView(() => {
    const isOnToday = store.selectDate === today.current;
    today.current = schoolToday();
    if (isOnToday && store.selectDate !== today.current) select(today.current);
  }, [store]);
}
