/*
 * Tells a learner who is already in a group that a second one isn't possible, and offers two ways
 * on: the list of groups, or the learner's own group. `showTwoWaySelection` puts the box into a
 * modal, and either button closes it before going on.
 */
import { View } from "react-native";
import type { Id } from "../../core/beans";
import { closeModal, showModal } from "../../core/dialogs/dialogs";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Button } from "../kit/Button";
import { Text } from "../kit/Text";

/** Nobody may be in two groups of one course. */
export const showTwoWaySelection = (groupId: Id) =>
  showModal(<TwoWaySelectionBox groupId={groupId} />);

export function TwoWaySelectionBox({ groupId }: { groupId: Id }) {
  // Returns a handler, so nothing runs while drawing. The box closes first, so that it doesn't
  // stay over the page that opens.
  const leave = (open: () => void) => () => {
    closeModal();
    open();
  };
  return (
    <View style={styles.box}>
      <Text style={styles.text}>您已参加了拼团活动不能同时参加多个团</Text>
      <View style={styles.buttons}>
        <Button type="ghost" style={styles.button} onPress={leave(() => routeTo("group"))}>
          逛逛其他
        </Button>
        <Button
          type="primary"
          style={styles.button}
          onPress={leave(() => routeTo("groupDetail", { group_id: groupId }))}
        >
          查看我的团
        </Button>
      </View>
    </View>
  );
}

/**
 * The sentence has 18 characters of size 15. Nine take 135 of the 140 and a tenth would need 150,
 * so it breaks after the ninth; another wording or font size needs another width.
 */
const styles = ScaledStyleSheet.create({
  box: {
    width: 290,
    alignSelf: "center",
    padding: 20,
    borderRadius: 10,
    backgroundColor: "#fff",
  },
  text: {
    // Breaks between its two halves.
    width: 140,
    alignSelf: "center",
    marginVertical: 12,
    textAlign: "center",
    fontSize: 15,
    lineHeight: 22,
    color: globalColors.titleColor,
  },
  buttons: { flexDirection: "row", gap: 12, marginTop: 12 },
  button: { flex: 1, height: 40, borderRadius: 20 },
});
