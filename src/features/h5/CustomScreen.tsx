/*
 * Loads a page by the id in the route parameters and shows its HTML in SitePage, or nothing when
 * the content is empty.
 */
import { useState } from "react";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { TitledPage } from "../../ui/page/TitledPage";
import { LoadedView } from "../../ui/states/LoadedView";
import { CustomPageApi } from "./CustomPageApi";
import { SitePage } from "./SitePage";

/** A page that the school has written itself. */
export default function CustomScreen(props: ScreenProps<"custom">) {
  const [title, setTitle] = useState("");
  // The name is known only after loading, so both titles are set here. If the request fails,
  // neither changes and LoadedView receives the rejection.
  const load = async () => {
    const page = await CustomPageApi.getPage(String(globalRouter.getParamsByKey(props, "id")));
    setTitle(page.name);
    globalRouter.setTitle(props, page.name);
    return page;
  };
  return (
    <TitledPage title={title} isBottomSafe isWhite>
      <LoadedView load={load}>
        {({ content }) => (content ? <SitePage html={content} /> : null)}
      </LoadedView>
    </TitledPage>
  );
}
