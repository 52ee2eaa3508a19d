/*
 * Shows the articles in one refreshable list per subject, behind a dropdown of subjects. Loading
 * asks for the subjects and at the same time starts the list that has no subject. The tabs built
 * from the answer decide which lists are rendered: a tab with an id fetches by that id, and one
 * with a falsy id takes its pages from the list that was started early.
 */
import { useState } from "react";
import { type Id, readId } from "../../../core/beans";
import { earlyPages } from "../../../core/earlyPages";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import NewsItemView from "../../../ui/cards/NewsItemView";
import { DropdownMenuWrapper } from "../../../ui/filter/DropdownMenuWrapper";
import { choiceTab } from "../../../ui/filter/filterTabs";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { LoadedView } from "../../../ui/states/LoadedView";
import { NewsApi } from "../NewsApi";
import { NewsListRefresh } from "../newsEvents";

/** The school's articles, by subject. */
export default function NewsListScreen(props: ScreenProps<"news">) {
  // Anything falsy becomes null, so that there is one value for "no floor".
  const recommend = readId(globalRouter.getParams(props).recommend) || null;
  const newsOf = (classify_id: Id) => (page: number) =>
    NewsApi.getNewsList({ page, classify_id, recommend });
  // Kept in state because `askEarly` and `get` must work on the same object across renders.
  const [all] = useState(() => earlyPages(newsOf(0)));
  useNextScreens("newsDetail");
  const load = async () => {
    // Not awaited yet: the articles are asked for while the subjects are still on their way.
    const classes = NewsApi.getNewsClassify();
    all.askEarly();
    const options = (await classes).map(({ id, name }) => ({ id, title: name }));
    return [choiceTab("选择资讯分类", "classify_id", options)] as const;
  };
  return (
    <TitledPage isWhite>
      <LoadedView
        // New tabs would lead back to the first one.
        staysOnReturn
        load={load}
      >
        {(tabs) => (
          <DropdownMenuWrapper data={tabs} onSelectCallBack={() => {}}>
            {tabs[0].data.map(({ id }) => (
              <RefreshListView
                key={id}
                isOnWhite
                isSparing
                refreshKeys={NewsListRefresh}
                onFetch={id ? newsOf(readId(id)) : all.get}
                renderItem={({ item }) => <NewsItemView data={item} />}
              />
            ))}
          </DropdownMenuWrapper>
        )}
      </LoadedView>
    </TitledPage>
  );
}
