/*
 * Draws the inputs for one answer of a landing form, chosen by the type of its field: a mobile
 * number gets a second row for the SMS code, other types get a labelled box of one or several
 * lines. The components hold no text themselves. They read it from the LandingAnswer and write it
 * back through its setters, and as observers they redraw when it changes.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { View } from "react-native";
import { showToast } from "../../core/dialogs/dialogs";
import type { PictureKey } from "../../core/pictures/images";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { INPUT_TYPE_PROP_CONFIG } from "../../school/login/loginVocabulary";
import { sendSmsCode } from "../../school/login/sendSmsCode";
import { CountDown, type StartCountDown } from "../../ui/form/CountDown";
import { Image } from "../../ui/kit/Image";
import { Text, TextInput } from "../../ui/kit/Text";
import { LandingTypeEnum } from "./LandingApi";
import type { LandingAnswer } from "./LandingFormStore";
import { SmsPopupModalKey } from "./LandingFormStore";

interface Props {
  answer: LandingAnswer;
}

export const LandingField = observer(function LandingField({ answer }: Props) {
  // The setters are handed on without their object although they use `this`, so they must be bound
  // to the answer.
  const { field, content, setContent } = answer;
  if (field.type === LandingTypeEnum.Mobile) return <MobileRows answer={answer} />;

  // LandingFormStore drops unknown types, so what isn't long here is a plain one-line input.
  const isLong = field.type === LandingTypeEnum.Textarea;
  return (
    <View style={[styles.box, !isLong && globalStyles.rowItemCenter]}>
      <Text style={[styles.label, isLong ? styles.above : styles.beside]}>{field.title}</Text>
      <TextInput
        placeholder="请输入"
        aria-label={field.title}
        multiline={isLong}
        style={isLong ? styles.lines : styles.line}
        value={content}
        onChangeText={setContent}
      />
    </View>
  );
});

const MobileRows = observer(function MobileRows({ answer }: Props) {
  const { field, content, code, setContent, setCode } = answer;
  // The order matters. The number is checked first, so one with only ten digits ends in a toast
  // and no message is requested. The countdown starts only after the code was sent; after a
  // failure the learner can try again without waiting for it.
  const askForCode = async (start: StartCountDown) => {
    if (!answer.isMobilePass()) return;
    if (!(await sendSmsCode(content, "landPageChannelLink", SmsPopupModalKey))) return;
    showToast("验证码已成功发送！");
    start(true);
  };
  return (
    <>
      <PictureRow picture="module_h5_mobile">
        <TextInput
          {...INPUT_TYPE_PROP_CONFIG.mobile}
          placeholder={field.title}
          style={styles.line}
          value={content}
          onChangeText={setContent}
        />
        <CountDown duration={60} onClick={askForCode} textStyle={styles.send} />
      </PictureRow>
      <PictureRow picture="module_h5_code">
        <TextInput
          {...INPUT_TYPE_PROP_CONFIG.smsCode}
          placeholder="请输入手机验证码"
          style={styles.line}
          value={code}
          onChangeText={setCode}
        />
      </PictureRow>
    </>
  );
});

const PictureRow = ({ picture, children }: { picture: PictureKey; children: ReactNode }) => (
  <View style={[styles.box, globalStyles.rowItemCenter]}>
    <Image picture={picture} style={styles.picture} />
    {children}
  </View>
);

/**
 * Shared by both kinds of input. The padding of 0 leaves the height to the styles: the long
 * input's 69 is exactly three lines of 23.
 */
const input = { padding: 0, fontSize: 15, color: globalColors.titleColor };

const styles = ScaledStyleSheet.create({
  box: {
    marginBottom: 12,
    paddingHorizontal: 14,
    borderRadius: 8,
    backgroundColor: globalColors.backgroundColor,
  },
  label: { fontSize: 15, color: globalColors.titleColor },
  beside: { minWidth: 64, maxWidth: "50%", marginRight: 12, marginVertical: 6 },
  above: { marginTop: 14 },
  line: { ...input, flex: 1, height: 48 },
  lines: { ...input, height: 69, marginVertical: 8, lineHeight: 23, textAlignVertical: "top" },
  picture: { width: 18, height: 18, marginRight: 12 },
  send: { fontSize: 14 },
});
