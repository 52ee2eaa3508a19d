import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";

interface Props {
  text: string;
  isOver: boolean;
  /** The school holds the lesson for the learner or the class, not for a course. */
  isOwn: boolean;
}

/** The kind of a lesson, before its title. */
export const LessonTag = ({ text, isOver, isOwn }: Props) => (
  <Text style={[styles.tag, isOwn && styles.own, isOver && styles.over]}>{text}</Text>
);

const styles = ScaledStyleSheet.create({
  tag: {
    paddingHorizontal: 5,
    borderRadius: 3,
    overflow: "hidden",
    fontSize: 11,
    lineHeight: 18,
    color: globalColors.mainTextColor,
    backgroundColor: globalColors.mainColorLight1,
  },
  own: { color: "#0364BA", backgroundColor: "#E8F2FD" },
  over: { color: globalColors.quietColor, backgroundColor: globalColors.supportLightColor },
});
