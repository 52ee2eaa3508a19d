/*
 * Shows a paged list of challenges under a filter menu. A choice in the menu goes through
 * `clockinQuery` into `choose`, and `onFetch` reads `choice.current` at the moment of each
 * request, so the filter needs no state of this component.
 */
import { useState } from "react";
import { DropdownMenuWrapper } from "../../../ui/filter/DropdownMenuWrapper";
import type { QueryParams } from "../../../ui/filter/filterTabs";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { useListChoice } from "../../../ui/list/useListChoice";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { ClockinApi } from "../ClockinApi";
import { ClockinItem } from "./ClockinItem";
import { clockinFilter, clockinQuery } from "./clockinFilter";

/** The school's clock-in challenges. */
export default function ClockinScreen() {
  // The function form builds the tabs on the first render only, so the menu gets the same array on
  // later renders.
  const [filter] = useState(() => clockinFilter());
  const { list, choice, choose } = useListChoice<QueryParams>({});
  useNextScreens("clockinDetail", "clockinStep");
  return (
    <TitledPage>
      <DropdownMenuWrapper
        data={filter}
        onSelectCallBack={(_, chosen) => choose(clockinQuery(chosen))}
      >
        <RefreshListView
          ref={list}
          isOnWhite
          onFetch={(page) => ClockinApi.getClockinList({ page, ...choice.current })}
          renderItem={({ item }) => <ClockinItem item={item} />}
        />
      </DropdownMenuWrapper>
    </TitledPage>
  );
}
