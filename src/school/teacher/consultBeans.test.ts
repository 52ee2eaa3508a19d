/*
 * Checks that the pictures of an answer become the same full addresses whether they come as a
 * list, its JSON text, text with commas, or nothing.
 */
import { plainToClass } from "../../core/beans";
import { installTestHost } from "../../core/host/testHost";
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
  installTestHost();
  const whole = images.map((name) => `http://school.test/${name}`);
  expect(plainToClass(RecoverInfo, { image }).images()).toEqual(whole);
});
