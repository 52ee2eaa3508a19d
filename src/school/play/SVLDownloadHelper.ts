import type { Id } from "../../core/beans";
import { showToast } from "../../core/dialogs/dialogs";
import { errand } from "../../core/errand";
import { NativeAction } from "../../core/host/NativeAction";
import { CommonApi, type RoomQuery } from "../common/CommonApi";
import { firstRecord } from "./firstRecord";

/** Downloads of lessons and materials, which the host carries out. */

type OptionalId = Id | null | undefined;

const wholeNumber = (progress: unknown) => Number.parseInt(String(progress), 10) || 0;
const textOrNull = (id: OptionalId) => (id === null || id === undefined ? null : String(id));

interface Download {
  fileUrl: string;
  fileName: string;
  datum_id: Id;
  /** The group of the file in the list of downloads. */
  className: string;
  courseId?: OptionalId;
  periodId?: OptionalId;
  wareType?: OptionalId;
  /** One of DOWNLOAD_FILE_TYPE. */
  fileType: string;
  secFileName: string;
}

export const SVLDownloadHelper = {
  /**
   * Fetches the lesson's room token and starts the download. `item` has the keys of DOWNLOAD_USER_INFO; the room's
   * `type` is 1 for a lesson video or a big room, 2 for a small room, 4 with an arrangement for a lesson of the schedule.
   */
  downloadNormalVideoOrPlayBackMedia: errand(async (_here, item: object, room: RoomQuery) => {
    const code = await CommonApi.getAppStudentRoomCode(room);
    const token = firstRecord(code.token_info);
    if (!token) return;
    const user = firstRecord(code.user_info);
    NativeAction.configDownloadRequestToken(String(token.token ?? ""));
    NativeAction.downloadSVLVideoOrPlayBackMedia(item, {
      ...token,
      user_name: user?.user_name,
      user_number: user?.user_number,
      enable_live_sell: code.enable_live_sell,
      course_id: code.course_id,
      course_type: code.course_type,
      ...firstRecord(code.room_info),
    });
  }),

  // `room` is one of DOWNLOAD_ROOM_TYPE.
  isDownloadedItem: (videoId: Id, room: string): boolean =>
    NativeAction.isValidateCompleteItemWithVideoId(videoId, room),
  isDownloadingItem: (videoId: Id, room: string): boolean =>
    NativeAction.isValidateDownloadingItemWithVideoId(videoId, room),
  downloadingProgress: (videoId: Id, room: string): number =>
    wholeNumber(NativeAction.getValidateDownloadingProgressWithVideoId(videoId, room)),
  downloadingFileUrlProgress: (url: string, materialId: string): number =>
    wholeNumber(NativeAction.getValidateDownloadingProgressWithUrl(url, materialId)),
  getDownloadStateText(videoId: Id, room: string): string {
    if (SVLDownloadHelper.isDownloadedItem(videoId, room)) return "已下载";
    return SVLDownloadHelper.isDownloadingItem(videoId, room) ? "下载中" : "下载";
  },

  downloadFile({ courseId, periodId, wareType, ...file }: Download): void {
    if (!file.fileUrl) {
      showToast("请上传课件");
      return;
    }
    NativeAction.downloadSVLFile({
      ...file,
      course_id: textOrNull(courseId),
      period_id: textOrNull(periodId),
      wareType: textOrNull(wareType),
    });
  },
};
