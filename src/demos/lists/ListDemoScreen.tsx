/*
 * Draws five entries in a list and changes the first of them in place on a press. The array stays
 * the same object through each redraw, and drawRow stays the same function, so neither tells the
 * list that something is new. Pulling the list only shows the refresh sign for two seconds; no
 * data is loaded.
 */
import { useReducer, useRef, useState } from "react";
import { View } from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../../ui/kit/Text";
import { type RowInfo, VirtualList, type VirtualListHandle } from "../../ui/list/VirtualList";
import { PullToRefresh } from "../../ui/states/PullToRefresh";
import { Row } from "./Row";

interface Entry {
  isCheck: boolean;
}

const drawRow = ({ item }: RowInfo<Entry>) => (
  <Row text={String(item.isCheck)} style={styles.row} />
);

/** A plain list: it doesn't notice when an entry is changed in place. */
export default function ListDemoScreen() {
  const list = useRef<VirtualListHandle>(null);
  // Made once by the initialiser; a fresh array at each drawing would lose the change that check
  // makes.
  const [entries] = useState(() => Array.from({ length: 5 }, (): Entry => ({ isCheck: false })));
  const [isRefreshing, setRefreshing] = useState(false);
  // The count itself isn't read. A new number makes the screen draw again, which a change inside
  // an entry doesn't do.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const check = () => {
    if (entries[0]) entries[0].isCheck = true;
    redraw();
  };
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => setRefreshing(false), 2000);
  };
  return (
    <View style={styles.page}>
      <Text onPress={check}>click</Text>
      <VirtualList
        ref={list}
        data={entries}
        renderItem={drawRow}
        refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />}
      />
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  page: { flex: 1, paddingTop: 100 },
  row: { marginTop: 100 },
});
