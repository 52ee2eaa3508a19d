/*
 * Shows the learner's own place on a card, and below it everybody in the ranking. The address
 * decides which ranking is loaded, by which score, and whether scores may be read. Exams and
 * homework come from different calls but are drawn alike, from my_bank and all_bank. Where scores
 * are hidden, the ranks themselves stay visible.
 */
import { useWindowDimensions, View } from "react-native";
import type { PictureKey } from "../../../core/pictures/images";
import { isPad } from "../../../core/platform/platform";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { ExamApi } from "../../../school/exam/ExamApi";
import type { BasePointBean } from "../../../school/exam/examBeans";
import { scoreText } from "../../../school/practise/formatters";
import { Avatar } from "../../../ui/kit/Avatar";
import { Image } from "../../../ui/kit/Image";
import { PageScroll } from "../../../ui/kit/PageScroll";
import { Text } from "../../../ui/kit/Text";
import { PageRows } from "../../../ui/list/PageRows";
import { BannerPicture } from "../../../ui/media/BannerPicture";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { LoadedView } from "../../../ui/states/LoadedView";

/** The learners of an exam or a homework, by one of their scores. */
export default function RankScreen(props: ScreenProps<"practiseRank">) {
  const params = globalRouter.getParams(props);
  // The type picks the score that is ranked by, and is passed on to the school unchanged.
  const { report_id = 0, type = 1 } = params;
  // Number lets both 1 and "1" count, as a value may come as text. A missing value becomes NaN, so
  // scores stay hidden unless the address asks for them.
  const isScoreShown = Number(params.showAnswerRule) === 1;
  const { width } = useWindowDimensions();
  // A missing isFromHomework is NaN as well, which makes an exam the default. report_id must
  // therefore belong to the kind that the flag names.
  const load = () =>
    Number(params.isFromHomework) === 1
      ? ExamApi.getHomeworkScoreRanking(report_id, type)
      : ExamApi.getTestScoreRanking(report_id, type);
  // The false lets the picture begin at the top edge. The learner's own card is drawn even if
  // all_bank is empty, while the list's card would then be a blank box and is left out.
  return wrapWithSafe(
    <View style={styles.page}>
      <LoadedView load={load}>
        {({ my_bank, all_bank }) => (
          <PageScroll tabIndex={0}>
            <View style={{ height: isPad() ? 242 : width * 0.6453333 }}>
              <BannerPicture picture="module_practise_icon_rank" />
            </View>
            <View style={[column, styles.content]}>
              <MyPointRank person={my_bank} isScoreShown={isScoreShown} />
              {all_bank.length > 0 ? (
                <View style={styles.list}>
                  <PageRows
                    rows={all_bank}
                    textOf={({ nickname }) => nickname}
                    draw={(person) => (
                      <Row key={person.id} person={person} isScoreShown={isScoreShown} />
                    )}
                  />
                </View>
              ) : null}
            </View>
          </PageScroll>
        )}
      </LoadedView>
    </View>,
    false,
  );
}

/**
 * Shared by the learner's own card and the rows of the list, so both follow the same rule about
 * scores.
 */
interface Props {
  person: BasePointBean;
  isScoreShown: boolean;
}

/**
 * Keyed by rank. Only the first two places have a badge on the own card, whereas the list below
 * has medals for three.
 */
const BADGES: Record<number, PictureKey> = {
  1: "module_practise_ic_champion",
  2: "module_practise_ic_runner_up",
};

function MyPointRank({ person, isScoreShown }: Props) {
  const { avatar, nickname, rowno, score } = person;
  // Undefined from the third place on, although the type promises a picture for every number, so
  // the check below is needed.
  const badge = BADGES[rowno];
  return (
    <View style={styles.own}>
      <Avatar url={avatar} size={56} />
      {badge ? <Image picture={badge} style={styles.badge} alt={`第${rowno}名`} /> : null}
      <Text style={styles.nickname} numberOfLines={1}>
        {nickname}
      </Text>
      <View style={styles.numbers}>
        <Value value={rowno} label="我的排名" />
        {isScoreShown ? <Value value={scoreText(score)} label="得分" /> : null}
      </View>
    </View>
  );
}

/**
 * A figure above its label. With flex 1 the rank takes the full width when the score is hidden,
 * and half of it otherwise.
 */
const Value = ({ value, label }: { value: number | string; label: string }) => (
  <View style={styles.number}>
    <Text style={styles.value}>{value}</Text>
    <Text style={styles.label}>{label}</Text>
  </View>
);

/**
 * Ranks that aren't listed here are printed as numbers, so 4 gives the figure 4.
 */
const MEDALS: Record<number, PictureKey> = {
  1: "module_practise_ic_list_champion",
  2: "module_practise_ic_list_runner_up",
  3: "module_practise_ic_third_winner",
};

/**
 * The medal or number sits in a column of fixed width, which keeps the names aligned. The medal's
 * alt text tells the rank to those who can't see the picture.
 */
function Row({ person: { rowno, nickname, score }, isScoreShown }: Props) {
  const medal = MEDALS[rowno];
  return (
    <View style={styles.row}>
      <View style={styles.place}>
        {medal ? (
          <Image picture={medal} style={styles.medal} alt={`第${rowno}名`} />
        ) : (
          <Text style={styles.rank}>{rowno}</Text>
        )}
      </View>
      <Text style={styles.name} numberOfLines={1}>
        {nickname}
      </Text>
      {isScoreShown ? <Text style={styles.score}>{scoreText(score)}分</Text> : null}
    </View>
  );
}

/**
 * The content is pulled 118 up over the picture. On a phone 375 wide the picture is about 242
 * high, so some 124 of it stay free above the card, before any scaling. The badge starts 16 right
 * of the card's centre and so overlaps the edge of the avatar, whose half width is 28.
 */
const styles = ScaledStyleSheet.create({
  page: { ...globalStyles.flex, backgroundColor: "#F7F7F8" },
  content: { paddingHorizontal: 16, marginTop: -118, paddingBottom: 24 },
  own: { alignItems: "center", padding: 16, borderRadius: 12, backgroundColor: "#fff" },
  badge: { position: "absolute", top: 0, left: "50%", width: 48, height: 48, marginLeft: 16 },
  nickname: {
    marginTop: 8,
    fontSize: 16,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  numbers: { flexDirection: "row", alignSelf: "stretch", marginTop: 14 },
  number: { flex: 1, alignItems: "center" },
  value: { fontSize: 22, fontWeight: "bold", color: globalColors.titleColor },
  label: { marginTop: 4, fontSize: 12, color: globalColors.quietColor },
  list: { marginTop: 12, paddingHorizontal: 16, borderRadius: 12, backgroundColor: "#fff" },
  row: { ...globalStyles.rowItemCenter, height: 52 },
  place: { ...globalStyles.center, width: 32, marginRight: 12 },
  medal: { width: 26, height: 26 },
  rank: { fontSize: 15, fontWeight: "bold", color: globalColors.contentColor },
  name: { flex: 1, fontSize: 14, color: globalColors.titleColor },
  score: { fontSize: 14, color: globalColors.contentColor },
});
