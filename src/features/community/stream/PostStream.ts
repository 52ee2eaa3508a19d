import { makeAutoObservable, observableRef } from "mobx";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { isWeb } from "../../../core/platform/platform";
import { CommunityApi, type PostFilters } from "../../../school/community/CommunityApi";
import type { PlateBean } from "../../../school/community/communityBeans";
import { choiceTab, type SingleTab } from "../../../ui/filter/filterTabs";
import { CommunityRefreshKey, POSTSORT } from "../communityVocabulary";
import { loadPosts } from "../post/post";

/** What the learner chooses above the posts: a board by its place, an order, or whose posts. */
export interface Selection {
  selectIndex?: number;
  tab?: "hot" | "new";
  scoped?: POSTSORT;
}

/** The posts of one place, as the learner has narrowed them down and ordered them. */
export class PostStream {
  /** The boards, once they are known. */
  menu: readonly SingleTab[] = [];
  params: PostFilters;
  isMine = false;

  constructor(
    readonly refreshKey: keyof typeof CommunityRefreshKey,
    readonly place: PostFilters,
  ) {
    this.params = { ...place, tab: "hot" };
    makeAutoObservable(
      this,
      { place: false, menu: observableRef, params: observableRef },
      { autoBind: true },
    );
  }

  setPlates(plates: readonly PlateBean[]): void {
    const boards = plates.map(({ id, name }) => ({ id, title: name }));
    const tab = choiceTab("选择版块", "classify_id", boards);
    const chosen = tab.data.findIndex(({ id }) => id === this.params.plate_id);
    this.menu = [{ ...tab, selectIndex: Math.max(0, chosen) }];
  }

  onSelect({ selectIndex, tab, scoped }: Selection): void {
    if (selectIndex !== undefined)
      this.params = { ...this.params, plate_id: this.menu[0]?.data[selectIndex]?.id || "" };
    if (tab) this.params = { ...this.params, tab };
    if (scoped) this.isMine = scoped !== POSTSORT.ALL;
    // In a browser the rows stay, since the boards stand among them.
    sendEvent(CommunityRefreshKey[this.refreshKey], isWeb());
  }

  load(page: number) {
    const { getMyPost, getPostList } = CommunityApi;
    return loadPosts((this.isMine ? getMyPost : getPostList)(page, this.params));
  }
}
