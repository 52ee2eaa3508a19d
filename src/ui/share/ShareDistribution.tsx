import { observer } from "mobx-react-lite";
import { View } from "react-native";
import type { Id } from "../../core/beans";
import { HttpUtils } from "../../core/http/HttpUtils";
import { isWeb } from "../../core/platform/platform";
import { globalRouter, routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { adapterSize, ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { yuan } from "../../core/text/price";
import { getBaseH5Url } from "../../school/config/webAddress";
import type { CommissionInfoBean } from "../../school/distribute/distributeBeans";
import {
  CommissionTypeEnum,
  InviteSourceEnum,
  ShareGoodsTypeEnum,
} from "../../school/distribute/distributeVocabulary";
import { globalStore } from "../../school/globalStore";
import { ShareApi, ShareContentType } from "../../school/share/ShareApi";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import type { ShareViewProps } from "./ShareView";
import { showShareSheet } from "./showShareSheet";

interface Props {
  /** `null` when nobody earns by sharing the item. */
  data: CommissionInfoBean | null;
  id: Id;
  disType: ShareGoodsTypeEnum;
}

/** Everything but courses is shared as content, of these kinds. */
const CONTENTS: Partial<Record<ShareGoodsTypeEnum, number>> = {
  [ShareGoodsTypeEnum.GOODS]: ShareContentType.GOODS,
  [ShareGoodsTypeEnum.CLASS]: ShareContentType.CLASS,
  [ShareGoodsTypeEnum.PERIOD]: ShareContentType.CLASS_PACKAGE,
  [ShareGoodsTypeEnum.PACKAGE]: ShareContentType.PACKAGE_COURSE,
};

/**
 * The tab at the edge of a detail page with which a learner earns by sharing it. It stands upright in the page's margin:
 * a wider one would cover buttons and texts.
 */
export const ShareDistribution = observer(function ShareDistribution(props: Props) {
  const { data } = props;
  if (!data || globalStore.configStore.projectSetting().switch_distribute_module !== 1) return null;
  const { commission_type, commission_rate, commission } = data;
  const earning =
    commission_type === CommissionTypeEnum.COMMISSION_RATE
      ? `${commission_rate}%`
      : yuan(commission);
  return (
    <Touchable style={styles.reach} label={`分享赚${earning}`} onPress={() => press(props)}>
      <View style={styles.tab}>
        <Image picture="module_common_ic_share_distribution" style={styles.icon} />
        <Text style={[styles.text, styles.upright]}>分享赚</Text>
        <View style={[styles.side, { height: adapterSize(earning.length * 6) }]}>
          <Text style={[styles.text, styles.lying]}>{earning}</Text>
        </View>
      </View>
    </Touchable>
  );
});

function press(props: Props): Promise<void> | undefined {
  const { id, disType } = props;
  const openPoster = () =>
    routeTo("distributeInvitePost", {
      id,
      dis_type: disType,
      source: InviteSourceEnum.PROMOTE_GOODS,
    });
  if (!isWeb()) return showShareSheet(sheet(props, openPoster));
  openPoster();
  return undefined;
}

async function sheet({ id, disType }: Props, openPoster: () => void): Promise<ShareViewProps> {
  const sheet = { isDistribute: true, needGenerating: true, clickCallBack: openPoster };
  const type = CONTENTS[disType];
  if (!type) return { ...sheet, shareInfo: { ...(await ShareApi.courseShare(id, 1)), id } };
  const { name = "", params } = globalRouter.getCurrentRoute() ?? {};
  const url = HttpUtils.appendParams(getBaseH5Url() + name, params);
  const shared = await ShareApi.contentShare(id, 1, type, url);
  return { ...sheet, shareInfo: { ...shared, id, content: shared.detail } };
}

const styles = ScaledStyleSheet.create({
  // Wide enough for a finger.
  reach: { position: "absolute", right: 0, bottom: 116, zIndex: 100, paddingLeft: 10 },
  tab: {
    alignItems: "center",
    width: 13,
    gap: 3,
    paddingVertical: 9,
    // Sets it off from a picture or a band below it.
    borderWidth: 1,
    borderRightWidth: 0,
    borderColor: "#fff",
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
    backgroundColor: globalColors.deepRedColor,
  },
  icon: { width: 10, height: 10 },
  text: { fontSize: 10, lineHeight: 12, fontWeight: "bold", color: "#fff" },
  // Has room for one character in each line.
  upright: { width: 10 },
  // Numbers lie on their side in upright text.
  side: { ...globalStyles.center, width: "100%" },
  lying: { width: 60, maxWidth: 60, textAlign: "center", transform: [{ rotate: "90deg" }] },
});
