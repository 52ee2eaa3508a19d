import { type StyleProp, View, type ViewStyle } from "react-native";
import { globalStyles } from "../../core/style/colors";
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
  <View style={[globalStyles.flex, globalStyles.center, style]}>
    <EmptyStateView emptyText={text} emptyStyle={styles.picture} />
    <Button
      type="primary"
      style={styles.button}
      onPress={() => globalStore.accountStore.checkLogin("push", true)}
    >
      去登录
    </Button>
  </View>
);

const styles = ScaledStyleSheet.create({
  // As high as it is, so that the button stands right below it.
  picture: { flexGrow: 0, flexShrink: 0, flexBasis: "auto" },
  button: { width: 160, marginTop: 24 },
});
