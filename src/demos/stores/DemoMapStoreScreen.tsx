/*
 * Lists two beans with the shared demoMapStore and opens the detail screen of the one pressed. The
 * rows come from a delayed fetch, while the line at the top reads a bean that the store is asked
 * for once, by the id 1 and the key test1. The components that read an age are observers, so a
 * change made on the detail screen can show here without a new fetch.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import type { TestBean } from "../../core/MapStore";
import { routeTo } from "../../core/router/RouterManager";
import { globalStore } from "../../school/globalStore";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { later } from "../lists/samples";

/** Makes this list load again. */
const TEST_KEY = "testKey";
/**
 * The computed name is allowed because TEST_KEY is a const with a literal type.
 */
declare module "../../core/events/EventListenerHelper" {
  interface Events {
    [TEST_KEY]: boolean | undefined;
  }
}

const ROWS = [
  { id: 1, name: "te", age: 0 },
  { id: 2, name: "t2", age: 2 },
];

/** A list of the beans that `demoDetail` changes. */
export default observer(function DemoMapStoreScreen() {
  const [first] = useState(() => globalStore.demoMapStore.getSerialize(1, "test1"));
  return (
    <>
      <Text>age is {first.age}</Text>
      <RefreshListView
        refreshKeys={TEST_KEY}
        openObservable
        mapStore={globalStore.demoMapStore}
        onFetch={() => later(2000, ROWS)}
        renderItem={({ item }) => <Row bean={item as TestBean} />}
      />
    </>
  );
});

/**
 * Takes the whole bean and reads its age inside, so a change of age redraws this row by itself.
 */
const Row = observer(function Row({ bean }: { bean: TestBean }) {
  return (
    <Touchable onPress={() => routeTo("demoDetail", { id: bean.id })}>
      <Text>
        {"  age is:"}
        {bean.age}
      </Text>
    </Touchable>
  );
});
