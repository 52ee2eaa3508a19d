/*
 * Shows distributors their balance, takes withdrawal requests and manages the accounts that money
 * goes to. The balance is not stored but worked out from earnings and the withdrawal records, so
 * inserting a withdrawal is what lowers it. Requests and changes to accounts are checked for
 * ownership, and requesting, adding and deleting also need a code sent to the learner's phone.
 */
import { formatDay } from "../clock.ts";
import { distributor, earnings } from "../commissions.ts";
import {
  type Call,
  del,
  find,
  forLearners,
  get,
  insert,
  int,
  ownedBy,
  paged,
  post,
  put,
  refuse,
  signedIn,
  text,
} from "../router.ts";
import { checkSmsCode } from "./login.ts";

/** What distributors have paid out, and where to. */

const MINIMUM = 1000;

/** Refused withdrawals give their amount back. */
export function balance(call: Call) {
  const learner = signedIn(call);
  const own = ownedBy(learner, call.data.withdrawals);
  const sum = (statuses: number[]) =>
    own
      .filter(({ audit_status }) => statuses.includes(audit_status))
      .reduce((left, { amount }) => left + amount, 0);
  const income = earnings(call, learner.id).all;
  // New withdrawals have status 0 and already count against the balance; status 1 alone counts as
  // withdrawn. With income 10000, one of 2000 at status 0 and one of 3000 at status 1, 5000 is
  // left and 3000 is withdrawn.
  return { income, incarnate_income: Math.max(0, income - sum([0, 1])), incarnated: sum([1]) };
}

const account = (call: Call) => {
  const found = find(call.data.withdrawAccounts, call.params.id, "账户");
  // Somebody else's account is refused as nonexistent, which does not reveal that the id is taken.
  return found.learner_id === signedIn(call).id ? found : refuse("账户不存在");
};

export const withdrawalRoutes = forLearners([
  get("api/app/distribute/myIncarnated", (call) => {
    const { group_id, created_at } = distributor(call);
    return {
      ...balance(call),
      created_at,
      min_incarnate: MINIMUM,
      incarnate_date: 1,
      group_id,
    };
  }),

  get("api/app/distribute/incarnateL/list", (call) => {
    distributor(call);
    const { data, query } = call;
    // start_at works as a prefix of the formatted day, so a shorter one matches a longer period
    // and an empty one keeps every row.
    const rows = ownedBy(signedIn(call), data.withdrawals)
      .filter((withdrawal) => formatDay(withdrawal.created_at).startsWith(text(query.start_at)))
      .sort((left, right) => right.created_at - left.created_at);
    return paged(rows, query);
  }),

  /** Withdrawals are typed in yuan; everything else is fen. */
  post("api/app/distribute/incarnate", (call) => {
    const { learner_id, group_id } = distributor(call);
    const { data, body, now } = call;
    // Accepts digits with at most two decimals; anything else becomes 0 and is refused below.
    // Rounding is needed because 19.99 * 100 gives slightly less than 1999 in floating point.
    const amount = /^\d+(\.\d{1,2})?$/.test(text(body.amount))
      ? Math.round(Number(body.amount) * 100)
      : 0;
    const learner = signedIn(call);
    if (group_id === 3 && !learner.auth_num) refuse("请先完成实名认证");
    if (group_id === 1 && !text(body.invoice_url)) refuse("请上传发票");
    if (!amount) refuse("提现金额不正确");
    if (amount < MINIMUM) refuse(`单次提现不能少于 ${MINIMUM / 100} 元`);
    // Pending requests are already subtracted here, so the same money cannot be requested twice
    // while the first request waits.
    if (amount > balance(call).incarnate_income) refuse("可提现金额不足");
    const target = data.withdrawAccounts[int(body.incarnate_account_id)];
    // Covers both a missing account, where the optional chain gives undefined, and one that
    // belongs to another learner.
    if (target?.learner_id !== learner_id) refuse("请选择提现账户");
    // The code is checked last, so a request that fails for another reason never gets this far.
    checkSmsCode(call, learner.mobile, "login", body.code);
    // From this insert on, balance counts the amount as taken. The tax is recorded beside the full
    // amount and not deducted from it: in group 3, 100000 fen gives a tax of 20000, while exactly
    // 80000 gives none.
    insert(data.withdrawals, {
      learner_id,
      amount,
      tax_amount: group_id === 3 && amount > 80000 ? Math.round(amount * 0.2) : 0,
      audit_status: 0,
      audit_msg: "",
      invoice_url: text(body.invoice_url),
      type: int(body.type),
      status: 0,
      client: int(body.client),
      created_at: now,
    });
  }),

  get("api/app/distribute/incarnate/account", (call) => {
    return ownedBy(signedIn(call), call.data.withdrawAccounts);
  }),

  post("api/app/distribute/incarnate/account", (call) => {
    const { data, body } = call;
    const learner = signedIn(call);
    const incarnate_name = text(body.incarnate_name) || refuse("请输入真实姓名");
    const incarnate_account = text(body.incarnate_account) || refuse("请输入支付宝账号");
    checkSmsCode(call, learner.mobile, "login", body.code);
    // Must be read before the insert below; afterwards the learner would always have at least one
    // account and none would become the default.
    const isFirst = ownedBy(learner, data.withdrawAccounts).length === 0;
    insert(data.withdrawAccounts, {
      learner_id: learner.id,
      type: 1,
      incarnate_name,
      incarnate_account,
      is_default: isFirst ? 1 : 0,
    });
  }),

  put("api/app/distribute/incarnate/account/default/:id", (call) => {
    const chosen = account(call);
    for (const other of Object.values(call.data.withdrawAccounts)) {
      // Sets the flag on all of this learner's accounts in one pass, which leaves exactly one
      // default. Other learners' accounts must stay untouched.
      if (other.learner_id === chosen.learner_id) other.is_default = other.id === chosen.id ? 1 : 0;
    }
  }),

  del("api/app/distribute/incarnate/account/:id", (call) => {
    // Ownership is settled before the code is checked, and the deletion comes only after both.
    const chosen = account(call);
    checkSmsCode(call, signedIn(call).mobile, "login", call.body.code);
    delete call.data.withdrawAccounts[chosen.id];
  }),
]);
