/*
 * Draws the head of a teacher's page from one bean: picture, name, level, a line of facts and
 * tags. Parts without data are left out, except the picture, which gets an empty circle. Whether
 * the teacher gives lessons decides which facts appear. The button for questions depends on a flag
 * in the bean and leads to the consulting center.
 */
import { View } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { YesOrNoEnum } from "../../../school/common/constants";
import type { TeacherInfoBean } from "../../../school/teacher/teacherBeans";
import { Label } from "../../../ui/cards/Label";
import { Avatar } from "../../../ui/kit/Avatar";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";

/**
 * The store prefers the inviteTeacher for data and falls back to the teacher, so the bean's own id
 * isn't necessarily the id that the page was opened with.
 */
interface Props {
  data: TeacherInfoBean;
  /** Can be booked with lesson hours. */
  isPeriods: boolean;
}

/** The top of the page: the teacher in a few words, and the button to ask something. */
export function TeacherInfoView({ data, isPeriods }: Props) {
  const { avatar, teacher_name, real_name, level_name } = data;
  const tags = data.tags();
  // A level stands for paid lessons here, so either way of booking is enough.
  const hasLessons = level_name !== "" || isPeriods;
  // Facts that don't apply become false and are filtered out before joining. Without a level or
  // lesson hours, an age of 38 gives "38岁" alone, and an age of 0 leaves the list empty, so the
  // line isn't drawn. Otherwise the parts read like "女  |  38岁  |  9年教龄".
  const facts = [
    hasLessons && (data.sex === 0 ? "男" : "女"),
    (data.age !== 0 || isPeriods) && `${data.age}岁`,
    hasLessons && `${data.teach_age}年教龄`,
  ].filter((fact) => fact !== false);
  // For questions, teacher_id goes before id: a bean with id 41 and teacher_id 42 opens the
  // consulting center of 42. The name works alike, with real_name used when teacher_name is empty.
  return (
    <View style={styles.page}>
      <View style={[column, styles.block]}>
        {avatar ? <Avatar url={avatar} size={64} /> : <View style={styles.noAvatar} />}
        <View style={styles.texts}>
          <View style={styles.title}>
            <Text style={styles.name} role="heading">
              {teacher_name || real_name}
            </Text>
            {level_name ? <Label text={level_name} color="#9a6b1c" style={styles.level} /> : null}
          </View>
          {facts.length > 0 ? <Text style={styles.facts}>{facts.join("  |  ")}</Text> : null}
          {tags.length > 0 ? (
            <View style={styles.tags}>
              {tags.map((tag) => (
                <Text key={tag} style={styles.tag} numberOfLines={1}>
                  {tag}
                </Text>
              ))}
            </View>
          ) : null}
        </View>
        {data.is_consult === YesOrNoEnum.YES ? (
          <Touchable
            style={styles.consult}
            onPress={() => routeTo("consultingCenter", { id: data.teacher_id || data.id })}
          >
            <Image picture="module_teacher_ic_consult_center" style={styles.consultIcon} />
            <Text style={styles.consultText}>咨询中心</Text>
          </Touchable>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The empty circle has the size that Avatar is given, 64, so the texts start at the same place
 * with or without a picture.
 */
const styles = ScaledStyleSheet.create({
  page: { backgroundColor: "#fff" },
  block: { flexDirection: "row", padding: 15 },
  noAvatar: {
    width: 64,
    height: 64,
    borderRadius: 32,
    backgroundColor: globalColors.backgroundColor,
  },
  texts: { flex: 1, marginHorizontal: 12 },
  // A long name wraps, and isn't cut off: this is the page where it must be read whole.
  title: { ...globalStyles.rowItemCenter, flexWrap: "wrap", columnGap: 8, rowGap: 4 },
  name: { flexShrink: 1, fontSize: 17, fontWeight: "bold", color: globalColors.titleColor },
  level: {
    flexShrink: 0,
    maxWidth: "60%",
    height: 18,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: "#c69c41",
  },
  facts: { marginTop: 6, fontSize: 13, lineHeight: 18, color: globalColors.contentColor },
  tags: { flexDirection: "row", flexWrap: "wrap", gap: 6, marginTop: 8 },
  tag: {
    maxWidth: "100%",
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    fontSize: 11,
    lineHeight: 16,
    color: globalColors.contentColor,
    backgroundColor: globalColors.backgroundColor,
  },
  consult: { alignItems: "center", alignSelf: "center" },
  consultIcon: { width: 30, height: 30 },
  consultText: { marginTop: 4, fontSize: 12, color: globalColors.contentColor },
});
