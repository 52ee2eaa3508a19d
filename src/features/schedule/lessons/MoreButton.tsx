/*
 * Offers the further actions of a lesson behind a button and shows them in a small menu near the
 * place of the press. `entriesOf` decides from the lesson's state what can be done, `MoreButton`
 * places the menu and opens it as a modal, and `Menu` runs the chosen action. The press handler
 * returns a promise that `Menu` settles through `onEnd`, by a choice or by being closed.
 */
import { useEffect } from "react";
import { type GestureResponderEvent, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { closeModal, showModal } from "../../../core/dialogs/dialogs";
import { isWeb } from "../../../core/platform/platform";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { adapterSize, ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { TeachingType } from "../../../school/course/courseVocabulary";
import type { ArrangedLessonBean } from "../../../school/schedule/ArrangedLessonBean";
import { TimesStatus } from "../../../school/schedule/scheduleVocabulary";
import { askForLeave, openComment } from "../../../school/schedule/seatActions";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { downloadPlayback } from "./playLesson";

interface Props {
  lesson: ArrangedLessonBean;
  onLeave: () => void;
}

interface Entry {
  text: string;
  onPress: () => unknown;
}

/**
 * A condition yields an entry or `false`, and the order here is the order in the menu. Off the
 * web, an online lesson that is over, was attended and has a remark by the teacher gets three
 * entries: the learner's evaluation, the teacher's remark and the download.
 */
function entriesOf({ lesson, onLeave }: Props): Entry[] {
  const { times_status, s_remark, t_remark } = lesson;
  const hasAttended = lesson.attend_status === 1;
  const entries: (Entry | false)[] = [
    hasAttended && {
      text: s_remark ? "查看评价" : "评价课次",
      onPress: () => openComment(lesson, "student"),
    },
    hasAttended &&
      t_remark !== "" && {
        text: "查看老师点评",
        onPress: () => openComment(lesson, "teacher"),
      },
    lesson.is_leave === 1 &&
      times_status === TimesStatus.TO_COME && {
        text: "请假",
        onPress: () => askForLeave(lesson, onLeave),
      },
    times_status === TimesStatus.OVER &&
      lesson.class_type === TeachingType.ON_LINE &&
      !isWeb() && { text: "下载回放", onPress: () => downloadPlayback(lesson) },
  ];
  return entries.filter((entry) => entry !== false);
}

/**
 * `WIDTH` and `ROW` serve both the styles of the menu and the sums that place it, so a change here
 * keeps the two in step.
 */
const WIDTH = 160;
const ROW = 44;
const MARGIN = 16;

/** Opens a menu with what else can be done with a lesson. Isn't drawn where that is nothing. */
export function MoreButton(props: Props) {
  const window = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const entries = entriesOf(props);
  // The hooks have to run in the same order on each drawing, so this return must stay below them.
  if (entries.length === 0) return null;

  const open = ({ nativeEvent }: GestureResponderEvent) => {
    // A press by keyboard has no position, and in a browser no `nativeEvent` at all.
    const { pageX = window.width / 2, pageY = window.height / 2 } = nativeEvent ?? {};
    const below = pageY + adapterSize(12);
    const height = adapterSize(ROW) * entries.length;
    // Opens below the press if the menu ends above the bottom inset, otherwise above it. With a
    // scale of 1, no inset, a window 800 high and two entries (88), a press at 600 gives 612, as
    // 700 still fits. A press at 750 would end at 850, so the top becomes 750 - 88 - 20 = 642.
    const top = below + height < window.height - bottom ? below : pageY - height - 20;
    // Centres the menu on the press but keeps the margin at the right. With a scale of 1 and a
    // window 400 wide, a press at 200 gives 120, and one at 380 gives -60, which is raised to 16.
    const right = Math.max(adapterSize(MARGIN), window.width - pageX - adapterSize(WIDTH / 2));
    // The button stays pressed until the chosen work is done, or the menu was closed without a choice.
    return new Promise((end) =>
      showModal(<Menu entries={entries} onEnd={end} />, {
        transparent: true,
        label: "更多",
        maskStyle: { backgroundColor: "rgba(0,0,0,0.45)" },
        style: { position: "absolute", top, right },
      }),
    );
  };
  return (
    <Touchable label="更多" style={styles.button} onPress={open}>
      <Image picture="module_schedule_more" style={styles.icon} />
    </Touchable>
  );
}

interface MenuProps {
  entries: Entry[];
  /** Receives the chosen work, which may still be under way, or nothing when the menu closes without a choice. */
  onEnd: (work?: unknown) => void;
}

function Menu({ entries, onEnd }: MenuProps) {
  // The cleanup runs when the menu is removed, which covers a close without a choice. A promise
  // takes only its first resolution, so of two calls to `onEnd` the later one has no effect.
  useEffect(() => () => onEnd(), [onEnd]);
  return (
    <View style={styles.menu}>
      {entries.map(({ text, onPress }) => (
        <Touchable
          key={text}
          style={styles.entry}
          onPress={() => {
            // Closing comes before the action, so a dialog that the action opens isn't met by this
            // `closeModal`.
            closeModal();
            // If the action returns a promise, the one behind `onEnd` waits for it and takes over
            // its outcome, a rejection included.
            onEnd(onPress());
          }}
        >
          <Text style={styles.text}>{text}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  button: { margin: -8, marginLeft: 0, padding: 8 },
  icon: { width: 20, height: 20 },
  menu: { width: WIDTH, borderRadius: 8, overflow: "hidden", backgroundColor: "#fff" },
  entry: { ...globalStyles.center, height: ROW },
  text: { fontSize: 15, color: globalColors.titleColor },
});
