/*
 * Shows the learner's lessons under tabs and a filter, or the packages while their tab is open.
 * `ScheduleStore` holds the tabs, the filter and the requests; the screen draws from it and passes
 * taps and choices back. `visits` is the key of the content, so when it grows React drops the list
 * together with its filter and builds both anew. A choice in the filter keeps the list and only
 * refreshes it.
 */
import { observer } from "mobx-react-lite";
import { type RefObject, useRef, useState } from "react";
import { View } from "react-native";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { DropdownMenuWrapper } from "../../../ui/filter/DropdownMenuWrapper";
import { type RefreshListHandle, RefreshListView } from "../../../ui/list/RefreshListView";
import { HeadPositionTabs } from "../../../ui/page/HeadPositionTabs";
import { TAB_HEIGHT } from "../../../ui/page/PositionStore";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { PackageTab } from "../packages/PackageTab";
import { ScheduleListView } from "./ScheduleListView";
import { ScheduleStore } from "./ScheduleStore";

/** The lessons that the school has arranged for the learner, and the hours that they come from. */
export default observer(function ScheduleScreen() {
  // The store sends requests from its constructor. The function given to `useState` runs for the
  // first drawing only, whereas a store built directly in the call would ask the school again each
  // time.
  const [store] = useState(() => new ScheduleStore());
  const list = useRef<RefreshListHandle>(null);
  const { scheduleTabs, tabIndex, visits } = store;
  useNextScreens("scheduleComment", "scheduleCommunicate", "contractOutline");
  return (
    <TitledPage>
      {scheduleTabs.length > 0 ? (
        <HeadPositionTabs
          tabs={scheduleTabs.map(({ text }) => text)}
          index={tabIndex}
          onTabPress={store.selectTabs}
        />
      ) : (
        !store.isSettled && <View style={[styles.tabs, { height: TAB_HEIGHT }]} />
      )}
      {store.isOnPackages ? (
        <PackageTab key={visits} kinds={store.packageTabs} />
      ) : (
        <Lessons key={visits} store={store} list={list} />
      )}
    </TitledPage>
  );
});

interface LessonsProps {
  store: ScheduleStore;
  /** From the parent: a new list may have replaced this one by the time the school grants leave, and must show it. */
  list: RefObject<RefreshListHandle | null>;
}

/**
 * `onLeave` looks up `list.current` only when leave is granted, so it reaches the list that is
 * mounted then. With the packages open there is no list, and `?.` makes the call do nothing.
 */
const Lessons = observer(function Lessons({ store, list }: LessonsProps) {
  return (
    <DropdownMenuWrapper
      data={store.downTabs}
      onSelectCallBack={(_, params) => {
        // The choice has to be stored before the refresh, because `store.fetch` adds whatever
        // filter the store holds when it asks.
        store.choose(params);
        list.current?.onRefresh();
      }}
    >
      <RefreshListView
        ref={list}
        onFetch={store.fetch}
        isNeedSlogan={false}
        placeHolderProps={{ emptyText: "当前没有排课数据~" }}
        renderItem={({ item }) => (
          <ScheduleListView data={item} onLeave={() => list.current?.renew()} />
        )}
      />
    </DropdownMenuWrapper>
  );
});

const styles = ScaledStyleSheet.create({
  tabs: { backgroundColor: "#fff" },
});
