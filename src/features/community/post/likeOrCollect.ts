/*
 * Switches a post's like or collection at the school and, once that has succeeded, in the shared
 * state. `changing` is shared by all callers and holds a post's id while a request runs.
 */
import type { Id } from "../../../core/beans";
import { errand } from "../../../core/errand";
import { orFound } from "../../../core/http/lost/lostAnswers";
import { CommunityApi } from "../../../school/community/CommunityApi";
import type { CommunityItemBean } from "../../../school/community/communityBeans";
import { globalStore } from "../../../school/globalStore";
import { loadPost, postState } from "./post";

/** The posts that the learner is liking or collecting. */
const changing = new Set<Id>();

/** Likes a post or collects it, or no longer: one of them at a time, wherever the post is shown. */
export const likeOrCollect = errand(
  async (_here, post: CommunityItemBean, what: "like" | "collection"): Promise<void> => {
    // A second press is dropped, not queued, also when it asks for the other change.
    if (changing.has(post.id)) return;
    changing.add(post.id);
    const change = what === "like" ? like(post) : collect(post);
    // Frees the post after a failure too; otherwise it would ignore presses from then on.
    await change.finally(() => changing.delete(post.id));
  },
);

async function like(post: CommunityItemBean): Promise<void> {
  const state = postState(post);
  const isLiked = !state.isLiked;
  await orFound(CommunityApi.postLike(post.id, isLiked), async () => {
    await loadPost(post.id, post.group_id);
    // `loadPost` has just renewed the state, so this compares the school's answer with the wish.
    return state.isLiked === isLiked;
  });
  state.setLiked(isLiked, globalStore.learner.userInfo.nickname);
}

async function collect(post: CommunityItemBean): Promise<void> {
  const state = postState(post);
  const { collectionId } = state;
  const findCollection = async () => {
    await loadPost(post.id, post.group_id);
    return state.collectionId;
  };
  if (collectionId) {
    const cancelled = CommunityApi.postCollectCancel(collectionId);
    // An id of 0 means that the post isn't collected.
    await orFound(cancelled, async () => (await findCollection()) === 0);
    state.setCollection(0);
  } else state.setCollection(await orFound(CommunityApi.postCollect(post.id), findCollection));
}
