/*
 * Checks that taking back a like lowers the count by one and drops one occurrence of the learner's
 * name, if present.
 */
import { CommunityPostBean } from "./CommunityPostBean";

test.each([
  ["陈陈子、林小满、七七", "陈陈子、七七"],
  ["陈陈子、七七", "陈陈子、七七"],
  ["林小满、林小满", "林小满"],
  ["林小满", ""],
])("of %s, %s still like a post that 林小满 no longer does", (likedNames, rest) => {
  const post = Object.assign(new CommunityPostBean(), { isLiked: true, likeNum: 3, likedNames });
  post.setLiked(false, "林小满");
  expect(post).toMatchObject({ isLiked: false, likeNum: 2, likedNames: rest });
});
