/*
 * Lists what the learner has exchanged, in one tab per status, with a paged list of its own in
 * each. The place of a title in TABS is the status sent to getIntegralOrder, so 已发货 at index 2
 * asks for status 2. Reordering the titles or putting a new one between them therefore changes
 * what the tabs after it ask for. Rows are drawn by ExchangeRecord, and the lists share the
 * refresh keys of the order lists.
 */
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { ORDER_LIST_REFRESH } from "../../../school/order/orderBeans";
import { Tabs } from "../../../ui/kit/Tabs";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { IntegralApi } from "../IntegralApi";
import { ExchangeRecord } from "./ExchangeRecord";

/** The school numbers them in this order, from 0 on. */
const TABS = ["全部", "待发货", "已发货", "已完成"].map((title) => ({ title }));

/** What the learner's points have bought, and where it is. */
export default function ExchangeRecordScreen() {
  useNextScreens("orderLogisticsDetail");
  return (
    <TitledPage>
      <Tabs tabs={TABS} tabBarTextStyle={styles.tab} style={styles.page}>
        {TABS.map(({ title }, status) => (
          <RefreshListView
            key={title}
            refreshKeys={ORDER_LIST_REFRESH}
            contentContainerStyle={styles.list}
            onFetch={(page) => IntegralApi.getIntegralOrder(page, status)}
            renderItem={({ item }) => <ExchangeRecord record={item} />}
          />
        ))}
      </Tabs>
    </TitledPage>
  );
}

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: globalColors.backgroundColor },
  tab: { fontSize: 14 },
  list: { paddingBottom: 10 },
});
