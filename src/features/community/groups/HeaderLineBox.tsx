/*
 * Shows a text on a single line and measures whether it fits. The visible box reports the width
 * there is, and a hidden copy of the text reports the width it would need. Only if the second is
 * greater does the line show an arrow and react to a press, which opens WholeText in a modal.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { closeModal, showModal } from "../../../core/dialogs/dialogs";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";

interface Props {
  lineType: "introduction" | "announcement";
  content: string;
}

/** One line of a group's introduction or announcement. If it is cut off, a tap shows the whole text. */
export function HeaderLineBox({ lineType, content }: Props) {
  // Width left for the text beside its label; 0 until the first layout.
  const [room, setRoom] = useState(0);
  // Width of the text when nothing cuts it, taken from the copy in the ruler.
  const [length, setLength] = useState(0);
  const isIntroduction = lineType === "introduction";
  // Takes out all whitespace, not just line breaks: "a b", a line break and "c" become "abc". The
  // modal shows this shortened text too.
  const text = content.replace(/\s/g, "");
  // While room is still 0 nothing counts as cut, so no arrow flashes up before the layout is
  // known. With room 200, a length of 260 is cut and one of 200 fits.
  const isCut = room > 0 && length > room;
  const open = () =>
    showModal(
      <WholeText title={itn(isIntroduction ? "circleIntroduction" : "announcement")} text={text} />,
    );
  return (
    <Touchable
      style={[styles.line, !isIntroduction && styles.announcement]}
      onPress={isCut ? open : undefined}
    >
      {isIntroduction ? (
        <Text style={styles.label}>{itn("circleIntroduction")}:</Text>
      ) : (
        <View style={styles.tag}>
          <Text style={styles.tagText}>{itn("announcement")}</Text>
        </View>
      )}
      <View style={styles.room} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
        <Text style={styles.text} numberOfLines={1}>
          {text}
        </Text>
        <View style={styles.ruler} aria-hidden>
          <Text
            style={styles.text}
            onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}
          >
            {text}
          </Text>
        </View>
      </View>
      {isCut ? <Image picture="module_community_icon_more" style={styles.arrow} /> : null}
    </Touchable>
  );
}

/**
 * The card has a fixed height, so a long text scrolls below the title, which stays in place.
 */
const WholeText = ({ title, text }: { title: string; text: string }) => (
  <View style={globalStyles.center}>
    <View style={styles.card}>
      <Text style={styles.title} role="heading">
        {title}
      </Text>
      <ScrollView>
        <Text style={styles.whole}>{text}</Text>
      </ScrollView>
    </View>
    <Touchable style={styles.close} label="关闭" onPress={() => closeModal()}>
      <Image picture="module_community_close" style={styles.cross} />
    </Touchable>
  </View>
);

/**
 * The visible line and the copy share `text`, so that their widths can be compared. The ruler must
 * be a row: in a column the copy would be stretched to the full 9999 and every text would count as
 * cut.
 */
const styles = ScaledStyleSheet.create({
  line: { ...globalStyles.rowItemCenter, gap: 6, height: 20 },
  announcement: { marginTop: 12 },
  label: { fontSize: 13, fontWeight: "bold", color: "#fff" },
  tag: { ...globalStyles.center, width: 30, height: 17, borderRadius: 3, backgroundColor: "#fff" },
  tagText: { fontSize: 11, color: globalColors.mainColor },
  text: { fontSize: 13, lineHeight: 20, color: "#fff", opacity: 0.75 },
  room: { flex: 1, overflow: "hidden" },
  // Can't be seen: it holds the text in full length, to measure it.
  ruler: { position: "absolute", flexDirection: "row", width: 9999, opacity: 0 },
  arrow: { width: 7, height: 13 },
  card: { width: 305, height: 390, padding: 20, borderRadius: 12, backgroundColor: "#fff" },
  title: {
    marginBottom: 12,
    fontSize: 17,
    fontWeight: "bold",
    textAlign: "center",
    color: globalColors.titleColor,
  },
  whole: { fontSize: 15, lineHeight: 24, color: globalColors.titleColor },
  close: { ...globalStyles.center, marginTop: 20, width: 44, height: 44 },
  cross: { width: 32, height: 32 },
});
