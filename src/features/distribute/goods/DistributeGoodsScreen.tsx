/*
 * Shows recommended things as a sectioned list, with a header over each section that leads to the
 * full list of its kind. `load` fetches the recommendations and waits for the configuration, and
 * `sectionsOf` turns the reply into sections by the switches in that configuration. Each section
 * carries its kind and commission type, because the header and the rows need them and take them
 * from there.
 */
import { View } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { DistributeApi } from "../../../school/distribute/DistributeApi";
import type {
  DistributeGoodsBean,
  DistributeRecommendBean,
} from "../../../school/distribute/distributeBeans";
import { ShareGoodsTypeEnum } from "../../../school/distribute/distributeVocabulary";
import { globalStore } from "../../../school/globalStore";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { SectionTitle } from "../SectionTitle";
import { PromotedItem } from "./PromotedItem";

async function load(): Promise<DistributeRecommendBean> {
  // The recommendations are fetched first and the configuration awaited after them. `sectionsOf`
  // reads the switches synchronously, so handing over the result before they are known could drop
  // or keep the wrong sections. If either step fails, the whole load fails.
  const recommended = await DistributeApi.getRecommendGoodsList();
  // The settings decide which kinds there are.
  await globalStore.configStore.known();
  return recommended;
}

/** The best things to promote, by kind. */
export default function DistributeGoodsScreen() {
  // One reply holds all the sections, so loading more is turned off.
  return (
    <TitledPage>
      <RefreshListView
        enableLoadMore={false}
        stickySectionHeadersEnabled={false}
        onFetch={load}
        resultCovertToList={sectionsOf}
        renderSectionHeader={({ section: { title, kind } }) => (
          <DistributeGoodsHeader
            title={title}
            onMore={() => routeTo("distributeGoodsList", { type: kind })}
          />
        )}
        renderItem={({ item, section: { kind, commissionType } }) => (
          <PromotedItem kind={kind} item={item} commissionType={commissionType} />
        )}
      />
    </TitledPage>
  );
}

/**
 * `data` is the field in which a React Native section list looks for its rows, so it must keep
 * that name. The other fields reach the render functions through `section`.
 */
interface Section {
  title: string;
  kind: ShareGoodsTypeEnum;
  data: DistributeGoodsBean[];
  commissionType: number;
}

/** What the school doesn't use, or has nothing of, is left out. */
function sectionsOf(recommended: DistributeRecommendBean): Section[] {
  const { course, classes, goods, packs, pack_courses, commission_type } = recommended;
  // A switch counts as on only when it is the number 1; with another value its list is replaced by
  // an empty one, which the filter below removes.
  const { switch_class_module, switch_package_course } = globalStore.configStore.projectSetting();
  const { COURSE, CLASS, GOODS, PERIOD, PACKAGE } = ShareGoodsTypeEnum;
  const section = (title: string, kind: ShareGoodsTypeEnum, data: DistributeGoodsBean[]) => ({
    ...{ title, kind, data },
    commissionType: commission_type,
  });
  // The order here is the order on the screen. With three courses, two classes while their switch
  // is 0, no goods, one pack and no course packages, just "热门课程" and "热门课时包" remain.
  return [
    section("热门课程", COURSE, course),
    section("热门班级", CLASS, switch_class_module === 1 ? classes : []),
    section("热门商品", GOODS, goods),
    section("热门课时包", PERIOD, packs),
    section("热门课程包", PACKAGE, switch_package_course === 1 ? pack_courses : []),
  ].filter(({ data }) => data.length > 0);
}

/**
 * The visible text is "更多" in each header, so the label adds the title, as in "更多热门课程", to tell
 * the buttons apart without seeing them.
 */
const DistributeGoodsHeader = ({ title, onMore }: { title: string; onMore: () => void }) => (
  <View style={styles.header}>
    <SectionTitle title={title}>
      <Touchable style={styles.more} label={`更多${title}`} onPress={onMore}>
        <Text style={styles.moreText}>更多</Text>
        <Image picture="module_distribute_ic_right_arrow_goods" style={styles.arrow} />
      </Touchable>
    </SectionTitle>
  </View>
);

const styles = ScaledStyleSheet.create({
  header: { paddingLeft: 10 },
  more: { ...globalStyles.rowItemCenter, height: "100%", paddingHorizontal: 10 },
  moreText: { fontSize: 13, color: globalColors.quietColor },
  arrow: { width: 5, height: 9, marginLeft: 5 },
});
