/*
 * Loads the school's guides and lists one row for each, titled with the brand of the phone. A
 * press passes nothing but the brand on to the page with the details, which loads the guides again
 * and picks by that name.
 */
import { ScrollView } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { SettingItem } from "../../../ui/form/SettingItem";
import { Text } from "../../../ui/kit/Text";
import { TitledPage } from "../../../ui/page/TitledPage";
import { LoadedView } from "../../../ui/states/LoadedView";
import { SettingApi } from "../SettingApi";

const ABOUT =
  "为了帮助学生使用手机时更加专注，避免其他软件的打扰，特提供家长监管功能的设置教程。请根据您的手机品牌，查看对应教程、设置家长监管。";

/** The brands of phones for which the school explains parental supervision. */
export default function ParentalSupervisionScreen() {
  // The loader is handed over as the same function on each render, not wrapped in a new one. If a
  // brand has two guides, it gets two rows, and both open the same page, where the two texts stand
  // one after the other.
  return (
    <TitledPage>
      <ScrollView style={styles.page} contentContainerStyle={formColumn}>
        <Text style={styles.about}>{ABOUT}</Text>
        <LoadedView load={SettingApi.getParentalSupervision}>
          {(guides) =>
            guides.map(({ device }, index) => (
              <SettingItem
                // biome-ignore lint/suspicious/noArrayIndexKey: a brand may stand there twice
                key={index}
                title={device}
                isShowSplitLine={index > 0}
                onPress={() => routeTo("regulatoryDetails", { source: device })}
              />
            ))
          }
        </LoadedView>
      </ScrollView>
    </TitledPage>
  );
}

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: globalColors.backgroundColor },
  about: { ...globalStyles.contentLine, padding: 15 },
});
