/*
 * Checks how a courseware file gets its icon, which addresses count as pictures, and what the
 * Android host is told when a file is opened.
 */
import { plainToClass } from "../../../core/beans";
import { installTestHost } from "../../../core/host/testHost";
import { image, type PictureKey } from "../../../core/pictures/images";
import { ClassCoursewareBean } from "../../../school/classes/myClassesBeans";
import { getClassFileImage, isPictureFile, viewResources } from "./courseware";

// An undefined icon means that the address itself is shown. The address goes before the name, so
// "a.pptx" called "讲义.mp4" is a presentation. Endings in an address are matched by case, unlike
// the "MP4" in a name.
test.each<[url: string, name: string, icon: PictureKey | undefined]>([
  ["a.pdf?v=2", "讲义", "module_myclasses_file_pdf_ic"],
  ["a.pptx", "讲义.mp4", "module_myclasses_file_ppt"],
  ["a.docx", "讲义", "module_myclasses_file_word_ic"],
  ["", "录像.MP4", "module_myclasses_file_video_ic"],
  ["a.pdf", "", "module_myclasses_file_png_ic"],
  ["a.PDF", "讲义.PDF", undefined],
  ["a.jpg", "照片.jpg", undefined],
])("the icon of %p, called %p", (url, name, icon) => {
  expect(getClassFileImage(url, name)).toEqual(icon ? image(icon) : { uri: url });
});

// "a.png.zip" is a document first, and ".png" has nothing before its dot.
test.each([
  ["http://a.test/a.png", true],
  ["http://a.test/a.png.zip", false],
  ["http://a.test/a.mp4", false],
  ["http://a.test/a.PNG", false],
  [".png", false],
])("%s is a picture: %p", (url, isPicture) => {
  expect(isPictureFile(url)).toBe(isPicture);
});

test("Android previews a file, and can keep it for the class", () => {
  const host = installTestHost();
  const file = { id: 3, ware_url: "http://a.test/a.pdf", ware_name: "评分表", ware_type: 1 };
  const place = { classId: "205", course_id: "205", className: "试讲班" };
  viewResources(plainToClass(ClassCoursewareBean, file), place);
  // `id` is that of the course, 205, and not that of the file, 3.
  const opened = { uri: file.ware_url, title: "评分表", fileType: "SVLClassWareFile", id: "205" };
  expect(host.callsOf("AppActionModule.toPage")).toEqual([
    [
      "preview/detail",
      { ...opened, classId: "205", className: "试讲班", needDownload: true, warkType: 1 },
    ],
  ]);
});
