import { type ComponentProps, useEffect } from "react";
import type { Id } from "../../core/beans";
import type { EventName } from "../../core/events/EventListenerHelper";
import { isSessionOver, Refusal } from "../../core/http/Refusal";
import { globalStore } from "../../school/globalStore";
import { RouteFocus } from "../kit/RouteFocus";
import { FailedPage } from "../states/FailedPage";
import { LoadedView } from "../states/LoadedView";
import { DetailOutline } from "./DetailOutline";

interface Props<Content>
  extends Pick<ComponentProps<typeof LoadedView<Content>>, "load" | "outline" | "children"> {
  /** Who has shared the page, if anybody. They earn by what the learner buys. */
  distributor: Id | undefined;
  renewOn?: readonly EventName[];
  /** What a refusal means here, in place of the school's own words. */
  refusal?: string;
}

/** The content of a detail page. The learner who returns to it may have bought the thing meanwhile. */
export function DetailBody<Content>({
  distributor,
  renewOn = [],
  refusal,
  outline = DetailOutline,
  ...content
}: Props<Content>) {
  const { distributeStore } = globalStore;
  const reasonOf = (failure: unknown) =>
    refusal && failure instanceof Refusal && !isSessionOver(failure)
      ? new Refusal(refusal)
      : failure;
  useEffect(() => void distributeStore.bindDistribute(distributor), []);
  return (
    <>
      {/* What the school didn't hear the first time. */}
      <RouteFocus callback={() => void distributeStore.bindDistribute()} />
      <LoadedView
        {...content}
        outline={outline}
        renewOn={renewOn}
        failedView={(failure, retry) => <FailedPage failure={reasonOf(failure)} onRetry={retry} />}
      />
    </>
  );
}
