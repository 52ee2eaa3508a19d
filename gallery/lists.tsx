/*
 * Shows the refreshable list, its footers and its placeholders in many situations, fed with
 * made-up records instead of a server. A fetch waits in `after`, then cuts a page out of a
 * numbered range with `pageOf` or answers with a whole array, and the list hands each record to a
 * row renderer. Records are computed from their number, so a page fetched again has the same names
 * and texts. `Operated` wraps lists that are driven from buttons through their handle, and one
 * shared event asks for a reload from outside. Failures are made by throwing or rejecting inside
 * the delayed answer.
 */
import { type ReactElement, type ReactNode, type Ref, useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { Page } from "../src/core/beans";
import { format, secondsToTime } from "../src/core/dates/format";
import { showToast } from "../src/core/dialogs/dialogs";
import { sendEvent } from "../src/core/events/EventListenerHelper";
import { HttpCodeEnum } from "../src/core/http/HttpCodeEnum";
import { globalColors, globalStyles } from "../src/core/style/colors";
import { Button } from "../src/ui/kit/Button";
import { Image } from "../src/ui/kit/Image";
import { Text } from "../src/ui/kit/Text";
import { Touchable } from "../src/ui/kit/Touchable";
import { LoadMoreFooter } from "../src/ui/list/LoadMoreFooter";
import { type RefreshListHandle, RefreshListView } from "../src/ui/list/RefreshListView";
import { RefreshState } from "../src/ui/list/RefreshState";
import { EmptyStateView } from "../src/ui/states/EmptyStateView";
import { ErrorStateView, LoginStateView } from "../src/ui/states/ErrorStateView";
import { LoadedView } from "../src/ui/states/LoadedView";
import { LoadingStateView } from "../src/ui/states/LoadingStateView";
import { WayOn } from "../src/ui/states/WayOn";
import { Sample } from "./frame/Sample";
import type { Family } from "./frame/shelves";

/** An entry that looks as if it were picked at random, but is the same each time. */
const pick = <T,>(entries: readonly T[], id: number) =>
  entries[((id * 7919) % 1009) % entries.length] as T;

/**
 * `answer` runs only once the delay is over, and inside `then`: what it throws, or a rejected
 * promise it returns, becomes a rejection of the whole. The failing samples rely on that.
 */
const after = <T,>(ms: number, answer: () => T): Promise<T> =>
  new Promise((resolve) => setTimeout(resolve, ms)).then(answer);

/**
 * Counts from 1, not 0, so a record's id is its index in the list plus one. A count of 0 gives an
 * empty array.
 */
const numbers = (count: number) => Array.from({ length: count }, (_, index) => index + 1);

/** One page of a server list of `total` records. */
function pageOf<T>(page: number, total: number, toRecord: (id: number) => T, limit = 10): Page<T> {
  // Pages count from 1. Page 5 of 45 records takes slice(40, 50), which holds ids 41 to 45; a page
  // past the end is an empty list, not an error.
  const ids = numbers(total).slice((page - 1) * limit, page * limit);
  // `last_page` is 0 whatever the total, so only `total` and `limit` tell how many pages there
  // are.
  return { list: ids.map(toRecord), current_page: page, limit, total, last_page: 0 };
}

const learners = ["陈思远", "林晓雯", "周子涵", "王雨桐", "赵一鸣", "孙佳怡", "吴浩然"];
const opinions = [
  "老师讲得很清楚，跟着做完题就懂了。",
  "第三章的复式记账一开始没听明白，回放看了两遍，配合讲义上的例题才弄懂借贷方向，现在做分录已经很少出错了。",
  "课后练习的量刚刚好。",
  "上班族每天晚上听一节，三个月学完，上个月一次通过了考试。最有帮助的是每章末尾的易错点汇总，考前一周只看这个就够了；直播答疑也很及时，问题基本当天就能得到回复。",
  "希望多一些真题讲解。",
];

interface Comment {
  id: number;
  name: string;
  avatar: string;
  text: string;
  at: number;
}

/**
 * For id 1, `pick` computes 7919 % 1009 = 856, then 856 % 7 = 2 for the name and 856 % 5 = 1 for
 * the text. The avatar number runs from 1 to 10 and then repeats. `at` is in seconds, 90 minutes
 * further back for each id.
 */
const comment = (id: number): Comment => ({
  id,
  name: pick(learners, id),
  avatar: `/demo/media/avatar-${(id % 10) + 1}.jpg`,
  text: pick(opinions, id),
  at: Date.now() / 1000 - id * 5400,
});

function CommentRow({ item }: { item: Comment }) {
  // The mark lives in the row alone and isn't written to the record, so it's gone once the row
  // unmounts.
  const [isUseful, setUseful] = useState(false);
  return (
    <View style={styles.row}>
      <Image url={item.avatar} style={styles.avatar} />
      <View style={globalStyles.flex}>
        <View style={globalStyles.rowItemBetweenCenter}>
          <Text style={globalStyles.titleText}>{item.name}</Text>
          <Text style={globalStyles.supportText}>第{item.id}条</Text>
        </View>
        <Text style={styles.text}>{item.text}</Text>
        <View style={globalStyles.rowItemBetweenCenter}>
          <Text style={globalStyles.supportText}>{format(item.at, "yyyy/MM/dd hh:mm")}</Text>
          <Touchable onPress={() => setUseful(!isUseful)}>
            <Text style={isUseful ? styles.chosen : globalStyles.supportText}>
              {isUseful ? "已觉得有用" : "有用"}
            </Text>
          </Touchable>
        </View>
      </View>
    </View>
  );
}

const renderComment = ({ item }: { item: Comment }) => <CommentRow item={item} />;

const Line = () => <View style={styles.line} />;

/**
 * The key of each action is both the label on its button and the React key, so two buttons can't
 * share a label.
 */
function Actions({ actions }: { actions: Record<string, () => void> }) {
  return (
    <View style={styles.actions}>
      {Object.entries(actions).map(([name, run]) => (
        <Button key={name} size="small" onPress={run}>
          {name}
        </Button>
      ))}
    </View>
  );
}

/** A list with buttons for what a screen may ask of it. */
function Operated({
  actions,
  children,
}: {
  actions: (list: RefreshListHandle) => Record<string, () => void>;
  children: (ref: Ref<RefreshListHandle>) => ReactNode;
}) {
  // State rather than a ref, because the buttons can appear only after a render that knows the
  // handle. `setList` itself is passed as the ref: React calls it with the handle on mount and
  // with null on unmount. Its identity never changes; an inline callback would be detached and
  // attached again at each render, and each time set the state anew.
  const [list, setList] = useState<RefreshListHandle | null>(null);
  return (
    <View style={styles.page}>
      {list ? <Actions actions={actions(list)} /> : null}
      {children(setList)}
    </View>
  );
}

const TwoThousandRows = () => (
  <Operated
    actions={(list) => ({
      // Indexes count from 0 and ids from 1, so index 999 is the row labelled 1000. The last index
      // has to follow the 2000 records fetched below.
      第1条: () => list._scrollToIndex(0),
      第1000条: () => list._scrollToIndex(999),
      最后一条: () => list._scrollToIndex(1999),
    })}
  >
    {(ref) => (
      <RefreshListView
        ref={ref}
        onFetch={() => after(300, () => numbers(2000).map(comment))}
        renderItem={renderComment}
        ItemSeparatorComponent={Line}
      />
    )}
  </Operated>
);

/**
 * Has to stay a `const` with a literal type, since it serves as a computed key in the interface
 * below. `Pages` and `OneShot` both listen to this event.
 */
const REFRESH = "GalleryListRefresh";

declare module "../src/core/events/EventListenerHelper" {
  interface Events {
    /**
     * Merged into the helper's own `Events`, which lets `sendEvent` accept this name. `undefined`
     * is in the union for sending without a value.
     */
    [REFRESH]: undefined | boolean;
  }
}

/**
 * The 45 records make five pages, the last with 5 rows. Three of the buttons call the list's
 * handle directly; the two event buttons reach the list only through `refreshKeys`.
 */
const Pages = () => (
  <Operated
    actions={(list) => ({
      重新加载: () => list.onRefresh(),
      原地刷新: () => list.onRefresh(false),
      静默刷新: () => list.handlerScrollRefresh(),
      "事件 true": () => sendEvent(REFRESH, true),
      事件: () => sendEvent(REFRESH),
    })}
  >
    {(ref) => (
      <RefreshListView
        ref={ref}
        onFetch={(page) => after(800, () => pageOf(page, 45, comment))}
        refreshKeys={REFRESH}
        renderItem={renderComment}
        ItemSeparatorComponent={Line}
      />
    )}
  </Operated>
);

/**
 * Twelve records at four a page make three full pages. `enableLoadMore` is off and
 * `needManualLoadMore` on, so the two ways to get the next page can be compared with `Pages`.
 */
const PagesByHand = () => (
  <RefreshListView
    onFetch={(page) => after(800, () => pageOf(page, 12, comment, 4))}
    enableLoadMore={false}
    needManualLoadMore
    renderItem={renderComment}
    ItemSeparatorComponent={Line}
  />
);

const chapters = ["第一章 会计概述", "第二章 会计科目与账户", "第三章 复式记账", "第四章 会计凭证"];

/**
 * Twelve sections go three times through the four chapters, with the round in brackets: number 5
 * is the first chapter again, round 2. Lengths vary from 3 to 9 lessons; number 1 has 3 + 5 % 7 =
 * 8, number 7 has 3 + 35 % 7 = 3. With fewer than 100 lessons in each section, `number * 100 +
 * lesson` is unique across the outline.
 */
const outline = numbers(12).map((number) => ({
  title: `${chapters[(number - 1) % 4]}（${Math.ceil(number / 4)}）`,
  data: numbers(3 + ((number * 5) % 7)).map((lesson) => ({
    id: number * 100 + lesson,
    title: `第${lesson}讲 ${["基本概念", "例题精讲", "易错点", "随堂测验"][lesson % 4]}`,
  })),
}));

const Sections = () => (
  <Operated
    actions={(list) => ({
      第20行: () => list._scrollToIndex(19),
      // The handle's `listView` may be missing; the press then does nothing.
      开头: () => list.listView?.scrollToOffset({ offset: 0, animated: true }),
      结尾: () => void list.listView?.scrollToEnd({ animated: true }),
    })}
  >
    {(ref) => (
      <RefreshListView
        ref={ref}
        onFetch={() => after(300, () => outline)}
        stickySectionHeadersEnabled
        renderSectionHeader={({ section }) => <Text style={styles.chapter}>{section.title}</Text>}
        renderItem={({ item }) => <Text style={styles.lesson}>{item.title}</Text>}
        renderSectionFooter={({ section }) => (
          <Text style={styles.count}>共{section.data.length}讲</Text>
        )}
        ItemSeparatorComponent={Line}
      />
    )}
  </Operated>
);

/**
 * `cover` is a file name without its extension, and `ratio` is width divided by height. At a width
 * of 170 a ratio of 0.714 gives a height of about 238 and 1.5 about 113, so neighbouring cards
 * differ in height.
 */
const clips = [
  { cover: "micro-501", ratio: 1.5, title: "VLOOKUP怎么用，三分钟看懂" },
  { cover: "ebook-701", ratio: 0.714, title: "奶茶店里的会计学：每一杯都是一笔账" },
  { cover: "detail-english", ratio: 1.786, title: "四级阅读：先看题还是先看文？" },
  {
    cover: "ebook-703",
    ratio: 0.714,
    title: "申论好句一百条，背下来考场上直接能用，阅卷老师看了也点头",
  },
  { cover: "micro-505", ratio: 1.5, title: "配字幕的省力办法" },
  { cover: "goods-603", ratio: 0.714, title: "一盏台灯，陪你学到考试那天" },
  { cover: "detail-python", ratio: 1.786, title: "不加班的Python：把周报交给脚本" },
];

/**
 * Likes stay between 0 and 899: id 1 has 37, id 25 has 925 % 900 = 25. The clip is spread last, so
 * an `id` or `likes` added to `clips` would replace the computed one.
 */
const clip = (id: number) => ({ id, likes: (id * 37) % 900, ...pick(clips, id) });

/**
 * The 205 records come 20 at a time, which leaves 5 for page 11. Column 0 gets its margin on the
 * right and any other on the left, which leaves a gap of 10 between two columns; a third column
 * would need its own style.
 */
const Waterfall = () => (
  <RefreshListView
    isWaterFlow
    style={styles.waterfall}
    onFetch={(page) => after(600, () => pageOf(page, 205, clip, 20))}
    renderItem={({ item, index, columnIndex }) => (
      <View style={[styles.card, columnIndex === 0 ? styles.left : styles.right]}>
        <Image
          url={`/demo/media/${item.cover}.jpg`}
          style={{ width: "100%", aspectRatio: item.ratio }}
        />
        <Text style={styles.clip}>
          {index + 1}. {item.title}
        </Text>
        <Text style={styles.likes}>{item.likes}人喜欢</Text>
      </View>
    )}
  />
);

/**
 * Starts are counted from the moment of the fetch, in whole seconds and 47 apart: the first lesson
 * begins after 47 seconds, the 500th after 23500, a little over six and a half hours.
 */
const lesson = (id: number) => ({
  id,
  title: `${chapters[id % 4]}：直播课`,
  startsAt: Math.floor(Date.now() / 1000) + id * 47,
});

/** Ticks by itself: the list and its other rows don't notice. */
function LessonRow({ item }: { item: ReturnType<typeof lesson> }) {
  // The function itself is passed, so React calls it once, for the first render.
  const [now, setNow] = useState(Date.now);
  // One timer for each mounted row. Without the cleanup, the timers of rows that have left the
  // list would go on running.
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, []);
  // `now` is in milliseconds and `startsAt` in seconds. A start at 1047 seen at 1000600 ms leaves
  // 1047 - 1000 = 47. Below zero it's held at 0, which switches the text to the live one.
  const left = Math.max(0, item.startsAt - Math.floor(now / 1000));
  return (
    <View style={styles.countdown}>
      <Text style={globalStyles.titleText}>{item.title}</Text>
      <Text style={globalStyles.supportText}>
        {left > 0 ? `距开课 ${secondsToTime(left)}` : "正在直播"}
      </Text>
    </View>
  );
}

const Countdowns = () => (
  <RefreshListView
    onFetch={() => after(300, () => numbers(500).map(lesson))}
    renderItem={({ item }) => <LessonRow item={item} />}
    ItemSeparatorComponent={Line}
  />
);

/**
 * The height of this banner, 180, is repeated as the negative `top` of the `pinned` style; change
 * both together.
 */
const Header = () => <Image url={"/demo/media/banner-2.jpg"} style={styles.banner} />;

/** Of each page in `failing` the first request fails. */
function Failing({ failing, header }: { failing: number[]; header?: ReactElement }) {
  // Kept in a ref so that it outlives renders and changes without causing one. Only the first
  // `failing` counts; mounting the sample again brings the failures back.
  const left = useRef(new Set(failing));
  return (
    <RefreshListView
      ListHeaderComponent={header}
      onFetch={(page) =>
        after(800, () => {
          // `delete` answers true only if the page was still in the set, so one call both checks
          // and crosses it off. With [2], page 1 loads, the first request for page 2 throws and
          // the next one gets ids 11 to 20.
          if (left.current.delete(page)) throw new Error("offline");
          return pageOf(page, 25, comment);
        })
      }
      renderItem={renderComment}
      ItemSeparatorComponent={Line}
    />
  );
}

const Offline = () => <Failing failing={[1]} />;
const OfflineLater = () => <Failing failing={[2]} />;
/**
 * Page 1 fails first, under a header that needs no request; once it has loaded, page 2 fails once
 * as well.
 */
const OfflineBelowHeader = () => <Failing failing={[1, 2]} header={<Header />} />;

/** In a browser a part of the header can stay at the top. */
const PinnedHeader = () => (
  <RefreshListView
    ListHeaderComponent={
      <>
        <Header />
        <Text style={styles.chapter}>全部评价</Text>
      </>
    }
    ListHeaderComponentStyle={styles.pinned}
    onFetch={(page) => after(300, () => pageOf(page, 45, comment))}
    renderItem={renderComment}
    ItemSeparatorComponent={Line}
  />
);

/**
 * The rejection is a plain object with a `code`, not an `Error`, so the list has to tell this case
 * by the code. No record ever arrives, hence the row renderer that returns null.
 */
const SignedOut = () => (
  <RefreshListView
    onFetch={() =>
      after(500, () => Promise.reject({ code: HttpCodeEnum.LOGIN_TIME_OUT, msg: "请先登录" }))
    }
    onRetryCallBack={() => showToast("重新请求，并打开登录页")}
    renderItem={() => null}
  />
);

/**
 * Shared by the two samples below, so that they differ by the header alone. The request succeeds
 * with a total of 0, which is a different case from a failed one.
 */
const empty = {
  onFetch: () => after(500, () => pageOf(1, 0, comment)),
  placeHolderProps: { emptyText: "暂无评价" },
  renderItem: renderComment,
};
const Empty = () => <RefreshListView {...empty} />;
const EmptyBelowHeader = () => <RefreshListView {...empty} ListHeaderComponent={<Header />} />;

/**
 * The list sits inside a page that scrolls by itself, so its own refreshing and loading at the end
 * are turned off and further pages are asked for by hand.
 */
const InPage = () => (
  <ScrollView style={styles.page}>
    <Header />
    <Text style={styles.chapter}>课程评价</Text>
    <RefreshListView
      onFetch={(page) => after(500, () => pageOf(page, 45, comment))}
      enableRefresh={false}
      enableLoadMore={false}
      needManualLoadMore
      renderItem={renderComment}
      ItemSeparatorComponent={Line}
    />
  </ScrollView>
);

/**
 * Goes through the values of `RefreshState` itself, so a state added there turns up here too. Each
 * state is drawn twice, without and with `manualLoadMore`.
 */
const Footers = () => (
  <ScrollView>
    {Object.entries(RefreshState).map(([name, state]) => (
      <Sample key={name} title={name} wide>
        <LoadMoreFooter footRefreshState={state} onRetryLoading={() => showToast("重新加载")} />
        <LoadMoreFooter
          footRefreshState={state}
          manualLoadMore
          onLoadMore={() => showToast("下一页")}
          onRetryLoading={() => showToast("重新加载")}
        />
      </Sample>
    ))}
  </ScrollView>
);

const Placeholders = () => (
  <ScrollView>
    <Sample title="LoadingStateView">
      <LoadingStateView style={styles.state} />
    </Sample>
    <Sample title="EmptyStateView">
      <EmptyStateView emptyText="暂无班级">
        <WayOn onPress={() => showToast("去选班")}>去选班</WayOn>
      </EmptyStateView>
    </Sample>
    <Sample title="ErrorStateView">
      <ErrorStateView onPress={() => showToast("重试")} />
    </Sample>
    <Sample title="ErrorStateView, errorText">
      <ErrorStateView isNetError={false} errorText="课程已下架" />
    </Sample>
    <Sample title="LoginStateView">
      <LoginStateView loginText="登录后查看学习记录" onPress={() => showToast("登录")} />
    </Sample>
  </ScrollView>
);

function OneShot() {
  // A ref, so that counting a load doesn't cause a render.
  const loads = useRef(0);
  const load = () =>
    after(800, () => {
      // Counted before the check, so load 1 already fails, then 4, 7 and so on. The contents
      // therefore show 2, 3, 5, 6, never 1.
      loads.current += 1;
      if (loads.current % 3 === 1) throw new Error("offline");
      return loads.current;
    });
  return (
    <LoadedView canPull renewOn={[REFRESH]} load={load}>
      {(count) => (
        <>
          <Header />
          <Text style={styles.lesson}>第{count}次加载的内容。每三次加载有一次失败。</Text>
          <Actions actions={{ 事件: () => sendEvent(REFRESH) }} />
        </>
      )}
    </LoadedView>
  );
}

/**
 * The keys are the names of the entries, in this order. `main.tsx` reads this default export from
 * every file beside it, so a sample left out here isn't shown.
 */
export default {
  TwoThousandRows,
  Pages,
  PagesByHand,
  Sections,
  Waterfall,
  Countdowns,
  PinnedHeader,
  InPage,
  Offline,
  OfflineLater,
  OfflineBelowHeader,
  SignedOut,
  Empty,
  EmptyBelowHeader,
  Footers,
  Placeholders,
  OneShot,
} satisfies Family;

/**
 * Defined last, yet used above: the components read it only when they render, after the module has
 * run. An element built at the top level with one of these styles would fail. In `pinned`, `top:
 * -180` lets the banner scroll away before the title under it sticks, and the cast is there
 * because React Native's types don't know "sticky".
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  actions: { flexDirection: "row", flexWrap: "wrap", gap: 8, padding: 10 },
  row: { flexDirection: "row", padding: 15, backgroundColor: "#fff" },
  avatar: { width: 40, height: 40, marginRight: 10, borderRadius: 20 },
  text: { marginVertical: 6, fontSize: 14, lineHeight: 21, color: globalColors.contentColor },
  chosen: { fontSize: 12, color: globalColors.mainColor },
  line: { height: 1, marginLeft: 65, backgroundColor: globalColors.splitLine },
  chapter: { padding: 12, fontSize: 15, backgroundColor: globalColors.backgroundColor },
  lesson: { padding: 15, fontSize: 14, backgroundColor: "#fff" },
  count: { padding: 10, fontSize: 12, textAlign: "center", color: globalColors.supportColor },
  waterfall: { flex: 1, paddingHorizontal: 10, paddingTop: 10 },
  card: { marginBottom: 10, borderRadius: 6, overflow: "hidden", backgroundColor: "#fff" },
  left: { marginRight: 5 },
  right: { marginLeft: 5 },
  clip: { marginTop: 8, marginHorizontal: 10, fontSize: 14, lineHeight: 20 },
  likes: { margin: 10, fontSize: 12, color: globalColors.supportColor },
  countdown: { padding: 15, gap: 6, backgroundColor: "#fff" },
  banner: { width: "100%", height: 180 },
  pinned: { position: "sticky" as "relative", top: -180, zIndex: 1 },
  state: { height: 140 },
});
