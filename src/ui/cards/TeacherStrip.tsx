/*
 * Shows teachers as a row of small portraits with their names. The row has at most three places,
 * and when the teachers don't fit, the third goes to "更多".
 */
import { View } from "react-native";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Avatar } from "../kit/Avatar";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";

interface Teacher {
  name: string;
  avatar: string;
}

/** Up to three teachers; of more the first two and "更多". */
export function TeacherStrip({ teachers }: { teachers: Teacher[] }) {
  // An empty list draws nothing, so the top margin of the strip takes no room either.
  if (teachers.length === 0) return null;
  // Three teachers still fit and are all shown; of four, two are shown and "更多" stands for the
  // other two.
  const hasMore = teachers.length > 3;
  return (
    <View style={styles.strip}>
      {teachers.slice(0, hasMore ? 2 : 3).map(({ name, avatar }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two may bear the same name
        <View key={index} style={styles.teacher}>
          <Avatar url={avatar} size={32} />
          <Name>{name}</Name>
        </View>
      ))}
      {hasMore ? (
        <View style={styles.teacher}>
          <Image picture="module_classes_icon_teacher_more" style={styles.more} />
          <Name>更多</Name>
        </View>
      ) : null}
    </View>
  );
}

/**
 * Cut to one line at a width of 40, so that a long name doesn't push its neighbours away.
 */
const Name = ({ children }: { children: string }) => (
  <Text style={styles.name} numberOfLines={1}>
    {children}
  </Text>
);

const styles = ScaledStyleSheet.create({
  strip: { marginTop: 10, flexDirection: "row", gap: 18 },
  teacher: { flexDirection: "row", alignItems: "center" },
  more: { width: 32, height: 32 },
  name: { maxWidth: 40, marginLeft: 6, fontSize: 12, color: globalColors.contentColor },
});
