import { useRef, useState } from "react";
import { isIOS } from "../../../core/platform/platform";
import { routeTo } from "../../../core/router/RouterManager";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { DistributeApi } from "../../../school/distribute/DistributeApi";
import { DistributeWithdrawalSuccess } from "../../../school/distribute/distributeVocabulary";
import { RouteFocus } from "../../../ui/kit/RouteFocus";
import { type RefreshListHandle, RefreshListView } from "../../../ui/list/RefreshListView";
import { FooterButton } from "../../../ui/page/FooterButton";
import { HeaderView } from "../../../ui/page/HeaderView";
import { wrapWithBottomSafe } from "../../../ui/page/wrapWithSafe";
import { LoadedView } from "../../../ui/states/LoadedView";
import { BalanceCard } from "./BalanceCard";
import { DistributeWithdrawStore } from "./DistributeWithdrawStore";
import { DistributorGroup } from "./payout";
import { RecordFilter } from "./RecordFilter";
import { RecordHead, RecordRow } from "./RecordRow";

/** What a distributor can withdraw, and what has become of earlier withdrawals. Apple allows none on its phones. */
export default function DistributeWithdrawScreen() {
  const [store] = useState(() => new DistributeWithdrawStore());
  const list = useRef<RefreshListHandle>(null);
  return wrapWithBottomSafe(
    <>
      <HeaderView title={itn("distributeWithdraw")} />
      <RouteFocus callback={() => list.current?.handlerScrollRefresh()} />
      <LoadedView
        load={DistributeApi.getWithdrawData}
        renewOn={["return", DistributeWithdrawalSuccess]}
        outline={BalanceCard}
      >
        {(info) => {
          const hasInvoices = info.group_id === DistributorGroup.INVOICED;
          return (
            <>
              <RefreshListView
                ref={list}
                isColumn
                refreshKeys={DistributeWithdrawalSuccess}
                contentContainerStyle={styles.content}
                ListHeaderComponent={
                  <>
                    <BalanceCard info={info} />
                    <RecordFilter
                      store={store}
                      since={info.created_at}
                      onChange={() => list.current?.onRefresh()}
                    />
                    <RecordHead hasInvoices={hasInvoices} />
                  </>
                }
                onFetch={store.getPage}
                renderItem={({ item }) => <RecordRow record={item} hasInvoices={hasInvoices} />}
              />
              {isIOS() ? null : (
                <FooterButton title="立即提现" onSubmit={() => routeTo("distributePayment")} />
              )}
            </>
          );
        }}
      </LoadedView>
    </>,
  );
}

const styles = ScaledStyleSheet.create({ content: { backgroundColor: "#fff" } });
