import type { ReactNode } from "react";
import { Image, type ImageSourcePropType, Pressable, View } from "react-native";
import { showToast } from "../../../core/dialogs/dialogs";
import { DOWNLOAD_ROOM_TYPE } from "../../../core/host/hostVocabulary";
import { NativeAction } from "../../../core/host/NativeAction";
import { isWeb } from "../../../core/platform/platform";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { DatuBean, PeriodBean } from "../../../school/course/outlineBeans";
import { PeriodType } from "../../../school/course/periodVocabulary";
import { SVLDownloadHelper } from "../../../school/play/SVLDownloadHelper";
import { getFileSource } from "../../../school/study/getFileSource";
import type { StudyCourseInfoBean } from "../../../school/study/studyBeans";
import { Label } from "../../../ui/cards/Label";
import { ProgressBar } from "../../../ui/kit/ProgressBar";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { interceptContractSignAlertView } from "../../../ui/order/contracts";
import { DownloadControl } from "./DownloadControl";
import { downloadMaterial } from "./downloads";
import { isDownloadable, isTrial, teachersText } from "./lessonRules";
import { openMaterial } from "./openMaterial";

/** What the rows of a course and of a class have in common. */

export interface LessonRowProps {
  lesson: PeriodBean;
  courseInfo: StudyCourseInfoBean;
  /** The course as the host lists its downloads. */
  courseTitle: string;
  isSelected: boolean;
  /** Marks the lesson as the current one. */
  onSelect: () => void;
  /** Plays it, with two teachers in one of the two rooms. */
  onPlay: (room?: "big" | "small") => void;
}

interface FrameProps extends Pick<LessonRowProps, "isSelected" | "onPlay"> {
  children: ReactNode;
}

/** The whole row plays the lesson. Its title is the button that keyboards and screen readers find. */
export const LessonFrame = ({ isSelected, onPlay, children }: FrameProps) => (
  <Pressable
    accessible={false}
    focusable={false}
    style={({ pressed }) => [
      styles.frame,
      isSelected && styles.selected,
      pressed && styles.pressed,
    ]}
    onPress={() => onPlay()}
  >
    {children}
  </Pressable>
);

interface HeadProps extends Pick<LessonRowProps, "lesson" | "onPlay"> {
  state?: { icon?: ImageSourcePropType; text: string; color: string };
  isClassCourse?: boolean;
  /** Fetches the film to take along. */
  onDownload: () => void;
}

export function LessonHead({
  lesson,
  state,
  isClassCourse = false,
  onPlay,
  onDownload,
}: HeadProps) {
  const room = DOWNLOAD_ROOM_TYPE.NORMAL_ROOM_DOWNLOAD;
  const { video_id } = lesson;
  const kind = PeriodType[lesson.periods_type];
  return (
    <View style={styles.head}>
      <View style={styles.title}>
        {isClassCourse ? <View style={styles.dot} /> : null}
        {isTrial(lesson) ? <Label text="试看" color="#B56A00" style={styles.trial} /> : null}
        {kind ? <Label text={kind} color={globalColors.contentColor} style={styles.kind} /> : null}
        {state ? (
          <View style={globalStyles.rowItemCenter}>
            {state.icon ? <Image source={state.icon} style={styles.stateIcon} alt="" /> : null}
            <Text style={[styles.state, { color: state.color }]}>{state.text}</Text>
          </View>
        ) : null}
        <Touchable style={styles.name} onPress={() => onPlay()}>
          <Text style={[styles.nameText, isClassCourse && styles.bold]} numberOfLines={1}>
            {lesson.periods_title}
          </Text>
        </Touchable>
      </View>
      {isDownloadable(lesson) ? (
        <DownloadControl
          progress={
            SVLDownloadHelper.isDownloadingItem(video_id, room)
              ? SVLDownloadHelper.downloadingProgress(video_id, room)
              : undefined
          }
          isDone={SVLDownloadHelper.isDownloadedItem(video_id, room)}
          onPress={onDownload}
        />
      ) : null}
    </View>
  );
}

export const LessonTime = ({ lesson, time }: { lesson: PeriodBean; time: string }) => (
  <View style={styles.time}>
    <Text style={[styles.support, styles.teachers]} numberOfLines={1}>
      {teachersText(lesson)}
    </Text>
    <Text style={styles.support}>{time}</Text>
  </View>
);

export const WatchedLine = ({ rate }: { rate: number }) => (
  <View style={styles.watched}>
    <ProgressBar rate={rate} style={globalStyles.flex} />
    <Text style={[styles.support, styles.rate]}>已观看{rate}%</Text>
  </View>
);

interface MaterialsProps extends Pick<LessonRowProps, "lesson" | "courseInfo" | "onSelect"> {
  isClassCourse?: boolean;
}

export function Materials({ lesson, courseInfo, onSelect, isClassCourse = false }: MaterialsProps) {
  const open = (material: DatuBean, index: number) => {
    onSelect();
    if (material.datum_id) void openMaterial({ material, index, courseInfo, isClassCourse });
  };
  return lesson.datum.map((material, place) => (
    <View key={material.datum_id || place} style={styles.material}>
      <Touchable style={styles.file} onPress={() => open(material, place + 1)}>
        <FileIcon name={material.file_name} />
        <Text style={styles.fileName} numberOfLines={1}>
          {material.file_name}
        </Text>
      </Touchable>
      <MaterialDownload {...{ material, lesson, courseInfo }} />
    </View>
  ));
}

function FileIcon({ name }: { name: string }) {
  const icon = getFileSource(name);
  return icon ? <Image source={icon} style={styles.fileIcon} alt="" /> : null;
}

interface MaterialDownloadProps extends Pick<LessonRowProps, "lesson" | "courseInfo"> {
  material: DatuBean;
}

/** A browser shows the file, and saves it from there. */
function MaterialDownload({ material, lesson, courseInfo }: MaterialDownloadProps) {
  const { file_url } = material;
  const id = String(material.datum_id);
  if (!file_url || isWeb()) return null;
  const isRunning = NativeAction.isValidateDowningItemWithFileUrl(file_url, id);
  const download = () => {
    if (!interceptContractSignAlertView(courseInfo))
      downloadMaterial({ material, lesson, courseInfo });
  };
  return (
    <DownloadControl
      progress={isRunning ? SVLDownloadHelper.downloadingFileUrlProgress(file_url, id) : undefined}
      isDone={NativeAction.isValidateCompleteItemWithFileUrl(file_url, id)}
      onPress={isRunning ? () => showToast("下载中，请稍后") : download}
    />
  );
}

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
  pressed: { opacity: 0.8 },
  head: { flexDirection: "row", alignItems: "flex-start" },
  // A title that has no room beside its marks stands below them.
  title: { ...globalStyles.rowItemCenter, flex: 1, flexWrap: "wrap", columnGap: 6, rowGap: 4 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: globalColors.mainColor },
  trial: { height: 18, borderRadius: 4, backgroundColor: globalColors.mainColorLight1 },
  kind: { height: 18, borderRadius: 4, backgroundColor: "#F2F2F2" },
  stateIcon: { width: 14, height: 14, marginRight: 3 },
  state: { fontSize: 12 },
  name: { maxWidth: "100%" },
  nameText: { fontSize: 15, lineHeight: 22, color: globalColors.titleColor },
  bold: { fontWeight: "bold" },
  time: { ...globalStyles.rowItemCenter, gap: 12, marginTop: 8 },
  teachers: { maxWidth: 150 },
  support: { fontSize: 12, color: "#767676" },
  watched: { ...globalStyles.rowItemCenter, marginTop: 10 },
  rate: { marginLeft: 8 },
  material: { ...globalStyles.rowItemCenter, marginTop: 10 },
  file: { ...globalStyles.rowItemCenter, flex: 1 },
  fileIcon: { width: 20, height: 20, marginRight: 8 },
  fileName: { flex: 1, fontSize: 13, color: globalColors.contentColor },
});
