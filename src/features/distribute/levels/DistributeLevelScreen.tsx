/*
 * Shows the distributor's own level and rates, followed by the conditions and rates of the levels
 * on the ladder. A single reply feeds the page: `rights` describes the user and `levels` the
 * ladder, and the two meet where the user's level is looked up in the list. The level cards are
 * built from lines of text, of which `conditionsOf` leaves out those that don't apply.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import type { PictureKey } from "../../../core/pictures/images";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { toFixPrice } from "../../../core/text/price";
import { DistributeApi } from "../../../school/distribute/DistributeApi";
import type {
  DistributeLevelBean,
  DistributeRightsBean,
  DistributeUserBean,
} from "../../../school/distribute/distributeBeans";
import { Avatar } from "../../../ui/kit/Avatar";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { SloganView } from "../../../ui/page/SloganView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { LoadedView } from "../../../ui/states/LoadedView";
import { CardsOutline } from "../CardsOutline";
import { SectionTitle } from "../SectionTitle";
import { LevelLine } from "./LevelLine";

/**
 * Two grey cards' worth of space at the top, one for the user's card and one for the rights, while
 * the data loads.
 */
const Outline = () => <CardsOutline heights={[156, 104]} />;

/** The school's ladder of distributors: where the learner stands, what each level takes and what it pays. */
export default function DistributeLevelScreen() {
  // The background picture is absolute and comes first, so the cards are drawn over it, and it
  // scrolls along with them. `SloganView` stands outside `LoadedView`, so it doesn't wait for the
  // data. `tabIndex` lets the keyboard focus the scroll view.
  return (
    <TitledPage>
      <View style={globalStyles.flex}>
        <LoadedView load={DistributeApi.getRightsData} outline={Outline}>
          {(data) => (
            <ScrollView showsVerticalScrollIndicator={false} tabIndex={0}>
              <Image
                picture="module_distribute_bg_level"
                style={[styles.ground, StyleSheet.absoluteFill]}
              />
              <View style={[column, styles.page]}>
                <UserView data={data} />
                <RightsView rights={data.rights} />
                <LevelListView levels={data.levels} />
              </View>
            </ScrollView>
          )}
        </LoadedView>
      </View>
      <SloganView needShowSchool />
    </TitledPage>
  );
}

/**
 * `LevelLine` wants a position, not an id. With level ids 3, 5 and 8 and `rights.level` 5,
 * `findIndex` gives 1. If no id matches it gives -1, which `LevelLine` takes as no level of one's
 * own. The comparison is strict, so both ids must be of the same type.
 */
const UserView = ({ data: { levels, rights } }: { data: DistributeRightsBean }) => (
  <View style={styles.card}>
    <View style={styles.user}>
      <Avatar url={rights.avatar} size={52} />
      <View style={globalStyles.flex}>
        <Text style={styles.name}>{rights.level_name}</Text>
        <Text style={styles.hint}>继续努力，升级后可享有更高的权益哦~</Text>
      </View>
    </View>
    <LevelLine levels={levels} current={levels.findIndex(({ id }) => id === rights.level)} />
  </View>
);

/**
 * These rates come from the user's own record, not from the matching entry in `levels`, so the
 * card is complete even when no level matches.
 */
const RightsView = ({ rights }: { rights: DistributeUserBean }) => (
  <View style={styles.card}>
    <Text style={styles.title} role="heading">
      {rights.level_name}
    </Text>
    <View style={styles.rights}>
      <Right
        icon="module_distribute_ic_rights_distribute"
        name="分销佣金"
        rate={rights.commission_rate}
      />
      <View style={styles.rule} />
      <Right icon="module_distribute_ic_rights_invite" name="邀请佣金" rate={rights.invite_rate} />
    </View>
  </View>
);

/**
 * The name serves twice, as the heading and as the start of the line below: "分销佣金" with a rate of
 * 10 gives "分销佣金比例10%".
 */
const Right = ({ icon, name, rate }: { icon: PictureKey; name: string; rate: number | string }) => (
  <View style={styles.right}>
    <Image picture={icon} style={styles.icon} />
    <View>
      <Text style={styles.rightName}>{name}</Text>
      <Text style={styles.hint}>
        {name}比例{rate}%
      </Text>
    </View>
  </View>
);

/**
 * The levels keep the order of the reply, and the first is taken to be the one a new distributor
 * starts with. Sorting the list otherwise would move that sentence to another level.
 */
const LevelListView = ({ levels }: { levels: DistributeLevelBean[] }) => (
  <>
    <SectionTitle title="等级说明" />
    {levels.map((level, index) => (
      <View key={level.id} style={[styles.card, styles.level]}>
        <Text style={styles.title}>{level.level_name}</Text>
        <Lines title="升级条件" lines={conditionsOf(level, index === 0)} />
        <Lines
          title="等级权益"
          lines={[`分销佣金比例：${level.commission_rate}%`, `邀请佣金比例：${level.invite_rate}%`]}
        />
      </View>
    ))}
  </>
);

/**
 * Each line's text is its key, so lines within one call must differ. They do here, since each has
 * its own wording around the number.
 */
const Lines = ({ title, lines }: { title: string; lines: string[] }) => (
  <View>
    <Text style={styles.linesTitle}>{title}</Text>
    {lines.map((line) => (
      <Text key={line} style={styles.line}>
        {line}
      </Text>
    ))}
  </View>
);

function conditionsOf(level: DistributeLevelBean, isFirst: boolean): string[] {
  const { total_commission, total_sale, distribute_num, custom_num } = level;
  // A threshold of 0 means no such condition, and its line becomes `false`, which the filter
  // removes. A later level with a commission of 500, three subordinates and zeros elsewhere gets
  // two lines. The first level with zeros throughout keeps just the sentence about the default,
  // and a later one would have no lines under its title.
  return [
    isFirst && "成为分销员后，默认为该等级",
    total_commission !== 0 && `合计佣金累计达${toFixPrice(total_commission)}元`,
    total_sale !== 0 && `消费金额累计达${toFixPrice(total_sale)}元`,
    distribute_num !== 0 && `下级分销员人数累计达${distribute_num}人`,
    custom_num !== 0 && `客户累计达${custom_num}人`,
  ].filter((line) => line !== false);
}

/**
 * `ground` needs its own height of 84: together with `absoluteFill`, which pins all four edges,
 * the height decides and the picture stays a strip at the top.
 */
const styles = ScaledStyleSheet.create({
  ground: { width: "100%", height: 84 },
  page: { padding: 15 },
  card: { marginBottom: 12, padding: 15, borderRadius: 8, backgroundColor: "#fff" },
  user: { ...globalStyles.rowItemCenter, gap: 12, marginBottom: 15 },
  name: { fontSize: 16, lineHeight: 24, fontWeight: "bold", color: globalColors.titleColor },
  hint: { marginTop: 2, fontSize: 12, lineHeight: 18, color: globalColors.quietColor },
  title: globalStyles.cardTitle,
  rights: { ...globalStyles.rowItemCenter, marginTop: 12 },
  right: { ...globalStyles.rowItemCenter, flex: 1, gap: 8 },
  icon: { width: 32, height: 32 },
  rightName: { fontSize: 14, lineHeight: 20, fontWeight: "bold", color: globalColors.titleColor },
  rule: { width: 1, height: 32, marginHorizontal: 12, backgroundColor: globalColors.splitLine },
  level: { gap: 10 },
  linesTitle: { fontSize: 13, lineHeight: 20, color: globalColors.quietColor },
  line: { fontSize: 14, lineHeight: 22, color: globalColors.contentColor },
});
