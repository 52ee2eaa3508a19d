/*
 * Checks which query OtoListStore sends for a learner's grade, choices and times. The answers are
 * prepared before the store is made, because its constructor starts loading the options at once.
 */
import { openStores, signIn } from "../../school/testStores";
import { OtoListStore } from "./OtoListStore";

test("teachers of the learner's own grade come first, until another choice is made", async () => {
  const { school } = openStores();
  await signIn(school);
  // The grade sits second in both lists: the store has to find it by attr_id 1 in the profile and
  // by its name among the options.
  const grade = { attr_id: 1, attr_val_id: 31 };
  await school.answer({ path: "api/app/userInfo", data: { attr: [{ attr_id: 2 }, grade] } });
  const child = (attr_val_id: number) => [{ attr_val_id, attr_val_name: "" }];
  const attrList = [
    { attr_name: "方向", child: child(21) },
    { attr_name: "年级", child: child(31) },
  ];
  await school.answer({ path: "api/app/otoCourseOptions", data: { attrList } });
  const store = new OtoListStore();
  await school.settled();
  store.setValue(0, 21);
  store.setTimes({ startTime: "18:00", endTime: "" });
  await store.fetch(1);
  store.resetAttr();
  store.setDay({ ...store.days[0], year: 2031, month: 3, day: 8 } as (typeof store.days)[0]);
  await store.fetch(2);
  const [first, second] = await school.requests("GET", "/api/app/otoCourse");
  // Values are joined in the order they were chosen: the grade at index 1 came first, then index
  // 0, hence "31,21". Without a day the time keeps its leading space, and an end with neither day
  // nor time stays empty.
  expect(first?.query).toMatchObject({ attr_val_id: "31,21", start_time: " 18:00", end_time: "" });
  expect(second?.query).toMatchObject({
    attr_val_id: "",
    start_time: "2031-3-8 18:00",
    end_time: "2031-3-8 23:59:59",
  });
});

// The options offer only 32, so the learner's 31 matches no button and is left out.
test("a grade that none of the school's teachers teach narrows no search", async () => {
  const { school } = openStores();
  await signIn(school);
  const attr = [{ attr_id: 1, attr_val_id: 31 }];
  await school.answer({ path: "api/app/userInfo", data: { attr } });
  const child = [{ attr_val_id: 32, attr_val_name: "高二" }];
  const attrList = [{ attr_name: "年级", child }];
  await school.answer({ path: "api/app/otoCourseOptions", data: { attrList } });
  const store = new OtoListStore();
  await school.settled();
  await store.fetch(1);
  const [asked] = await school.requests("GET", "/api/app/otoCourse");
  expect(asked?.query.attr_val_id).toBe("");
});
