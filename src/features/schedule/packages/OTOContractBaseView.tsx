/*
 * Draws a contract's icon and number, with category and grade on a second line, for both the
 * outline card and the contract header of the package list.
 */
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";

interface Props {
  /**
   * Only these three fields are asked for, so different beans fit. Empty names are dropped before
   * joining: two names give one separator between them, a single name stands without it, and none
   * leaves the line blank.
   */
  data: { contracts_number: string; classify_name: string; grade_name: string };
}

/** The number of a contract, with its category and grade. */
export const OTOContractBaseView = ({ data }: Props) => (
  <View style={globalStyles.rowItemCenter}>
    <Image picture="module_schedule_period_contract_icon" style={styles.icon} />
    <View style={globalStyles.flex}>
      <Text style={styles.number}>{data.contracts_number}</Text>
      <Text style={styles.about}>
        {[data.classify_name, data.grade_name].filter(Boolean).join("  |  ")}
      </Text>
    </View>
  </View>
);

const styles = ScaledStyleSheet.create({
  icon: { width: 40, height: 40, marginRight: 12 },
  number: { fontSize: 16, lineHeight: 22, fontWeight: "bold", color: globalColors.titleColor },
  about: { marginTop: 2, fontSize: 13, lineHeight: 18, color: globalColors.quietColor },
});
