/*
 * Lists the paper packages page by page, optionally narrowed to one attribute value from the
 * route. The list and the members' price kind come from two separate requests, and the kind is
 * kept in state and handed to each card. The list is given two refresh keys: the end of a payment,
 * and the event that `unlock` sends once a free package has been ordered.
 */
import { useState } from "react";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { PAY_END_EVENT } from "../../../school/pay/payEvents";
import { PractiseApi } from "../../../school/practise/PractiseApi";
import { VipApi } from "../../../school/vip/VipApi";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { PractisePaperItem } from "./PractisePaperItem";
import { PaperDetailRefreshKey } from "./paperPackage";

/** What members pay is asked for by kind. */
const PAPERS = 1;

/** The packages of past papers. */
export default function PractisePaperScreen(props: ScreenProps<"practisePaper">) {
  // When this is missing, the spread below adds nothing and the request carries only the page: `{
  // page: 1 }`, against `{ page: 1, attr_val_id: 5 }`.
  const { attr_val_id } = globalRouter.getParams(props);
  const [vipType, setVipType] = useState(0);
  /** The first page also loads what members pay. Until that has come, each package shows its own state. */
  const load = (page: number) => {
    // This isn't awaited, so the list doesn't wait for it. A failure is swallowed and leaves the
    // last known kind in place. Later pages don't ask again.
    if (page === 1) VipApi.getVipType(PAPERS).then(setVipType, () => {});
    return PractiseApi.getPaperList({ page, ...(attr_val_id && { attr_val_id }) });
  };
  // `vipType` isn't part of the list's items, so it is passed as `extraData` too. Without that,
  // rows already drawn could keep their old price state when the kind arrives.
  return (
    <TitledPage>
      <RefreshListView
        onFetch={load}
        extraData={vipType}
        renderItem={({ item }) => <PractisePaperItem item={item} vipType={vipType} />}
        refreshKeys={[PAY_END_EVENT, PaperDetailRefreshKey]}
        style={styles.page}
        contentContainerStyle={styles.list}
      />
    </TitledPage>
  );
}

const styles = ScaledStyleSheet.create({
  page: { backgroundColor: globalColors.backgroundColor },
  list: { paddingTop: 12 },
});
