/*
 * Checks that the last ending alone decides, in capitals too, so "素材.tar.gz" is looked up as "gz"
 * and counts as unknown.
 */
import type { PictureKey } from "../../core/pictures/images";
import { getFileSource } from "./getFileSource";

test.each<[string, PictureKey | undefined]>([
  ["", undefined],
  ["讲义.PDF", "module_common_ic_file_pdf"],
  ["讲义", "module_common_ic_file_undefined"],
  ["素材.tar.gz", "module_common_ic_file_undefined"],
  ["v1.2 板书.jpeg", "module_myclasses_file_png_ic"],
])("the file %p has the icon %p", (name, icon) => {
  expect(getFileSource(name)).toBe(icon);
});
