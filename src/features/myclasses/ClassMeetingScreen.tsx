/*
 * Shows the meetings of a class in four tabs, each with a list that asks the server for its own
 * state. Every card derives its icon, label, colour and whether it can be pressed from the
 * meeting's live status and, once that is finished, from the state of its recording. Pressing an
 * open card enters the meeting through the web player or the native one, depending on the
 * platform.
 */
import { View } from "react-native";
import { getTimeRange } from "../../core/dates/ranges";
import type { PictureKey } from "../../core/pictures/images";
import { isWeb } from "../../core/platform/platform";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { LiveStatus } from "../../school/classes/classesVocabulary";
import { MyClassesApi } from "../../school/classes/MyClassesApi";
import type { ClassMeetingBean } from "../../school/classes/myClassesBeans";
import { YesOrNoEnum } from "../../school/common/constants";
import { NativePlayBridge } from "../../school/play/NativePlayBridge";
import { RoomTypeEnum } from "../../school/play/playVocabulary";
import { Image } from "../../ui/kit/Image";
import { Tabs } from "../../ui/kit/Tabs";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { TitledPage } from "../../ui/page/TitledPage";

/** `id` is what the server calls the list. */
const TABS = [
  { title: "直播中", id: 2 },
  { title: "未开始", id: 3 },
  { title: "已结束", id: 4 },
  { title: "全部", id: 1 },
];

/** The meetings of a whole class, by their state. */
export default function ClassMeetingScreen(props: ScreenProps<"myClassMeeting">) {
  // Without a class in the address the lists ask for class 0.
  const { classId = 0 } = globalRouter.getParams(props);
  // Tab titles and lists both come from `TABS`, which keeps them in the same order. The `id` is
  // the list's key as well as the filter of its request, so it has to be unique.
  return (
    <TitledPage>
      <Tabs tabs={TABS}>
        {TABS.map(({ id }) => (
          <RefreshListView
            key={id}
            enableLoadMore={false}
            onFetch={() => MyClassesApi.myClassMeeting(classId, id)}
            renderItem={({ item }) => <ClassMeetingItem data={item} />}
          />
        ))}
      </Tabs>
    </TitledPage>
  );
}

/**
 * A card whose meeting isn't open gets no press handler at all, so `enter` can't be reached from
 * it.
 */
function ClassMeetingItem({ data: meeting }: { data: ClassMeetingBean }) {
  const state = stateOf(meeting);
  return (
    <Touchable style={styles.card} onPress={state.isOpen ? () => enter(meeting) : undefined}>
      <View style={styles.head}>
        <Text style={styles.name}>{meeting.meeting_name}</Text>
        <View style={styles.state}>
          <Image picture={state.icon} style={styles.icon} />
          <Text style={[styles.stateText, { color: state.color }]}>{state.text}</Text>
        </View>
      </View>
      <Text style={styles.line}>{getTimeRange(meeting.start_time, meeting.end_time)}</Text>
      <Text style={styles.line}>{meeting.teacher_name}</Text>
    </Touchable>
  );
}

interface State {
  icon: PictureKey;
  text: string;
  color: string;
  /**
   * Whether a press on the card enters the meeting or its recording.
   */
  isOpen: boolean;
}

const GREY = globalColors.quietColor;

/**
 * Checks the live status first; the recording counts only after the end. A finished meeting with
 * an encoded recording, for example, becomes "回放" and can be pressed, while a finished one without
 * it becomes "暂无回放" and can't. A running meeting is "上课中" whatever its recording says.
 */
function stateOf({ live_status, svl_encode_status }: ClassMeetingBean): State {
  if (live_status === LiveStatus.PLAYING) {
    const color = globalColors.mainColor;
    return { icon: "module_course_ic_course_live_loading", text: "上课中", color, isOpen: true };
  }
  // Any status besides playing and finished lands here, also a missing one. Such a meeting counts
  // as not started, yet it can already be entered.
  if (live_status !== LiveStatus.FINISH)
    return {
      icon: "module_course_ic_course_status_unstart",
      text: "未开始",
      color: GREY,
      isOpen: true,
    };
  return svl_encode_status === YesOrNoEnum.YES
    ? { icon: "module_study_play_back_icon", text: "回放", color: GREY, isOpen: true }
    : { icon: "module_course_ic_course_status_end", text: "暂无回放", color: GREY, isOpen: false };
}

/**
 * A meeting is identified by its room type and its own id on both platforms. The fields for
 * course, chapter and period are required by the players' calls but don't apply here, so they are
 * filled with 0 and the arrangement is left empty.
 */
function enter({ id: meeting_id }: ClassMeetingBean): Promise<void> {
  const type = RoomTypeEnum.CLASSMEETING;
  if (isWeb()) return NativePlayBridge.webPlay({ course_id: 0, query: { type, meeting_id } });
  return NativePlayBridge.playNormalVideoORLive({
    chapterId: "0",
    periodId: "0",
    roomType: type,
    arrangeId: "",
    meetingId: meeting_id,
  });
}

/**
 * The state is 22 high, just like a line of the name. It therefore stays level with the first line
 * when a long name wraps.
 */
const styles = ScaledStyleSheet.create({
  card: {
    gap: 6,
    marginTop: 12,
    marginHorizontal: 12,
    padding: 15,
    borderRadius: 8,
    backgroundColor: "#fff",
  },
  head: { flexDirection: "row", gap: 12 },
  name: {
    flex: 1,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  state: { ...globalStyles.rowItemCenter, height: 22 },
  icon: { width: 14, height: 14, marginRight: 4 },
  stateText: { fontSize: 12 },
  line: { fontSize: 13, lineHeight: 18, color: globalColors.contentColor },
});
