import { makeStore } from "../../core/makeStore";
import { LruHistoryHelper, MAX_SIZE } from "../../core/storage/LruHistoryHelper";
import { CommonApi } from "../../school/common/CommonApi";
import type { SearchSuggestionBean } from "../../school/common/commonBeans";
import type { SearchHistoryKey } from "../../school/common/searchHistories";
import { NewCourseTypeEnum } from "../../school/course/periodVocabulary";

export interface SearchOptions {
  /** Where the texts that were searched for on this page are stored. */
  searchHistoryKey: SearchHistoryKey;
  maxSaveLength?: number;
  /** Fetches suggestions for what the learner types. */
  hasSuggestions?: boolean;
  /** The kind of course to suggest; `CLASS_COURSE` suggests classes. */
  searchType?: number;
}

const SUGGESTIONS = 10;

/** What a search page knows: the text in its box, earlier ones, suggestions, and whether results are shown. */
export class SearchStore {
  searchText = "";
  /** What the results are for, while the box may hold another text already. */
  searched = "";
  /** How many searches there were. */
  searches = 0;
  historySearch: readonly string[] = [];
  searchList: readonly SearchSuggestionBean[] = [];
  pageStatus: "init" | "result" = "init";
  private readonly options: Required<SearchOptions>;
  private readonly delay = 500;
  private lastRequestTime = 0;
  private timer?: ReturnType<typeof setTimeout>;

  constructor({
    searchHistoryKey,
    maxSaveLength = MAX_SIZE,
    hasSuggestions = true,
    searchType = NewCourseTypeEnum.COMMON_COURSE,
  }: SearchOptions) {
    this.options = { searchHistoryKey, maxSaveLength, hasSuggestions, searchType };
    makeStore(this);
    void LruHistoryHelper.getHistory(searchHistoryKey).then(this.setHistorySearch);
  }

  get isHintListShow(): boolean {
    return this.searchText.trim() !== "";
  }

  get isCourseListShow(): boolean {
    return this.pageStatus === "result";
  }

  get isClassSearch(): boolean {
    return this.options.searchType === NewCourseTypeEnum.CLASS_COURSE;
  }

  onChangeText(text: string): void {
    this.searchText = text;
    clearTimeout(this.timer);
    if (!this.isHintListShow) {
      this.resetUi();
      this.searchList = [];
    } else if (this.options.hasSuggestions) this.loadSearchList();
  }

  /** The first letter after a pause asks at once, a burst of typing once more when it ends. */
  private loadSearchList(): void {
    const { searchText, delay } = this;
    const now = Date.now();
    const isBurst = now - this.lastRequestTime < delay;
    this.lastRequestTime = now;
    if (isBurst) this.timer = setTimeout(() => this.searchKeyWord(searchText), delay);
    else void this.searchKeyWord(searchText);
  }

  private async searchKeyWord(text: string): Promise<void> {
    const { searchType } = this.options;
    try {
      const { list } = this.isClassSearch
        ? await CommonApi.getSearchClassList(SUGGESTIONS, 1, text)
        : await CommonApi.getSearchList(SUGGESTIONS, 1, text, searchType);
      if (text === this.searchText) this.setSearchList(list);
    } catch {
      // The learner can search without suggestions.
    }
  }

  /** Shows the results for a suggestion, or for the text in the box. */
  searchPress(text = this.searchText): void {
    this.keyHistoryPress(text);
    if (this.options.hasSuggestions) void this.searchKeyWord(text);
  }

  /** Shows the results for an earlier text. */
  keyHistoryPress(text: string): void {
    this.pageStatus = "result";
    this.searchText = text;
    this.searched = text;
    this.searches += 1;
    this.addHistorySearchStorage(text);
  }

  addHistorySearchStorage(text: string): void {
    const entry = text.trim();
    const { searchHistoryKey, maxSaveLength } = this.options;
    if (!entry) return;
    void LruHistoryHelper.saveHistory(searchHistoryKey, entry, maxSaveLength).then(
      this.setHistorySearch,
    );
  }

  deleteHistorySearchStorage(text: string): void {
    void LruHistoryHelper.deleteHistory(this.options.searchHistoryKey, text).then(
      this.setHistorySearch,
    );
  }

  deleteAll(): void {
    this.historySearch = [];
    void LruHistoryHelper.clearHistory(this.options.searchHistoryKey);
  }

  resetUi(): void {
    this.pageStatus = "init";
  }

  dispose(): void {
    clearTimeout(this.timer);
  }

  private setHistorySearch(history: unknown[]): void {
    this.historySearch = history.filter((text) => typeof text === "string");
  }

  private setSearchList(list: readonly SearchSuggestionBean[]): void {
    this.searchList = list;
  }
}
