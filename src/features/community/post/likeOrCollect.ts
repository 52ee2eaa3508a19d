import { errand } from "../../../core/errand";
import { orRenew } from "../../../core/http/orRenew";
import { CommunityApi } from "../../../school/community/CommunityApi";
import type { CommunityItemBean } from "../../../school/community/communityBeans";
import { globalStore } from "../../../school/globalStore";
import { postState, renewPost } from "./post";

/** The posts that the learner is liking or collecting. */
const changing = new Set<number>();

/** Likes a post or collects it, or no longer: one of them at a time, wherever the post is shown. */
export const likeOrCollect = errand(
  async (_here, post: CommunityItemBean, what: "like" | "collection"): Promise<void> => {
    if (changing.has(post.id)) return;
    changing.add(post.id);
    const change = what === "like" ? like(post) : collect(post);
    await orRenew(change, () => renewPost(post)).finally(() => changing.delete(post.id));
  },
);

async function like(post: CommunityItemBean): Promise<void> {
  const state = postState(post);
  const isLiked = !state.isLiked;
  await CommunityApi.postLike(post.id);
  state.setLiked(isLiked, globalStore.learner.userInfo.nickname);
}

async function collect(post: CommunityItemBean): Promise<void> {
  const state = postState(post);
  const { collectionId } = state;
  if (collectionId) await CommunityApi.postCollectCancel(collectionId);
  state.setCollection(collectionId ? 0 : await CommunityApi.postCollect(post.id));
}
