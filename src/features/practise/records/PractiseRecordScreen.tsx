/*
 * Shows the learner's practices under tabs, one for each kind. Every tab has its own list, which
 * asks for records of its kind page by page, so the lists scroll and load separately. The tabs and
 * the lists are both made from TYPES and so stay in the same order.
 */
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { PractiseApi } from "../../../school/practise/PractiseApi";
import { PractiseType, PractiseTypeEnum } from "../../../school/practise/practiseVocabulary";
import { Tabs } from "../../../ui/kit/Tabs";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { PractiseRecordItem } from "./PractiseRecordItem";

const { RANDOM, FREE, PAPER, SPECIAL, POINT } = PractiseTypeEnum;
/**
 * The order here is the order on the screen. A kind added to this list gets its tab, its list and
 * its place in `maxPages` without further changes.
 */
const TYPES = [RANDOM, FREE, PAPER, SPECIAL, POINT];
/**
 * Keys must be strings, so the numeric type is converted. A type without a name in PractiseType
 * gets an empty title rather than undefined.
 */
const tabs = TYPES.map((type) => ({ key: String(type), title: PractiseType[type] ?? "" }));

/** Every practice that the learner has begun, by its kind. */
export default function PractiseRecordScreen() {
  return (
    <TitledPage>
      <Tabs
        tabs={tabs}
        maxPages={TYPES.length}
        showDynamicTabWidth={false}
        tabBarTextStyle={styles.tab}
        style={styles.page}
      >
        {TYPES.map((type) => (
          <RefreshListView
            key={type}
            onFetch={(page) => PractiseApi.getRecordList({ page, type })}
            renderItem={({ item }) => <PractiseRecordItem record={item} />}
            contentContainerStyle={styles.list}
          />
        ))}
      </Tabs>
    </TitledPage>
  );
}

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: globalColors.backgroundColor },
  tab: { fontSize: 14 },
  list: { paddingTop: 12 },
});
