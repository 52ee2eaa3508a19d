/*
 * Holds the building blocks from which both kinds of lesson row are put together: the pressable
 * frame, the head with tags and title, the playback buttons, the line with teachers and hours, and
 * the watched bar. The blocks keep no state of their own; they read the lesson and hand presses to
 * the callbacks of `LessonRowProps`, which the row's parent supplies. Download state is the
 * exception: it is asked from `SVLDownloadHelper` while rendering.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { View } from "react-native";
import { schoolHours } from "../../../core/dates/format";
import { DOWNLOAD_ROOM_TYPE } from "../../../core/host/hostVocabulary";
import type { PictureKey } from "../../../core/pictures/images";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { PeriodBean } from "../../../school/course/outlineBeans";
import { PeriodType } from "../../../school/course/periodVocabulary";
import { SVLDownloadHelper } from "../../../school/play/SVLDownloadHelper";
import type { StudyCourseInfoBean } from "../../../school/study/studyBeans";
import { Label } from "../../../ui/cards/Label";
import { Button } from "../../../ui/kit/Button";
import { Image } from "../../../ui/kit/Image";
import { PressableCard } from "../../../ui/kit/PressableCard";
import { ProgressBar } from "../../../ui/kit/ProgressBar";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { rateText } from "../../../ui/study/rates";
import { DownloadControl } from "./DownloadControl";
import type { DownloadRoom } from "./downloads";
import {
  hasPlayback,
  isDownloadable,
  isTrial,
  type TeacherRoom,
  teachersText,
} from "./lessonRules";
import { useDownloadTicks } from "./useDownloadTicks";

/** What the rows of a course and of a class have in common. */

export interface LessonRowProps {
  lesson: PeriodBean;
  courseInfo: StudyCourseInfoBean;
  /**
   * Only changes the colour of the frame's border; the parent decides which lesson it is true for.
   */
  isSelected: boolean;
  /** Marks the lesson as the current one. */
  onSelect: () => void;
  /** Plays the lesson. If it has two teachers, `room` is the room of one of them. */
  onPlay: (room?: TeacherRoom) => Promise<void>;
  /** Downloads the film of a room. */
  onDownload: (room: DownloadRoom) => Promise<void> | undefined;
}

interface FrameProps extends Pick<LessonRowProps, "isSelected" | "onPlay"> {
  children: ReactNode;
}

/**
 * The press is wrapped in a function of its own so that the touch event doesn't arrive in `onPlay`
 * as its `room` argument.
 */
export const LessonFrame = ({ isSelected, onPlay, children }: FrameProps) => (
  <PressableCard style={[styles.frame, isSelected && styles.selected]} onPress={() => onPlay()}>
    {children}
  </PressableCard>
);

interface HeadProps extends Pick<LessonRowProps, "lesson" | "onPlay" | "onDownload"> {
  /**
   * Left out for lessons without a state to show. The icon may be missing while the text still
   * appears.
   */
  state?: { icon?: PictureKey; text: string; color: string };
  isClassCourse?: boolean;
}

/**
 * Everything before the title is optional, so the title moves to the left when a tag is absent.
 * The title has a touch area of its own that plays the lesson just as the frame does. As an
 * observer it renders again when observable fields of the lesson that it reads change.
 */
export const LessonHead = observer(function LessonHead({
  lesson,
  state,
  isClassCourse = false,
  onPlay,
  onDownload,
}: HeadProps) {
  // A type that `PeriodType` doesn't know gives undefined, and the row then simply has no label
  // for its kind.
  const kind = PeriodType[lesson.periods_type];
  return (
    <View style={styles.head}>
      <View style={styles.title}>
        {isClassCourse ? <View style={styles.dot} /> : null}
        {isTrial(lesson) ? (
          <Label text="试看" color={globalColors.mainTextColor} style={styles.trial} />
        ) : null}
        {kind ? <Label text={kind} color={globalColors.contentColor} style={styles.kind} /> : null}
        {state ? (
          <View style={globalStyles.rowItemCenter}>
            {state.icon ? <Image picture={state.icon} style={styles.stateIcon} /> : null}
            <Text style={[styles.state, { color: state.color }]}>{state.text}</Text>
          </View>
        ) : null}
        <Touchable style={styles.name} onPress={() => onPlay()}>
          <Text style={[styles.nameText, isClassCourse && styles.bold]} numberOfLines={1}>
            {lesson.periods_title}
          </Text>
        </Touchable>
      </View>
      {isDownloadable(lesson) ? <FilmDownload {...{ lesson, onDownload }} /> : null}
    </View>
  );
});

/**
 * A component of its own, so that the hook below runs only for lessons that can be downloaded. A
 * hook can't be called conditionally inside `LessonHead`.
 */
function FilmDownload({ lesson, onDownload }: Pick<LessonRowProps, "lesson" | "onDownload">) {
  useDownloadTicks(lesson);
  // A lesson's own film is asked for, and downloaded, under the normal room; the big and small
  // rooms have their own values. The same video id with another room is a different question to
  // the helper.
  const room = DOWNLOAD_ROOM_TYPE.NORMAL_ROOM_DOWNLOAD;
  const { video_id } = lesson;
  // Progress is passed on only while the download runs. Undefined is what makes the control show
  // an icon again, so a 0 in its place would leave an empty pie.
  return (
    <DownloadControl
      progress={
        SVLDownloadHelper.isDownloadingItem(video_id, room)
          ? SVLDownloadHelper.downloadingProgress(video_id, room)
          : undefined
      }
      isDone={SVLDownloadHelper.isDownloadedItem(video_id, room)}
      onPress={() => onDownload(room)}
    />
  );
}

interface RoomButtonProps {
  text: string;
  /** The name for screen readers, where the text alone doesn't tell what the button is for. */
  label?: string;
  /**
   * Affects the look alone: an inactive button is grey but can still be pressed, so `onPress` must
   * cope with that case itself.
   */
  isActive: boolean;
  onPress: () => void;
}

/**
 * When active, the button is a ghost in its default font style; otherwise it keeps the default
 * type with grey text.
 */
export const RoomButton = ({ text, label, isActive, onPress }: RoomButtonProps) => (
  <Button
    label={label}
    size="small"
    type={isActive ? "ghost" : undefined}
    fontStyle={isActive ? undefined : styles.grey}
    onPress={onPress}
  >
    {text}
  </Button>
);

interface PlaybackButtonProps
  extends Pick<LessonRowProps, "lesson" | "onSelect" | "onPlay">,
    Pick<RoomButtonProps, "text" | "label"> {
  room: TeacherRoom;
}

/** Opens the playback of one of the two rooms. Grey where there is none. */
export function PlaybackButton({ lesson, room, onSelect, onPlay, ...button }: PlaybackButtonProps) {
  // Decides both the colour and whether a press plays anything, so the two can't disagree.
  const isActive = hasPlayback(lesson, room);
  // The lesson becomes the current one even if the room has no playback; only the playing is
  // skipped then.
  const watch = () => {
    onSelect();
    return isActive ? onPlay(room) : undefined;
  };
  // `button` holds what remains of the props, the text and the label, and goes through unchanged.
  return <RoomButton {...button} isActive={isActive} onPress={watch} />;
}

/**
 * Shows teachers, hours or both, and takes no space when there is neither.
 */
export function LessonTime({ lesson }: { lesson: PeriodBean }) {
  const { start_play, end_play } = lesson;
  const teachers = teachersText(lesson);
  // Both ends are needed: a start of 0 or a missing end leaves the hours empty. With 1000 and 2000
  // the formatter receives the single string "1000-2000".
  const hours = start_play && end_play ? schoolHours(`${start_play}-${end_play}`) : "";
  if (!teachers && !hours) return null;
  return (
    <View style={styles.time}>
      {teachers ? (
        <Text style={[styles.support, styles.teachers]} numberOfLines={1}>
          {teachers}
        </Text>
      ) : null}
      <Text style={styles.support}>{hours}</Text>
    </View>
  );
}

/**
 * The bar receives the rate as it came, number or string, while the text beside it goes through
 * `rateText` first.
 */
export const WatchedLine = ({ rate }: { rate: number | string }) => (
  <View style={styles.watched}>
    <ProgressBar rate={rate} style={globalStyles.flex} />
    <Text style={[styles.support, styles.rate]}>已观看{rateText(rate)}%</Text>
  </View>
);

const styles = ScaledStyleSheet.create({
  frame: {
    marginHorizontal: 12,
    marginTop: 10,
    padding: 12,
    borderWidth: 1,
    borderColor: globalColors.splitLine,
    borderRadius: 8,
    backgroundColor: "#fff",
  },
  selected: { borderColor: globalColors.mainColor },
  head: { flexDirection: "row", alignItems: "flex-start" },
  // A title without room beside its tags wraps below them.
  title: { ...globalStyles.rowItemCenter, flex: 1, flexWrap: "wrap", columnGap: 6, rowGap: 4 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: globalColors.mainColor },
  trial: { height: 18, borderRadius: 4, backgroundColor: globalColors.mainColorLight1 },
  kind: { height: 18, borderRadius: 4, backgroundColor: "#F2F2F2" },
  stateIcon: { width: 14, height: 14, marginRight: 3 },
  state: { fontSize: 12 },
  name: { maxWidth: "100%" },
  nameText: { fontSize: 15, lineHeight: 22, color: globalColors.titleColor },
  bold: { fontWeight: "bold" },
  grey: { color: "#cccccc" },
  time: { ...globalStyles.rowItemCenter, gap: 12, marginTop: 8 },
  teachers: { maxWidth: 150 },
  support: { fontSize: 12, color: globalColors.quietColor },
  watched: { ...globalStyles.rowItemCenter, marginTop: 10 },
  rate: { marginLeft: 8 },
});
