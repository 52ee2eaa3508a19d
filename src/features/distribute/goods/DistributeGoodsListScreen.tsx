/*
 * Shows the promotable things of one kind, page by page, under a row of filter tabs. The kind is
 * taken from the route and stays fixed, while the tabs hand their parameters to `choose`.
 * `getPage` reads them back through `choice.current` when the list asks for a page, and wraps the
 * rows for `PromotedItem`.
 */
import { observer } from "mobx-react-lite";
import { useMemo, useState } from "react";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { OpenCourseType } from "../../../school/course/courseLabels";
import { DistributeApi } from "../../../school/distribute/DistributeApi";
import { ShareGoodsTypeEnum } from "../../../school/distribute/distributeVocabulary";
import { DropdownMenuWrapper } from "../../../ui/filter/DropdownMenuWrapper";
import { type FilterTab, type QueryParams, SORT_STATUS } from "../../../ui/filter/filterTabs";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { useListChoice } from "../../../ui/list/useListChoice";
import { TitledPage } from "../../../ui/page/TitledPage";
import { PromotedItem } from "./PromotedItem";

/** Everything of one kind that a distributor may promote. */
export default observer(function DistributeGoodsListScreen(
  props: ScreenProps<"distributeGoodsList">,
) {
  // The parameter is turned into a number once, on the first render, so that the strict comparison
  // with the enum holds even if the route delivers it as text.
  const [kind] = useState(() => Number(globalRouter.getParams(props).type));
  const types = kind === ShareGoodsTypeEnum.COURSE ? OpenCourseType() : [];
  // `types` can be a new array on each render, as the `[]` above is, so its JSON text serves as
  // the dependency. The tabs are rebuilt when the content changes, not when the reference does.
  const tabs = useMemo(() => tabsOf(types), [JSON.stringify(types)]);
  const { list, choice, choose } = useListChoice<QueryParams>({});

  const getPage = async (page: number) => {
    // `page` comes after the spread, so a filter parameter of the same name can't replace it.
    const { commission_type, ...reply } = await DistributeApi.getGoodsList(kind, {
      ...choice.current,
      page,
    });
    // The reply states the commission type once, but `renderItem` sees a single row, so the type
    // is copied into each one.
    return { ...reply, list: reply.list.map((item) => ({ item, commission_type })) };
  };
  return (
    <TitledPage>
      <DropdownMenuWrapper data={tabs} onSelectCallBack={(_, params) => choose(params)}>
        <RefreshListView
          ref={list}
          contentContainerStyle={styles.list}
          onFetch={getPage}
          renderItem={({ item: { item, commission_type } }) => (
            <PromotedItem kind={kind} item={item} commissionType={commission_type} />
          )}
        />
      </DropdownMenuWrapper>
    </TitledPage>
  );
});

const sortTab = (title: string, queryKey: string): FilterTab => ({
  tabType: "sort",
  title,
  queryKey,
  selectIndex: SORT_STATUS.INIT,
});

/**
 * Without course types the first tab is left out and the three sort tabs remain. With two types it
 * offers three choices, "全部" being put in front.
 */
const tabsOf = (types: ReturnType<typeof OpenCourseType>): FilterTab[] => [
  ...(types.length > 0
    ? [
        {
          tabType: "single" as const,
          title: "类型",
          queryKey: "course_type",
          selectIndex: -1,
          data: [{ id: "", text: "全部" }, ...types],
        },
      ]
    : []),
  sortTab("价格", "price"),
  sortTab("佣金", "commission"),
  sortTab("销量", "sales_num"),
];

const styles = ScaledStyleSheet.create({ list: { paddingTop: 10 } });
