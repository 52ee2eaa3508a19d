import { type ComponentType, useEffect, useRef, useState } from "react";
import type { Id } from "../../core/beans";
import { showConfirm, showToast } from "../../core/dialogs/dialogs";
import { showFailure } from "../../core/http/showFailure";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import type { CommunicateDraft, Communication } from "../../school/appointment/CommunicateApi";
import { HeaderView } from "../page/HeaderView";
import { SloganWrapper } from "../page/SloganWrapper";
import { wrapWithBottomSafe } from "../page/wrapWithSafe";
import {
  type LoadDataContainerHandle,
  LoadDataContainerView,
} from "../states/LoadDataContainerView";
import { CommunicateCell, type CommunicateCellProps } from "./CommunicateCell";
import { CommunicateHeader } from "./CommunicateHeader";

interface Props {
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

/** The page on which learner and teacher talk about a lesson. */
export function CommunicatePage({
  onFetch,
  onSend,
  onDelete,
  needsText = false,
  Cell = CommunicateCell,
}: Props) {
  const [talk, setTalk] = useState<Communication>();
  const container = useRef<LoadDataContainerHandle>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const reload = () => void container.current?.loadData(false);

  const submit = async (draft: CommunicateDraft) => {
    if (needsText && !draft.content) {
      showToast("请填写沟通内容");
      return false;
    }
    try {
      await onSend(draft);
    } catch (failure) {
      // The learner keeps what was written.
      showFailure(failure);
      return false;
    }
    showToast("发布成功");
    timer.current = setTimeout(reload, SHOWN_AFTER);
    return true;
  };
  const remove = async (recordId: Id) => {
    if (!(await showConfirm({ message: "确定要删除吗" }))) return;
    await onDelete(recordId).then(reload, showFailure);
  };
  return wrapWithBottomSafe(
    <>
      <HeaderView title={itn("communicateRecord")} />
      <LoadDataContainerView
        ref={container}
        onFetch={onFetch}
        onLoadSuccess={(loaded) => setTalk(loaded)}
      >
        {talk ? (
          <>
            <CommunicateHeader info={talk.base_info} onSubmit={submit} />
            <SloganWrapper style={styles.page} isNeedSlogan sloganStyle={styles.slogan}>
              {talk.records.map((record) => (
                <Cell
                  key={record.id}
                  record={record}
                  teacherAvatar={talk.base_info.teacher_avatar}
                  onDelete={() => void remove(record.id)}
                />
              ))}
            </SloganWrapper>
          </>
        ) : null}
      </LoadDataContainerView>
    </>,
  );
}

const styles = ScaledStyleSheet.create({
  page: { backgroundColor: globalColors.backgroundColor },
  slogan: { marginVertical: 30 },
});
