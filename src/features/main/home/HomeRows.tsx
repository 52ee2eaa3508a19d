import { observer } from "mobx-react-lite";
import { memo, startTransition, useEffect, useRef, useState } from "react";
import { useWindowDimensions, View, type ViewInstance } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { FailedPage } from "../../../ui/states/FailedPage";
import { LoadingStateView } from "../../../ui/states/LoadingStateView";
import { LoadState } from "../../../ui/states/LoadState";
import type { HomeRow } from "./convertIndexData";
import { HomeCard, prepareCard } from "./HomeCard";
import type { HomePositionStore } from "./HomePositionStore";
import type { IndexHomeStore } from "./IndexHomeStore";

interface Props {
  home: IndexHomeStore;
  position: HomePositionStore;
}

/** The floors of the home page, one below the other. */
export const HomeRows = observer(function HomeRows({ home, position }: Props) {
  const { rows, rowsState } = home;
  useNextScreens("courseDetail");
  const count = useGrowingCount(rows, position);
  const isDrawn = count >= rows.length;
  useEffect(() => position.setDrawn(isDrawn), [position, isDrawn]);
  if (rowsState !== LoadState.Finish) {
    return (
      <View style={styles.placeholder}>
        {rowsState === LoadState.Error ? (
          <FailedPage failure={home.failure} onRetry={() => home.refresh()} />
        ) : (
          <LoadingStateView />
        )}
      </View>
    );
  }
  return (
    <View style={[styles.rows, column]}>
      {rows.slice(0, count).map((row) => (
        <Row key={row.index} row={row} position={position} />
      ))}
    </View>
  );
});

const STEP = 2;

/**
 * Draws a few rows at a time, so that the page can be scrolled meanwhile. A row waits for the code of its card, which
 * would otherwise come later and push the rows below away.
 */
function useGrowingCount(rows: readonly HomeRow[], position: HomePositionStore): number {
  const [count, setCount] = useState(0);
  useEffect(() => {
    if (count >= rows.length) return;
    const next = position.isAwaited ? rows.length : count + STEP;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isGone = false;
    void Promise.all(rows.slice(count, next).map(prepareCard)).then(() => {
      if (!isGone) timer = setTimeout(() => startTransition(() => setCount(next)));
    });
    return () => {
      isGone = true;
      clearTimeout(timer);
    };
  }, [count, rows]);
  return count;
}

const Row = memo(function Row({ row, position }: { row: HomeRow; position: HomePositionStore }) {
  const { sectionId, place } = row;
  // A wide window shows two cards in a line; a last one that would leave a gap takes the whole line.
  const hasTwo = useWindowDimensions().width >= 768 && place !== undefined;
  const isAlone = hasTwo && place.at === place.of - 1 && place.of % 2 === 1;
  const isBeside = hasTwo && !isAlone;
  const view = useRef<ViewInstance>(null);
  useEffect(() => {
    if (sectionId === undefined) return;
    position.setSection(sectionId, view.current);
    return () => position.setSection(sectionId, null);
  }, [position, sectionId]);
  return (
    <View ref={view} style={{ width: isBeside ? "50%" : "100%" }}>
      <HomeCard row={row} isBeside={isBeside} isAlone={isAlone} />
    </View>
  );
});

const styles = ScaledStyleSheet.create({
  placeholder: { height: 360 },
  rows: {
    flexDirection: "row",
    flexWrap: "wrap",
    paddingHorizontal: 12,
    backgroundColor: globalColors.backgroundColor,
  },
});
