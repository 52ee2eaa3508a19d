/*
 * Checks what the router receives on an iPhone: a film brings its address and title alone, a
 * handout also what a download needs.
 */
import { globalRouter } from "../../core/router/RouterManager";
import { jumpToWebPage } from "./jumpToWebPage";

const lesson = {
  id: 7,
  start_time: 1767229200,
  end_time: 1767232800,
  classify_name: "教师资格",
  grade_name: "",
  subject_name: "面试",
};
/**
 * 1767229200 is 09:00 in Beijing, and the empty `grade_name` adds no dash to `secFileName`.
 */
const kept = {
  id: 3,
  className: "教师资格",
  needDownload: true,
  fileType: "SVLCoursePackageFile",
  warkType: "1",
  secFileName: "2026/01/01 09:00-10:00-教师资格-面试",
};

test.each([
  ["a film", 3, {}],
  ["a handout, which can be kept", 1, kept],
])("the app's own page on an iPhone shows %s", (_, ware_type, more) => {
  const push = jest.spyOn(globalRouter, "push").mockImplementation();
  const ware = { id: 3, ware_url: "https://school.test/a", ware_filename: "讲义" };
  jumpToWebPage({ ...ware, ware_type }, lesson, true);
  expect(push.mock.lastCall).toEqual(["web", { uri: ware.ware_url, title: "讲义", ...more }]);
});
