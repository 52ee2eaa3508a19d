import type { Id } from "../../core/beans";

declare module "../../core/router/routes" {
  interface Routes {
    community: object;
    communityGroup: object;
    communityPostDetail: { postId: Id; groupId: Id };
    /** A new post: `type` is a `CommunityPostType`, `files` what was uploaded for it, `is_text` 1 for a text alone. */
    communityPost: { type: number; groupType: number; groupId: Id; files: string; is_text: number };
    communityGroupDetail: { id: Id };
    myCommunity: object;
    /** The class's group in the community. */
    classesCommunity: { group_id: Id };
  }
}
