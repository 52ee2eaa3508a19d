import { type Id, listOf, type Page, pageOf, readId, recordOf, toRecord } from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";
import { isWeb } from "../../core/platform/platform";
import {
  CommentItemBean,
  CommunityItemBean,
  GroupDetailBean,
  GroupItemBean,
  PlateBean,
} from "./communityBeans";

/** What a list of posts is narrowed down to, and its order. */
export interface PostFilters {
  /** One of `GroupType`. */
  group_type: number;
  tab?: "hot" | "new";
  /** Empty for all. */
  plate_id?: Id;
  group_id?: Id;
  /** How many stand on a page. */
  limit?: number;
}

export interface NewPost {
  title: string;
  content: string;
  /** One of `CommunityPostType`. */
  resource_type: number;
  group_id: Id;
  resources: string[];
  /** 0 for none. */
  plate_id: Id;
}

export interface NewNewsComment {
  information_id: Id;
  /** The comment or reply that it answers, or 0. */
  parent_id: Id;
  content: string;
}

const groupsOf = (value: unknown) => pageOf(GroupItemBean, value);

export const CommunityApi = {
  // Groups

  /** The boards of a group, of all of them for "community", or without one those of the classes. */
  async getCommunityPlate(groupId?: Id): Promise<PlateBean[]> {
    const reply = await Http.get("api/app/community/plate", { group_id: groupId || "" });
    return listOf(PlateBean, toRecord(reply).plates ?? reply);
  },
  getCommunityGroup: async (filters: { hot?: 1; page?: number; limit?: number } = {}) =>
    groupsOf(await Http.get("api/app/community/group", filters)),
  getMyGroup: async (page: number, filters: Partial<PostFilters> = {}) =>
    groupsOf(await Http.get("api/app/community/group/myGroup", { page, ...filters })),
  getGroupDetail: async (id: Id) =>
    recordOf(GroupDetailBean, await Http.get(path`api/app/community/group/detail/${id}`), { id }),
  addGroup: (id: Id) => Http.getToChange(path`api/app/community/group/addGroup/${id}`),
  outGroup: (id: Id) => Http.getToChange(path`api/app/community/group/outGroup/${id}`),

  // Posts

  getPostList: async (page: number, filters: PostFilters) =>
    postsOf(
      await Http.get("api/app/community/post", { page, limit: isWeb() ? 10 : 30, ...filters }),
    ),
  getMyPost: async (page: number, filters: PostFilters) =>
    postsOf(await Http.get("api/app/community/myPost", { page, ...filters })),
  getMyParticipate: async (page: number, filters: PostFilters) =>
    postsOf(await Http.get("api/app/community/myParticipate", { page, ...filters })),
  getCollect: async (page: number, filters: PostFilters) =>
    postsOf(await Http.get("api/app/community/collect", { page, ...filters })),

  /** Here the author and the texts stand in records of their own. */
  async postDetail(postId: Id, groupId: Id): Promise<CommunityItemBean> {
    const reply = await Http.get(path`api/app/community/post/${postId}`, { group_id: groupId });
    const { user, main, ...post } = toRecord(reply);
    const { avatar, name: nickname } = toRecord(user);
    const { content, title } = toRecord(main);
    return settle(
      recordOf(CommunityItemBean, { ...post, avatar, nickname, content, title }, { id: postId }),
    );
  },
  postSubmit: (post: NewPost) => Http.post("api/app/community/post", { ...post }),
  /** Deletes a post. */
  deleteComment: (postId: Id) => Http.delete(path`api/app/community/post/${postId}`),
  /** Likes a post, or takes that back. Both are the same request: a second one undoes the first, if that comes late. */
  postLike: (post_id: Id, isLiked: boolean) =>
    Http.post("api/app/community/post/like", { post_id }, {}, { identity: [post_id, isLiked] }),
  /** Resolves to the id of the collection, by which it is cancelled. */
  postCollect: async (post_id: Id) =>
    readId(await Http.postToChange("api/app/community/collect", { post_id })),
  postCollectCancel: (id: Id) => Http.put(path`api/app/community/collect/${id}`),

  // Comments on posts

  postComment: async (post_id: Id) =>
    listOf(CommentItemBean, await Http.get("api/app/community/comment", { post_id })),
  /** Resolves to the comment's id. `reply_id` is the comment that it answers, or empty. */
  sendComment: async (comment: { post_id: Id; reply_id: Id; content: string }) =>
    readId(await Http.post("api/app/community/comment", comment)),
  /** Deletes a comment. */
  deleteReply: (id: Id) => Http.delete(path`api/app/community/comment/${id}`),

  // Comments on news

  sendVideoAddComment: (comment: NewNewsComment) =>
    Http.post("/api/app/informationAddComment", { ...comment }),
  videoCommentDelete: (id: Id) =>
    Http.delete(path`/api/app/information/informationCommentDelete/${id}`),
};

function postsOf(value: unknown): Page<CommunityItemBean> {
  const page = pageOf(CommunityItemBean, value);
  return { ...page, list: page.list.map(settle) };
}

/** Among the learner's collected posts, and those with their comments, `id` isn't the post's, but `post_id` is. */
function settle(post: CommunityItemBean): CommunityItemBean {
  post.id = post.post_id || post.id;
  return post;
}
