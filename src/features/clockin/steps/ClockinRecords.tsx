/*
 * Shows the punches it is given in a card, or a picture and a line of text when there are none. It
 * fetches nothing: the caller loads the records first and puts the card in a dialog, which the
 * button closes. `num` is the key of a row as well as its label, so it has to be unique within the
 * records.
 */
import { ScrollView, useWindowDimensions, View } from "react-native";
import { formatTime } from "../../../core/dates/format";
import { closeModal } from "../../../core/dialogs/dialogs";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { Button } from "../../../ui/kit/Button";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import type { PunchBean } from "../clockinBeans";

/** When the learner has punched; stands in a dialog. */
export function ClockinRecords({ records }: { records: readonly PunchBean[] }) {
  // The hook renders the card again when the window changes its size, for instance on rotation, so
  // the limit below follows it.
  const { height } = useWindowDimensions();
  // The limit keeps a long list from growing past the window: the list scrolls inside the card,
  // and the button below it stays in reach.
  return (
    <View style={[styles.card, { maxHeight: height - 87 }]}>
      <Text style={styles.title} role="heading">
        {itn("clockinRecords")}
      </Text>
      {records.length === 0 ? (
        <View style={styles.empty}>
          <Image picture="module_clockin_empty" style={styles.picture} />
          <Text style={styles.text}>暂无打卡记录</Text>
        </View>
      ) : (
        <ScrollView style={styles.list}>
          {records.map(({ num, created_at }) => (
            <View key={num} style={styles.row}>
              <Text style={styles.name}>第{num}次打卡</Text>
              <Text style={styles.text}>{formatTime(created_at, "yyyy/MM/dd hh:mm:ss")}</Text>
            </View>
          ))}
        </ScrollView>
      )}
      <Button type="primary" onPress={() => closeModal()}>
        {itn("confirm")}
      </Button>
    </View>
  );
}

/**
 * A `ScrollView` grows by default. `flexGrow: 0` lets a short list take just the height of its
 * rows.
 */
const styles = ScaledStyleSheet.create({
  card: { ...globalStyles.dialogCard, width: 304, borderRadius: 10 },
  title: {
    textAlign: "center",
    fontSize: 17,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  list: { flexGrow: 0, marginVertical: 12 },
  row: { ...globalStyles.rowItemBetweenCenter, minHeight: 40 },
  name: { fontSize: 14, color: globalColors.titleColor },
  text: { fontSize: 13, color: globalColors.quietColor },
  empty: { alignItems: "center", gap: 8, paddingVertical: 24 },
  picture: { width: 80, height: 80 },
});
