import { NavigationContext } from "@react-navigation/native";
import { use, useEffect, useRef } from "react";
import { addEventListener } from "../../core/events/EventListenerHelper";
import { OUTDATED } from "../../core/http/showFailure";
import { stopwatch } from "../../core/stopwatch";
import { LESSON_WATCHED } from "../../school/play/playVocabulary";
import { OnShowContext } from "./Pager";
import { A_WHILE, useInView } from "./useInView";
import { lastPress } from "./usePress";

/**
 * Why a page loads: the learner has asked for it, and waits; they have come back to it; or there may be news. They have
 * changed something, or the school has refused what they pressed there, perhaps since it was done elsewhere.
 */
export type Occasion = "asked" | "return" | "news";

interface Props {
  /**
   * Only the function of the first drawing is ever called, so it must read changing values itself. `hasNews` tells that a
   * lesson was watched meanwhile: what was asked for a moment ago may be out of date.
   */
  callback: (occasion: Occasion, hasNews: boolean) => void;
  ignoreFirstFocus?: boolean;
  /** For a callback that loads a lot: without news it is called once a minute at most. */
  isSparing?: boolean;
}

/**
 * Stands in a screen and calls back each time the learner returns to it, also from a room or a film of the host, which
 * covers the app without a page of its own. What stands behind a tab waits until that is on show.
 */
export function RouteFocus(props: Props) {
  const navigation = use(NavigationContext);
  const isOnShow = useRef(true);
  isOnShow.current = use(OnShowContext);
  useEffect(() => {
    // Once for each press: what a load asks for may be refused, too.
    let known = lastPress.id;
    const subscription = addEventListener(OUTDATED, () => {
      if (known === lastPress.id || !isOnShow.current || navigation?.isFocused() === false) return;
      known = lastPress.id;
      props.callback("news", false);
    });
    return () => subscription.remove();
  }, []);
  // A sheet belongs to no screen, and nobody comes back to it.
  return navigation ? <Focus {...props} isFocused={navigation.isFocused} /> : null;
}

function Focus({
  callback,
  ignoreFirstFocus = true,
  isSparing = false,
  isFocused,
}: Props & { isFocused: () => boolean }) {
  const isOnShow = use(OnShowContext);
  const latestOnShow = useRef(isOnShow);
  latestOnShow.current = isOnShow;
  const isDue = useRef(false);
  const isIgnored = useRef(ignoreFirstFocus);
  const sinceLast = useRef(stopwatch());
  const hasNews = useRef(false);
  const comeBack = () => {
    isDue.current = !latestOnShow.current;
    if (isDue.current) return;
    const isNews = hasNews.current;
    if (isSparing && !isNews && sinceLast.current() < A_WHILE) return;
    sinceLast.current = stopwatch();
    hasNews.current = false;
    callback("return", isNews);
  };
  useEffect(() => {
    const subscription = addEventListener(LESSON_WATCHED, () => {
      hasNews.current = true;
      if (isFocused()) comeBack();
    });
    return () => {
      subscription.remove();
      // A page that has rested while nobody was signed in begins as it did the first time.
      isIgnored.current = ignoreFirstFocus;
    };
  }, []);
  useInView(() => {
    if (!isIgnored.current) comeBack();
    isIgnored.current = false;
  });
  useEffect(() => {
    if (isOnShow && isDue.current) comeBack();
  }, [isOnShow]);
  return null;
}
