/**
 * Holds the Chinese labels of the community pages; the module declaration below adds their keys to
 * the dictionary's Texts type, beside those declared elsewhere.
 */
export const texts = {
  community: "圈子",
  groupList: "圈子列表",
  postDetail: "帖子详情",
  communityPost: "发布帖子",
  communityGroupDetail: "圈子详情",
  myCommunity: "我的圈子",
  classesCommunity: "班级圈子",
  reply: "回复",
  postSort: "帖子排序",
  join: "加入",
  haveJoin: "已加入",
  post: "帖子",
  member: "成员",
  announcement: "公告",
  circleIntroduction: "圈子介绍",
  release: "发布",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
