/*
 * Checks what the settings do in a browser: tabs get the route that their address names, and the
 * school's icon goes into the page.
 */
import { plainToClass } from "../../core/beans";
import { TabWrapperBean } from "../main/mainVocabulary";
import { ConfigStore } from "./ConfigStore";

jest.mock("../../core/firstPageRests", () => ({ firstPageRests: async () => {} }));

test("the tabs of a browser know the screens that their addresses name", () => {
  const config = new ConfigStore();
  // The first address is cut at its "?", so "Course" alone is looked up; an outside address gets
  // the route "url".
  const tabs = [{ url: "Course?id=1" }, { url: "https://elsewhere.test/?a=1" }, {}];
  config.setTabBarData(plainToClass(TabWrapperBean, { index: tabs }).index);
  expect(config.tabBarData.map(({ path }) => path)).toEqual(["courseList", "url", ""]);
});

test("the page bears the icon of the school, and only one", async () => {
  const config = new ConfigStore();
  for (const web_ico of ["http://a.test/1.ico", "http://a.test/2.ico", ""])
    config.setConfigs({ system_webConfig: { web_ico } });
  // `setConfigs` doesn't wait for the icon, so pending promise callbacks get a turn before the
  // page is searched.
  await Promise.resolve();
  const icons = document.querySelectorAll<HTMLLinkElement>("link[rel~=icon]");
  expect([...icons].map(({ href }) => href)).toEqual(["http://a.test/2.ico"]);
});
