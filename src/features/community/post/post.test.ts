/*
 * Checks that a list row without comments renews a known post's counts but keeps its comments. The
 * post is first loaded in full, then the list is asked again with a prepared answer.
 */
import { CommunityApi } from "../../../school/community/CommunityApi";
import { openStores, signIn } from "../../../school/testStores";
import { loadPost, loadPosts, postState } from "./post";

test("a list that only counts the comments of a post leaves those that are known", async () => {
  const { school } = openStores();
  await signIn(school);
  const askList = () => loadPosts(CommunityApi.getPostList(1, { group_type: 2, tab: "new" }));
  const { list } = await askList();
  const found = list.find(({ comment_num }) => comment_num > 0);
  if (!found) throw new Error("No post has comments");
  const post = await loadPost(found.id, found.group_id);
  const { comments } = postState(post);
  expect(comments).not.toEqual([]);

  // Counts comments without sending them; the 7 shows that the rest is taken over.
  const row = { id: post.id, like_num: 7, comment_num: comments.length };
  await school.answer({ path: "api/app/community/post", data: { list: [row], total: 1 } });
  await askList();
  expect(postState(post)).toMatchObject({ likeNum: 7, comments });
});
