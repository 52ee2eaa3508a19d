/*
 * Lays the teachers out as cards in one row that scrolls sideways, under the section's title. An
 * empty list gives a line of text in the same place, so the section doesn't vanish. A press on a
 * card passes that teacher's `id` to the router.
 */
import { ScrollView } from "react-native";
import type { Id } from "../../core/beans";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Avatar } from "../kit/Avatar";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { TitleContainer } from "../page/TitleContainer";

interface Props {
  title: string;
  /**
   * `id` is both the React key and the route's parameter, so it must be unique within the list.
   */
  teachers: readonly { id: Id; name: string; avatar: string }[];
}

/** Who teaches; each leads to a page of their own. */
export const TeacherCards = ({ title, teachers }: Props) => (
  <TitleContainer title={title} contentStyle={styles.wide}>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.teachers}
    >
      {teachers.length > 0 ? null : <Text style={globalStyles.contentLine}>暂无讲师</Text>}
      {teachers.map(({ id, name, avatar }) => (
        <Touchable key={id} style={styles.teacher} onPress={() => routeTo("teacherDetail", { id })}>
          <Avatar url={avatar} size={36} />
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <Image picture="module_common_ic_arrow_right" style={styles.arrow} />
        </Touchable>
      ))}
    </ScrollView>
  </TitleContainer>
);

/**
 * `wide` takes the side margins from the section's content, so that cards scroll right up to its
 * edges; the padding in `teachers` insets the first and last card instead. A card is at most 180
 * wide, and `flexShrink` lets a long name give way there rather than the avatar or the arrow.
 */
const styles = ScaledStyleSheet.create({
  wide: { marginHorizontal: 0 },
  teachers: { gap: 16, paddingHorizontal: 15 },
  teacher: {
    ...globalStyles.rowItemCenter,
    maxWidth: 180,
    height: 56,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: globalColors.backgroundColor,
  },
  name: { flexShrink: 1, marginLeft: 8, fontSize: 14, color: globalColors.titleColor },
  arrow: { width: 5, height: 9.29, marginLeft: 10 },
});
