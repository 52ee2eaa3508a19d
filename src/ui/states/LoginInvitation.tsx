import type { StyleProp, ViewStyle } from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { globalStore } from "../../school/globalStore";
import { Button } from "../kit/Button";
import { EmptyStateView } from "./EmptyStateView";

interface Props {
  /** What there is to see for who signs in. */
  text: string;
  style?: StyleProp<ViewStyle>;
}

/** Stands in place of what belongs to a learner. */
export const LoginInvitation = ({ text, style }: Props) => (
  <EmptyStateView emptyText={text} emptyStyle={style}>
    <Button
      type="primary"
      style={styles.button}
      onPress={() => globalStore.accountStore.checkLogin("push", true)}
    >
      去登录
    </Button>
  </EmptyStateView>
);

const styles = ScaledStyleSheet.create({
  button: { width: 160, marginTop: 24 },
});
