/*
 * Turns plain lesson records into beans and checks the `places` and `files` getters, which both
 * depend on `type`.
 */
import { plainToClass } from "../../core/beans";
import { ArrangedLessonBean } from "./ArrangedLessonBean";

const read = (entry: object) => plainToClass(ArrangedLessonBean, entry);

const room = { class_name: "一班", room_name: "A101" };
const street = { province: "浙江省", city: "杭州市", address: "文三路" };
const [inRoom, inStreet] = ["上课教室：A101", "上课地点：浙江省杭州市文三路"];

// A record without `type` keeps 0 and counts as a lesson of a class, so the fourth row names the
// room but not the street. In the last row a single note empties the list.
test.each([
  [{ type: 1, class_type: 1, ...room, ...street }, [inRoom]],
  [{ type: 1, class_type: 2, ...room, ...street }, [inRoom, inStreet]],
  [{ type: 2, class_type: 2, ...room, ...street }, [inStreet]],
  [{ class_type: 2, ...room, ...street }, [inRoom]],
  [{ class_type: 1, ...room }, []],
  [{ type: 1, class_type: 2, ...room, ...street, notes: [{ id: 1 }] }, []],
])("%o is held at %p", (entry, places) => {
  expect(read(entry).places).toEqual(places);
});

test("a lesson of a class has the file of its notes alone", () => {
  const notes = {
    notes_url: "https://school.test/a.pdf",
    notes_name: "讲义",
    notes: [{ ware_filename: "旧讲义" }],
  };
  const names = (entry: object) => read(entry).files.map(({ ware_filename }) => ware_filename);
  // Without `type` the one file is built from `notes_url`; with 1 that address is ignored and
  // `notes` comes back.
  expect(names(notes)).toEqual(["讲义"]);
  expect(names({ ...notes, type: 1 })).toEqual(["旧讲义"]);
});
