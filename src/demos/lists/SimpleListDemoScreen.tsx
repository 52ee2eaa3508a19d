/*
 * Shows a list with refreshing switched off, whose fetch brings twenty zeros after a second and a
 * half; the rows draw their index, so the zeros aren't seen. The counter above it redraws the
 * screen on a press, which hands the list new onFetch and renderItem functions each time.
 */
import { useState } from "react";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../../ui/kit/Text";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { Row } from "./Row";
import { later } from "./samples";

/** A list of one page that can't be pulled. */
export default function SimpleListDemoScreen() {
  const [count, setCount] = useState(1);
  return wrapWithSafe(
    <>
      <Text>{count}</Text>
      <Text onPress={() => setCount(count + 1)}>add</Text>
      <RefreshListView
        enableRefresh={false}
        onFetch={() =>
          later(
            1500,
            Array.from({ length: 20 }, () => 0),
          )
        }
        renderItem={({ index }) => <Row text={index} style={styles.row} />}
      />
    </>,
  );
}

const styles = ScaledStyleSheet.create({ row: { marginTop: 10 } });
