/*
 * Opens a lesson's material once no contract stands in the way. The school is asked for the file
 * by the material's id and its place in the lesson, and `show` then passes the address to
 * `openFile`.
 */
import { errand } from "../../../core/errand";
import { DOWNLOAD_FILE_TYPE } from "../../../core/host/hostVocabulary";
import { openFile } from "../../../core/host/openFile";
import type { DatuBean } from "../../../school/course/outlineBeans";
import { OrderTypeEnum } from "../../../school/order/orderVocabulary";
import { StudyApi } from "../../../school/study/StudyApi";
import type { StudyCourseInfoBean } from "../../../school/study/studyBeans";
import { interceptContractSignAlertView } from "../../../ui/order/contracts";

interface Material {
  material: DatuBean;
  /** The place among the materials of the lesson, counted from 1. */
  index: number;
  courseInfo: StudyCourseInfoBean;
  isClassCourse: boolean;
}

/** Opens a material of a lesson to read it. */
export const openMaterial = errand(async (here, chosen: Material) => {
  const { material, index, courseInfo, isClassCourse } = chosen;
  const orderType = isClassCourse ? OrderTypeEnum.CLASSES : OrderTypeEnum.COURSE;
  // Comes before any request: when there is a contract to deal with, its result ends the errand
  // and no file is fetched.
  const contract = interceptContractSignAlertView(courseInfo, { orderType });
  if (contract) return contract;
  const {
    file_name: title,
    file_url,
    fid,
  } = await StudyApi.getChapterDatum(material.datum_id, index);
  // An address in the answer wins. Without one, only a course outside a class asks again by `fid`;
  // for a class the address stays empty and nothing opens.
  const uri = file_url || (isClassCourse ? "" : await StudyApi.getFileUrlForFileId(fid));
  if (uri) here(() => show(uri, title, chosen));
});

function show(uri: string, title: string, { material, courseInfo, isClassCourse }: Material): void {
  const kept = {
    datum_id: String(material.datum_id),
    id: courseInfo.course_id,
    className: courseInfo.title,
    needDownload: false,
    needMenu: false,
    fileType: DOWNLOAD_FILE_TYPE.SVL_COURSEPLAYBACK_FILE,
    warkType: "",
    secFileName: "",
  };
  // A class's material is opened without these facts, so `openFile` gets only its address and
  // title.
  openFile({ uri, title }, isClassCourse ? {} : kept);
}
