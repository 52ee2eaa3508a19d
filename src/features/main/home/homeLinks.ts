/*
 * Turns a tap on a banner, an entrance or a floor's title into navigation. The bean behind the tap
 * decides the target, by way of small lookup tables keyed by its type or address. Banners go
 * straight to a detail page or a link, entrances through `MainRouterHelper`, and floor titles
 * through `RouterMappingHelper` to `globalRouter`. No state is kept between taps.
 */
import { readId } from "../../../core/beans";
import { openLink } from "../../../core/host/openLink";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { RouteParams } from "../../../core/router/routes";
import { YesOrNoEnum } from "../../../school/common/constants";
import { NewCourseTypeEnum } from "../../../school/course/periodVocabulary";
import { globalStore } from "../../../school/globalStore";
import type { BannerBean, ChannelInfoBean, NavBean } from "../../../school/main/mainBeans";
import { ShowMoreUrlEnum, RouterTypeEnum as Type } from "../../../school/main/mainVocabulary";
import { HomeBannerTypeEnum } from "../../../school/navigation/bannerVocabulary";
import { MainRouterHelper } from "../../../school/navigation/MainRouterHelper";
import { RouterMappingHelper } from "../../../school/navigation/RouterMappingHelper";

/** Where taps on the home page lead. */

type DetailRoute = "courseDetail" | "newsDetail" | "goodsDetail" | "eBooksDetail" | "classesDetail";

const BANNER_ROUTES: Record<number, DetailRoute | undefined> = {
  [HomeBannerTypeEnum.COURSE]: "courseDetail",
  [HomeBannerTypeEnum.NEWS]: "newsDetail",
  [HomeBannerTypeEnum.GOODS]: "goodsDetail",
  [HomeBannerTypeEnum.EBOOK]: "eBooksDetail",
  [HomeBannerTypeEnum.CLASS]: "classesDetail",
};

/**
 * The table is asked first; links and the library need more than an id passed on, so they have
 * branches of their own. A type that matches none of these does nothing.
 */
export function openBanner({ link_type: type, link_content }: BannerBean): void {
  const route = BANNER_ROUTES[type];
  if (route) routeTo(route, { id: link_content });
  else if (type === HomeBannerTypeEnum.LINK) openLink(String(link_content));
  else if (type === HomeBannerTypeEnum.LIBRARY && globalStore.accountStore.checkLogin()) {
    routeTo("libraryDetail", { id: readId(link_content) });
  }
}

const ENTRANCE_COURSE_TYPES: Record<string, number | undefined> = {
  OpenCourse: NewCourseTypeEnum.PUBLIC_COURSE,
  Course: NewCourseTypeEnum.COMMON_COURSE,
  CourseClassify: NewCourseTypeEnum.COMMON_COURSE,
};

export function openEntrance({ name, url, is_outer, value }: NavBean): void {
  // The table below is keyed by the bare address, so the query is cut off first: "OpenCourse?x=1"
  // becomes "OpenCourse" and finds PUBLIC_COURSE. An outer address keeps its query. What the table
  // doesn't know gets CLASS_COURSE.
  const address = is_outer === YesOrNoEnum.YES ? url : (url.split("?")[0] ?? "");
  MainRouterHelper.mainRouter(address, {
    title: name,
    nav_id: value,
    course_type: ENTRANCE_COURSE_TYPES[address] ?? NewCourseTypeEnum.CLASS_COURSE,
  });
}

/** The list behind the title of a floor: the floor's own selection, or everything of its kind. */
export function openMore(channel: ChannelInfoBean): void {
  const type = channel.type;
  // A new object for every call, so that setting `recommend` below can't change the shared table.
  // Spreading an undefined entry adds nothing.
  const params: RouteParams = { title: channel.name, ...MORE_PARAMS[type] };
  if (channel.show_more_url === ShowMoreUrlEnum.RECOMMEND || ONLY_OWN.has(type)) {
    params.recommend = channel.id;
  }
  // These two types borrow the route of COURSE_1, but their parameters were looked up under their
  // own type, so they carry no `course_type`.
  const isCourseList = type === Type.STUDY_CALENDAR || type === Type.INTEGRAL_MALL;
  const route = RouterMappingHelper.getRouterByType(isCourseList ? Type.COURSE_1 : type);
  if (route) globalRouter.follow(route, params);
}

/**
 * `openMore` reads this table and the set below when it is called, after the module has loaded, so
 * both may stand after it.
 */
const MORE_PARAMS: Record<number, RouteParams | undefined> = {
  [Type.COURSE_1]: { course_type: NewCourseTypeEnum.COMMON_COURSE },
  [Type.OPEN_COURSE]: { is_public: 1, course_type: NewCourseTypeEnum.PUBLIC_COURSE },
  [Type.COUPON]: { type: Type.COUPON },
};

const ONLY_OWN = new Set<number>([Type.STUDY_CALENDAR, Type.INTEGRAL_MALL, Type.COUPON]);
