import { sendEvent } from "../../core/events/EventListenerHelper";

/** Numbers as the server sends them. */

export const GroupType = { CLASSES: 1, COMMUNITY: 2 } as const;

/** Whose posts of a class are listed. */
export const POSTSORT = { ALL: 1, MINE: 2 } as const;
export type POSTSORT = (typeof POSTSORT)[keyof typeof POSTSORT];

export const IsAddGroupEnum = { YES: 1, No: 2 } as const;

/** Who has written a post, where it isn't a learner. */
export const UseTypeEnum = { TEACHER: 2, ASSIST: 3, OFFICIAL: 4, MASTER: 5 } as const;

export const CommunityPostType = { IMAGE: 1, VIDEO: 2 } as const;

/** Where a post is shown. */
export const RefreshKey = {
  COMMUNITYKEY: 1,
  COMMUNITYDETAILKEY: 2,
  POSTDETAILKEY: 3,
  CLASSESCOMMUNITY: 4,
  MYCOMMUNITY: 5,
} as const;
export type RefreshKey = (typeof RefreshKey)[keyof typeof RefreshKey];

/** The events on which the lists reload: in place when their data is true, else with the loading view. */
export const CommunityRefreshKey = {
  [RefreshKey.COMMUNITYKEY]: "community",
  [RefreshKey.COMMUNITYDETAILKEY]: "communityDetail",
  [RefreshKey.CLASSESCOMMUNITY]: "classesCommunity",
  [RefreshKey.MYCOMMUNITY]: "myCommunity",
} as const;
/** The lists of groups reload. */
export const GroupListKey = "groupList";
/** The groups on the front page reload when it is seen again. */
export const HotGroupListKey = "hotGroupList";
/** The learner's own groups reload. */
export const MyCommunityAddGroup = "MyCommunityAddGroup";

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    community: boolean | undefined;
    communityDetail: boolean | undefined;
    classesCommunity: boolean | undefined;
    myCommunity: boolean | undefined;
    [GroupListKey]: undefined;
    [HotGroupListKey]: boolean | undefined;
    [MyCommunityAddGroup]: undefined;
  }
}

export const CommunityPostHelper = {
  /** A post has come or gone: every list of posts reloads. */
  RefreshList(): void {
    sendEvent("classesCommunity");
    sendEvent("communityDetail");
    sendEvent("myCommunity");
    sendEvent("community");
  },
};
