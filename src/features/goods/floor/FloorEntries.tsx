/*
 * Offers up to three entries for a floor, each switched on by its own flag in the floor's data.
 * Pressing one leads out to a link, into a WeChat mini program or on to the goods of this floor.
 * The flags only decide what is shown; whether the needed link or ids are present is checked on
 * pressing, and a toast tells when they aren't.
 */
import { Linking, View } from "react-native";
import { showToast } from "../../../core/dialogs/dialogs";
import { NativeAction } from "../../../core/host/NativeAction";
import { openLink } from "../../../core/host/openLink";
import type { PictureKey } from "../../../core/pictures/images";
import { isWeb } from "../../../core/platform/platform";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { YesOrNoEnum } from "../../../school/common/constants";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import type { HomeFloorInfoBean } from "../GoodsApi";

interface Props {
  /**
   * A flag must equal YesOrNoEnum.YES for its entry to show. The mini program also needs the app,
   * so on the web its entry is left out whatever the flag says.
   */
  floor: HomeFloorInfoBean;
}

/** The services that the school has for these books, side by side. */
export const FloorEntries = ({ floor }: Props) => (
  <View style={styles.row}>
    {floor.is_answer === YesOrNoEnum.YES ? (
      <Entry
        title="专属答疑"
        icon="module_goods_icon_floor_info_one"
        onPress={() => askQuestions(floor)}
      />
    ) : null}
    {floor.is_applet === YesOrNoEnum.YES && !isWeb() ? (
      <Entry
        title="打卡带学"
        icon="module_goods_icon_floor_info_two"
        onPress={() => openMiniProgram(floor)}
      />
    ) : null}
    {floor.is_good === YesOrNoEnum.YES ? (
      <Entry
        title="图书购买"
        icon="module_goods_icon_floor_info_three"
        onPress={() => routeTo("goods", { floor_id: floor.id })}
      />
    ) : null}
  </View>
);

async function askQuestions({ tiny_link }: HomeFloorInfoBean): Promise<void> {
  // An empty link counts as missing, so neither way of opening below ever gets one.
  if (!tiny_link) return showToast("参数为空，请稍后再试");
  if (isWeb()) return openLink(tiny_link);
  // openURL rejects when the link can't be opened. Catching it here turns that into a toast
  // instead of an unhandled rejection.
  await Linking.openURL(tiny_link).catch(() => showToast("参数异常，请稍后再试"));
}

function openMiniProgram({ app_id, app_secret }: HomeFloorInfoBean): void {
  // Both values are needed; with one of them empty the native call isn't made. app_secret goes on
  // as the second argument, where goods.test.tsx sees the path of a page.
  if (app_id && app_secret) NativeAction.openWXMiniProgram(app_id, app_secret);
  else showToast("参数为空，请稍后再试");
}

interface EntryProps {
  title: string;
  icon: PictureKey;
  /**
   * The result is unknown because handlers differ: askQuestions gives a promise, openMiniProgram
   * nothing.
   */
  onPress: () => unknown;
}

const Entry = ({ title, icon, onPress }: EntryProps) => (
  <Touchable style={styles.entry} onPress={onPress}>
    <Image picture={icon} style={styles.icon} />
    <View style={globalStyles.rowCenter}>
      <Text style={styles.title}>{title}</Text>
      <Image picture="module_goods_icon_floor_info_arrow" style={styles.arrow} />
    </View>
  </Touchable>
);

/**
 * With flex 1 the visible entries share the row equally: three take a third each, two take half.
 */
const styles = ScaledStyleSheet.create({
  row: { flexDirection: "row" },
  entry: { flex: 1, alignItems: "center", gap: 8, paddingTop: 18, paddingBottom: 4 },
  icon: { width: 32, height: 32 },
  title: { fontSize: 14, lineHeight: 20, color: globalColors.titleColor },
  arrow: { width: 6, height: 10, marginLeft: 5 },
});
