import { Observer } from "mobx-react-lite";
import {
  type ComponentType,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import { StyleSheet } from "react-native";
import type { EventName } from "../../core/events/EventListenerHelper";
import { reportFault } from "../../core/http/reportFault";
import { showFailure } from "../../core/http/showFailure";
import { LoginEvent } from "../../school/login/loginVocabulary";
import { PageScroll } from "../kit/PageScroll";
import { type Occasion, RouteFocus } from "../kit/RouteFocus";
import { askPatiently } from "./askPatiently";
import { FailedPage } from "./FailedPage";
import { isRefusal } from "./isRefusal";
import { LoadingStateView } from "./LoadingStateView";
import { JUST_NOW } from "./LoadState";
import { PullToRefresh } from "./PullToRefresh";
import { RefreshListenerDelegate } from "./RefreshListenerDelegate";

export interface LoadedHandle {
  /** Loads again; what is shown stays meanwhile. */
  renew: () => Promise<void>;
}

interface Props<Content> {
  ref?: Ref<LoadedHandle>;
  /**
   * Only reads: it runs again whenever there may be news, but not because a value that it uses has changed. Where that
   * must load anew, give the view a `key` of that value, or keep what has come and call `renew`.
   */
  load: () => Promise<Content>;
  /** Receives what is news, before it shows: for a store that holds what the page has. */
  take?: (content: Content) => void;
  /** What the app has already; it stands there until a newer one comes. */
  known?: Content;
  /** Draws what has come; redraws by itself when a store that it reads has changed. */
  children: (content: Content) => ReactNode;
  /** App events after which there may be news. */
  renewOn?: readonly EventName[];
  /** The learner finds it as they left it. Otherwise it loads again when they come back. */
  staysOnReturn?: boolean;
  /** It loads a lot: a return to the page within a minute renews it only after a lesson. */
  isSparing?: boolean;
  /** Somebody writes into it, so that it isn't loaded again once it has come. Its button stands in it, too. */
  isForm?: boolean;
  /** Stands there until the content comes. */
  outline?: ComponentType;
  /** Takes the place of a content that the school refuses, or that never came. */
  failedView?: (failure: unknown, retry: () => void) => ReactNode;
  /** The learner can pull it down to load it again. */
  canPull?: boolean;
}

/** What a page shows, or why there is nothing to show. */
type Shown<Content> = { content: Content } | { failure: unknown } | undefined;

/**
 * What a page shows of the school. What has come stays while it loads again, and when no answer comes. A refusal takes
 * its place, with its reason and a way to try again, but not when the learner comes back. After a sign-in it loads again.
 */
export function LoadedView<Content>(props: Props<Content>): ReactNode {
  const {
    children,
    outline: Outline = LoadingStateView,
    failedView = failedPage,
    canPull = false,
  } = props;
  const latest = useRef(props);
  latest.current = props;
  const [shown, setShown] = useState<Shown<Content>>(
    props.known === undefined ? undefined : { content: props.known },
  );
  const [isPulled, setPulled] = useState(false);

  const [page] = useState(() => {
    let current = shown;
    const show = (next: Shown<Content>) => {
      current = next;
      setShown(next);
    };

    let newest = 0;
    // The newest load with an answer. Older ones are left out, and all once the page has left.
    let answered = 0;
    let begunAt = 0;
    const load = async (occasion: Occasion) => {
      const own = ++newest;
      begunAt = performance.now();
      try {
        const content = await askPatiently(
          () => latest.current.load(),
          () => current !== undefined && "content" in current && own > answered,
          occasion,
        );
        if (own < answered) return;
        answered = own;
        latest.current.take?.(content);
        show({ content });
      } catch (failure) {
        reportFault(failure);
        // A newer load may still bring the content.
        if (own < newest || own < answered) return;
        const stays = current && "content" in current && !isRefusal(failure, occasion);
        if (!stays) show({ failure });
        else if (occasion === "asked") showFailure(failure);
      }
    };

    const renew = async (occasion: Occasion = "news") => {
      const isWritten = latest.current.isForm && current && "content" in current;
      if (isWritten) return;
      if (current && "failure" in current) show(undefined);
      await load(occasion);
    };

    return {
      renew: () => renew(),
      comeBack: (occasion: Occasion, hasNews: boolean) => {
        if (latest.current.staysOnReturn && occasion === "return") return;
        const isUnderWay = !hasNews && newest > answered && performance.now() - begunAt < JUST_NOW;
        if (!isUnderWay) void renew(occasion);
      },
      pull: async () => {
        setPulled(true);
        await load("asked");
        setPulled(false);
      },
      leave: () => {
        answered = newest + 1;
      },
    };
  });
  useImperativeHandle(props.ref, () => ({ renew: page.renew }), [page]);

  useEffect(() => {
    void page.renew();
    const news = new RefreshListenerDelegate();
    news.registerListeners(
      [LoginEvent.LoginSuccess, ...(latest.current.renewOn ?? [])],
      () => void page.renew(),
    );
    return () => {
      news.unRegisterListeners();
      page.leave();
    };
  }, [page]);

  const draw = () => {
    if (!shown) return <Outline />;
    if ("failure" in shown) return failedView(shown.failure, page.renew);
    const content = <Observer>{() => children(shown.content)}</Observer>;
    if (!canPull) return content;
    return (
      <PageScroll
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        refreshControl={<PullToRefresh refreshing={isPulled} onRefresh={page.pull} />}
      >
        {content}
      </PageScroll>
    );
  };
  return (
    <>
      <RouteFocus callback={page.comeBack} isSparing={props.isSparing} />
      {draw()}
    </>
  );
}

const failedPage = (failure: unknown, retry: () => void) => (
  <FailedPage failure={failure} onRetry={retry} />
);

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
