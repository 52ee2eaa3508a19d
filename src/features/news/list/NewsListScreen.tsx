import { View } from "react-native";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalStyles } from "../../../core/style/colors";
import { itn } from "../../../core/text/dictionary";
import { cardGround } from "../../../ui/cards/CardFrame";
import NewsItemView from "../../../ui/cards/NewsItemView";
import { DropdownMenuWrapper } from "../../../ui/filter/DropdownMenuWrapper";
import { choiceTab } from "../../../ui/filter/filterTabs";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { HeaderView } from "../../../ui/page/HeaderView";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { LoadedView } from "../../../ui/states/LoadedView";
import { NewsApi } from "../NewsApi";
import { NewsListRefresh } from "../newsEvents";

const loadClasses = async () => {
  const classes = await NewsApi.getNewsClassify();
  const options = classes.map(({ id, name }) => ({ id, title: name }));
  return [choiceTab("选择资讯分类", "classify_id", options)] as const;
};

/** The school's articles, by subject. */
export default function NewsListScreen(props: ScreenProps<"news">) {
  const recommend = Number(globalRouter.getParams(props).recommend) || null;
  useNextScreens("newsDetail");
  return wrapWithSafe(
    <View style={globalStyles.flex}>
      <HeaderView title={itn("news")} />
      <LoadedView load={loadClasses}>
        {(tabs) => (
          <DropdownMenuWrapper data={tabs} onSelectCallBack={() => {}}>
            {tabs[0].data.map(({ id }) => (
              <RefreshListView
                key={id}
                style={cardGround}
                refreshKeys={NewsListRefresh}
                onFetch={(page) =>
                  NewsApi.getNewsList({ page, classify_id: Number(id), recommend })
                }
                renderItem={({ item }) => <NewsItemView data={item} />}
              />
            ))}
          </DropdownMenuWrapper>
        )}
      </LoadedView>
    </View>,
  );
}
