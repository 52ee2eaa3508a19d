import type { ReactElement } from "react";
import { onlyNewest } from "../../core/answersInOrder";
import { isRecord, type Page } from "../../core/beans";
import { NoAnswer } from "../../core/http/NoAnswer";
import { isSessionOver, Refusal } from "../../core/http/Refusal";
import { reportFault } from "../../core/http/reportFault";
import { showFailure } from "../../core/http/showFailure";
import { makeStore } from "../../core/makeStore";
import { checkEmpty } from "../../core/text/checkEmpty";
import type { Occasion } from "../kit/RouteFocus";
import { askPatiently } from "../states/askPatiently";
import { isRefusal } from "../states/isRefusal";
import { JUST_NOW, LoadState } from "../states/LoadState";
import { ObservableList } from "./ObservableList";
import { RefreshState } from "./RefreshState";

export interface PagedListOptions<Reply, Item> {
  /**
   * Fetches one page, from 1 on. Keep a filter in a store or in `useListChoice`: a new choice calls this at once, while a
   * `useState` of the screen still has the old value.
   */
  onFetch: (page: number) => Promise<Reply>;
  /** The rows of a reply; by default its `list`, or the reply itself when it has none. */
  resultCovertToList?: (reply: Reply) => readonly Item[];
  /** Receives a reply that is news, before its rows show: for what else it tells. */
  take?: (reply: Reply) => void;
  /** Stays on screen during a retry, and with `alwaysShowListView` at all times; any other full load covers it. */
  ListHeaderComponent?: ReactElement | null;
  /** A failure keeps the list on screen, and its footer asks again. */
  alwaysShowListView?: boolean;
  /** Makes every row the observable bean that `mapStore` holds for it. Further pages load by hand only. */
  openObservable?: boolean;
  mapStore?: { createObserveData(record: never): Item };
  onObservableData?: (list: ObservableList<Item>) => void;
  /** The rows tell how the learner stands to them: after a sign-in they load again, in their places. */
  isOfLearner?: boolean;
  /** The learner finds the rows as they left them. Otherwise they load again when the learner comes back. */
  staysOnReturn?: boolean;
  onRefreshCallback?: () => void;
  onLoadMoreCallBack?: () => void;
  onRetryCallBack?: () => void;
  onErrorCallBack?: () => void;
}

/** So many pages at most are asked for at once. */
const MANY = 10;

interface Answer<Reply, Item> {
  page: number;
  items: readonly Item[];
  reply: Reply;
}

/** Loads a server list page after page, and knows what the screen shows meanwhile. */
export class PagedList<Reply, Item> {
  loadState: LoadState = LoadState.Init;
  footerState: RefreshState = RefreshState.Idle;
  isHeaderRefreshing = false;
  /** Why the last load has failed. */
  failure: unknown;
  private items: readonly Item[] = [];
  /** The rows of the page that came last. */
  private latest: readonly Item[] = [];
  /** How many pages follow those that are there. */
  private left = 0;
  private page = 1;
  private readonly begin = onlyNewest();
  private askedAt = 0;
  /** Another order or filter was chosen, but its rows have not come: those on show are still the old ones. */
  private isOther = false;
  private readonly beans?: ObservableList<Item>;
  private readonly options: () => PagedListOptions<Reply, Item>;
  private readonly goToTop: () => void;
  private readonly stay: () => void;
  private readonly below: () => number;

  /**
   * `options` is called whenever they are needed, since a screen may change them between two pages. `goToTop` runs when
   * the rows of another order or filter have come, and `stay` when newer ones have. `below` tells which part of the rows lies below the screen.
   */
  constructor(
    options: () => PagedListOptions<Reply, Item>,
    goToTop = () => {},
    stay = () => {},
    below = () => 0,
  ) {
    this.options = options;
    this.goToTop = goToTop;
    this.stay = stay;
    this.below = below;
    if (options().openObservable) {
      this.beans = new ObservableList();
      options().onObservableData?.(this.beans);
    }
    makeStore(this);
  }

  get rows(): readonly Item[] {
    return this.beans?.data ?? this.items;
  }

  /** The old rows are still on show while those of another order or filter are on their way. */
  get isOutdated(): boolean {
    return this.isOther && !this.isHeaderRefreshing && this.loadState === LoadState.Finish;
  }

  /** The first page is missing from a list that a failure keeps on screen. */
  get isMissing(): boolean {
    return this.rows.length === 0 && this.footerState === RefreshState.Failure;
  }

  /**
   * Starts anew from page 1: with the loading view, or in place under the pull indicator. `isOther` tells that another
   * order or filter was chosen, whose rows begin at the top.
   */
  onRefresh(
    showLoading = true,
    isOther = false,
    occasion: Occasion = showLoading || isOther ? "asked" : "news",
  ): void {
    const { ListHeaderComponent, onRefreshCallback } = this.options();
    if (!showLoading) this.keepRows();
    else this.loadState = ListHeaderComponent ? LoadState.Init : LoadState.Loading;
    this.isHeaderRefreshing = !showLoading;
    this.isOther ||= isOther;
    onRefreshCallback?.();
    void this.ask(1, occasion);
  }

  /** Starts anew from page 1 by another order or filter, without any indicator. */
  handlerScrollRefresh(): void {
    this.isOther = true;
    this.handlerRefreshCalendar();
    this.options().onRefreshCallback?.();
  }

  /** Starts anew from page 1 without any indicator, unnoticed by `onRefreshCallback`. */
  handlerRefreshCalendar(): void {
    this.keepRows();
    this.isHeaderRefreshing = false;
    void this.ask(1);
  }

  loadMore(): void {
    if (this.isFooterRefreshing()) return;
    this.footerState = RefreshState.Refreshing;
    void this.ask(this.page);
  }

  /** The end of the rows is near, or the learner tries a failed page again. */
  onEndReached(): void {
    if (!this.enableLoadMoreState()) return;
    this.loadMore();
    this.options().onLoadMoreCallBack?.();
  }

  enableLoadMoreState(): boolean {
    const isBusyOrDone = this.isFooterRefreshing() || this.footerState === RefreshState.NoMoreData;
    return !isBusyOrDone && this.items.length > 0 && !this.isHeaderRefreshing;
  }

  isFooterRefreshing(): boolean {
    return this.footerState === RefreshState.Refreshing;
  }

  /** Asks again for the first page, which has failed. */
  retry(): void {
    this.options().onRetryCallBack?.();
    this.loadState = LoadState.Loading;
    void this.ask(1);
  }

  /** Somebody has signed in: a list that stands on a failure, or still waits as a visitor's, starts anew. */
  onLogin(): void {
    if (this.loadState !== LoadState.Finish || this.isMissing) this.onRefresh();
    else if (this.options().isOfLearner) void this.renew();
  }

  /** The learner is back on the page, or a refusal has shown that it is out of date. */
  comeBack(occasion: Occasion = "return", hasNews = false): void {
    if (this.options().staysOnReturn && occasion === "return") return;
    if (!hasNews && performance.now() - this.askedAt < JUST_NOW) return;
    void this.renew(occasion);
  }

  /** Asks again for all pages that are there, and shows them at once: whoever has read on stays where they are. */
  async renew(occasion: Occasion = "news"): Promise<void> {
    // What lies under the loading view or a failure may be the rows of another filter.
    if (this.loadState !== LoadState.Finish) return this.onRefresh();
    if (this.isOther) return this.handlerRefreshCalendar();
    this.isHeaderRefreshing = false;
    await this.ask(1, occasion, this.page - 1);
  }

  /** Puts rows in by hand, as if `page` had just brought them. */
  _handleData(page: number, reply: Reply | readonly Item[], isConverted = false): void {
    this.begin();
    const items = isConverted ? (reply as readonly Item[]) : this.convert(reply as Reply);
    this.takeAll([{ page, items, reply }]);
  }

  /** The list has left the screen. */
  stop(): void {
    this.begin();
  }

  /** Rows stay on show while new ones load. Without any, the list would say "no data": it is covered. */
  private keepRows(): void {
    if (this.loadState === LoadState.Finish) return;
    const hasOwn = this.rows.length > 0 && !this.isOther;
    this.loadState = hasOwn ? LoadState.Finish : LoadState.Loading;
  }

  /** Asks for one page, or anew for the `count` that are there. */
  private async ask(first: number, occasion: Occasion = "asked", count = 0): Promise<void> {
    const isNewest = this.begin();
    this.askedAt = performance.now();
    // No next page may load before these have come.
    const hasNext = this.rows.length > 0 && this.footerState !== RefreshState.NoMoreData;
    if (hasNext) this.footerState = RefreshState.Refreshing;
    // Rows that are still to come can't have changed.
    const isOnShow = () =>
      isNewest() &&
      first === 1 &&
      (this.loadState === LoadState.Finish || occasion === "news") &&
      !this.isOther;
    const { left } = this;
    const fetchPages = async (page: number, due: number) => {
      const answers: Answer<Reply, Item>[] = [];
      while (answers.length < due && isNewest()) {
        const length = Math.min(MANY, due - answers.length);
        const next = Array.from({ length }, (_, index) => page + answers.length + index);
        answers.push(...(await Promise.all(next.map(this.fetch))));
      }
      return answers;
    };
    const fetchAll = async () => {
      const answers = await fetchPages(first, Math.max(1, count));
      if (count === 0) return answers;
      // Newer rows may have pushed those on show onto later pages.
      const pushed = leftAfter(answers.at(-1)) - left - count * this.below();
      return [...answers, ...(await fetchPages(count + 1, Math.min(MANY, Math.ceil(pushed))))];
    };
    try {
      const answers = await askPatiently(fetchAll, isOnShow, occasion);
      if (!isNewest()) return;
      for (const { reply } of answers) this.options().take?.(reply);
      this.takeAll(answers);
    } catch (error) {
      reportFault(error);
      if (!isNewest()) return;
      this.options().onErrorCallBack?.();
      if (first === 1) this.fail(error, occasion);
      else this.footerState = RefreshState.Failure;
    }
  }

  private async fetch(page: number): Promise<Answer<Reply, Item>> {
    const reply = await this.options().onFetch(page);
    return { page, reply, items: this.convert(reply) };
  }

  private takeAll(answers: readonly Answer<unknown, Item>[]): void {
    if (answers[0]?.page === 1) {
      this.page = 1;
      if (this.isOther) this.goToTop();
      else this.stay();
      this.isOther = false;
    }
    for (const answer of answers) {
      this.take(answer);
      // Rows may have gone meanwhile, and the later pages with them.
      if (this.footerState !== RefreshState.CanLoadMore) return;
    }
  }

  private convert(reply: Reply): readonly Item[] {
    const { resultCovertToList = listOfReply<Reply, Item> } = this.options();
    return resultCovertToList(reply);
  }

  private take(answer: Answer<unknown, Item>): void {
    const { page, items } = answer;
    // Some schools answer every page with the same rows.
    const isRepeated = page > 1 && areSame(items, this.latest);
    const isEmpty = isRepeated || checkEmpty(items);

    this.show(page, isEmpty ? [] : items);
    this.latest = items;
    if (!isEmpty) {
      this.page += 1;
      this.left = leftAfter(answer);
    }
    const more = !isEmpty && this.left !== 0;
    this.loadState = LoadState.Finish;
    this.isHeaderRefreshing = false;
    if (more) this.footerState = RefreshState.CanLoadMore;
    else this.footerState = isEmpty && page === 1 ? RefreshState.Idle : RefreshState.NoMoreData;
  }

  private show(page: number, items: readonly Item[]): void {
    const { mapStore } = this.options();
    if (!this.beans) this.items = page === 1 ? items : [...this.items, ...items];
    else if (mapStore) this.beans.setData(page, items as never[], mapStore.createObserveData);
  }

  /** The first page hasn't come. */
  private fail(error: unknown, occasion: Occasion): void {
    const { alwaysShowListView } = this.options();
    this.failure = error;
    this.isHeaderRefreshing = false;
    const isUnanswered = !(error instanceof Refusal);
    const stays = !isRefusal(error, occasion) && !this.isOther;
    const isInPlace = this.loadState === LoadState.Finish && stays;
    if (this.rows.length > 0 && (alwaysShowListView || isInPlace)) {
      // Otherwise the learner would take the old rows for the new ones.
      if (isUnanswered && (occasion === "asked" || this.isOther)) showFailure(error);
      this.goOn();
      return;
    }
    this.footerState = RefreshState.Failure;
    if (alwaysShowListView) this.loadState = LoadState.Finish;
    else if (isSessionOver(error)) this.loadState = LoadState.Login;
    else this.loadState = LoadState.Error;
  }

  /** The rows stay as they were. A new array has the list report its end again, which loads the next page. */
  private goOn(): void {
    this.isOther = false;
    this.loadState = LoadState.Finish;
    if (this.isFooterRefreshing()) this.footerState = RefreshState.CanLoadMore;
    this.items = [...this.items];
  }
}

function listOfReply<Reply, Item>(reply: Reply): readonly Item[] {
  const items = (reply as { list?: Item[] } | null)?.list ?? reply;
  if (!Array.isArray(items) && (reply === null || !checkEmpty(items)))
    throw new NoAnswer("The reply holds no list");
  return items as readonly Item[];
}

/** How many pages follow one, the last of them as a fraction where the school counts the rows. */
function leftAfter(answer?: { page: number; reply: unknown }): number {
  if (!isRecord(answer?.reply)) return 0;
  const { list, limit, total, current_page, last_page } = answer.reply as unknown as Page<unknown>;
  // Some schools leave out which page it is.
  const page = current_page || answer.page;
  return limit ? (total - list.length) / limit + 1 - page : Math.max(0, (last_page || 0) - page);
}

/** Whether two pages hold the same records. Their other fields may differ, such as the time left. */
function areSame(rows: readonly unknown[], others: readonly unknown[]): boolean {
  if (rows.length === 0 || rows.length !== others.length) return false;
  const ids = rows.map(idOf);
  return !ids.includes(undefined) && new Set(ids).size === ids.length
    ? others.every((row, index) => idOf(row) === ids[index])
    : JSON.stringify(rows) === JSON.stringify(others);
}

const idOf = (row: unknown) => (isRecord(row) && row.id) || undefined;
