import { ErrorStateView, LoginStateView } from "./ErrorStateView";

/** The error and the sign-in placeholder of a `StateContainerView`, whose buttons load again. */
export const retryViews = (retry: () => void) => ({
  errorView: () => <ErrorStateView onPress={retry} />,
  loginView: () => <LoginStateView onPress={retry} />,
});
