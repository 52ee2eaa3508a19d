import { type RefObject, useEffect, useState } from "react";
import { Keyboard, ScrollView, View } from "react-native";
import { addKeyboardListener, removeKeyboardListener } from "../../core/dialogs/keyboard";
import { isIOS } from "../../core/platform/platform";
import { globalStyles } from "../../core/style/colors";
import { adapterSize, ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { CommunicateDraft } from "../../school/appointment/CommunicateApi";
import { Button } from "../kit/Button";
import { TextInput } from "../kit/Text";
import { Sheet } from "../page/Sheet";
import { ImageUploader } from "../upload/ImageUploader";

interface Props {
  /** What is written, which outlives the sheet until it is sent. */
  draft: RefObject<CommunicateDraft>;
  /** Settles when the message is sent, or was refused. */
  onSubmit: () => Promise<void>;
}

const LONGEST = 500;
const FIELD = 150;

/** The keyboard of an iPhone covers the sheet: the field grows out from behind it. */
function useFieldHeight(): number {
  const [keyboard, setKeyboard] = useState(0);
  useEffect(() => {
    if (!isIOS()) return;
    const subscriptions = addKeyboardListener(setKeyboard);
    return () => removeKeyboardListener(subscriptions);
  }, []);
  return keyboard > FIELD ? keyboard - 100 : adapterSize(FIELD);
}

/** The sheet on which a learner writes to the teacher. */
export function CommunicateSubmit({ draft, onSubmit }: Props) {
  const [content, setContent] = useState(draft.current.content);
  const [images] = useState(draft.current.images);
  const keep = (change: Partial<CommunicateDraft>) => {
    draft.current = { ...draft.current, ...change };
  };
  const write = (text: string) => {
    setContent(text);
    keep({ content: text });
  };
  const [isUploading, setUploading] = useState(false);
  const height = useFieldHeight();
  return (
    <Sheet title="发起沟通">
      <ScrollView
        style={styles.content}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        <TextInput
          style={[styles.input, { height }]}
          multiline
          maxLength={LONGEST}
          submitBehavior="blurAndSubmit"
          returnKeyType="done"
          onSubmitEditing={Keyboard.dismiss}
          placeholder="请输入要与老师沟通的问题，比如希望老师上课讲的问题，最多500字"
          value={content}
          onChangeText={write}
        />
        <View style={styles.pictures}>
          <ImageUploader
            maxCount={9}
            onUploading={setUploading}
            uploaderImages={images}
            onUploadComplete={(pictures) => keep({ images: pictures })}
            onDelete={(pictures) => keep({ images: pictures })}
          />
        </View>
        <Button
          type="primary"
          style={[styles.button, isUploading && globalStyles.faded]}
          disabled={isUploading}
          onPress={onSubmit}
        >
          发布
        </Button>
      </ScrollView>
    </Sheet>
  );
}

const styles = ScaledStyleSheet.create({
  content: { maxHeight: 570 },
  input: {
    ...globalStyles.writingBox,
    marginHorizontal: 15,
    marginBottom: 15,
  },
  pictures: { paddingHorizontal: 15 },
  button: { marginTop: 15, marginHorizontal: 15 },
});
