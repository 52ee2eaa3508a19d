import { makeStore } from "../../../core/makeStore";
import { CommunityApi, type PostFilters } from "../../../school/community/CommunityApi";
import type { PlateBean } from "../../../school/community/communityBeans";
import { choiceTab, type SingleTab } from "../../../ui/filter/filterTabs";
import { type CommunityRefreshKey, POSTSORT } from "../communityVocabulary";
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
  /** The choice by which the posts on show were asked for; none where there are no posts. */
  private answered: Pick<PostStream, "params" | "isMine"> | undefined;

  constructor(
    readonly refreshKey: keyof typeof CommunityRefreshKey,
    readonly place: PostFilters,
  ) {
    this.params = { ...place, tab: "hot" };
    makeStore(this);
  }

  setPlates(plates: readonly PlateBean[]): void {
    const boards = plates.map(({ id, name }) => ({ id, title: name }));
    this.setMenu([choiceTab("选择版块", "classify_id", boards)]);
  }

  /** The board that is asked for is the chosen one. */
  private setMenu(menu: readonly SingleTab[]): void {
    this.menu = menu.map((tab) => {
      const chosen = tab.data.findIndex(({ id }) => id === this.params.plate_id);
      return { ...tab, selectIndex: Math.max(0, chosen) };
    });
  }

  onSelect({ selectIndex, tab, scoped }: Selection): void {
    if (selectIndex !== undefined)
      this.params = { ...this.params, plate_id: this.menu[0]?.data[selectIndex]?.id || "" };
    if (tab) this.params = { ...this.params, tab };
    if (scoped) this.isMine = scoped !== POSTSORT.ALL;
  }

  /**
   * The chosen posts didn't come. Those of the last choice stay, so it becomes the choice again. If there are none, the
   * new choice stays, and another try loads it.
   */
  takeBack(): void {
    if (!this.answered) return;
    Object.assign(this, this.answered);
    this.setMenu(this.menu);
  }

  async load(page: number) {
    const { params, isMine } = this;
    const { getMyPost, getPostList } = CommunityApi;
    const posts = await loadPosts((isMine ? getMyPost : getPostList)(page, params));
    if (params === this.params && isMine === this.isMine)
      this.answered = posts.list.length > 0 || page > 1 ? { params, isMine } : undefined;
    return posts;
  }
}
