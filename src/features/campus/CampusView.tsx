/*
 * Draws a campus as one row, with its district in brackets before the name. The flags choose the
 * looks: the current campus has neither arrow nor rule above it, and the last row can close the
 * list with a rule below.
 */
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { CampusBean } from "../../school/campus/CampusStore";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";

interface Props {
  data: CampusBean;
  /**
   * Changes only the looks. `onPress` is passed on for the current campus too, so the caller
   * decides whether it reacts.
   */
  isCurrent?: boolean;
  isLastItem?: boolean;
  onPress?: () => void;
}

/** A campus with its district. */
export const CampusView = ({ data, isCurrent, isLastItem, onPress }: Props) => (
  <Touchable
    style={[styles.row, isCurrent ? styles.current : styles.ruled, isLastItem && styles.last]}
    onPress={onPress}
  >
    <Text style={styles.name} numberOfLines={2}>
      <Text style={styles.district}>[{data.value}]</Text> {data.school}
    </Text>
    {isCurrent ? null : (
      <Image picture="module_common_ic_arrow_right" style={styles.arrow} resizeMode="contain" />
    )}
  </Touchable>
);

/**
 * Each ruled row draws only its upper line, so neighbours never double it, and `last` adds the
 * closing one. `last` sets no colour and relies on `ruled` for it. `current` lowers the height
 * from 50 to 44 because it follows `row` in the style array.
 */
const styles = ScaledStyleSheet.create({
  row: { ...globalStyles.rowItemBetweenCenter, height: 50, marginHorizontal: 15 },
  current: { height: 44 },
  ruled: { borderTopWidth: 1, borderColor: globalColors.splitLine },
  last: { borderBottomWidth: 1 },
  name: { flex: 1, fontSize: 16, lineHeight: 20, color: globalColors.titleColor },
  district: { color: globalColors.quietColor },
  arrow: { width: 7, height: 12, marginLeft: 10 },
});
