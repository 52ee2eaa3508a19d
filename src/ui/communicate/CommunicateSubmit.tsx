/*
 * Lets a learner write a text with pictures about one lesson and send it. Both live in a draft
 * found by the lesson's name, not in component state: the inputs write to it through
 * `draft.change` and read back from `draft.form`. A press hands the draft to `onSend`, and the
 * sheet closes only after a confirmed success.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Keyboard, View } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { CommunicateDraft } from "../../school/appointment/CommunicateApi";
import { draftOf } from "../../school/drafts";
import { Button } from "../kit/Button";
import { FieldScroll } from "../kit/FieldScroll";
import { TextInput } from "../kit/Text";
import { Sheet } from "../page/Sheet";
import { ImageUploader } from "../upload/ImageUploader";

interface Props {
  /** Names the lesson that is talked about. */
  subject: string;
  /** Tells whether the message has been sent; otherwise the sheet stays open. */
  onSend: (message: CommunicateDraft) => Promise<boolean | undefined>;
  onClose: () => void;
}

/**
 * The placeholder tells the learner the same limit in words, so the two have to change together.
 */
const LONGEST = 500;

/** The sheet on which a learner writes to the teacher. */
export const CommunicateSubmit = observer(function CommunicateSubmit(props: Props) {
  const { subject, onSend, onClose } = props;
  // The key contains the subject, so each lesson has a draft of its own; the second argument is
  // the form with nothing written yet.
  const draft = draftOf<CommunicateDraft>(`message about ${subject}`, { text: "", images: [] });
  const { text } = draft.form;
  // The text handed to `onSend` is compared with the draft's text afterwards. If "a" was sent and
  // "ab" stands there by then, the sheet stays open.
  const submit = () =>
    draft.send(async (message) => {
      // `onSend` may also resolve to undefined, which counts as not sent, like false.
      const isSent = (await onSend(message)) === true;
      // What was written meanwhile stays.
      if (isSent && draft.form.text === message.text) onClose();
      return isSent;
    });
  // Set by the uploader; while true the button is faded and disabled, so no message leaves before
  // its pictures are ready.
  const [isUploading, setUploading] = useState(false);
  return (
    <Sheet title="发起沟通">
      <FieldScroll style={styles.content}>
        <TextInput
          style={styles.input}
          multiline
          maxLength={LONGEST}
          submitBehavior="blurAndSubmit"
          returnKeyType="done"
          onSubmitEditing={Keyboard.dismiss}
          placeholder="请输入要与老师沟通的问题，比如希望老师上课讲的问题，最多500字"
          value={text}
          onChangeText={(typed) => draft.change({ text: typed })}
        />
        <View style={styles.pictures}>
          <ImageUploader
            maxCount={9}
            onUploading={setUploading}
            pictures={() => draft.form.images}
            onChange={(images) => draft.change({ images })}
          />
        </View>
        <Button
          type="primary"
          style={[styles.button, isUploading && globalStyles.faded]}
          disabled={isUploading}
          onPress={submit}
        >
          发布
        </Button>
      </FieldScroll>
    </Sheet>
  );
});

const styles = ScaledStyleSheet.create({
  content: { maxHeight: 570 },
  input: {
    ...globalStyles.writingBox,
    height: 150,
    marginHorizontal: 15,
    marginBottom: 15,
  },
  pictures: { paddingHorizontal: 15 },
  button: { marginTop: 15, marginHorizontal: 15 },
});
