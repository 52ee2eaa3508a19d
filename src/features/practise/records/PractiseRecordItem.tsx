/*
 * Draws one past practice as a card and hands the whole record to `openRecord` on a press. Whether
 * the record is a draft decides the lower line: a draft shows when it was begun and an invitation
 * to continue, anything else shows when it was submitted and how much was correct. The card itself
 * doesn't check whether the practice may be opened; `openRecord` does that after the press.
 */
import { View } from "react-native";
import { formatTime } from "../../../core/dates/format";
import type { PictureKey } from "../../../core/pictures/images";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import type { RecordBean } from "../../../school/practise/practiseBeans";
import { PractiseTypeEnum, ReportStatusEnum } from "../../../school/practise/practiseVocabulary";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { openRecord } from "./openRecord";

/**
 * SPECIAL and POINT share one picture. A type that isn't listed here gives no picture, and the
 * title then starts at the left edge.
 */
const PICTURES: Record<number, PictureKey> = {
  [PractiseTypeEnum.RANDOM]: "module_practise_ic_record_random",
  [PractiseTypeEnum.PAPER]: "module_practise_ic_record_paper",
  [PractiseTypeEnum.SPECIAL]: "module_practise_ic_record_special",
  [PractiseTypeEnum.POINT]: "module_practise_ic_record_special",
  [PractiseTypeEnum.FREE]: "module_practise_icon_notes_freedom",
};

export function PractiseRecordItem({ record }: { record: RecordBean }) {
  const { report_id, type, title, status, start_time, submit_time, accuracy } = record;
  const picture = PICTURES[type];
  // One flag picks both the time and the text beside it, so the two always agree. A draft uses
  // `start_time`, because its submission is still to come.
  const isDraft = status === ReportStatusEnum.DRAFT;
  // The record goes to `openRecord` undivided, since that function also reads `is_can_do`, which
  // isn't used here. The report id stands before the title, and the two together are cut after two
  // lines.
  return (
    <Touchable style={styles.card} onPress={() => openRecord(record)}>
      <View style={styles.head}>
        {picture ? <Image picture={picture} style={styles.picture} /> : null}
        <Text style={styles.title} numberOfLines={2}>
          {report_id} {title}
        </Text>
      </View>
      <View style={globalStyles.rowItemBetweenCenter}>
        <Text style={globalStyles.quietText}>{formatTime(isDraft ? start_time : submit_time)}</Text>
        {isDraft ? (
          <View style={globalStyles.rowItemCenter}>
            <Text style={styles.continue}>{itn("continueTest")}</Text>
            <Image
              picture="module_practise_ic_record_arrow_right"
              style={styles.arrow}
              resizeMode="contain"
            />
          </View>
        ) : (
          <Text style={styles.accuracy}>
            {itn("correct")}：{accuracy}
          </Text>
        )}
      </View>
    </Touchable>
  );
}

/**
 * The picture's top margin centres it on the first line of the title: 1 plus half of 20 is 11,
 * which is half the line height of 22. Change the three numbers together.
 */
const styles = ScaledStyleSheet.create({
  card: {
    gap: 14,
    marginHorizontal: 12,
    marginBottom: 12,
    padding: 16,
    borderRadius: 10,
    backgroundColor: "#fff",
  },
  head: { flexDirection: "row", gap: 8 },
  picture: { width: 20, height: 20, marginTop: 1 },
  title: { flex: 1, fontSize: 15, lineHeight: 22, color: globalColors.titleColor },
  continue: { marginRight: 4, fontSize: 13, color: globalColors.mainTextColor },
  arrow: { width: 8, height: 12 },
  accuracy: { fontSize: 13, color: globalColors.contentColor },
});
