/*
 * Lists homework in tabs by state, with the number of each on its tab and a search field above the
 * lists. The tab bar and the pager share `shown`: a pressed tab or a page that comes to rest sets
 * it, and both follow. Each page has its own list that fetches through `load`, and the list on
 * show also brings the numbers up to date.
 */
import { useState } from "react";
import { isPad } from "../../core/platform/platform";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { HWSTATUS } from "../../school/practise/practiseVocabulary";
import { Pager } from "../../ui/kit/Pager";
import { SvlDefaultTabBar } from "../../ui/kit/SvlDefaultTabBar";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { TitledPage } from "../../ui/page/TitledPage";
import { SearchHeadView } from "../../ui/search/SearchHeadView";
import { HomeworkApi } from "./HomeworkApi";
import { HomeworkItemView } from "./HomeworkItemView";
import { HomeworkCountBean } from "./homeworkBeans";
import { ALL, HOMEWORK_DONE, homeworkStatus } from "./homeworkVocabulary";

/**
 * The order of the tabs and of the pager's pages, so `shown` is an index into this array. Each
 * state stands with the field that counts it.
 */
const TABS: [status: number, count: keyof HomeworkCountBean][] = [
  [HWSTATUS.NOSUBMIT, "no_submit_num"],
  [HWSTATUS.NOREVIEW, "submit_num"],
  [HWSTATUS.ISREVIEW, "correction_num"],
  [HWSTATUS.EXPIRED, "expired_num"],
  [HWSTATUS.HASWITHDRAWN, "callback_num"],
  [ALL, "total_num"],
];

/** The learner's homework by its state: all of it, or that of one class. */
export default function HomeworkScreen(props: ScreenProps<"homework">) {
  // Without a class in the route, the 0 goes to both the lists and the numbers, so that they cover
  // the same homework.
  const { classId = 0 } = globalRouter.getParams(props);
  // Starts with zeros, for which the tabs show no number until the first reply.
  const [counts, setCounts] = useState(() => new HomeworkCountBean());
  const [shown, setShown] = useState(0);
  // All lists call this, but only a first page of the tab on show asks for the numbers. Otherwise
  // each list that loads its first page would send the same request.
  const load = (page: number, status: number) => {
    // The numbers on the tabs come with the list on show. The tabs do without them.
    if (page === 1 && status === TABS[shown]?.[0])
      HomeworkApi.listNum(classId).then(setCounts, () => {});
    // Returned without waiting for the numbers. If those fail, the empty handler above drops the
    // error, the old numbers stay and the list is unaffected.
    return HomeworkApi.getHomeworkByStatus(page, status, classId);
  };

  // A count of 2 gives "待提交(2)", while a count of 0 leaves the brackets out.
  const tabs = TABS.map(([status, count]) => ({
    title: `${homeworkStatus[status]}${counts[count] ? `(${counts[count]})` : ""}`,
  }));
  return (
    <TitledPage>
      <SvlDefaultTabBar
        tabs={tabs}
        activeTab={shown}
        goToTab={setShown}
        maxPages={isPad() ? 8 : 4}
        showDynamicTabWidth={false}
      />
      <SearchHeadView url="homeworkSearch" placeholder="请输入课程关键字" style={styles.search} />
      <Pager index={shown} onRest={setShown} style={globalStyles.flex}>
        {TABS.map(([status]) => (
          <RefreshListView
            key={status}
            onFetch={(page) => load(page, status)}
            refreshKeys={HOMEWORK_DONE}
            renderItem={({ item }) => <HomeworkItemView data={item} status={status} />}
            contentContainerStyle={styles.list}
          />
        ))}
      </Pager>
    </TitledPage>
  );
}

const styles = ScaledStyleSheet.create({
  search: { height: 50 },
  list: { paddingTop: 12 },
});
