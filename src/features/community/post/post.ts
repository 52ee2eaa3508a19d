import type { Id, Page } from "../../../core/beans";
import { routeTo } from "../../../core/router/RouterManager";
import { CommunityApi } from "../../../school/community/CommunityApi";
import type { CommunityPostBean } from "../../../school/community/CommunityPostBean";
import type { CommunityItemBean } from "../../../school/community/communityBeans";
import { globalStore } from "../../../school/globalStore";
import type { RefreshKey } from "../communityVocabulary";

export interface PostProps {
  post: CommunityItemBean;
  /** Where it is shown. */
  refreshKey: RefreshKey;
}

export const openPost = ({ id, group_id }: CommunityItemBean) =>
  routeTo("communityPostDetail", { groupId: group_id, postId: id });

/** What has changed about a post since it came, for every list and page that shows it. */
export const postState = ({ id }: CommunityItemBean): CommunityPostBean =>
  globalStore.communityMapStore.get(id) as CommunityPostBean;

/** A post as a whole, with everything that was said about it, as the school has it now. */
export async function loadPost(postId: Id, groupId: Id): Promise<CommunityItemBean> {
  const askedAt = Date.now();
  const [post, comments] = await Promise.all([
    CommunityApi.postDetail(postId, groupId),
    CommunityApi.postComment(postId),
  ]);
  keepState(Object.assign(post, { comments }), askedAt);
  return post;
}

/** Whether one of the learner's own posts is no longer at the school. */
export async function isGone({ id, group_id, group_type }: CommunityItemBean): Promise<boolean> {
  const { list, total } = await CommunityApi.getMyPost(1, { group_id, group_type, limit: 500 });
  return list.length >= total && list.every((post) => post.id !== id);
}

/** Posts as the school has them now. */
export async function loadPosts(ask: Promise<Page<CommunityItemBean>>) {
  const askedAt = Date.now();
  const page = await ask;
  for (const post of page.list) keepState(post, askedAt);
  return page;
}

/** A post that was asked for before the learner liked it would take the like back, and is left out. */
function keepState(post: CommunityItemBean, askedAt: number): void {
  const { communityMapStore } = globalStore;
  const { id } = post;
  const known = communityMapStore.has(id) ? postState(post) : undefined;
  if (known && known.changedAt >= askedAt) return;
  // Some lists count the comments without sending them.
  const isShort = known && post.comments.length === 0 && post.comment_num > 0;
  communityMapStore.save({
    id,
    isLiked: Boolean(post.is_liked),
    likeNum: post.like_num,
    likedNames: post.liked_names,
    collectionId: post.is_collected,
    commentNum: post.comment_num,
    comments: isShort ? known.comments : post.comments,
    isDeleted: false,
  });
}
