import { View } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { Button } from "../kit/Button";
import { EmptyStateView } from "./EmptyStateView";
import { ErrorStateView } from "./ErrorStateView";

interface Props {
  /** What the school answered in place of the content, if it did. */
  msg: string | undefined;
  onRetry: () => void;
}

/** Stands in a detail page that couldn't be loaded. */
export const FailedPage = ({ msg, onRetry }: Props) =>
  msg ? (
    <View style={[globalStyles.flex, globalStyles.center]}>
      <EmptyStateView emptyText={msg} emptyStyle={styles.state} />
      <Button type="ghost" style={styles.button} onPress={onRetry}>
        {itn("reload")}
      </Button>
    </View>
  ) : (
    <ErrorStateView onPress={onRetry} />
  );

const styles = ScaledStyleSheet.create({
  state: { flexGrow: 0, flexShrink: 0, flexBasis: "auto" },
  button: { width: 130, height: 40, marginTop: 10, borderRadius: 20 },
});
