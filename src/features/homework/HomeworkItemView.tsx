/*
 * Draws one homework as a card in a list, with its deadline, its lesson, the time of its release
 * and a picture of its state. A press leads to the detail page or the report, which the homework's
 * own state decides. The state of the surrounding tab is only handed on to the report's route.
 * `isUrgent` picks the colour of the deadline and takes the time as an argument, so it can be
 * checked without a clock.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { formatTime, schoolTime } from "../../core/dates/format";
import { schoolNow } from "../../core/dates/timeManager";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles, readable } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { NoOrYesEnum, YesOrNoEnum } from "../../school/common/constants";
import { ClassLiveStatusText } from "../../school/course/courseVocabulary";
import { HWSTATUS } from "../../school/practise/practiseVocabulary";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import type { HomeworkBean } from "./homeworkBeans";
import { DEADLINE, homeworkStatus, homeworkStatusImg } from "./homeworkVocabulary";
import { lessonOf } from "./lessonOf";

/**
 * Also the props of `Facts`, which reads `data` alone.
 */
interface Props {
  data: HomeworkBean;
  /** The state of the tab that shows the homework; search results have none. */
  status?: number;
}

/**
 * In seconds, like the deadlines it is subtracted from: 24 × 3600.
 */
const DAY = 86400;

/**
 * Two states meet here: `data.status` is the homework's own and decides on the picture and the
 * press, while `status` belongs to the tab and is merely passed to `open`.
 */
export const HomeworkItemView = observer(function HomeworkItemView({ data, status }: Props) {
  // A state without an entry leaves the corner of the card empty.
  const picture = homeworkStatusImg[data.status];
  // A homework that was taken back gets no press handler, so its card is still listed but leads
  // nowhere.
  const isOpenable = data.status !== HWSTATUS.HASWITHDRAWN;
  return (
    <Touchable style={styles.card} onPress={isOpenable ? () => open(data, status) : undefined}>
      <Text style={styles.name}>{data.hw_name}</Text>
      <Facts data={data} />
      {data.hw_type === YesOrNoEnum.YES ? (
        <>
          <Text style={styles.line}>
            {itn("attributionCourse")}：{data.title}
          </Text>
          <Text style={styles.line}>
            {itn("attributionPeriod")}：{data.periods_name || "-"}
          </Text>
        </>
      ) : (
        <>
          <Text style={styles.line}>
            所属课次：{lessonOf(data)} {data.arrange_detail.arrange_time}
          </Text>
          <Text style={styles.line}>课次类型：{ClassLiveStatusText[data.hw_class_type]}</Text>
        </>
      )}
      <Text style={styles.date}>
        {formatTime(data.created_at, "yyyy.MM.dd hh:mm")}
        {itn("release")}
      </Text>
      {picture ? (
        <Image picture={picture} style={styles.state} alt={homeworkStatus[data.status]} />
      ) : null}
    </Touchable>
  );
});

/**
 * The score is left out altogether when none is set, whereas the detail page shows a dash in its
 * place.
 */
const Facts = ({ data: { end_time, ques_count, is_set_score, score } }: Props) => (
  <View style={styles.facts}>
    <Text style={[styles.line, isUrgent(end_time) && styles.urgent]}>
      {schoolTime(end_time, DEADLINE)}
      截止
    </Text>
    <Text style={styles.line}>{ques_count} 道题</Text>
    {is_set_score === NoOrYesEnum.YES ? (
      <Text style={styles.line}>
        {itn("totalScore")} {score}
      </Text>
    ) : null}
  </View>
);

/** Less than a day is left. */
export function isUrgent(deadline: number, now = schoolNow()): boolean {
  // Both ends are excluded. With `now` at 1000, a deadline of 87399 is urgent, since 87399 - 86400
  // = 999 lies before `now`. One of 87400 has a full day left and isn't, and one of 1000 is
  // already over.
  return deadline > now && deadline - DAY < now;
}

/**
 * Homework that is waiting to be handed in or has expired opens its detail page, the rest its
 * report. `tab` is compared with `undefined` rather than tested for truth, so a state of 0 would
 * be passed on too. From a search, the key is missing from the route instead of being undefined.
 */
function open({ id, status }: HomeworkBean, tab: number | undefined): void {
  if (status === HWSTATUS.NOSUBMIT || status === HWSTATUS.EXPIRED)
    routeTo("homeworkDetail", { id });
  else routeTo("homeworkReport", { id, ...(tab !== undefined && { status: tab }) });
}

/**
 * The state picture lies over the top right corner, 40 wide. The name ends 16 + 36 = 52 from that
 * edge, by the card's padding and its own margin, so a long name doesn't run under the picture.
 */
const styles = ScaledStyleSheet.create({
  card: {
    flexGrow: 1,
    marginHorizontal: 15,
    marginBottom: 12,
    padding: 16,
    gap: 8,
    borderRadius: 10,
    backgroundColor: "#fff",
  },
  name: {
    marginRight: 36,
    fontSize: 16,
    lineHeight: 24,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  facts: { flexDirection: "row", flexWrap: "wrap", columnGap: 14 },
  line: globalStyles.contentLine,
  urgent: { color: readable("#ee1f1f", "#C41919") },
  date: globalStyles.quietText,
  state: { position: "absolute", top: 0, right: 0, width: 40, height: 40 },
});
