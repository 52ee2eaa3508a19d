import type { ComponentType, ReactNode } from "react";
import { EmptyStateView } from "./EmptyStateView";
import { ErrorStateView, LoginStateView } from "./ErrorStateView";
import { LoadingStateView } from "./LoadingStateView";
import { LoadState } from "./LoadState";

/** Placeholders are components that are drawn without properties; pass one that draws its own where it needs some. */
export interface StateContainerProps {
  loadState?: number;
  children?: ReactNode;
  initView?: ComponentType;
  loadingView?: ComponentType;
  emptyView?: ComponentType;
  errorView?: ComponentType;
  loginView?: ComponentType;
  finishView?: ComponentType;
  /** Draws `homeLoadingView` in place of every placeholder. */
  needHomeLoading?: boolean;
  homeLoadingView?: ComponentType;
}

export function getStateView(props: StateContainerProps): ComponentType | undefined {
  switch (props.loadState) {
    case LoadState.Init:
      return props.initView ?? LoadingStateView;
    case LoadState.Loading:
      return props.loadingView ?? LoadingStateView;
    case LoadState.Empty:
      return props.emptyView ?? EmptyStateView;
    case LoadState.Error:
      return props.errorView ?? ErrorStateView;
    case LoadState.Login:
      return props.loginView ?? LoginStateView;
    case LoadState.Finish:
      return props.finishView;
    default:
      return undefined;
  }
}

/** A page's content once it has loaded, and a placeholder until then. */
export function StateContainerView(props: StateContainerProps) {
  if (props.loadState === LoadState.Finish) return props.children;
  const View = props.needHomeLoading ? props.homeLoadingView : getStateView(props);
  return View ? <View /> : null;
}
