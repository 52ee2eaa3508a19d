import { HttpCodeEnum } from "../../core/http/HttpCodeEnum";
import { Refusal } from "../../core/http/Refusal";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { requireSignIn } from "../../school/session/requireSignIn";
import { Button } from "../kit/Button";
import { EmptyStateView } from "./EmptyStateView";
import { ErrorStateView, LoginStateView } from "./ErrorStateView";

interface Props {
  /** What the load has ended with: the school's refusal, or an error where no answer came. */
  failure: unknown;
  onRetry: () => void;
}

/** Stands in place of what couldn't be loaded. */
export function FailedPage({ failure, onRetry }: Props) {
  if (!(failure instanceof Refusal)) return <ErrorStateView onPress={onRetry} />;
  const { code, msg } = failure;
  // After the sign-in the page loads again by itself.
  if (code === HttpCodeEnum.LOGIN_TIME_OUT)
    return <LoginStateView loginText={msg} onPress={() => requireSignIn() && onRetry()} />;
  return (
    <EmptyStateView emptyText={msg || undefined}>
      <Button type="ghost" style={styles.button} onPress={onRetry}>
        {itn("reload")}
      </Button>
    </EmptyStateView>
  );
}

const styles = ScaledStyleSheet.create({
  button: { width: 130, height: 40, marginTop: 10, borderRadius: 20 },
});
