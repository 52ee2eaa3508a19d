import { useState } from "react";
import { View } from "react-native";
import { globalStyles } from "../../../core/style/colors";
import { itn } from "../../../core/text/dictionary";
import { DropdownMenuWrapper } from "../../../ui/filter/DropdownMenuWrapper";
import type { QueryParams } from "../../../ui/filter/filterTabs";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { useListChoice } from "../../../ui/list/useListChoice";
import { HeaderView } from "../../../ui/page/HeaderView";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { ClockinApi } from "../ClockinApi";
import { ClockinItem } from "./ClockinItem";
import { clockinFilter, clockinQuery } from "./clockinFilter";

/** The school's clock-in challenges. */
export default function ClockinScreen() {
  const [filter] = useState(() => clockinFilter());
  const { list, choice, choose } = useListChoice<QueryParams>({});
  useNextScreens("clockinDetail", "clockinStep");
  return wrapWithSafe(
    <View style={globalStyles.flex}>
      <HeaderView title={itn("clockin")} />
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
    </View>,
  );
}
