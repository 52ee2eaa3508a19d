/*
 * Shows the filter as a panel in a full-screen modal, opened by the hook. The chips work on a copy
 * of the choices, which reaches the record only by way of `decide`, on confirm or reset. Every
 * other way out ends in the unmount, where `onClose` is called. A closing view therefore calls
 * either `onSelect` or `onClose`, not both.
 */
import { runInAction } from "mobx";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { closeModal, showFullScreenModal } from "../../core/dialogs/dialogs";
import { getStatusBarHeight } from "../../core/platform/platform";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { HEAD_VIEW_HEIGHT } from "../page/HeaderView";
import type { MultiTab } from "./filterTabs";
import { MultiAttrSelectList } from "./MultiAttrSelectList";

/**
 * Only what the panel needs of a multi tab, so a caller needn't make up a tab type or title.
 */
export type FilterData = Pick<MultiTab, "data" | "selectIndex" | "queryKey">;

interface Props {
  title: string;
  data: FilterData;
  showReset?: boolean;
  /** A reset gives an empty list. */
  onSelect: (selection: number[]) => void;
  /** Closed without a reset or "确定", which leaves the choices as they were. */
  onClose?: () => void;
}

/** What a button needs to open the filter, and to look open meanwhile. */
export function usePractiseFilter({
  onSelect,
  ...filter
}: Pick<Props, "data" | "showReset" | "onSelect">) {
  const [isOpen, setOpen] = useState(false);
  // The view is built from the props of the render in which the button was tapped; changes made
  // while it is open don't reach it.
  const open = () => {
    setOpen(true);
    const view = (
      <PractiseFilterView
        {...filter}
        title={itn("filter")}
        onSelect={(selection) => {
          // `onClose` isn't called after a decision, so the open state has to end here as well.
          setOpen(false);
          onSelect(selection);
        }}
        onClose={() => setOpen(false)}
      />
    );
    showFullScreenModal(view, { maskStyle: { backgroundColor: "rgba(0,0,0,0.3)" } });
  };
  return { isOpen, open };
}

/** Wide enough for the chips, where three quarters of the window would be much more. */
const MAX_WIDTH = 480;

/** Filters at the right of the screen; the mask shows beside them, and a tap on it closes them. */
export function PractiseFilterView({ title, data, showReset, onSelect, onClose }: Props) {
  // A window 400 wide gives 300; one 800 wide would give 600 and is held at 480.
  const width = Math.min(useWindowDimensions().width * 0.75, MAX_WIDTH);
  const { bottom } = useSafeAreaInsets();
  // A ref, because the cleanup has to see the value at once and nothing drawn depends on it.
  const isDecided = useRef(false);
  // An effect event sees the latest `onClose`, though the effect below runs only once.
  const leave = useEffectEvent(() => {
    if (!isDecided.current) onClose?.();
  });
  // With no dependencies the cleanup waits for the unmount, which covers the close button and the
  // mask alike.
  useEffect(() => () => leave(), []);
  const decide = (selection: number[]) => {
    // Must be set before the modal closes, or the unmount would count as a dismissal and call
    // `onClose` too.
    isDecided.current = true;
    runInAction(() => {
      // Puts a new array in place of the old one, which itself stays unchanged.
      data.selectIndex = selection;
    });
    closeModal();
    onSelect(selection);
  };

  // `box-none` lets taps beside the panel through to the mask. The first, empty view keeps the
  // title below the status bar and the height of a page header.
  return (
    <View style={styles.screen} pointerEvents="box-none">
      <View style={[styles.panel, { width }]}>
        <View style={{ height: getStatusBarHeight() + HEAD_VIEW_HEIGHT }} />
        <View style={styles.head}>
          <Text style={styles.title} role="heading">
            {title}
          </Text>
          <Touchable style={styles.close} onPress={() => closeModal()} label="关闭">
            <Image picture="module_common_ic_close" style={styles.cross} />
          </Touchable>
        </View>
        <MultiAttrSelectList
          data={data.data}
          selectIndex={[...data.selectIndex]}
          contentWidth={width}
          columns={3}
          showReset={showReset}
          showNewBottomView
          onResetCallBack={() => decide([])}
          onConfirmCallBack={decide}
        />
        <View style={[styles.foot, { height: bottom }]} />
      </View>
    </View>
  );
}

/**
 * The foot takes the height of the bottom inset, but `minHeight` keeps some space below the
 * buttons where the inset is zero.
 */
const styles = ScaledStyleSheet.create({
  screen: { flex: 1, flexDirection: "row", justifyContent: "flex-end" },
  panel: { backgroundColor: "#fff" },
  head: { ...globalStyles.rowItemBetweenCenter, paddingLeft: 18 },
  title: { fontSize: 17, fontWeight: "bold", color: globalColors.titleColor },
  close: { padding: 15 },
  cross: { width: 16, height: 16 },
  foot: { minHeight: 32 },
});
