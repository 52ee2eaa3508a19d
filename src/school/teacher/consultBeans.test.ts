import { plainToClass } from "../../core/beans";
import { RecoverInfo } from "./consultBeans";

test.each([
  [
    ["a.jpg", "b.jpg"],
    ["a.jpg", "b.jpg"],
  ],
  ['["a.jpg","b.jpg"]', ["a.jpg", "b.jpg"]],
  ["a.jpg,b.jpg", ["a.jpg", "b.jpg"]],
  ["", []],
  [null, []],
])("the pictures of an answer, sent as %j", (image, images) => {
  expect(plainToClass(RecoverInfo, { image }).images()).toEqual(images);
});
