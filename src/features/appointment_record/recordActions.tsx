/*
 * Carries out what a learner does with a booked lesson: opening its handout, entering it,
 * cancelling it and rating it. The first two choose their way by `isWeb`. The other two are
 * wrapped in `errand`, which hands them `here` for the steps that show a dialog; both ask the
 * school before they show anything. A change is announced with BOOKINGS_CHANGED, one of the events
 * that the record lists name as their refresh keys.
 */
import { MIDDLE, showConfirm, showModal, showToast } from "../../core/dialogs/dialogs";
import { errand } from "../../core/errand";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { DOWNLOAD_FILE_TYPE } from "../../core/host/hostVocabulary";
import { NativeAction } from "../../core/host/NativeAction";
import { openWindow } from "../../core/host/openLink";
import { orRenew } from "../../core/http/lost/lostAnswers";
import { isWeb } from "../../core/platform/platform";
import {
  AppointmentRecordApi,
  type AppointmentRecordBean,
} from "../../school/appointment/AppointmentRecordApi";
import { BOOKINGS_CHANGED } from "../../school/appointment/bookingEvents";
import { NativePlayBridge } from "../../school/play/NativePlayBridge";
import { SVLDownloadHelper } from "../../school/play/SVLDownloadHelper";
import { AppointmentMarkItem } from "../../ui/comment/AppointmentMarkItem";

/** What a learner can do with a booked lesson. */

export async function openHandout(record: AppointmentRecordBean): Promise<void> {
  const { id, file_url, file_name, preview_url, nickname, course_time } = record;
  // On the web the file itself comes first, and the preview opens only if `file_url` is empty. The
  // return keeps the web away from the download helper below.
  if (isWeb())
    return file_url ? NativeAction.saveToCameraRoll(file_url, file_name) : openWindow(preview_url);
  // Isn't awaited, so the promise of `openHandout` doesn't tell when the download has ended. The
  // lesson's own id stands in as `courseId`.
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
}

/** `status` is the tab in which the lesson stands. */
export const enter = ({ id }: AppointmentRecordBean, status: number): Promise<void> =>
  isWeb() ? NativePlayBridge.webPlayOto(id, status) : NativePlayBridge.playOTOLiveMedia(String(id));

export const cancel = errand(async (here, { id }: AppointmentRecordBean) => {
  // The school words the question. If this request fails, the learner is asked nothing and nothing
  // is cancelled.
  const message = await AppointmentRecordApi.askToCancel(id);
  if (!(await here(() => showConfirm({ message })))) return;
  await orRenew(AppointmentRecordApi.cancel(id));
  // Has to follow the cancellation: sent earlier, it could make the lists fetch the lesson while
  // it still counts as booked.
  sendEvent(BOOKINGS_CHANGED);
  showToast("取消成功");
});

/** Opens a new rating, or shows the one that was given. */
export const rate = errand(async (here, record: AppointmentRecordBean) => {
  const data = await AppointmentRecordApi.otoCommentInfo(record);
  // `is_comment` is both the condition and the argument. If it is falsy, `res` stays undefined and
  // the dialog gets no earlier rating.
  const res = data.is_comment ? await AppointmentRecordApi.getMark(data.is_comment) : undefined;
  // Handed to the dialog instead of being called here, because this function doesn't wait to learn
  // whether a rating is given.
  const renew = () => sendEvent(BOOKINGS_CHANGED);
  const view = <AppointmentMarkItem {...{ data, res, renew }} />;
  here(() => showModal(view, { ...MIDDLE, label: "评价" }));
});
