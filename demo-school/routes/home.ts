/*
 * Serves the start screen: its floors with their cards, the navigation entries and tabs, banners,
 * mini programs and the opening advert with its click counter. Floors store only a type and a list
 * of ids; floorItems turns these into cards at each request, so changes to the records show at
 * once. Apart from the click counter, the handlers here only read and reshape data.
 */
import {
  articleCard,
  classCard,
  couponCard,
  courseCard,
  ebookCard,
  examCard,
  existing,
  goodsCard,
  microLessonCard,
  offered,
  openClassCard,
  packageCard,
  packCard,
  teacherCard,
} from "../cards.ts";
import type { Floor } from "../data/home.ts";
import { withoutSchool } from "../data/media.ts";
import { type Call, find, get, int } from "../router.ts";

/** The records of a floor, as the cards of its kind need them. */
function floorItems(call: Call, { type, item_ids }: Floor): unknown[] {
  const { data } = call;
  switch (type) {
    // Types that share a branch get the same cards. Only here are records also filtered by
    // offered; the open classes of type 5 come from the same courses without that filter.
    case 1:
    case 2:
      return existing(data.courses, item_ids)
        .filter((course) => offered(call, course))
        .map((course) => courseCard(call, course));
    case 3:
    case 4:
      // Passed straight to map, teacherCard is also handed the index and the array, so an optional
      // second parameter added to it would receive the index.
      return existing(data.teachers, item_ids).map(teacherCard);
    case 5:
      return existing(data.courses, item_ids).map((course) => openClassCard(call, course));
    case 6:
      return existing(data.articles, item_ids).map((article) => articleCard(call, article));
    case 7:
      return existing(data.goods, item_ids).map((goods) => goodsCard(call, goods));
    case 8:
      return existing(data.lessonPacks, item_ids).map(packCard);
    case 9:
      return existing(data.coursePackages, item_ids).map((item) => packageCard(call, item));
    case 10:
      return existing(data.classes, item_ids).map((item) => classCard(call, item));
    case 17:
      return existing(data.ebooks, item_ids).map((ebook) => ebookCard(call, ebook));
    case 19:
      return existing(data.coupons, item_ids).map((coupon) => couponCard(call, coupon));
    case 20:
      return existing(data.exams, item_ids).map((exam) => examCard(call, exam));
    case 21:
      return existing(data.microLessons, item_ids).map((lesson) => microLessonCard(call, lesson));
    case 30:
      return existing(data.bookFloors, item_ids).map(({ id, title, card_wap_img }) => ({
        ...{ id, title, card_wap_img },
      }));
    // A floor of another type still reaches the app, with an empty list.
    default:
      return [];
  }
}

export const homeRoutes = [
  get("api/app/recommend/appIndex", (call) =>
    Object.values(call.data.floors).map((floor) => {
      // The raw ids are left out of channel_info, as their records follow in list.
      const { item_ids: _, ...channel_info } = floor;
      return { channel_info, list: floorItems(call, floor) };
    }),
  ),

  get("api/app/nav", ({ data }) => Object.values(data.entrances)),

  get("api/app/nav/bottom", ({ data }) => ({
    index: Object.values(data.tabs).map(({ nav_img, nav_img_checked, ...tab }) => ({
      ...tab,
      nav_img: withoutSchool(nav_img),
      nav_img_checked: withoutSchool(nav_img_checked),
    })),
    style: Object.values(data.tabStyles),
  })),

  get("api/app/banner", (call) =>
    Object.values(call.data.banners).filter(
      (banner) => banner.type === (int(call.query.type) || 1) && offered(call, banner),
    ),
  ),

  get("api/app/weChat/weChatList", ({ data }) => Object.values(data.miniPrograms)),

  get("api/app/getOpenUp", ({ data }) => Object.values(data.adverts)[0] ?? null),

  get("api/app/openUpClick/:id", ({ data, params }) => {
    // The record found is the stored one, so the count changes in place.
    find(data.adverts, params.id, "广告").clicks += 1;
  }),
];
