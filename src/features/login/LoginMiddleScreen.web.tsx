import { useEffect, useState } from "react";
import { pageUrl } from "../../core/platform/webEnvironment";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { TitledPage } from "../../ui/page/TitledPage";
import { EmptyStateView } from "../../ui/states/EmptyStateView";
import { relayTarget } from "./relayTarget";

/** WeChat sends the browser here when one site signs in for many schools. It goes on to the school with the code. */
export default function LoginMiddleScreen(props: ScreenProps<"loginMiddle">) {
  const [target] = useState(() => {
    const { saas_redirect_url = "", code } = globalRouter.getParams(props);
    // Without an address this page leads to itself, with a code, and would do so for ever.
    if (!saas_redirect_url && code !== undefined) return null;
    return relayTarget(String(saas_redirect_url), String(code ?? ""), pageUrl());
  });
  useEffect(() => {
    // In place of this page, so that the learner's way back doesn't end here.
    if (target) window.location.replace(target);
  }, [target]);
  return <TitledPage>{target ? null : <EmptyStateView emptyText="无法打开该链接" />}</TitledPage>;
}
