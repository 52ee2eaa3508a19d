/*
 * Keeps the state of one withdrawal form and carries the withdrawal out. load fetches the balance
 * and the accounts together and take stores them; the account and the amount in fen are derived
 * from that and from the typed text. submit passes its gates in a fixed order: uploads,
 * certification for the taxed group, findFault, the SMS code. Only then does send run, and the
 * toast, the event and the change of page follow its success.
 */
import { formatInBeijing } from "../../../core/dates/format";
import { schoolNow } from "../../../core/dates/timeManager";
import { showConfirm, showToast } from "../../../core/dialogs/dialogs";
import { errand } from "../../../core/errand";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { orFound } from "../../../core/http/lost/lostAnswers";
import { makeStore } from "../../../core/makeStore";
import { isAndroid, isWeb } from "../../../core/platform/platform";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import { toFen, toFixPrice } from "../../../core/text/price";
import { CommonApi } from "../../../school/common/CommonApi";
import { DistributeApi, type SmsConfirmation } from "../../../school/distribute/DistributeApi";
import {
  type DistributeWithdrawAccountItemBean,
  DistributeWithdrawBean,
} from "../../../school/distribute/distributeBeans";
import { DistributeWithdrawalSuccess } from "../../../school/distribute/distributeVocabulary";
import { globalStore } from "../../../school/globalStore";
import { DOUBT, justMade } from "../../../school/justWritten";
import { confirmBySms } from "../../../ui/form/askSmsCode";
import type { UploadedPicture } from "../../../ui/upload/ImageUploader";
import { picks } from "../../../ui/upload/picks";
import { chosenAccount } from "./chosenAccount";
import { FilterType } from "./DistributeWithdrawStore";
import { DistributorGroup } from "./payout";

/** A withdrawal that a distributor fills in. */
export class DistributePaymentStore {
  info = new DistributeWithdrawBean();
  private accounts: DistributeWithdrawAccountItemBean[] = [];
  /** In yuan, as it is typed and sent. */
  price = "";
  invoices: readonly UploadedPicture[] = [];

  constructor() {
    makeStore(this);
  }

  load() {
    return Promise.all([DistributeApi.getWithdrawData(), DistributeApi.getWithdrawAccountList()]);
  }

  take([info, accounts]: Awaited<ReturnType<typeof this.load>>): void {
    Object.assign(this, { info, accounts });
  }

  /**
   * Worked out from the id in globalStore at each read, so an account chosen on the other page
   * counts here without loading again.
   */
  get account(): DistributeWithdrawAccountItemBean | undefined {
    return chosenAccount(this.accounts, globalStore.learner.alipayId);
  }

  get hasAmount(): boolean {
    return this.price !== "" && this.price !== "0";
  }

  /** In fen; none for what is no amount. */
  get amount(): number | undefined {
    return toFen(this.price);
  }

  setPrice(price: string): void {
    this.price = price;
  }

  takeAll(): void {
    const { incarnate_income } = this.info;
    // Without anything to withdraw, the typed amount is left as it is.
    if (incarnate_income) this.price = String(toFixPrice(incarnate_income, 0));
  }

  setInvoices(invoices: readonly UploadedPicture[]): void {
    this.invoices = invoices;
  }

  submit = errand(async (here) => {
    if (!picks.areDone()) return;
    // The user info is requested for the taxed group only, as && stops at the group check for the
    // others. The errand ends here whatever the learner answers, so submit has to be pressed again
    // after certification.
    if (this.info.group_id === DistributorGroup.TAXED && !(await isCertified())) {
      await here(offerCertification);
      return;
    }
    // Checked before the SMS sheet opens, so that no code is asked for a form that would be turned
    // down here anyway.
    const fault = this.findFault();
    if (fault) {
      showToast(fault);
      return;
    }
    const confirmation = await here(confirmBySms);
    if (!confirmation) return;
    // If this throws, the three steps below are skipped: no success is announced and the form
    // stays open with its contents.
    await this.send(confirmation);
    showToast("提交成功");
    sendEvent(DistributeWithdrawalSuccess, true);
    here(() => globalRouter.leave(["distributePayment"], { name: "distributeWithdraw" }));
  });

  private send(confirmation: SmsConfirmation): Promise<unknown> {
    // Taken before the request goes out, since the field could change while the answer is awaited.
    // It is in fen, to be compared with the listed records, while the request carries the yuan
    // text.
    const { amount } = this;
    const findNew = justMade();
    const sentAt = schoolNow();
    const request = {
      amount: this.price,
      incarnate_account_id: this.account?.id ?? 0,
      invoice_url: this.invoices.map(({ path }) => path).join(","),
      type: 1,
      client: isAndroid() ? 1 : isWeb() ? 2 : 0,
    };
    return orFound(DistributeApi.withdraw(request, confirmation), async () => {
      // At the turn of the year it may stand in either one.
      const times = [sentAt - DOUBT, schoolNow() + DOUBT];
      // Usually both times fall in one year and the Set leaves a single request. When the span
      // from DOUBT before sending to DOUBT after now crosses New Year in Beijing, it holds two
      // years and both lists are fetched.
      const years = new Set(times.map((time) => formatInBeijing(time, "yyyy")));
      const pages = await Promise.all(
        [...years].map((start_at) =>
          DistributeApi.getWithdrawList({ page: 1, start_at, type: FilterType.YEAR }),
        ),
      );
      return findNew(pages.flatMap(({ list }) => list).filter((made) => made.amount === amount));
    });
  }

  private findFault(): string | undefined {
    const { incarnate_date, min_incarnate, group_id } = this.info;
    // The named day itself is allowed: with an incarnate_date of 10, the 9th is refused and the
    // 10th passes. The day is counted in Beijing, whatever the device's time zone.
    if (Number(formatInBeijing(schoolNow(), "d")) < incarnate_date)
      return `每月${incarnate_date}号之后可进行提现`;
    if (!this.price) return "请输入提现金额";
    if (this.amount === undefined) return "请输入正确的提现金额";
    // Both sides are in fen: with a minimum of 1000, "9.99" is 999 and refused, while "10" is 1000
    // and passes. Text that is no amount has to be caught before this line.
    if (this.amount < min_incarnate) return "提取金额低于最低额度限制";
    if (!this.account) return "请绑定提现账户";
    const lacksInvoice = group_id === DistributorGroup.INVOICED && this.invoices.length === 0;
    return lacksInvoice ? "请上传发票后再提现" : undefined;
  }
}

/** Asked when it matters: the learner may have been certified a moment ago. */
async function isCertified(): Promise<boolean> {
  const { auth_num, auth_name } = await CommonApi.getUserInfo();
  return auth_num !== "" && auth_name !== "";
}

async function offerCertification(): Promise<void> {
  const isWanted = await showConfirm({
    title: "提现",
    message: "当前没有实名认证，无法发起提现",
    confirmText: "去实名认证",
  });
  if (isWanted) routeTo("realName");
}
