/*
 * Draws the table of withdrawals: a row of column titles and, for each record, a row with its
 * time, amount, invoices or tax, and audit state. hasInvoices decides what the third column is, so
 * title row and record rows must be given the same value. State draws the last column by
 * audit_status and makes a refusal pressable to read its reason.
 */
import { View } from "react-native";
import { formatDateSecond } from "../../../core/dates/ranges";
import { showAlert } from "../../../core/dialogs/dialogs";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { yuan } from "../../../core/text/price";
import type { DistributeWithdrawItemBean } from "../../../school/distribute/distributeBeans";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";

interface Props {
  /** The distributor hands in invoices, so that no tax is taken off. */
  hasInvoices: boolean;
}

/**
 * Titles and records line up because both use the same cell styles: a fixed width for the time,
 * and equal shares of the rest for the other three columns. A column added here needs its
 * counterpart in RecordRow.
 */
export const RecordHead = ({ hasInvoices }: Props) => (
  <View style={[styles.row, styles.head]}>
    <Text style={[styles.time, styles.title]}>提现时间</Text>
    <Text style={[styles.cell, styles.title]}>提现金额</Text>
    <Text style={[styles.cell, styles.title]}>{hasInvoices ? "发票" : "税费"}</Text>
    <Text style={[styles.cell, styles.title]}>审核状态</Text>
  </View>
);

/** A withdrawal, and what has become of it. */
export const RecordRow = ({
  record,
  hasInvoices,
}: Props & { record: DistributeWithdrawItemBean }) => (
  <View style={styles.row}>
    <Text style={[styles.time, styles.text]}>{formatDateSecond(record.created_at)}</Text>
    <Text style={[styles.cell, styles.text]}>¥{yuan(record.amount)}</Text>
    {hasInvoices ? (
      <Touchable style={styles.cell} onPress={() => showInvoices(record.invoice_url)}>
        <Text style={[styles.text, styles.link]}>查看{"  >"}</Text>
      </Touchable>
    ) : (
      <Text style={[styles.cell, styles.text]}>¥{yuan(record.tax_amount)}</Text>
    )}
    <State record={record} />
  </View>
);

function showInvoices(addresses: readonly string[]): void {
  // A record without invoices still shows its link; pressing it then does nothing, instead of
  // opening the viewer with no picture.
  if (addresses.length === 0) return;
  const images = addresses.map((url) => ({ url }));
  routeTo("bigImage", { fullScreenShow: true, images, index: 0 });
}

/**
 * These two values of audit_status are told apart; whatever else comes, 0 included, is shown as
 * waiting for the audit.
 */
const PASSED = 1;
const REFUSED = 2;

function State({ record }: { record: DistributeWithdrawItemBean }) {
  const state = record.audit_status;
  // Passed and waiting records are plain text. Only a refusal goes on to the pressable cell below,
  // which shows audit_msg in an alert.
  if (state !== REFUSED) {
    const isPassed = state === PASSED;
    return (
      <Text style={[styles.cell, styles.text, isPassed ? styles.passed : styles.pending]}>
        {isPassed ? "已通过" : "待审核"}
      </Text>
    );
  }
  return (
    <Touchable
      style={[styles.cell, globalStyles.rowCenter]}
      onPress={() => showAlert(record.audit_msg, "拒绝原因", undefined, undefined, "好的")}
    >
      <Text style={[styles.text, styles.refused]}>已拒绝</Text>
      <Image picture="module_distribute_icon_withdraw_fail" style={styles.icon} />
    </Touchable>
  );
}

/**
 * Where styles are combined, the later one wins: head lowers the row's height to 40 and drops its
 * line, and the state colours replace the colour in text. Each must therefore come after its base
 * in the style arrays.
 */
const styles = ScaledStyleSheet.create({
  row: {
    ...globalStyles.rowItemCenter,
    minHeight: 56,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: "#f0f0f0",
  },
  head: { minHeight: 40, borderBottomWidth: 0, backgroundColor: globalColors.backgroundColor },
  time: { width: 86 },
  cell: { flex: 1, textAlign: "center" },
  title: { fontSize: 13, color: globalColors.quietColor },
  text: { fontSize: 13, lineHeight: 18, color: globalColors.titleColor },
  link: { textAlign: "center" },
  passed: { color: "#1E7E45" },
  pending: { color: globalColors.mainTextColor },
  refused: { color: "#C7362B" },
  icon: { width: 14, height: 14, marginLeft: 3 },
});
