/*
 * Loads the talk about one lesson and draws its header and messages. Sending and deleting go to
 * the server first and then have LoadedView load the talk again through the `talk` handle, so the
 * list is never changed in place. The requests and the look of a message come in as props.
 */
import { type ComponentType, useRef } from "react";
import type { Id } from "../../core/beans";
import { showConfirm, showToast } from "../../core/dialogs/dialogs";
import { orRenew } from "../../core/http/lost/lostAnswers";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import {
  CommunicateBelongEnum,
  type CommunicateDraft,
  type Communication,
} from "../../school/appointment/CommunicateApi";
import { orWritten } from "../../school/justWritten";
import { useErrand } from "../kit/useErrand";
import { SloganWrapper } from "../page/SloganWrapper";
import { TitledPage } from "../page/TitledPage";
import { type LoadedHandle, LoadedView } from "../states/LoadedView";
import { CommunicateCell, type CommunicateCellProps } from "./CommunicateCell";
import { CommunicateHeader } from "./CommunicateHeader";

interface Props {
  /** Names the lesson that is talked about. */
  subject: string;
  /**
   * Loads the page, and is also called by `send` to look for a message that may have arrived.
   */
  onFetch: () => Promise<Communication>;
  onSend: (draft: CommunicateDraft) => Promise<unknown>;
  onDelete: (recordId: Id) => Promise<unknown>;
  /** A message needs a text. */
  needsText?: boolean;
  /** Draws a message. */
  Cell?: ComponentType<CommunicateCellProps>;
}

/** The server shows a new message a moment after it has taken it. */
const SHOWN_AFTER = 300;
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** The page on which learner and teacher talk about a lesson. */
export function CommunicatePage({
  subject,
  onFetch,
  onSend,
  onDelete,
  needsText = false,
  Cell = CommunicateCell,
}: Props) {
  const talk = useRef<LoadedHandle>(null);
  // Does nothing while no LoadedView is mounted, as when the page was left during the wait after a
  // send.
  const renew = () => talk.current?.renew();

  // Gives false if the text is missing and nothing was sent, and true once the message is taken.
  const send = useErrand(async (_, draft: CommunicateDraft) => {
    if (needsText && !draft.text) {
      showToast("请填写沟通内容");
      return false;
    }
    // The function at the end fetches the learner's own messages, among which this one may be
    // although no answer has come. Without the filter, the same words from the teacher could pass
    // for it.
    await orWritten(draft.text, onSend(draft), async () => {
      await wait(SHOWN_AFTER);
      const { records } = await onFetch();
      return records.filter(({ belong }) => belong === CommunicateBelongEnum.ME);
    });
    // An error from `orWritten` leaves the errand before this line, so success isn't announced
    // then.
    showToast("发布成功");
    // Not awaited, so that the sender gets its result at once. Loading without the wait could
    // bring the talk without the new message.
    void wait(SHOWN_AFTER).then(renew);
    return true;
  });
  const remove = useErrand(async (_, recordId: Id) => {
    // Declining ends the errand before any request is made.
    if (!(await showConfirm({ message: "确定要删除吗" }))) return;
    await orRenew(onDelete(recordId));
    await renew();
  });
  // The cells are keyed by the record's id, so those that remain after a deletion keep their
  // identity when the talk is loaded again.
  return (
    <TitledPage>
      <LoadedView ref={talk} load={onFetch}>
        {({ base_info, records }) => (
          <>
            <CommunicateHeader subject={subject} info={base_info} onSend={send} />
            <SloganWrapper style={styles.page} isNeedSlogan sloganStyle={styles.slogan}>
              {records.map((record) => (
                <Cell
                  key={record.id}
                  record={record}
                  teacherAvatar={base_info.teacher_avatar}
                  onDelete={() => remove(record.id)}
                />
              ))}
            </SloganWrapper>
          </>
        )}
      </LoadedView>
    </TitledPage>
  );
}

const styles = ScaledStyleSheet.create({
  page: { backgroundColor: globalColors.backgroundColor },
  slogan: { marginVertical: 30 },
});
