/*
 * Counts up once a second in a store that belongs to one screen. The effect starts the interval on
 * mount and its cleanup stops it; each tick changes data.num, which the observer reads and so
 * draws again.
 */
import { observable } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { makeStore } from "../../core/makeStore";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../../ui/kit/Text";

class StoreTestStore {
  data = { num: 1 };
  private timer: ReturnType<typeof setInterval> | undefined;

  constructor() {
    makeStore(this, { data: observable });
  }

  /**
   * Call clearTime before a second setTime, as only the latest timer is remembered.
   */
  setTime(): void {
    // changeNum is handed over without its object, so it must be bound to the store; the same goes
    // for clearTime, which the effect returns.
    this.timer = setInterval(this.changeNum, 1000);
  }

  changeNum(): void {
    this.data.num += 1;
  }

  clearTime(): void {
    clearInterval(this.timer);
    this.timer = undefined;
  }
}

/** A screen with a store of its own, which counts the seconds. */
export default observer(function StoreTestScreen() {
  const [store] = useState(() => new StoreTestStore());
  useEffect(() => {
    store.setTime();
    return store.clearTime;
  }, [store]);
  return <Text style={styles.text}>测试值变化{store.data.num}</Text>;
});

const styles = ScaledStyleSheet.create({ text: { fontSize: 20, color: "green" } });
