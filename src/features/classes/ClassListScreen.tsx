/*
 * Lists the classes on sale, with a search entry and filters from the shared CatalogueList. The
 * list supplies the query, this screen adds the route's `recommend` value, and `getPage` fetches
 * and prepares the page before it is drawn.
 */
import type { PlainRecord } from "../../core/beans";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { ModuleTypeEnum } from "../../school/common/constants";
import { PAY_END_EVENT } from "../../school/pay/payEvents";
import ClassesItem from "../../ui/cards/ClassesItem";
import { CatalogueList } from "../../ui/catalogue/CatalogueList";
import { useNextScreens } from "../../ui/page/useNextScreens";
import { SearchablePage } from "../../ui/search/SearchablePage";
import { ClassesApi } from "./ClassesApi";

/**
 * Marks the last class of the page just fetched by changing its bean in place, before the list
 * gets it. An empty page has no last class, hence the check.
 */
async function getPage(query: PlainRecord) {
  const page = await ClassesApi.getClassesList(query);
  const last = page.list.at(-1);
  if (last) last.isLastItem = true;
  return page;
}

/** Classes, which bundle courses and their teachers. */
export default function ClassListScreen(props: ScreenProps<"classes">) {
  // Spread after the list's own query, so this value wins over a `recommend` in there.
  const { recommend = "" } = globalRouter.getParams(props);
  useNextScreens("classesDetail", "classesSearch");
  return (
    <SearchablePage url="classesSearch" placeholder="搜索班级">
      <CatalogueList
        attributeKind={ModuleTypeEnum.CLASS}
        boughtKey={PAY_END_EVENT}
        onFetch={(query) => getPage({ ...query, recommend })}
        renderItem={(item) => <ClassesItem data={item} />}
      />
    </SearchablePage>
  );
}
