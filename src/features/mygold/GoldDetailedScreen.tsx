import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { HeaderView } from "../../ui/page/HeaderView";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { IntegralDetailedView } from "./IntegralDetailedView";
import { MygoldApi } from "./MygoldApi";

/** Every movement of the learner's study coins. */
export default function GoldDetailedScreen() {
  return wrapWithSafe(
    <>
      <HeaderView title="余额明细" />
      <RefreshListView
        isColumn
        style={styles.list}
        onFetch={(page) => MygoldApi.getGoldDetailed({ page, limit: 20 })}
        renderItem={({ item }) => <IntegralDetailedView data={item} />}
      />
    </>,
  );
}

const styles = ScaledStyleSheet.create({ list: { backgroundColor: "#fff" } });
