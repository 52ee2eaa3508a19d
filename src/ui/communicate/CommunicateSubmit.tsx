import { observer } from "mobx-react-lite";
import { type RefObject, useState } from "react";
import { Keyboard, View } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { CommunicateDraft } from "../../school/appointment/CommunicateApi";
import type { TextDraft } from "../../school/drafts";
import { Button } from "../kit/Button";
import { FieldScroll } from "../kit/FieldScroll";
import { TextInput } from "../kit/Text";
import { Sheet } from "../page/Sheet";
import { ImageUploader } from "../upload/ImageUploader";

interface Props {
  /** Text and pictures are kept when the sheet closes, until they are sent. */
  draft: TextDraft;
  images: RefObject<CommunicateDraft["images"]>;
  /** Settles when the message is sent, or was refused. */
  onSubmit: () => Promise<void>;
}

const LONGEST = 500;

/** The sheet on which a learner writes to the teacher. */
export const CommunicateSubmit = observer(function CommunicateSubmit(props: Props) {
  const { draft, images, onSubmit } = props;
  const [chosen] = useState(images.current);
  const keep = (pictures: CommunicateDraft["images"]) => {
    images.current = pictures;
  };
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
          value={draft.text}
          onChangeText={draft.setText}
        />
        <View style={styles.pictures}>
          <ImageUploader
            maxCount={9}
            onUploading={setUploading}
            uploaderImages={chosen}
            onUploadComplete={keep}
            onDelete={keep}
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
