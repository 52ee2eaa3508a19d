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
