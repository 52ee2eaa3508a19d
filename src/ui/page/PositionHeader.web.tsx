import type { WheelEvent } from "react";
import { StyleSheet, View, type ViewProps } from "react-native";

/** As on phones. The wheel moves the page also where the header lies over it. */
export const PositionHeader = (props: ViewProps) => (
  <View style={styles.top} {...props} {...{ onWheel: scrollPage }} />
);

/** Some browsers count the distance in lines, each so many points high. */
const LINE = 16;

function scrollPage({ currentTarget: header, deltaY, deltaMode }: WheelEvent<HTMLElement>): void {
  const views = [...(header.parentElement?.querySelectorAll("*") ?? [])];
  const page = views.find(
    (view) =>
      view.scrollHeight > view.clientHeight &&
      /auto|scroll/.test(getComputedStyle(view).overflowY) &&
      !header.contains(view),
  );
  page?.scrollBy(0, deltaMode === 0 ? deltaY : deltaY * LINE);
}

const styles = StyleSheet.create({
  top: { position: "absolute", top: 0, left: 0, right: 0, zIndex: 100 },
});
