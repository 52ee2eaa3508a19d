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

/** Stands in place of what couldn't be loaded. */
export const FailedPage = ({ msg, onRetry }: Props) =>
  msg ? (
    <EmptyStateView emptyText={msg}>
      <Button type="ghost" style={styles.button} onPress={onRetry}>
        {itn("reload")}
      </Button>
    </EmptyStateView>
  ) : (
    <ErrorStateView onPress={onRetry} />
  );

const styles = ScaledStyleSheet.create({
  button: { width: 130, height: 40, marginTop: 10, borderRadius: 20 },
});
