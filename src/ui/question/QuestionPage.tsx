import { createContext, type ReactNode, useRef, useState } from "react";
import { type LayoutRectangle, type ScrollViewInstance, View } from "react-native";
import type { Id } from "../../core/beans";
import { globalStyles } from "../../core/style/colors";
import { column } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { FieldScroll } from "../kit/FieldScroll";
import { BackRoom } from "../page/BackView";
import { SloganView } from "../page/SloganView";
import { MaterialPane } from "./answer/MaterialPane";

interface Props {
  /** The text that the question is about, HTML. */
  material: string;
  /** The question's number: each one begins at its top. */
  number: Id;
  children: ReactNode;
}

/** The material leaves the question at least this height, also above a keyboard. */
const IN_SIGHT = 120;

/** A question, below its material if it has one. */
export function QuestionPage({ material, number, children }: Props) {
  const [height, setHeight] = useState(0);
  return (
    <View
      style={globalStyles.flex}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      {material ? (
        <MaterialPane content={material} maxHeight={Math.max(height - IN_SIGHT, 0)} />
      ) : null}
      <Sheet key={number} isPart={material !== ""}>
        {children}
      </Sheet>
    </View>
  );
}

/** The page scrolls until so much of a new part is in view. */
const WORTH_SEEING = 170;

/** Brings the beginning of a part of the page into view. */
export const ShowPart = createContext<(part: LayoutRectangle) => void>(() => {});

function Sheet({ isPart, children }: { isPart: boolean; children: ReactNode }) {
  const scroll = useRef<ScrollViewInstance>(null);
  const view = useRef({ top: 0, height: 0 }).current;
  const showPart = ({ y, height }: LayoutRectangle) => {
    const top = y + Math.min(height, WORTH_SEEING) - view.height;
    if (top > view.top) scroll.current?.scrollTo({ y: top, animated: true });
  };
  return (
    <FieldScroll
      ref={scroll}
      style={[globalStyles.flex, isPart && styles.part]}
      contentContainerStyle={styles.content}
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }) => {
        view.top = nativeEvent.contentOffset.y;
      }}
      onLayout={({ nativeEvent }) => {
        view.height = nativeEvent.layout.height;
      }}
    >
      <ShowPart value={showPart}>{children}</ShowPart>
      <SloganView needShowSchool />
      <BackRoom hasBar={false} />
    </FieldScroll>
  );
}

const styles = ScaledStyleSheet.create({
  part: { backgroundColor: "#fff", boxShadow: "0 -4px 12px rgba(0, 0, 0, 0.06)" },
  content: { ...column, padding: 15, paddingBottom: 30 },
});
