import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useRef, useState } from "react";
import { View } from "react-native";
import type { Page, PlainRecord } from "../../core/beans";
import { addEventListener, type EventName } from "../../core/events/EventListenerHelper";
import { isWeb } from "../../core/platform/platform";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Pager } from "../kit/Pager";
import { Tabs } from "../kit/Tabs";
import { type RefreshListHandle, RefreshListView } from "../list/RefreshListView";
import { CatalogueStore } from "./CatalogueStore";
import { OfCampus } from "./OfCampus";
import { SortRow } from "./SortRow";

interface Props<Item> {
  /** The `ModuleTypeEnum` of the attributes by which the school sorts these things. */
  attributeKind: number;
  /** What `query` asks for: the page, its length, the order and the attributes. */
  onFetch: (query: PlainRecord) => Promise<Page<Item>>;
  renderItem: (item: Item) => ReactNode;
  /** The learner has bought something: the rows follow in their places. */
  boughtKey: EventName;
}

const PAGE_LENGTH = isWeb() ? 40 : 20;

/** Everything of a kind that the school offers, in tabs, with filters and sorting. */
export const CatalogueList = <Item,>(props: Props<Item>) => (
  <OfCampus>
    <Lists {...props} />
  </OfCampus>
);

const Lists = observer(function Lists<Item>({
  attributeKind,
  onFetch,
  renderItem,
  boughtKey,
}: Props<Item>) {
  const [store] = useState(() => new CatalogueStore(attributeKind));
  const lists = useRef<(RefreshListHandle | null)[]>([]);
  /** By which order and attributes the rows of each tab were asked for. */
  const asked = useRef<string[]>([]);
  const questionOf = (tab: number) =>
    `${store.currentSortId} ${store.attributeParams(tab).attr_val_id ?? 0}`;
  const reload = () => {
    const tab = store.currentListNumber;
    const list = lists.current[tab];
    // A tab with the same order and filter as before keeps its place.
    if (asked.current[tab] === questionOf(tab)) void list?.renew();
    else list?.handlerScrollRefresh();
  };
  useEffect(() => {
    store.loadClassify();
    const purchases = addEventListener(boughtKey, () => {
      void lists.current[store.currentListNumber]?.renew();
    });
    return () => purchases.remove();
  }, []);

  const goToTab = (tab: number) => {
    if (tab === store.currentListNumber) return;
    store.setCurrentListNumber(tab);
    reload();
  };
  return (
    <>
      <View style={styles.tabs}>
        {store.isReady ? (
          <Tabs
            tabs={store.tabs.map(({ id, text }) => ({ key: String(id), title: text }))}
            page={store.currentListNumber}
            onChange={(_, tab) => goToTab(tab)}
          />
        ) : null}
      </View>
      <SortRow store={store} onChange={reload} />
      <Pager index={store.currentListNumber} onRest={goToTab} style={globalStyles.flex}>
        {store.tabs.map(({ id }, tab) => (
          <RefreshListView
            key={id}
            ref={(list) => {
              lists.current[tab] = list;
            }}
            staysOnReturn
            isOnWhite
            isOfLearner={tab === store.currentListNumber}
            onFetch={(page) => {
              asked.current[tab] = questionOf(tab);
              return onFetch({
                page,
                limit: PAGE_LENGTH,
                ...store.attributeParams(tab),
                order_by: store.currentSortId,
              });
            }}
            renderItem={({ item }) => renderItem(item)}
          />
        ))}
      </Pager>
    </>
  );
});

const styles = ScaledStyleSheet.create({ tabs: { height: 44, backgroundColor: "#fff" } });
