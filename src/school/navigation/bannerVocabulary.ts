/** Where the banners of the launch advert and of the home page lead. */

export const BannerLinkTypeEnum = {
  NOLINK: 0,
  LINK: 1,
  COURSE: 2,
  CLASS: 3,
  EXAM: 4,
  NEWS: 5,
  GOODS: 6,
  PAPER: 7,
  VIDEO: 8,
  EBOOK: 9,
  LIBRARY: 10,
} as const;

export const BannerLinkType: Record<number, string | undefined> = {
  [BannerLinkTypeEnum.NOLINK]: "无链接",
  [BannerLinkTypeEnum.LINK]: "链接",
  [BannerLinkTypeEnum.COURSE]: "课程",
  [BannerLinkTypeEnum.NEWS]: "资讯",
  [BannerLinkTypeEnum.GOODS]: "实物商品",
  [BannerLinkTypeEnum.LIBRARY]: "文库",
};

export const HomeBannerTypeEnum = {
  NOLINK: 0,
  LINK: 1,
  COURSE: 2,
  NEWS: 3,
  GOODS: 4,
  LIBRARY: 5,
  EBOOK: 6,
  CLASS: 7,
} as const;

export const BannerLinkContentEnum = { LINKADDRESS: 0, COURSEID: 1, NEWSID: 2 } as const;

export const BannerLinkContent: Record<number, string | undefined> = {
  [BannerLinkContentEnum.LINKADDRESS]: "链接地址",
  [BannerLinkContentEnum.COURSEID]: "课程ID",
  [BannerLinkContentEnum.NEWSID]: "资讯ID",
};
