/*
 * Joins the scrolling part of a page to its `PositionStore`: the refs let the store measure and
 * move it, and each scroll event goes to `measure` along with the views to fade. Rendering reads
 * `scrollEnable`, so a change of it redraws this component.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { View, type ViewInstance } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { column } from "../../core/style/column";
import { PageScroll } from "../kit/PageScroll";
import { BackRoom } from "./BackView";
import type { MaybeView, PositionStore } from "./PositionStore";

interface Props {
  position: PositionStore;
  /** They fade in with the scrolling. */
  headViews?: MaybeView[];
  children: ReactNode;
}

/** What scrolls on a long detail page. Scrolling moves it without drawing the page anew. */
export const PositionScrollView = observer(function PositionScrollView({
  position,
  headViews = [],
  children,
}: Props) {
  return (
    <PageScroll
      ref={(view) => {
        // Both refs are set together and become null when the view goes; without `contentRef` the
        // store measures no section.
        position.scrollRef = view;
        position.contentRef =
          (view?.getInnerViewRef?.() as ViewInstance | null | undefined) ?? null;
      }}
      style={globalStyles.flex}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      scrollEnabled={position.scrollEnable}
      onScroll={(event) => position.measure(event, headViews)}
    >
      <View style={column}>{children}</View>
      <BackRoom />
    </PageScroll>
  );
});
