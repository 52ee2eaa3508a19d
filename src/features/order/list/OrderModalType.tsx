/*
 * Draws the drawer in which the learner picks a kind of order. Picking has two steps: a chip only
 * changes the local choice, and a button then reports it through `onConfirmCallBack`. The outer
 * component keeps that choice, while the inner one is rendered only as long as `useAppearance`
 * reports it as mounted.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { type Animated, View } from "react-native";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { globalStore } from "../../../school/globalStore";
import { OrderTypeEnum } from "../../../school/order/orderVocabulary";
import { FilterPanel } from "../../../ui/filter/FilterPanel";
import { Button } from "../../../ui/kit/Button";
import { Chip } from "../../../ui/kit/Chip";
import { useAppearance } from "../../../ui/kit/useAppearance";
import { HomeLineSpace } from "../../../ui/page/wrapWithSafe";

interface Props {
  show: boolean;
  /** Closes it without a change. */
  closePop: () => void;
  /** Receives an `OrderTypeEnum` value; 0 stands for all kinds. */
  onConfirmCallBack: (orderType: number) => void;
}

/** The kinds of orders that the school can have. */
function offeredKinds(): [name: string, orderType: number][] {
  const { configStore } = globalStore;
  const has = (name: string) => configStore.getSwitch(name);
  // Memberships need both the switch and the setting; if `vip_setting` is missing, they aren't
  // offered.
  const hasVip = has("vip") && configStore.configs.vip_setting?.switch_state === 1;
  // The third element says whether the kind is offered. It serves the filter below and is dropped
  // from the result.
  const kinds: [name: string, orderType: number, isOffered: boolean][] = [
    ["全部", OrderTypeEnum.NONE, true],
    ["课程", OrderTypeEnum.COURSE, true],
    ["班级", OrderTypeEnum.CLASSES, true],
    ["课时包", OrderTypeEnum.PERIODS_PACKAGE, has("contract")],
    ["计费约课", OrderTypeEnum.OTO, has("oto")],
    ["实物商品", OrderTypeEnum.GOODS, has("goods")],
    ["电子书", OrderTypeEnum.EBOOK, has("ebook")],
    ["会员", OrderTypeEnum.VIP, hasVip],
    ["套卷", OrderTypeEnum.PAPER_PACKAGE, has("question")],
    ["考试", OrderTypeEnum.EXAM, true],
  ];
  return kinds.filter(([, , isOffered]) => isOffered).map(([name, orderType]) => [name, orderType]);
}

/** The drawer that narrows the lists to one kind of order. It remembers its own choice while the screen is open. */
export function OrderModalType(props: Props) {
  // Kept here and not in `Drawer`, whose state would be lost whenever it is unmounted.
  const [chosen, setChosen] = useState<number>(OrderTypeEnum.NONE);
  const { isMounted, progress } = useAppearance(props.show);
  return isMounted ? <Drawer {...props} {...{ progress, chosen, setChosen }} /> : null;
}

interface DrawerProps extends Props {
  progress: Animated.Value;
  chosen: number;
  setChosen: (orderType: number) => void;
}

const Drawer = observer(function Drawer({
  show,
  closePop,
  onConfirmCallBack,
  progress,
  chosen,
  setChosen,
}: DrawerProps) {
  // Both buttons end here. Resetting confirms `NONE` at once, without a second press, and
  // `setChosen` moves the mark to 全部 along with it. Closing is left to the receiver, as `closePop`
  // is only for leaving without a change.
  const confirm = (orderType: number) => {
    setChosen(orderType);
    onConfirmCallBack(orderType);
  };
  // `offeredKinds` is called while rendering, so the observer also follows the observable settings
  // that it reads.
  return (
    <FilterPanel name="筛选" position="right" progress={progress} isOpen={show} onClose={closePop}>
      <View style={styles.panel}>
        <View style={styles.kinds}>
          {offeredKinds().map(([name, orderType]) => (
            <Chip
              key={orderType}
              text={name}
              isChosen={orderType === chosen}
              style={styles.kind}
              onPress={() => setChosen(orderType)}
            />
          ))}
        </View>
        <View style={styles.buttons}>
          <Button style={styles.button} onPress={() => confirm(OrderTypeEnum.NONE)}>
            重置
          </Button>
          <Button type="primary" style={styles.button} onPress={() => confirm(chosen)}>
            确定
          </Button>
        </View>
        <HomeLineSpace />
      </View>
    </FilterPanel>
  );
});

/**
 * The widths make two columns: 260 less twice 20 of padding leaves 220, which holds two chips of
 * 100 with 20 between them, but not a third. `alignContent` keeps the rows together at the top,
 * and `flex` on `kinds` pushes the buttons to the bottom.
 */
const styles = ScaledStyleSheet.create({
  panel: { flex: 1, width: 260, backgroundColor: "#fff" },
  kinds: {
    flex: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    alignContent: "flex-start",
    justifyContent: "space-between",
    rowGap: 12,
    padding: 20,
  },
  kind: { width: 100 },
  buttons: { flexDirection: "row", gap: 12, padding: 20 },
  button: { flex: 1 },
});
