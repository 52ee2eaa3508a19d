import { useEffect, useRef, useState } from "react";
import { Keyboard, ScrollView, View } from "react-native";
import { addKeyboardListener, removeKeyboardListener } from "../../core/dialogs/keyboard";
import { isIOS } from "../../core/platform/platform";
import { globalColors } from "../../core/style/colors";
import { adapterSize, ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { CommunicateDraft, SentFile } from "../../school/appointment/CommunicateApi";
import { Button } from "../kit/Button";
import { TextInput } from "../kit/Text";
import { useOneAtATime } from "../kit/useOneAtATime";
import { Sheet } from "../page/Sheet";
import { ImageUploader } from "../upload/ImageUploader";

interface Props {
  /** Settles when the message is sent, or was refused. */
  onSubmit: (draft: CommunicateDraft) => Promise<void>;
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
export function CommunicateSubmit({ onSubmit }: Props) {
  const [content, setContent] = useState("");
  const [isUploading, setUploading] = useState(false);
  const images = useRef<readonly SentFile[]>([]);
  const keep = (pictures: readonly SentFile[]) => {
    images.current = pictures;
  };
  const height = useFieldHeight();
  const run = useOneAtATime();
  const publish = () => run(() => onSubmit({ content, images: images.current }));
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
          onChangeText={setContent}
        />
        <View style={styles.pictures}>
          <ImageUploader
            maxCount={9}
            onUploading={setUploading}
            onUploadComplete={keep}
            onDelete={keep}
          />
        </View>
        <Button
          type="primary"
          style={styles.button}
          disabled={isUploading}
          onPress={() => void publish()}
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
    marginHorizontal: 15,
    marginBottom: 15,
    padding: 12,
    borderRadius: 8,
    fontSize: 14,
    lineHeight: 21,
    color: globalColors.titleColor,
    textAlignVertical: "top",
    backgroundColor: globalColors.backgroundColor,
  },
  pictures: { paddingHorizontal: 15 },
  button: { marginTop: 15, marginHorizontal: 15 },
});
