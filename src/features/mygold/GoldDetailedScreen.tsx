/*
 * Lists the coin movements, asking `MygoldApi` for twenty at a time. The list supplies the page
 * number, and each record is drawn by `IntegralDetailedView`.
 */
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { TitledPage } from "../../ui/page/TitledPage";
import { IntegralDetailedView } from "./IntegralDetailedView";
import { MygoldApi } from "./MygoldApi";

/** Every movement of the learner's study coins. */
export default function GoldDetailedScreen() {
  return (
    <TitledPage>
      <RefreshListView
        isColumn
        style={styles.list}
        onFetch={(page) => MygoldApi.getGoldDetailed({ page, limit: 20 })}
        renderItem={({ item }) => <IntegralDetailedView data={item} />}
      />
    </TitledPage>
  );
}

const styles = ScaledStyleSheet.create({ list: { backgroundColor: "#fff" } });
