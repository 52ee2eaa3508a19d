import { isEnvelope } from "../../core/http/HttpClient";
import { LoginStateView } from "./ErrorStateView";
import { FailedPage } from "./FailedPage";

/**
 * The error and the sign-in placeholder of a `StateContainerView`, whose buttons load again. `failure` tells what the
 * load has failed of.
 */
export const retryViews = (retry: () => void, failure?: () => unknown) => ({
  errorView: () => {
    const reason = failure?.();
    return <FailedPage msg={isEnvelope(reason) ? reason.msg : undefined} onRetry={retry} />;
  },
  loginView: () => <LoginStateView onPress={retry} />,
});
