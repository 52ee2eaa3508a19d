import { Image, View } from "react-native";
import { image } from "../../../core/pictures/images";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { DistributeApi } from "../../../school/distribute/DistributeApi";
import type {
  DistributeGoodsBean,
  DistributeRecommendBean,
} from "../../../school/distribute/distributeBeans";
import { ShareGoodsTypeEnum } from "../../../school/distribute/distributeVocabulary";
import { globalStore } from "../../../school/globalStore";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { HeaderView } from "../../../ui/page/HeaderView";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import { LoadedView } from "../../../ui/states/LoadedView";
import { PromotedItem } from "./PromotedItem";

/** The best things to promote, by kind. */
export default function DistributeGoodsScreen() {
  return wrapWithSafe(
    <>
      <HeaderView title={itn("distributeGoods")} />
      <LoadedView load={DistributeApi.getRecommendGoodsList}>
        {(recommended) => {
          const sections = sectionsOf(recommended).filter(({ items }) => items.length > 0);
          if (sections.length === 0) return <EmptyStateView />;
          return (
            <SloganWrapper isNeedSlogan style={styles.page}>
              <View style={column}>
                {sections.map(({ title, kind, items }) => (
                  <View key={kind}>
                    <DistributeGoodsHeader
                      title={title}
                      onMore={() => routeTo("distributeGoodsList", { type: kind })}
                    />
                    {items.map((item) => (
                      <PromotedItem
                        key={item.id}
                        kind={kind}
                        item={item}
                        commissionType={Number(recommended.commission_type)}
                      />
                    ))}
                  </View>
                ))}
              </View>
            </SloganWrapper>
          );
        }}
      </LoadedView>
    </>,
  );
}

interface Section {
  title: string;
  kind: ShareGoodsTypeEnum;
  items: DistributeGoodsBean[];
}

function sectionsOf(recommended: DistributeRecommendBean): Section[] {
  const { course, classes, goods, packs, pack_courses } = recommended;
  const { switch_class_module, switch_package_course } = globalStore.configStore.projectSetting();
  const { COURSE, CLASS, GOODS, PERIOD, PACKAGE } = ShareGoodsTypeEnum;
  return [
    { title: "热门课程", kind: COURSE, items: course },
    { title: "热门班级", kind: CLASS, items: switch_class_module === 1 ? classes : [] },
    { title: "热门商品", kind: GOODS, items: goods },
    { title: "热门课时包", kind: PERIOD, items: packs },
    { title: "热门课程包", kind: PACKAGE, items: switch_package_course === 1 ? pack_courses : [] },
  ];
}

const DistributeGoodsHeader = ({ title, onMore }: { title: string; onMore: () => void }) => (
  <View style={styles.header}>
    <View style={styles.bar} />
    <Text style={styles.title} role="heading">
      {title}
    </Text>
    <Touchable style={styles.more} label={`更多${title}`} onPress={onMore}>
      <Text style={styles.moreText}>更多</Text>
      <Image source={image("module_distribute_ic_right_arrow_goods")} style={styles.arrow} alt="" />
    </Touchable>
  </View>
);

const styles = ScaledStyleSheet.create({
  page: { backgroundColor: globalColors.backgroundColor },
  header: { ...globalStyles.rowItemCenter, height: 48, paddingLeft: 15 },
  bar: {
    width: 3,
    height: 14,
    marginRight: 8,
    borderRadius: 1.5,
    backgroundColor: globalColors.mainColor,
  },
  title: { flex: 1, fontSize: 16, fontWeight: "bold", color: globalColors.titleColor },
  more: { ...globalStyles.rowItemCenter, height: "100%", paddingHorizontal: 15 },
  moreText: { fontSize: 13, color: globalColors.quietColor },
  arrow: { width: 5, height: 9, marginLeft: 5 },
});
