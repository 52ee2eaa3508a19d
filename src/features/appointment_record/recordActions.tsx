import { showConfirm, showModal, showToast } from "../../core/dialogs/dialogs";
import { DOWNLOAD_FILE_TYPE } from "../../core/host/hostVocabulary";
import { NativeAction } from "../../core/host/NativeAction";
import { openWindow } from "../../core/host/openLink";
import { showFailure } from "../../core/http/showFailure";
import { isWeb } from "../../core/platform/platform";
import {
  AppointmentRecordApi,
  AppointmentRecordBean,
} from "../../school/appointment/AppointmentRecordApi";
import { ShopTypeEnum } from "../../school/order/orderVocabulary";
import { NativePlayBridge } from "../../school/play/NativePlayBridge";
import { SVLDownloadHelper } from "../../school/play/SVLDownloadHelper";
import { AppointmentMarkItem } from "../../ui/comment/AppointmentMarkItem";

/** What a learner can do with a booked lesson. */

export function openHandout(record: AppointmentRecordBean): void {
  const { id, file_url, file_name, preview_url, nickname, course_time } = record;
  if (!isWeb()) {
    SVLDownloadHelper.downloadFile({
      fileUrl: file_url,
      fileName: file_name,
      datum_id: "",
      className: `一对一约课（${nickname}${course_time}）`,
      courseId: id,
      periodId: 0,
      wareType: "",
      fileType: DOWNLOAD_FILE_TYPE.SVL_OTO_COURSEWARE_FILE,
      secFileName: "",
    });
  } else if (file_url) void NativeAction.saveToCameraRoll(file_url, file_name);
  else openWindow(preview_url);
}

/** `status` is the tab in which the lesson stands. */
export function enter({ id }: AppointmentRecordBean, status: number): void {
  if (isWeb())
    void NativePlayBridge.webPlay({
      course_id: id,
      course_type: ShopTypeEnum.OTO_CLASS,
      live_status: status,
    });
  else void NativePlayBridge.playOTOLiveMedia(String(id));
}

export async function cancel({ id }: AppointmentRecordBean, onDone: () => void): Promise<void> {
  try {
    const message = String(await AppointmentRecordApi.cancel(id, 1));
    if (!(await showConfirm({ message }))) return;
    await AppointmentRecordApi.cancel(id, 0);
  } catch (failure) {
    showFailure(failure);
    return;
  }
  showToast("取消成功");
  onDone();
}

/** Opens a new rating, or shows the one that was given. */
export async function rate(record: AppointmentRecordBean, onDone: () => void): Promise<void> {
  try {
    const info = await AppointmentRecordApi.otoCommentInfo(record.id);
    const teacher_id = info.teacher_id || record.teacher_id;
    const data = Object.assign(new AppointmentRecordBean(), record, info, { teacher_id });
    const res = data.is_comment
      ? await AppointmentRecordApi.otoCommentSend({ comment_id: data.is_comment, tag_id: "" })
      : undefined;
    const onCallBack = () => {
      showToast("评论成功");
      onDone();
    };
    showModal(<AppointmentMarkItem data={data} res={res} onCallBack={onCallBack} />);
  } catch (failure) {
    showFailure(failure);
  }
}
