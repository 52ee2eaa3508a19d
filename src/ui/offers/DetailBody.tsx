import { type ComponentProps, type ComponentType, useEffect, useRef, useState } from "react";
import type { Id } from "../../core/beans";
import { isEnvelope } from "../../core/http/HttpClient";
import { globalStore } from "../../school/globalStore";
import { RouteFocus } from "../kit/RouteFocus";
import { FailedPage } from "../states/FailedPage";
import {
  type LoadDataContainerHandle,
  LoadDataContainerView,
} from "../states/LoadDataContainerView";
import { DetailOutline } from "./DetailOutline";

type Container<Result> = ComponentProps<typeof LoadDataContainerView<Result>>;

interface Props<Result>
  extends Pick<
    Container<Result>,
    "onFetch" | "onLoadSuccess" | "refreshKeys" | "loadingDelayTime" | "children"
  > {
  /** Who has shared the page, if anybody: the learner is bound to them. */
  distributor: Id | undefined;
  /** Stands until the content comes. */
  outline?: ComponentType;
  /** What a refusal means here, in place of the school's own words. */
  refusal?: string;
  /** How long (ms) a page to which the learner returns waits before it loads again. */
  returnDelay?: number;
}

/**
 * The content of a detail page. It loads again whenever the learner returns, who may have bought the thing meanwhile.
 * A refusal takes its place, with a way to try again; without any answer, what has come once stays.
 */
export function DetailBody<Result>({
  distributor,
  outline = DetailOutline,
  refusal,
  returnDelay = 0,
  onLoadSuccess,
  children,
  ...loading
}: Props<Result>) {
  const container = useRef<LoadDataContainerHandle>(null);
  const hasContent = useRef(false);
  const [failure, setFailure] = useState<{ msg?: string }>();
  const reload = () => void container.current?.loadData();
  useEffect(() => void globalStore.distributeStore.bindDistribute(distributor), []);

  const comeBack = () => {
    setTimeout(reload, returnDelay);
    void globalStore.distributeStore.bindDistribute();
  };
  return (
    <>
      <RouteFocus callback={comeBack} />
      <LoadDataContainerView
        {...loading}
        ref={container}
        alwaysShowListView
        keepsContent
        initView={outline}
        loadingView={outline}
        onLoadSuccess={(result, setLoadState) => {
          hasContent.current = true;
          setFailure(undefined);
          onLoadSuccess?.(result, setLoadState);
        }}
        onLoadFail={(error) => {
          if (isEnvelope(error)) setFailure({ msg: refusal ?? error.msg });
          else if (!hasContent.current) setFailure({});
        }}
      >
        {failure ? <FailedPage msg={failure.msg} onRetry={reload} /> : children}
      </LoadDataContainerView>
    </>
  );
}
