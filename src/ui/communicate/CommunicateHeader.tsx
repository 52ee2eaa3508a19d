import { useRef, useState } from "react";
import { View } from "react-native";
import { schoolHours } from "../../core/dates/format";
import { showBottomModal } from "../../core/dialogs/dialogs";
import { globalColors, globalStyles } from "../../core/style/colors";
import { formColumn } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type {
  CommunicateDraft,
  CommunicateInfoBean,
} from "../../school/appointment/CommunicateApi";
import { draftOf, TextDraft } from "../../school/drafts";
import { Avatar } from "../kit/Avatar";
import { Button } from "../kit/Button";
import { Text } from "../kit/Text";
import { CommunicateSubmit } from "./CommunicateSubmit";

interface Props {
  /** Names the lesson that is talked about. */
  subject: string;
  info: CommunicateInfoBean;
  /** Tells whether the message has been sent; otherwise the sheet stays open. */
  onSend: (draft: CommunicateDraft) => Promise<boolean | undefined>;
}

/** Whose lesson is talked about, and the way to write to the teacher. */
export function CommunicateHeader({ subject, info, onSend }: Props) {
  const [draft] = useState(() => draftOf(`message about ${subject}`, () => new TextDraft()));
  const images = useRef<CommunicateDraft["images"]>([]);
  /** Closes the sheet that was opened last. */
  const close = useRef(() => {});
  const submit = async () => {
    const sent = { content: draft.text, images: images.current };
    if (!(await onSend(sent))) return;
    // What was written while the answer was on its way stays.
    if (draft.text !== sent.content || images.current !== sent.images) return;
    draft.setText("");
    images.current = [];
    close.current();
  };
  const write = () => {
    close.current = showBottomModal(
      <CommunicateSubmit draft={draft} images={images} onSubmit={submit} />,
    );
  };
  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <Avatar url={info.teacher_avatar} size={48} />
        <View style={styles.about}>
          <Text style={styles.name} numberOfLines={1}>
            讲师：{info.teacher_name}
          </Text>
          <Text style={styles.time}>上课时间：{schoolHours(info.course_time)}</Text>
        </View>
        <Button size="small" type="ghost" onPress={write}>
          发起沟通
        </Button>
      </View>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  bar: { backgroundColor: "#fff" },
  row: { ...globalStyles.rowItemCenter, ...formColumn, padding: 15 },
  about: { flex: 1, marginHorizontal: 10 },
  name: globalStyles.cardTitle,
  time: { marginTop: 2, fontSize: 12, lineHeight: 18, color: globalColors.contentColor },
});
