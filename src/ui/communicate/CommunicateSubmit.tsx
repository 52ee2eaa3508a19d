import { useRef, useState } from "react";
import { Image, Keyboard, ScrollView, View } from "react-native";
import { closeModal } from "../../core/dialogs/dialogs";
import { image } from "../../core/pictures/images";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { CommunicateDraft, SentFile } from "../../school/appointment/CommunicateApi";
import { Button } from "../kit/Button";
import { Text, TextInput } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { formColumn } from "../page/FooterButton";
import { SafeAreaBottomView } from "../page/wrapWithSafe";
import { ImageUploader } from "../upload/ImageUploader";

interface Props {
  /** Settles when the message is sent, or was refused. */
  onSubmit: (draft: CommunicateDraft) => Promise<void>;
}

const LONGEST = 500;

/** The sheet on which a learner writes to the teacher. */
export function CommunicateSubmit({ onSubmit }: Props) {
  const [content, setContent] = useState("");
  const [isBusy, setBusy] = useState(false);
  const images = useRef<readonly SentFile[]>([]);
  const keep = (pictures: readonly SentFile[]) => {
    images.current = pictures;
    setBusy(false);
  };
  const publish = async () => {
    setBusy(true);
    await onSubmit({ content, images: images.current });
    setBusy(false);
  };
  return (
    <ScrollView
      style={styles.sheet}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
    >
      <View style={styles.head}>
        <Text style={styles.title} role="heading">
          发起沟通
        </Text>
        <Touchable label="关闭" style={styles.close} onPress={() => closeModal()}>
          <Image source={image("module_study_study_close")} style={styles.cross} alt="" />
        </Touchable>
      </View>
      <TextInput
        style={styles.input}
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
          onUploading={() => setBusy(true)}
          onUploadComplete={keep}
          onDelete={keep}
        />
      </View>
      <Button type="primary" style={styles.button} disabled={isBusy} onPress={() => void publish()}>
        发布
      </Button>
      <SafeAreaBottomView isBottomSafe />
    </ScrollView>
  );
}

const styles = ScaledStyleSheet.create({
  sheet: {
    ...formColumn,
    maxHeight: 620,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: "#fff",
  },
  head: {
    ...globalStyles.center,
    height: 50,
    borderBottomWidth: 1,
    borderBottomColor: "#f0f0f0",
  },
  title: { fontSize: 16, fontWeight: "bold", color: globalColors.titleColor },
  close: { position: "absolute", top: 0, right: 0, padding: 17 },
  cross: { width: 16, height: 16 },
  input: {
    height: 150,
    margin: 15,
    padding: 12,
    borderRadius: 8,
    fontSize: 14,
    lineHeight: 21,
    color: globalColors.titleColor,
    textAlignVertical: "top",
    backgroundColor: globalColors.backgroundColor,
  },
  pictures: { paddingHorizontal: 15 },
  button: { margin: 15 },
});
