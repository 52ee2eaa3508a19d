/*
 * Draws a teacher as a row of a list: portrait with up to two badges, name with level, slogan and
 * a short introduction. The bean supplies the texts and flags, while the switch for one-to-one
 * lessons comes from the global store, so the row is an observer and is drawn again when what it
 * reads there changes. A tap opens the teacher's page with the id that `getId` gives.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { isIOS } from "../../core/platform/platform";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, readable } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { globalStore } from "../../school/globalStore";
import type { TeacherItemBean } from "../../school/teacher/TeacherItemBean";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { CardRow, type CardStyles } from "./CardFrame";
import { Cover } from "./Cover";
import { Label } from "./Label";

interface Props extends CardStyles {
  data: TeacherItemBean;
}

/** A teacher with portrait and introduction. */
export default observer(function TeacherItem({ data: teacher, ...frame }: Props) {
  // `level_name` steps in when `level` is empty; with neither, the title has no label.
  const level = teacher.level || teacher.level_name;
  // An invited teacher gets the badge whatever the level and the switch say; any other needs both
  // a level and the switch turned on.
  const givesPrivateLessons =
    (level !== "" && globalStore.configStore.getSwitch("oto")) || teacher.is_invite_teacher === 1;
  // `frame` is spread first, so a prop set here wins over one of the same name in it.
  return (
    <CardRow
      {...frame}
      onPress={() => routeTo("teacherDetail", { id: teacher.getId() })}
      cover={
        <Cover url={teacher.photo} style={styles.portrait}>
          {givesPrivateLessons ? (
            <Image picture="module_teacher_ic_oto" style={styles.oto} alt="1对1" />
          ) : null}
          {teacher.showConsult() ? (
            <Label text="咨询" fontSize={10.5} style={styles.consult} />
          ) : null}
        </Cover>
      }
      title={
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {teacher.real_name || teacher.teacher_name}
          </Text>
          {level ? (
            <Label
              text={level}
              color={readable("#c69c41", globalColors.mainTextColor)}
              style={styles.level}
            />
          ) : null}
        </View>
      }
      isClose
      hasLine={!teacher.isLastItem}
    >
      <Text style={styles.slogan}>{teacher.marketing_language}</Text>
      <Text style={styles.introduction} numberOfLines={2} ellipsizeMode="tail">
        {isIOS() ? cutLines(teacher.introduction) : teacher.introduction.replace(/\s*\n\s*/g, " ")}
      </Text>
    </CardRow>
  );
});

/** iOS doesn't end a text with dots where it is cut at a line feed. */
function cutLines(text: string): string {
  // Three lines a, b and c become a and b followed by "..."; a text without a line feed comes back
  // unchanged and is left to `numberOfLines` to cut.
  const lines = text.split("\n");
  return lines.length > 1 ? `${lines.slice(0, 2).join("\n")}...` : text;
}

/**
 * The badges sit in opposite top corners, so both can show at once. In the title a long name
 * shrinks, while the level keeps its width of at most 100.
 */
const styles = ScaledStyleSheet.create({
  portrait: { width: 92, height: 137, borderRadius: 5, borderWidth: 1, borderColor: "#f3f3f3" },
  oto: { position: "absolute", top: 0, right: 0, width: 31, height: 16 },
  consult: {
    position: "absolute",
    top: 0,
    left: 0,
    width: 32,
    height: 16,
    paddingHorizontal: 0,
    backgroundColor: globalColors.mainColor,
  },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: "bold", color: globalColors.titleColor },
  level: {
    flexShrink: 0,
    maxWidth: 100,
    height: 17,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: "#c69c41",
  },
  slogan: { marginTop: 8, fontSize: 13, lineHeight: 18, color: globalColors.quietColor },
  introduction: { marginTop: 6, fontSize: 13, lineHeight: 19, color: globalColors.contentColor },
});
