import { View } from "react-native";
import { globalColors, globalStyles } from "../../../../core/style/colors";
import { ScaledStyleSheet } from "../../../../core/style/ScaledStyleSheet";
import type { ExamPlaceBean } from "../../../../school/pay/payBeans";
import { Image } from "../../../../ui/kit/Image";
import { Text } from "../../../../ui/kit/Text";

/** What both sheets of the exam room are drawn with. */

export const TickMark = ({ isTicked }: { isTicked: boolean }) => (
  <Image
    picture={isTicked ? "module_pay_ic_offline_select" : "module_pay_ic_offline_unselect"}
    style={styles.tick}
  />
);

/** Without the province where it has the name of the city, as in Beijing. */
export function addressOf(place: ExamPlaceBean): string {
  const { province_name, city_name, district_name, address } = place;
  return province_name === city_name
    ? `地址：${city_name}${district_name}`
    : `地址：${province_name}${city_name}${district_name}${address}`;
}

/** The place that the learner has chosen. */
export const ChosenPlace = ({ place }: { place: ExamPlaceBean }) => (
  <View style={globalStyles.flex}>
    <View style={globalStyles.rowItemCenter}>
      <Text style={[globalStyles.titleText, styles.name]} numberOfLines={1}>
        {place.name}
      </Text>
      <Text style={styles.chosen}>已选</Text>
    </View>
    <Text style={styles.address}>{addressOf(place)}</Text>
  </View>
);

const styles = ScaledStyleSheet.create({
  tick: { width: 18, height: 18 },
  name: { flexShrink: 1 },
  chosen: { marginLeft: 8, fontSize: 12, color: globalColors.mainTextColor },
  address: { marginTop: 4, fontSize: 12, color: globalColors.quietColor },
});
