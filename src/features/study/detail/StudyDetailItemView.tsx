/*
 * Draws a lesson of an ordinary course from the shared parts. Unlike the row for classes, it gives
 * each of the two rooms a line of its own, with a button to watch and, outside the browser, one to
 * download. The state before the title depends on whether there is a text for it, and the watched
 * bar on the type of the lesson.
 */
import { View } from "react-native";
import { DOWNLOAD_ROOM_TYPE } from "../../../core/host/hostVocabulary";
import { isWeb } from "../../../core/platform/platform";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import {
  getPlayTypeIcon,
  getPlayTypeTitle,
  isAudio,
  isDoubleTeacher,
  isLive,
  isVideo,
} from "../../../school/course/courseLabels";
import { PlayStatus } from "../../../school/course/courseVocabulary";
import type { PeriodBean } from "../../../school/course/outlineBeans";
import { SVLDownloadHelper } from "../../../school/play/SVLDownloadHelper";
import { Text } from "../../../ui/kit/Text";
import {
  LessonFrame,
  LessonHead,
  type LessonRowProps,
  LessonTime,
  PlaybackButton,
  RoomButton,
  WatchedLine,
} from "./LessonParts";
import { hasPlayback, hasRooms, hasTime, type TeacherRoom } from "./lessonRules";
import { Materials } from "./Materials";
import { useDownloadTicks } from "./useDownloadTicks";

const { BIG_ROOM_DOWNLOAD, SMALL_ROOM_DOWNLOAD } = DOWNLOAD_ROOM_TYPE;

/** A lesson in the outline of a course. */
export function StudyDetailItemView(props: LessonRowProps) {
  const { lesson, courseInfo, onSelect, onPlay, onDownload } = props;
  const { periods_type } = lesson;
  // Each check gets the same type, and one that agrees is enough. Types outside these four have no
  // watched bar.
  const hasFilm = [isLive, isDoubleTeacher, isAudio, isVideo].some((is) => is(periods_type));
  // `Playback` receives the whole bundle of props, since it needs the selecting, the playing and
  // the downloading at once.
  return (
    <LessonFrame {...props}>
      <LessonHead {...{ lesson, onPlay, onDownload }} state={stateOf(lesson)} />
      {hasTime(lesson) ? <LessonTime lesson={lesson} /> : null}
      {hasRooms(lesson) ? (
        <>
          <Playback {...props} room="big" />
          <Playback {...props} room="small" />
        </>
      ) : null}
      <Materials {...{ lesson, courseInfo, onSelect }} />
      {hasFilm ? <WatchedLine rate={lesson.progress_rate} /> : null}
    </LessonFrame>
  );
}

/**
 * The text decides: if there is none for this type and status, neither icon nor colour is worked
 * out and the head shows no state.
 */
function stateOf({ periods_type, play_type }: PeriodBean) {
  const text = getPlayTypeTitle(periods_type, play_type);
  if (!text) return undefined;
  // A running lesson and one with a playback share the main colour here; only icon and text tell
  // them apart.
  const isOn = play_type === PlayStatus.LOADING || play_type === PlayStatus.END_PLAY_BACK;
  return {
    icon: getPlayTypeIcon(periods_type, play_type),
    text,
    color: isOn ? globalColors.mainColor : globalColors.supportColor,
  };
}

interface PlaybackProps extends LessonRowProps {
  room: TeacherRoom;
}

/** The playback of one of the two rooms. */
function Playback({ lesson, room, onSelect, onPlay, onDownload }: PlaybackProps) {
  // Used twice: as the visible name of the line, and in the label of the button, whose short text
  // would sound the same for both rooms.
  const name = room === "big" ? "大教室回放" : "小教室回放";
  return (
    <View style={styles.room}>
      <Text style={styles.name}>{name}</Text>
      <PlaybackButton {...{ lesson, room, onSelect, onPlay }} text="查看" label={`查看${name}`} />
      {isWeb() ? null : <PlaybackDownload {...{ lesson, room, onDownload }} />}
    </View>
  );
}

/**
 * Kept apart from `Playback` so that its hook runs only where downloads are offered; the browser
 * never mounts it.
 */
function PlaybackDownload({
  lesson,
  room,
  onDownload,
}: Pick<PlaybackProps, "lesson" | "room" | "onDownload">) {
  useDownloadTicks(lesson);
  // Turns the room of the lesson into the value that the download helper and `onDownload` expect.
  // It must be the same in all the calls below, or the text would tell about another film than the
  // one a press loads.
  const download = room === "big" ? BIG_ROOM_DOWNLOAD : SMALL_ROOM_DOWNLOAD;
  // A press leads to a download only if the room has a playback.
  const isThere = hasPlayback(lesson, room);
  return (
    <RoomButton
      text={SVLDownloadHelper.getDownloadStateText(lesson.video_id, download)}
      isActive={isThere || SVLDownloadHelper.isDownloadedItem(lesson.video_id, download)}
      onPress={() => isThere && onDownload(download)}
    />
  );
}

const styles = ScaledStyleSheet.create({
  room: { ...globalStyles.rowItemCenter, gap: 8, marginTop: 10 },
  name: { flex: 1, fontSize: 13, color: globalColors.contentColor },
});
