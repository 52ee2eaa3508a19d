/*
 * Shows share posters to be saved as pictures, either for one thing to promote or for inviting
 * friends. The route parameters become a `Subject` once, and its `source` decides the title and
 * whether a commission is fetched. `load` gets the posters and the commission together, and the
 * page draws the commission line only if there is one. `Posters` also serves as the loading
 * outline, so the frame has the same size before and after the pictures arrive.
 */
import { useEffect, useState } from "react";
import { type ImageStyle, type StyleProp, useWindowDimensions, View } from "react-native";
import type { Id } from "../../../core/beans";
import { isComputer } from "../../../core/platform/platform";
import { globalRouter } from "../../../core/router/RouterManager";
import type { Received } from "../../../core/router/routes";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { adapterSize, ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { DistributeApi } from "../../../school/distribute/DistributeApi";
import type { CommissionInfoBean } from "../../../school/distribute/distributeBeans";
import {
  CommissionTypeEnum,
  InviteSourceEnum,
  ShareGoodsTypeEnum,
} from "../../../school/distribute/distributeVocabulary";
import { globalStore } from "../../../school/globalStore";
import { Banner } from "../../../ui/kit/Banner";
import { Image } from "../../../ui/kit/Image";
import { PictureToKeep } from "../../../ui/kit/PictureToKeep";
import { RouteFocus } from "../../../ui/kit/RouteFocus";
import { useSlidePicture } from "../../../ui/kit/slidePicture";
import { Text } from "../../../ui/kit/Text";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { TitledPage } from "../../../ui/page/TitledPage";
import { PriceView } from "../../../ui/price/PriceView";
import { LoadedView } from "../../../ui/states/LoadedView";

/** The posters with which a distributor promotes a thing, or invites friends to become distributors. */
export default function DistributeInvitePostScreen(props: ScreenProps<"distributeInvitePost">) {
  // The subject is read on the first render and kept, so the title and the loaded data can't come
  // to differ through later parameters.
  const [subject] = useState(() => readParams(globalRouter.getParams(props)));
  const isInvitation = subject.source === InviteSourceEnum.INVITE_FRIEND;
  const title = isInvitation ? "邀请好友" : itn("promoteGoods");
  // The title depends on the fixed subject, so setting it once after the first render is enough.
  // The same text goes to `TitledPage` below.
  useEffect(() => globalRouter.setTitle(props, title), []);
  return (
    <TitledPage title={title}>
      <RouteFocus ignoreFirstFocus={false} callback={globalStore.indexStore.loadUnRadMsg} />
      <LoadedView staysOnReturn load={() => load(subject)} outline={Outline}>
        {({ posters, commission }) => (
          <SloganWrapper isNeedSlogan style={styles.page}>
            {commission ? <CommissionLine commission={commission} /> : null}
            <Posters urls={posters} />
            <View style={styles.tip}>
              <Image picture="module_distribute_ic_finger" style={styles.finger} />
              <Text style={styles.tipText}>
                {isComputer() ? "按住图片保存" : "长按图片保存至相册"}
              </Text>
            </View>
          </SloganWrapper>
        )}
      </LoadedView>
    </TitledPage>
  );
}

/**
 * With no urls, `Posters` draws just its coloured box. The label and `aria-busy` tell a screen
 * reader that this empty frame means loading.
 */
const Outline = () => (
  <View style={[globalStyles.flex, styles.page]} accessible aria-busy aria-label="数据正在加载中">
    <Posters urls={[]} />
  </View>
);

interface Subject {
  id: Id;
  type: number;
  source: number;
}

/**
 * The defaults apply to null and undefined. An invitation is opened with `source` alone, so it
 * gets id 0 and type `NONE`; a route without `source` counts as promoting goods. `Number` lets
 * parameters that arrive as text match the enums in the strict comparisons below.
 */
const readParams = ({ id, dis_type, source }: Received<"distributeInvitePost">): Subject => ({
  id: id ?? 0,
  type: Number(dis_type ?? ShareGoodsTypeEnum.NONE),
  source: Number(source ?? InviteSourceEnum.PROMOTE_GOODS),
});

async function load({ id, type, source }: Subject) {
  // Both requests start at once, and the page waits for the slower one. If either fails, the load
  // fails as a whole, so posters are not shown without a commission that should have come. For an
  // invitation the second entry is a plain null, which `Promise.all` passes through.
  const [posters, commission] = await Promise.all([
    DistributeApi.getShareImage(id, type, source),
    source === InviteSourceEnum.PROMOTE_GOODS ? commissionOf(type, id) : null,
  ]);
  return { posters, commission };
}

/** What sharing a thing earns; none for classes and course packages, of which this page doesn't show it. */
async function commissionOf(type: number, id: Id): Promise<CommissionInfoBean | null> {
  // Each kind has its own request. For other types, `NONE` among them, nothing is requested and
  // the null keeps `CommissionLine` off the page.
  switch (type) {
    case ShareGoodsTypeEnum.COURSE:
      return DistributeApi.getCommissionInfoCourse(id);
    case ShareGoodsTypeEnum.GOODS:
      return DistributeApi.getCommissionInfoGoods(id);
    case ShareGoodsTypeEnum.PERIOD:
      return DistributeApi.getCommissionInfoPeriod(id);
    default:
      return null;
  }
}

/**
 * A fixed commission is shown as a price, any other type as a percentage of `commission_rate`.
 */
const CommissionLine = ({ commission: item }: { commission: CommissionInfoBean }) => (
  <View style={styles.commission}>
    <Text style={styles.commissionText}>分享可以赚取</Text>
    {item.commission_type === CommissionTypeEnum.COMMISSION ? (
      <PriceView price={item.commission} color={globalColors.mainColor} />
    ) : (
      <Text style={styles.rate}>{item.commission_rate}%</Text>
    )}
  </View>
);

/**
 * The page's side padding, kept in one constant because `Posters` must subtract the same margin to
 * fit inside it.
 */
const MARGIN = 23;
/**
 * Height divided by width of a poster. Pictures are stretched to this shape, so one with other
 * proportions is distorted rather than cropped.
 */
const RATIO = 1.335;
/** Wider posters would be higher than the window. */
const WIDEST = 420;

function Posters({ urls }: { urls: string[] }) {
  // The margin counts twice, for left and right, and is scaled by hand because this size isn't
  // made in the style sheet. If scaling leaves 23 as it is, a window of 375 gives a width of 329
  // and a height of about 439. A window of 1000 would give 954, is held to 420, and the height is
  // 560.7.
  const width = Math.min(useWindowDimensions().width - adapterSize(MARGIN) * 2, WIDEST);
  const size = { width, height: width * RATIO };
  // The url is the key, so the list is expected not to hold one twice. The names count from 1: the
  // first poster is "第1张海报".
  const posters = urls.map((url, index) => (
    <PictureToKeep key={url} url={url} name={`第${index + 1}张海报`}>
      <Poster url={url} style={[styles.poster, size]} />
    </PictureToKeep>
  ));
  // The box has its size even without posters. The banner is used from two posters on; a single
  // one stands alone, without dots or autoplay.
  return (
    <View style={[styles.box, size]}>
      {posters.length > 1 ? (
        <Banner
          infinite
          autoplayInterval={2000}
          style={size}
          dotStyle={styles.dot}
          dotActiveStyle={styles.activeDot}
        >
          {posters}
        </Banner>
      ) : (
        posters
      )}
    </View>
  );
}

/**
 * A component of its own because it calls a hook. Called inside the `map` of `Posters`, the number
 * of hook calls would change with the number of urls, which React forbids.
 */
const Poster = ({ url, style }: { url: string; style: StyleProp<ImageStyle> }) => (
  <Image {...useSlidePicture()} url={url} style={style} resizeMode="stretch" />
);

const styles = ScaledStyleSheet.create({
  page: { paddingHorizontal: MARGIN, backgroundColor: globalColors.backgroundColor },
  commission: { ...globalStyles.rowCenter, gap: 4, marginTop: 20 },
  commissionText: { fontSize: 15, lineHeight: 22, color: globalColors.titleColor },
  rate: { fontSize: 15, fontWeight: "bold", color: globalColors.mainColor },
  box: {
    alignSelf: "center",
    marginTop: 20,
    borderRadius: 6,
    overflow: "hidden",
    backgroundColor: globalColors.splitLine,
  },
  poster: { borderRadius: 6 },
  dot: { width: 5, height: 5, marginBottom: 116, borderRadius: 2.5 },
  activeDot: { width: 18 },
  tip: { ...globalStyles.rowCenter, gap: 8, marginTop: 38, marginBottom: 30 },
  finger: { width: 24, height: 24 },
  tipText: { fontSize: 14, color: globalColors.contentColor },
});
