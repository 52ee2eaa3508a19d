/*
 * Shows a fixed message on a card with a picture and a cross. showShelvesAlert hands the card to
 * the dialog layer, and the cross takes it away again through closeModal, so the card keeps no
 * state of its own.
 */
import { View } from "react-native";
import { closeModal, showStudyCustomAlertView } from "../../core/dialogs/dialogs";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";

/** Says that a course was taken off sale, and is closed to its learners too. */
export const showShelvesAlert = (): void =>
  showStudyCustomAlertView(
    <StudyShelvesAlertView message="该课程已下架，无法继续学习，如有问题请联系客服~" />,
  );

/**
 * The cross carries a label because its picture has no text for a screen reader.
 */
const StudyShelvesAlertView = ({ message }: { message: string }) => (
  <View style={styles.card}>
    <Image picture="module_study_study_lowershelf" style={styles.picture} />
    <Text style={styles.message}>{message}</Text>
    <Touchable style={styles.close} onPress={() => closeModal()} label="关闭">
      <Image picture="module_study_course_alert_close" style={styles.icon} />
    </Touchable>
  </View>
);

/**
 * The card and its picture are both sized from this.
 */
const WIDTH = 327;

/**
 * The picture fills the card within its padding of 10 on both sides: 327 - 20 = 307 wide, and 307
 * * 105 / 131, about 246, high. A change of the padding must be made in the picture's width as
 * well.
 */
const styles = ScaledStyleSheet.create({
  card: {
    width: WIDTH,
    alignItems: "center",
    padding: 10,
    paddingBottom: 24,
    borderRadius: 12,
    backgroundColor: "#fff",
  },
  picture: { width: WIDTH - 20, height: ((WIDTH - 20) * 105) / 131 },
  message: {
    marginTop: 8,
    marginHorizontal: 14,
    textAlign: "center",
    fontSize: 14,
    lineHeight: 21,
    color: globalColors.titleColor,
  },
  close: { position: "absolute", top: 10, right: 10, padding: 8 },
  icon: { width: 16, height: 16 },
});
