/*
 * Shows a dialog card with one row per contract, either to sign them or to look at them. A row
 * opens its contract through a link and keeps no state, so nothing here notices a signature: the
 * learner reports it with a button. That report closes the dialog and then calls `onDoneClick`,
 * while `onClosed` hangs on the unmounting and so follows every way of closing.
 */
import { useEffect } from "react";
import { ScrollView, View } from "react-native";
import { closeImageSelectModal } from "../../core/dialogs/dialogs";
import { openAppLink } from "../../core/host/openLink";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { ContractBean } from "../../school/order/ContractBean";
import { Button } from "../kit/Button";
import { Text } from "../kit/Text";
import { CrossedCard } from "../page/CrossedCard";

interface Props {
  list: readonly ContractBean[];
  /** Shows signed contracts; otherwise they are to be signed. */
  isViewing: boolean;
  /** The learner says that everything is signed. */
  onDoneClick?: () => void;
  onClosed?: () => void;
}

/**
 * `Row` compares with these two values only. Any other, such as 0, counts as still to be signed.
 */
const SIGNED = 1;
const WAITING = 2;

/** Signing happens on a page of its own, from which the learner comes back to say so. */
export function ContractSignModal({ list, isViewing, onDoneClick, onClosed }: Props) {
  // The effect does nothing but hand `onClosed` to React as its cleanup, which runs when the
  // dialog unmounts. With the empty dependency list it is the function of the first render that
  // gets called, even if a later render passes another.
  useEffect(() => onClosed, []);
  // Closing by this way also unmounts the dialog, so a caller that passes both callbacks gets both
  // and has to bear that.
  const done = () => {
    closeImageSelectModal();
    onDoneClick?.();
  };
  return (
    <CrossedCard onClose={() => closeImageSelectModal()} hasLine>
      <View style={styles.card}>
        <Text style={styles.heading}>电子合同签署</Text>
        <ScrollView style={styles.list}>
          {list.map((contract, index) => (
            <Row
              // biome-ignore lint/suspicious/noArrayIndexKey: contracts have no id, and the list never changes
              key={index}
              hasLine={index > 0}
              contract={contract}
              isViewing={isViewing}
              onDone={done}
            />
          ))}
        </ScrollView>
      </View>
    </CrossedCard>
  );
}

interface RowProps {
  hasLine: boolean;
  contract: ContractBean;
  isViewing: boolean;
  /**
   * Shared by all rows: one press reports the whole list as done, not just this contract.
   */
  onDone: () => void;
}

function Row({ hasLine, contract, isViewing, onDone }: RowProps) {
  const { content_name, contract_sign, url } = contract;
  const isWaiting = contract_sign === WAITING;
  // While signing, a state of 0 gives the buttons for done and for signing, 1 gives only the one
  // for viewing, and 2 only the disabled one. While viewing, 0 is treated like 1, but 2 still
  // shows the disabled button, because `isWaiting` is asked first there.
  const isSigned = isViewing || contract_sign === SIGNED;
  // Viewing prefers the file of the first document. Without a document, or with an empty address,
  // it falls back to the signing page, which is also what opens while signing, even for a contract
  // already signed.
  const link = (isViewing && url.docs[0]?.fddFileUrl) || url.actorSignTaskEmbedUrl;
  return (
    <View style={[styles.row, hasLine && styles.line]}>
      <Text style={styles.name}>{content_name}</Text>
      <View style={styles.buttons}>
        {isSigned || isWaiting ? null : (
          <Button size="small" type="ghost" onPress={onDone}>
            已完成
          </Button>
        )}
        {isWaiting ? (
          <Button size="small" disabled fontStyle={styles.quiet}>
            待他方签署
          </Button>
        ) : (
          <Button size="small" type="primary" onPress={() => openAppLink(link)}>
            {isSigned ? "查看" : "签署"}
          </Button>
        )}
      </View>
    </View>
  );
}

/**
 * The list scrolls beyond a height of 320, so the heading stays in view however many contracts
 * there are.
 */
const styles = ScaledStyleSheet.create({
  card: {
    width: 315,
    maxWidth: "92%",
    paddingVertical: 20,
    borderRadius: 12,
    backgroundColor: "#fff",
  },
  heading: {
    marginBottom: 6,
    textAlign: "center",
    fontSize: 17,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  list: { maxHeight: 320, paddingHorizontal: 20 },
  row: { paddingVertical: 14 },
  line: { borderTopWidth: 1, borderTopColor: globalColors.splitLine },
  name: { fontSize: 14, lineHeight: 20, color: globalColors.titleColor },
  buttons: { flexDirection: "row", justifyContent: "flex-end", gap: 10, marginTop: 10 },
  quiet: { color: globalColors.quietColor },
});
