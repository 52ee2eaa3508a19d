import { FailedPage } from "./FailedPage";

/** The placeholders of a `StateContainerView` for a load that has failed. `failure` gives the reason. */
export function retryViews(retry: () => void, failure?: () => unknown) {
  const failedView = () => <FailedPage failure={failure?.()} onRetry={retry} />;
  return { errorView: failedView, loginView: failedView };
}
