import { reaction } from "mobx";
import { Observer, observer } from "mobx-react-lite";
import {
  type ComponentType,
  type ReactElement,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import { Dimensions, StyleSheet, View } from "react-native";
import type { EventName } from "../../core/events/EventListenerHelper";
import { isIOS, isWeb } from "../../core/platform/platform";
import { globalStyles } from "../../core/style/colors";
import { column } from "../../core/style/column";
import { adapterSize, createStyle } from "../../core/style/ScaledStyleSheet";
import { LoginEvent } from "../../school/login/loginVocabulary";
import { RouteFocus } from "../kit/RouteFocus";
import { SloganView } from "../page/SloganView";
import { type EmptyStateProps, EmptyStateView } from "../states/EmptyStateView";
import { LoadingStateView } from "../states/LoadingStateView";
import { LoadState } from "../states/LoadState";
import { PullToRefresh } from "../states/PullToRefresh";
import { RefreshListenerDelegate } from "../states/RefreshListenerDelegate";
import { retryViews } from "../states/retryViews";
import { type StateContainerProps, StateContainerView } from "../states/StateContainerView";
import { useReadOut } from "../states/useReadOut";
import { HeldRows } from "./HeldRows";
import { LoadMoreFooter } from "./LoadMoreFooter";
import { PagedList, type PagedListOptions } from "./PagedList";
import {
  type RowInfo,
  type Section,
  VirtualList,
  type VirtualListHandle,
  type VirtualListProps,
} from "./VirtualList";
import { WaterfallList } from "./WaterfallList";

/**
 * The list of nearly every list screen. The screen tells how to fetch a page and how to draw a row; the list does the
 * rest: paging, refreshing, and what stands there while it loads, when it failed and when there is nothing.
 */

interface ListProps<Reply, Item>
  extends PagedListOptions<Reply, Item>,
    Omit<VirtualListProps, keyof Drawing | OwnSettings> {
  ref?: Ref<RefreshListHandle>;
  /** Pull to refresh. */
  enableRefresh?: boolean;
  /** A pull covers the rows with the loading view. */
  isHomeShowWait?: boolean;
  /** The next page loads when the end of the rows is near. */
  enableLoadMore?: boolean;
  /** The next page loads when the footer is tapped. */
  needManualLoadMore?: boolean;
  /** App events that reload the list: in place when their data counts as true, else with the loading view. */
  refreshKeys?: EventName | EventName[];
  /** It loads a lot: a return to the page within a minute renews it only after a lesson. */
  isSparing?: boolean;
  /** So much of the header scrolls away; the rest of it stays above the rows. */
  pinnedAt?: number;
  /** Text to read, or plain rows: a wide window shows them in one column, while cards stand side by side. */
  isColumn?: boolean;
  /** The rows have no frame: the list is white, also where its last line is not full. */
  isOnWhite?: boolean;
  /** The school footer below the rows. */
  isNeedSlogan?: boolean;
  showEmptyView?: boolean;
  placeHolderProps?: PlaceHolderProps;
}

interface PlaceHolderProps
  extends EmptyStateProps,
    Omit<StateContainerProps, "loadState" | "children" | "emptyView" | "needHomeLoading"> {
  emptyView?: ReactElement | ComponentType;
}

/** What the list always decides. */
type OwnSettings = "ref" | "held" | "data" | "ListHeaderComponent" | "ListEmptyComponent";

type Drawing = Pick<
  VirtualListProps,
  "renderItem" | "renderSectionHeader" | "renderSectionFooter" | "stickySectionHeadersEnabled"
>;

interface RowsProps<Reply, Item> extends ListProps<Reply, Item> {
  renderItem: (info: RowInfo<Item>) => ReactNode;
  renderSectionHeader?: undefined;
  /** Two columns of rows of different heights. */
  isWaterFlow?: boolean;
}

interface SectionsProps<Reply, S extends Section> extends ListProps<Reply, S> {
  renderItem: (info: RowInfo<S["data"][number]> & { section: S }) => ReactNode;
  renderSectionHeader: (info: { section: S }) => ReactNode;
  renderSectionFooter?: (info: { section: S }) => ReactNode;
  stickySectionHeadersEnabled?: boolean;
}

/** What the type of a reply tells about its rows. */
type ItemOf<Reply> = Reply extends { list: readonly (infer Item)[] }
  ? Item
  : Reply extends readonly (infer Item)[]
    ? Item
    : unknown;

/** What a screen may ask of its list. */
export interface RefreshListHandle
  extends Pick<
    PagedList<unknown, unknown>,
    | "onRefresh"
    | "handlerScrollRefresh"
    | "handlerRefreshCalendar"
    | "renew"
    | "loadMore"
    | "enableLoadMoreState"
    | "isFooterRefreshing"
    | "_handleData"
  > {
  _scrollToIndex(index: number): void;
  readonly listView: VirtualListHandle | null;
}

export function RefreshListView<Reply, Item = ItemOf<Reply>>(
  props: RowsProps<Reply, Item>,
): ReactElement;
export function RefreshListView<Reply, S extends Section = ItemOf<Reply> & Section>(
  props: SectionsProps<Reply, S>,
): ReactElement;
export function RefreshListView(
  props: ListProps<unknown, unknown> & Drawing & { isWaterFlow?: boolean },
): ReactElement {
  const latestProps = useRef(props);
  latestProps.current = props;
  const listView = useRef<VirtualListHandle>(null);
  /** Scrolls back to the first row, right below the part of the header that stays. */
  const goToTop = () => {
    const view = listView.current;
    if (!view) return;
    const header = view.getFirstItemOffset();
    const { pinnedAt = header } = latestProps.current;
    if (view.getAbsoluteLastScrollOffset() > pinnedAt)
      void view.scrollToIndex({ index: 0, viewOffset: pinnedAt - header, animated: false });
  };
  const [held] = useState(() => new HeldRows(listView));
  const [list] = useState(
    () =>
      new PagedList(
        () => latestProps.current,
        goToTop,
        () => held.hold(),
        () => held.below(),
      ),
  );
  const [stateViews] = useState(() => retryViews(list.retry, () => list.failure));
  const height = useRef(Dimensions.get("window").height);
  const [width, setWidth] = useState(() => Dimensions.get("window").width);
  const [isLate, setLate] = useState(false);

  // Most answers come so soon that the pale rows would only flicker.
  useEffect(() => reaction(() => list.isOutdated, setLate, { delay: 300 }), [list]);

  useEffect(() => {
    // Rows of an earlier visit stay while the new ones come.
    if (list.rows.length > 0) void list.renew();
    else list.onRefresh();
    const news = new RefreshListenerDelegate();
    news.registerListeners(LoginEvent.LoginSuccess, list.onLogin);
    news.registerListeners(latestProps.current.refreshKeys, (data) =>
      list.onRefresh(!data, false, "news"),
    );
    return () => {
      news.unRegisterListeners();
      list.stop();
    };
  }, [list]);

  useImperativeHandle(
    props.ref,
    () => ({
      onRefresh: list.onRefresh,
      handlerScrollRefresh: list.handlerScrollRefresh,
      handlerRefreshCalendar: list.handlerRefreshCalendar,
      renew: list.renew,
      loadMore: list.loadMore,
      enableLoadMoreState: list.enableLoadMoreState,
      isFooterRefreshing: list.isFooterRefreshing,
      _handleData: list._handleData,
      _scrollToIndex(index) {
        void listView.current?.scrollToIndex({ index: Math.max(index, 0), animated: true });
      },
      get listView() {
        return listView.current;
      },
    }),
    [list],
  );

  const {
    enableRefresh = true,
    isHomeShowWait = false,
    enableLoadMore = true,
    needManualLoadMore = false,
    isColumn = false,
    isOnWhite = false,
    isNeedSlogan = true,
    isWaterFlow = false,
    showEmptyView = true,
    placeHolderProps: { emptyView, ...placeHolderProps } = {},
    ListHeaderComponent,
    style,
    contentContainerStyle,
    ...listProps
  } = props;
  const List = isWaterFlow ? WaterfallList : VirtualList;
  const columns = isColumn ? 1 : columnsIn(width, isWaterFlow);
  const hasFrames = columns > 1 && !isOnWhite && !isWaterFlow && props.numColumns === undefined;
  const renderItem = hasFrames ? besideOthers(props.renderItem) : props.renderItem;

  const draw = () => {
    const isLoading =
      list.loadState === LoadState.Loading ||
      (props.alwaysShowListView === true && list.loadState === LoadState.Init);
    const isLoadingBelowHeader = Boolean(ListHeaderComponent) && isLoading;
    const rows = isLoadingBelowHeader ? [] : list.rows;
    const loading = (
      <View style={{ height: height.current }}>
        <LoadingStateView style={styles.loading} />
      </View>
    );
    const empty = list.isMissing
      ? stateViews.errorView()
      : (emptyView ?? <EmptyStateView {...placeHolderProps} />);
    const footer = (
      <>
        {(enableLoadMore || needManualLoadMore) && !isLoadingBelowHeader && !list.isMissing ? (
          <LoadMoreFooter
            footRefreshState={list.footerState}
            manualLoadMore={needManualLoadMore}
            onLoadMore={list.loadMore}
            onRetryLoading={list.loadMore}
          />
        ) : null}
        {isNeedSlogan ? <SloganView needShowSchool style={styles.slogan} /> : null}
      </>
    );

    const loadState = isLoadingBelowHeader ? LoadState.Finish : list.loadState;
    const page = (
      <StateContainerView
        {...stateViews}
        {...placeHolderProps}
        needHomeLoading={Boolean(placeHolderProps.homeLoadingView)}
        loadState={loadState}
      >
        <List
          onEndReached={enableLoadMore ? list.onEndReached : undefined}
          onEndReachedThreshold={isWeb() ? 0.5 : 0.2}
          onLayout={({ nativeEvent }) => {
            height.current = Math.max(height.current, nativeEvent.layout.height);
            setWidth(nativeEvent.layout.width);
          }}
          numColumns={columns}
          style={[isOnWhite && styles.white, style, isLate && list.isOutdated && outdated]}
          aria-busy={list.isOutdated}
          ListFooterComponent={footer}
          ListFooterComponentStyle={!isWeb() && rows.length > 0 ? styles.footer : undefined}
          {...listProps}
          renderItem={renderItem}
          ref={listView}
          held={held}
          data={rows}
          ListHeaderComponent={ListHeaderComponent}
          ListEmptyComponent={isLoadingBelowHeader ? loading : showEmptyView ? empty : null}
          contentContainerStyle={[styles.content, isColumn && column, contentContainerStyle]}
          refreshControl={
            enableRefresh ? (
              <PullToRefresh
                refreshing={list.isHeaderRefreshing}
                onRefresh={() => list.onRefresh(isHomeShowWait && !isIOS(), false, "asked")}
              />
            ) : undefined
          }
        />
      </StateContainerView>
    );
    // Otherwise the page would turn from grey to white as the rows come.
    return isOnWhite && loadState !== LoadState.Finish ? (
      <View style={[globalStyles.flex, styles.white]}>{page}</View>
    ) : (
      page
    );
  };
  return (
    <>
      <RouteFocus callback={list.comeBack} isSparing={props.isSparing} />
      {props.renderSectionHeader ? null : <Count list={list} />}
      <Observer>{draw}</Observer>
    </>
  );
}

/** Has a screen reader say that the rows have come. */
const Count = observer(function Count({ list }: { list: PagedList<unknown, unknown> }) {
  const isThere = list.loadState === LoadState.Finish && list.rows.length > 0;
  useReadOut(isThere ? `已显示${list.rows.length}条` : undefined);
  return null;
});

/** How many cards have room side by side; those of a waterfall are half as wide as a phone. */
const columnsIn = (width: number, isWaterFlow: boolean) =>
  isWaterFlow
    ? Math.max(2, Math.floor(width / adapterSize(220)))
    : Math.max(1, Math.floor(width / adapterSize(360)));

/** Between two cards their margins would add up. Each gives up a part, so that gaps are as wide as the edge. */
const besideOthers =
  (renderItem: Drawing["renderItem"]): Drawing["renderItem"] =>
  (info) => {
    const { columnIndex, columns } = info;
    const share = adapterSize(12) / columns;
    const place = {
      // The library makes all places of a line equally high: the card fills its place.
      flexGrow: 1,
      marginLeft: -share * columnIndex,
      marginRight: -share * (columns - 1 - columnIndex),
    };
    return <View style={place}>{renderItem(info)}</View>;
  };

const outdated = createStyle({
  opacity: 0.4,
  web: { transitionProperty: "opacity", transitionDuration: "0.2s" },
});

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  white: { backgroundColor: "#fff" },
  /** Right below the header, which may take up most of the screen. */
  loading: { justifyContent: "flex-start", paddingTop: 40 },
  /** The school footer stands at the bottom of the screen when the rows don't reach it. */
  footer: { flexGrow: 1 },
  slogan: { marginTop: "auto" },
});
