/*
 * Lists the withdrawal accounts and lets the learner add one, make one the default, use one or
 * delete it. A tap on a row opens a sheet with the options that fit that account. Two marks are
 * kept apart: the default comes with the account from the school, while the one in use follows
 * from `alipayId` on the learner. Changes at the school send `DistributePaymentRefresh`, on which
 * the list loads again, whereas using an account sets `alipayId` and goes back.
 */
import { View } from "react-native";
import type { Id } from "../../../core/beans";
import { closeModal, showBottomModal } from "../../../core/dialogs/dialogs";
import { errand } from "../../../core/errand";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { orRenew } from "../../../core/http/lost/lostAnswers";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { YesOrNoExEnum } from "../../../school/common/constants";
import { DistributeApi } from "../../../school/distribute/DistributeApi";
import type { DistributeWithdrawAccountItemBean } from "../../../school/distribute/distributeBeans";
import {
  DistributeOptionKeyDict,
  DistributeOptionKeyEnum,
  DistributePaymentRefresh,
} from "../../../school/distribute/distributeVocabulary";
import { globalStore } from "../../../school/globalStore";
import { confirmBySms } from "../../../ui/form/askSmsCode";
import { ActionSheet } from "../../../ui/kit/ActionSheet";
import { Image } from "../../../ui/kit/Image";
import { SplitLinePosition } from "../../../ui/kit/SplitLine";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { Card } from "../../../ui/page/Card";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { TitledPage } from "../../../ui/page/TitledPage";
import { LoadedView } from "../../../ui/states/LoadedView";
import { CardsOutline } from "../CardsOutline";
import { accountName, chosenAccount } from "./chosenAccount";

/**
 * Defined once outside the screen, since a component created in each render would be a new type to
 * React and be mounted anew. The height of 108 equals two rows of 54: the heading and one account.
 */
const Outline = () => <CardsOutline heights={[108]} />;

/** The accounts to which a distributor can withdraw. */
export default function DistributePayChooseScreen() {
  return (
    <TitledPage>
      <LoadedView
        load={DistributeApi.getWithdrawAccountList}
        renewOn={[DistributePaymentRefresh]}
        outline={Outline}
      >
        {(accounts) => {
          // There may be no chosen account; `chosen?.id` is then undefined and no row gets the
          // tick.
          const chosen = chosenAccount(accounts, globalStore.learner.alipayId);
          return (
            <SloganWrapper isNeedSlogan style={styles.page}>
              <Card style={styles.card}>
                <Touchable style={styles.row} onPress={() => routeTo("distributeAlipay")}>
                  <Text style={styles.title}>支付宝</Text>
                  <Text style={styles.add}>添加</Text>
                </Touchable>
                {accounts.map((account) => (
                  <AccountRow
                    key={account.id}
                    account={account}
                    isChosen={account.id === chosen?.id}
                  />
                ))}
              </Card>
            </SloganWrapper>
          );
        }}
      </LoadedView>
    </TitledPage>
  );
}

interface Props {
  account: DistributeWithdrawAccountItemBean;
  /**
   * Whether the account is the one in use, which is independent of its being the default.
   */
  isChosen: boolean;
}

/**
 * The tap only opens the options; using the account takes a second tap there. The empty flexible
 * view pushes the tick to the far end, while the default badge stays beside the name.
 */
const AccountRow = ({ account, isChosen }: Props) => (
  <Touchable style={styles.row} onPress={() => showOptions({ account, isChosen })}>
    <SplitLinePosition style={styles.line} />
    <Image picture="module_distribute_ic_choose_alipay" style={styles.alipay} />
    <Text style={styles.account}>{accountName(account)}</Text>
    {isDefault(account) ? (
      <Image picture="module_distribute_ic_choose_default" style={styles.badge} alt="默认" />
    ) : null}
    <View style={globalStyles.flex} />
    {isChosen ? (
      <Image picture="module_distribute_ic_choosed" style={styles.tick} alt="使用中" />
    ) : null}
  </Touchable>
);

const isDefault = ({ is_default }: DistributeWithdrawAccountItemBean) =>
  is_default === YesOrNoExEnum.YES;

/**
 * Leaves out what would change nothing. An account that is both default and in use offers only
 * DELETE and CANCEL; one that is neither offers all four.
 */
function showOptions({ account, isChosen }: Props): void {
  const { DEFAULT, CHECK, DELETE, CANCEL } = DistributeOptionKeyEnum;
  const options = [
    ...(isDefault(account) ? [] : [DEFAULT]),
    ...(isChosen ? [] : [CHECK]),
    DELETE,
    CANCEL,
  ];
  // The sheet gets labels but answers with an index, so labels and `options` must keep the same
  // order and length. For an account in use that isn't the default, the options are DEFAULT,
  // DELETE and CANCEL, so index 1 means DELETE.
  showBottomModal(
    <ActionSheet
      options={options.map((option) => DistributeOptionKeyDict[option])}
      onPress={(_, index) => {
        // The sheet is closed before anything is started, as a deletion goes on to ask for an SMS
        // code. CANCEL matches no branch below, so closing is all it does.
        closeModal();
        const option = options[index];
        if (option === DEFAULT) void setDefault(account.id);
        if (option === CHECK) use(account.id);
        if (option === DELETE) void remove(account.id);
      }}
    />,
  );
}

const refreshAccounts = () => sendEvent(DistributePaymentRefresh);

/**
 * If the request fails, the error skips the refresh. On success the list is fetched again rather
 * than patched, because the previous default loses its mark as well.
 */
const setDefault = errand(async (_, id: Id) => {
  await orRenew(DistributeApi.setDefaultWithdrawAccount(id));
  refreshAccounts();
});

/**
 * Leaves the screen at once, so the list needs no refresh here.
 */
function use(id: Id): void {
  globalStore.learner.set({ alipayId: id });
  globalRouter.goBack();
}

const remove = errand(async (_, id: Id) => {
  // Taken before the waits, so that the check at the end concerns the same learner object even if
  // the store holds another by then.
  const { learner } = globalStore;
  const confirmation = await confirmBySms();
  // Without a confirmation nothing is deleted and nothing is refreshed.
  if (!confirmation) return;
  await orRenew(DistributeApi.deleteWithdrawAccount(id, confirmation));
  refreshAccounts();
  // Runs only after the deletion, so that `alipayId` doesn't go on naming a deleted account. With
  // 8 in use, deleting 8 sets it to 0, while deleting 5 leaves it at 8.
  if (learner.alipayId === id) learner.set({ alipayId: 0 });
});

/**
 * Rows have a minimum height rather than a fixed one, so larger text can stretch them. `title`
 * takes the free width, which moves 添加 to the end of its row.
 */
const styles = ScaledStyleSheet.create({
  page: { paddingHorizontal: 15, backgroundColor: globalColors.backgroundColor },
  card: { paddingVertical: 0 },
  row: { ...globalStyles.rowItemCenter, minHeight: 54 },
  // Above each account.
  line: { top: 0, bottom: "auto" },
  title: { flex: 1, fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  add: { fontSize: 14, color: globalColors.mainTextColor },
  alipay: { width: 24, height: 24, marginRight: 10 },
  account: { fontSize: 15, color: globalColors.titleColor },
  badge: { width: 30, height: 16, marginLeft: 8 },
  tick: { width: 16, height: 16 },
});
