/*
 * Checks where entrances, floor titles and banners lead, by recording the calls to the router
 * instead of moving between pages. Each table pairs the fields that the school sends with the
 * route and parameters expected from them. The last test covers a link that needs a login, which
 * turns to the login page first and opens only when pressed again.
 */
import { plainToClass } from "../../../core/beans";
import { globalRouter } from "../../../core/router/RouterManager";
import { globalStore } from "../../../school/globalStore";
import { BannerBean, ChannelInfoBean, NavBean } from "../../../school/main/mainBeans";
import { openStores } from "../../../school/testStores";
import { openBanner, openEntrance, openMore } from "./homeLinks";

/**
 * The mock replaces push altogether, so no page opens and only the arguments are kept.
 */
const push = jest.spyOn(globalRouter, "push").mockReturnValue();
const redirect = jest.spyOn(globalRouter, "redirect").mockReturnValue();

beforeEach(() => {
  openStores();
  // Without this, calls[0] would still be the call of an earlier test.
  push.mockClear();
});

// Name and value are the same in each case and come back as title and nav_id. What follows the
// question mark in "Course?from=home" plays no part in the route, while an outer address is passed
// on whole.
test.each([
  [{ url: "Course?from=home" }, ["courseList", { title: "课", nav_id: "3", course_type: 1 }]],
  [{ url: "OpenCourse" }, ["openCourseList", { title: "课", nav_id: "3", course_type: 3 }]],
  [{ url: "News" }, ["news", { title: "课", nav_id: "3", course_type: 2 }]],
  [{ url: "http://a.test/?b=1", is_outer: 1 }, ["web", { uri: "http://a.test/?b=1" }]],
  [{ url: "Unknown" }, undefined],
])("the entrance %p opens %p", (fields, opened) => {
  openEntrance(plainToClass(NavBean, { name: "课", value: "3", ...fields }));
  // Where nothing is opened there is no first call, so undefined stands for it.
  expect(push.mock.calls[0]).toEqual(opened);
});

// The recommend parameter is the floor's own id, 7. Courses of type 1 pass it with show_more_url 1
// but not with 2, whereas types 12 and 19 pass it with 2 as well.
test.each([
  [{ type: 1, show_more_url: 2 }, ["courseList", { title: "课", course_type: 1 }]],
  [{ type: 1, show_more_url: 1 }, ["courseList", { title: "课", course_type: 1, recommend: 7 }]],
  [
    { type: 5, show_more_url: 2 },
    ["openCourseList", { title: "课", is_public: 1, course_type: 3 }],
  ],
  [{ type: 12, show_more_url: 2 }, ["courseList", { title: "课", recommend: 7 }]],
  [{ type: 19, show_more_url: 2 }, ["homeCouponList", { title: "课", type: 19, recommend: 7 }]],
  [{ type: 18 }, undefined],
])("the title of the floor %p opens %p", (fields, opened) => {
  openMore(plainToClass(ChannelInfoBean, { id: 7, name: "课", ...fields }));
  expect(push.mock.calls[0]).toEqual(opened);
});

// The same content "12" serves as an address or as an id, depending on the kind; kind 0 leads
// nowhere.
test.each([
  [0, undefined],
  [1, ["web", { uri: "12" }]],
  [2, ["courseDetail", { id: "12" }]],
  [7, ["classesDetail", { id: "12" }]],
])("a banner of kind %d opens %p", (link_type, opened) => {
  openBanner(plainToClass(BannerBean, { link_type, link_content: "12" }));
  expect(push.mock.calls[0]).toEqual(opened);
});

test("a document on a banner asks for a sign-in first", () => {
  const banner = plainToClass(BannerBean, { link_type: 5, link_content: "12" });
  openBanner(banner);
  expect(redirect).toHaveBeenCalledWith("login", undefined);
  expect(push).not.toHaveBeenCalled();
  // Signing in doesn't open the document by itself; the banner is pressed a second time. Its id
  // arrives as the number 12, unlike the text that the other kinds pass on.
  globalStore.accountStore.setLoginStatus(true);
  openBanner(banner);
  expect(push).toHaveBeenCalledWith("libraryDetail", { id: 12 });
});
