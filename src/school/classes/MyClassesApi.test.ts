/*
 * Checks that a class's courses are found both in a bare list and under differing keys of an
 * object.
 */
import { openStores } from "../testStores";
import { MyClassesApi } from "./MyClassesApi";

const course = { course_basis_id: 101, title: "零基础学会计" };

// In the last row `teachers` is passed over, because its first item has no `course_basis_id`.
test.each([
  ["by itself", [course]],
  ["as a page", { list: [course], total: 1 }],
  ["under a name of the school's own", { class_id: 7, tags: ["新"], classCourse: [course] }],
  ["beside the teachers", { teachers: [{ id: 3 }], classCourse: [course] }],
])("the courses of a class may come %s", async (_, data) => {
  const { school } = openStores();
  await school.answer({ path: "api/app/user/classCourse/7", data });
  expect(await MyClassesApi.myClassesCourse(7)).toEqual([expect.objectContaining(course)]);
});
