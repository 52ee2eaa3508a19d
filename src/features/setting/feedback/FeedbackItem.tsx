/*
 * Draws one feedback as a card: the text, its pictures if it has some, the time, and a box with
 * the answer once there is one. It keeps no state and asks for nothing; whatever it shows comes
 * from the bean that the list passes in.
 */
import { View } from "react-native";
import { formatDateSecond } from "../../../core/dates/ranges";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Text } from "../../../ui/kit/Text";
import { PictureGrid } from "../../../ui/media/PictureGrid";
import type { FeedbackBean } from "../SettingApi";

/**
 * Shared by the time of the feedback and that of the answer, so both look alike in the card.
 */
const TIME = "yyyy-MM-dd hh:mm";

/** A feedback with its pictures, and the school's answer below it. */
export function FeedbackItem({ feedback }: { feedback: FeedbackBean }) {
  // `reply` has to be an object even when nobody has answered; an empty text in it means that
  // there is no answer. Both optional parts fall back to `null`, since React Native accepts a bare
  // string only inside a text element, and an empty one isn't worth a box.
  const { content, content_images, created_at, reply } = feedback;
  return (
    <View style={styles.card}>
      <Text style={styles.content}>{content}</Text>
      {content_images.length > 0 ? (
        <PictureGrid urls={content_images} side={96} gap={9} isAloneWhole style={styles.pictures} />
      ) : null}
      <Text style={styles.time}>{formatDateSecond(created_at, TIME)}</Text>
      {reply.reply ? (
        <View style={styles.reply}>
          <Text style={styles.time}>
            <Text style={styles.label}>回复</Text> :
          </Text>
          <Text style={styles.answer}>{reply.reply}</Text>
          <Text style={styles.time}>{formatDateSecond(reply.reply_at, TIME)}</Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * `label` sits within a text that has the style `time`, so it names only what differs from that.
 */
const styles = ScaledStyleSheet.create({
  card: { gap: 12, marginTop: 16, padding: 16, borderRadius: 8, backgroundColor: "#fff" },
  content: { fontSize: 16, lineHeight: 24, color: globalColors.titleColor },
  pictures: { rowGap: 6 },
  time: { fontSize: 12, lineHeight: 17, color: globalColors.quietColor },
  reply: {
    gap: 4,
    padding: 12,
    borderRadius: 6,
    backgroundColor: globalColors.backgroundColor,
  },
  label: { fontWeight: "bold", color: globalColors.titleColor },
  answer: { fontSize: 12, lineHeight: 18, color: globalColors.contentColor },
});
