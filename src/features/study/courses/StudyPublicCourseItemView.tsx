/*
 * Shows one joined public course as a card: cover, title, teachers and playing dates above a bar
 * of actions. It holds no state; the row comes in as data, and a press on the upper part goes back
 * to the list through onPress.
 */
import { View } from "react-native";
import { formatDateSec } from "../../../core/dates/ranges";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { CourseList } from "../../../school/study/studyBeans";
import { Cover } from "../../../ui/cards/Cover";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { StudyBottomActionBar } from "../StudyBottomActionBar";

interface Props {
  data: CourseList;
  /**
   * Called for the upper part of the card only. The action bar lies outside that Touchable, so its
   * buttons don't set off this press as well.
   */
  onPress: () => void;
}

/** A public course that the learner has joined, with buttons for its rating and its page in the catalogue. */
export function StudyPublicCourseItemView({ data, onPress }: Props) {
  // The teachers' line is left out when there are none, so no bare label remains. Two names, A and
  // B, are joined with a space as "A B".
  return (
    <View style={styles.card}>
      <Touchable style={styles.content} onPress={onPress}>
        <Cover url={data.cover_img} />
        <View style={styles.column}>
          <Text style={styles.title} numberOfLines={2}>
            {data.title}
          </Text>
          <View>
            {data.teachers.length > 0 ? (
              <Text style={styles.support} numberOfLines={1}>
                讲师：{data.teachers.join(" ")}
              </Text>
            ) : null}
            <Text style={styles.support} numberOfLines={1}>
              {formatDateSec(data.start_play_date, data.end_play_date)}
            </Text>
          </View>
        </View>
      </Touchable>
      <StudyBottomActionBar courseInfo={data} needSafe={false} />
    </View>
  );
}

/**
 * The column takes the width that the cover leaves, and pushes the title to the top and the small
 * lines to the bottom.
 */
const styles = ScaledStyleSheet.create({
  card: { marginHorizontal: 12, marginTop: 12, borderRadius: 8, backgroundColor: "#fff" },
  content: { flexDirection: "row", padding: 12 },
  column: { flex: 1, marginLeft: 12, justifyContent: "space-between" },
  title: { fontSize: 15, lineHeight: 21, fontWeight: "bold", color: globalColors.titleColor },
  support: { marginTop: 4, fontSize: 12, color: globalColors.quietColor },
});
