/*
 * Shows the balance and a period filter above the paged list of earlier withdrawals, with a button
 * to the withdrawal form except on iOS. The store's getPage delivers records and balance together,
 * and take puts the balance where the header reads it. A new choice in the filter comes back
 * through loadOthers, which empties the list and loads it again.
 */
import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import { isIOS } from "../../../core/platform/platform";
import { routeTo } from "../../../core/router/RouterManager";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { DistributeWithdrawalSuccess } from "../../../school/distribute/distributeVocabulary";
import { type RefreshListHandle, RefreshListView } from "../../../ui/list/RefreshListView";
import { FooterButton } from "../../../ui/page/FooterButton";
import { TitledPage } from "../../../ui/page/TitledPage";
import { BalanceCard } from "./BalanceCard";
import { DistributeWithdrawStore } from "./DistributeWithdrawStore";
import { RecordFilter } from "./RecordFilter";
import { RecordHead, RecordRow } from "./RecordRow";

/** What a distributor can withdraw, and what has become of earlier withdrawals. Apple allows no new ones on iPhones. */
export default function DistributeWithdrawScreen() {
  const [store] = useState(() => new DistributeWithdrawStore());
  const list = useRef<RefreshListHandle>(null);
  const loadOthers = () => {
    // The records of one month must not stand under another.
    list.current?._handleData(1, [], true);
    // RecordFilter has already written the new period into the store by now, and getPage reads it
    // from there, so no argument is needed.
    list.current?.onRefresh();
  };
  return (
    <TitledPage isBottomSafe>
      <RefreshListView
        ref={list}
        isColumn
        alwaysShowListView
        refreshKeys={DistributeWithdrawalSuccess}
        contentContainerStyle={styles.content}
        ListHeaderComponent={<Head store={store} onChange={loadOthers} />}
        onFetch={store.getPage}
        take={store.take}
        renderItem={({ item }) => <RecordRow record={item} hasInvoices={store.hasInvoices} />}
      />
      {isIOS() ? null : (
        <FooterButton title="立即提现" onSubmit={() => routeTo("distributePayment")} />
      )}
    </TitledPage>
  );
}

interface Props {
  store: DistributeWithdrawStore;
  /** The learner has chosen another period. */
  onChange: () => void;
}

/**
 * An observer of its own because the screen is none: the balance and hasInvoices arrive after the
 * first render, and the card and column titles have to follow them.
 */
const Head = observer(function Head({ store, onChange }: Props) {
  return (
    <>
      <BalanceCard info={store.info} />
      <RecordFilter store={store} onChange={onChange} />
      <RecordHead hasInvoices={store.hasInvoices} />
    </>
  );
});

const styles = ScaledStyleSheet.create({ content: { backgroundColor: "#fff" } });
