import { Image, View } from "react-native";
import { formatTime } from "../../../core/dates/format";
import { image } from "../../../core/pictures/images";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { ExamReportBean } from "../../../school/exam/examBeans";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { examRanks, type Rank } from "./examRanks";

interface Props {
  report: ExamReportBean;
  /** The school shows scores. */
  isScoreShown: boolean;
}

/** Where an attempt stands among all others. */
export function PractiseRankView({ report, isScoreShown }: Props) {
  const { columns, waitsUntil, isOpen } = examRanks(report, Date.now() / 1000);
  const { exam_count, max_score, avg_score, short_answer_count } = report;
  const open = ({ type }: Rank) =>
    routeTo("practiseRank", { report_id: report.id, type, showAnswerRule: isScoreShown ? 1 : 0 });
  const score = (value: number) => (short_answer_count > 0 && !isOpen ? "??" : value);
  return (
    <View style={styles.card}>
      {waitsUntil === undefined ? null : (
        <View style={styles.band}>
          <Image
            source={image("module_practise_rectangle_exam")}
            style={styles.bandPicture}
            resizeMode="stretch"
            alt=""
          />
          <Text style={styles.bandText}>
            {waitsUntil ? formatTime(waitsUntil, "yyyy.MM.dd hh:mm") : "--"} 公布含主观题排名
          </Text>
        </View>
      )}
      <View style={styles.columns}>
        {columns.map((rank, index) => (
          <View key={rank.type} style={[styles.column, index > 0 && styles.next]}>
            <Text style={styles.place}>{rank.place}</Text>
            <Touchable style={styles.labelRow} onPress={rank.isOpen ? () => open(rank) : undefined}>
              <Text style={[styles.label, rank.isOpen && styles.link]}>{rank.label}</Text>
            </Touchable>
            <Text style={styles.beaten}>{rank.beaten}</Text>
          </View>
        ))}
      </View>
      <Text style={styles.foot}>
        {exam_count}人参与考试
        {isScoreShown ? `，最高分${score(max_score)}，平均分${score(avg_score)}` : ""}
      </Text>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  card: { padding: 16, borderRadius: 10, backgroundColor: "#fff" },
  band: { ...globalStyles.center, height: 28, marginBottom: 14 },
  bandPicture: { position: "absolute", width: "100%", height: "100%" },
  bandText: { fontSize: 12, color: "#A35F00" },
  columns: { flexDirection: "row" },
  column: { flex: 1, alignItems: "center" },
  next: { borderLeftWidth: 1, borderLeftColor: globalColors.splitLine },
  place: { fontSize: 24, fontWeight: "bold", color: globalColors.titleColor },
  labelRow: { paddingVertical: 6 },
  label: { fontSize: 13, color: "#6B6B6B" },
  link: { color: globalColors.protocolColor },
  beaten: { fontSize: 11, color: "#6B6B6B" },
  foot: { marginTop: 14, textAlign: "center", fontSize: 12, color: "#6B6B6B" },
});
