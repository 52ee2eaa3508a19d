/*
 * Mounts the filter menus with fixed demo data, and in most entries prints what they report as
 * text. Tab definitions come from factory functions: Screen runs its factory on mount, gives the
 * result to the wrapper and writes both callback arguments as JSON above the list. The paged
 * strip, the practice filter and the bare menu bypass Screen, since they pass other children,
 * other data or a ref of their own. The default export ties entry names to these components.
 */
import { useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { globalStyles } from "../src/core/style/colors";
import { CheckedInfo } from "../src/ui/filter/CheckedInfo";
import { DropdownMenu, type DropdownMenuHandle } from "../src/ui/filter/DropdownMenu";
import { DropdownMenuWrapper } from "../src/ui/filter/DropdownMenuWrapper";
import type { PanelPosition } from "../src/ui/filter/FilterPanel";
import type { FilterTab } from "../src/ui/filter/filterTabs";
import { MenuTabView } from "../src/ui/filter/MenuTabView";
import { PractiseFilterButton } from "../src/ui/filter/PractiseFilterButton";
import { Tabs } from "../src/ui/kit/Tabs";
import { Text } from "../src/ui/kit/Text";
import type { Family } from "./frame/shelves";

/**
 * Ids are positions, so options("全部", "一对一") yields ids 0 and 1. Reordering the titles therefore
 * changes the ids that a selection reports.
 */
const options = (...titles: string[]) => titles.map((title, id) => ({ id, title }));

const courses = [
  "初级会计职称全程班",
  "一级建造师：建设工程经济",
  "大学英语六级冲刺",
  "教师资格证：教育知识与能力",
  "Python 数据分析入门",
  "注册会计师：审计精讲",
  "二级建造师：施工管理",
  "公务员行测技巧",
  "心理咨询师基础",
  "商务英语口语",
];

/**
 * The course title doubles as the React key, so the titles in courses must stay distinct.
 */
const List = ({ name = "" }: { name?: string }) => (
  <ScrollView style={globalStyles.flex}>
    {courses.map((course) => (
      <Text key={course} style={styles.course}>
        {name} {course}
      </Text>
    ))}
  </ScrollView>
);

/** Shows what the filter reports. */
function Screen({ tabs, tabLimit }: { tabs: () => FilterTab[]; tabLimit?: number }) {
  // The factory itself is passed, not its result, so React runs it on mount and keeps that array.
  // Every report re-renders Screen; calling tabs() in the body would hand the wrapper new tab
  // objects and a new CheckedInfo each time. A later change of the tabs prop has no effect.
  const [data] = useState(tabs);
  const [report, setReport] = useState("");
  return (
    <View style={globalStyles.flex}>
      <Text style={styles.report} testID="report">
        {report || "还没有选择"}
      </Text>
      <DropdownMenuWrapper
        data={data}
        tabLimit={tabLimit}
        onSelectCallBack={(selections, params) =>
          setReport(`${JSON.stringify(selections)} ${JSON.stringify(params)}`)
        }
      >
        <List />
      </DropdownMenuWrapper>
    </View>
  );
}

/**
 * A function rather than a constant, so that each mounted screen gets its own CheckedInfo and no
 * selection object is shared between two mounts.
 */
const goodsTabs = (): FilterTab[] => [
  {
    tabType: "single",
    title: "排序",
    queryKey: "order",
    data: [
      { id: "id", title: "综合排序" },
      { id: "hot", title: "销量优先" },
      { id: "asc", title: "价格从低到高" },
      { id: "desc", title: "价格从高到低" },
    ],
  },
  {
    tabType: "double",
    title: "分类",
    queryKey: "id",
    selectIndex: new CheckedInfo(),
    data: [
      { id: 1, text: "全部" },
      {
        id: 2,
        text: "教材",
        children: [
          { id: 0, text: "全部教材" },
          { id: 21, text: "会计职称" },
          { id: 22, text: "建筑工程" },
        ],
      },
      {
        id: 3,
        text: "文具与学习用品",
        children: [
          { id: 31, text: "笔记本" },
          { id: 32, text: "计算器" },
        ],
      },
      { id: 4, text: "礼品卡" },
    ],
  },
  { tabType: "sort", title: "价格", queryKey: "price", selectIndex: -1 },
  { tabType: "normal", title: "热度", queryKey: "hot" },
];

const packTabs = (): FilterTab[] => [
  { tabType: "single", title: "授课类型", queryKey: "sign_type", data: options("全部", "一对一") },
  {
    tabType: "single",
    title: "上课方式",
    queryKey: "teaching_type",
    data: options("全部", "线上直播", "线下面授"),
  },
  {
    tabType: "single",
    title: "课程分类",
    queryKey: "course_classify_id",
    data: options("全部", "会计职称", "建筑工程师执业资格", "教师资格"),
  },
  {
    tabType: "single",
    title: "年级",
    queryKey: "grade_id",
    data: options("全部", "小学", "初中", "高一", "高二", "高三"),
  },
  {
    tabType: "single",
    title: "科目",
    queryKey: "subject_id",
    data: options("全部", "语文", "数学", "英语", "物理"),
  },
];

const GoodsList = () => <Screen tabs={goodsTabs} />;
/**
 * packTabs returns five tabs, so with a limit of 3 two of them are over it.
 */
const Folded = () => <Screen tabs={packTabs} tabLimit={3} />;

const many = Array.from({ length: 30 }, (_, index) => `第${index + 1}校区`);
/**
 * The inline factory is a new function on each render, which is harmless because Screen keeps the
 * result from its mount. The second tab has 30 parents with 30 children each, 900 in total. Parent
 * ids run from 0 to 29 but child ids from 1 to 30, so CheckedInfo(2, 1) must be read with that
 * shift in mind.
 */
const LongLists = () => (
  <Screen
    tabs={() => [
      { tabType: "single", title: "校区", queryKey: "school", data: options(...many) },
      {
        tabType: "double",
        title: "地区",
        queryKey: "area",
        selectIndex: new CheckedInfo(2, 1),
        data: many.map((text, id) => ({
          id,
          text,
          children: many.map((child, childId) => ({ id: childId + 1, text: `${child}教室` })),
        })),
      },
    ]}
  />
);

/**
 * Shared by the strip's options and by the children of Pages, which keeps the seven pages in the
 * same order as the seven options. A title added here appears in both.
 */
const news = options("全部", "考试动态", "备考经验", "学堂公告", "政策解读", "名师专栏", "活动");
const strip = (): FilterTab[] => [
  { tabType: "single", title: "选择资讯分类", queryKey: "classify_id", data: news, selectIndex: 0 },
];

function Pages() {
  const [data] = useState(strip);
  return (
    <DropdownMenuWrapper data={data} onSelectCallBack={() => {}} showLineIcon>
      {news.map(({ id, title }) => (
        <List key={id} name={`【${title}】`} />
      ))}
    </DropdownMenuWrapper>
  );
}
const OneList = () => <Screen tabs={strip} />;

const attributes = [
  { title: "科目", children: options("会计", "建筑", "英语", "计算机应用基础") },
  { title: "难度", children: options("入门", "进阶", "冲刺") },
  { title: "年份", children: options("2021", "2022", "2023", "2024", "2025") },
];

function Practice() {
  // selectIndex has one entry for each group in attributes, in the same order, so a new group
  // needs a new entry. The 0 picks "会计" in the first group, whose id and position are both 0; -1
  // matches no option in the other two.
  const [filterData] = useState(() => ({
    data: attributes,
    selectIndex: [0, -1, -1],
    queryKey: "attr_val_id",
  }));
  const [report, setReport] = useState("还没有选择");
  return (
    <View>
      <View>
        <Tabs tabs={options("会计", "建筑", "英语", "计算机应用基础")} tabWrapMarginRight={65} />
        <PractiseFilterButton
          filterData={filterData}
          onSelect={(selection, params) =>
            setReport(`${JSON.stringify(selection)} ${JSON.stringify(params)}`)
          }
        />
      </View>
      <Text style={styles.report} testID="report">
        {report}
      </Text>
    </View>
  );
}

/**
 * Supplies both the tab titles and contentPositions, so the tab called "left" is the one whose
 * panel is given the position "left". The order may change, but the two uses must keep sharing one
 * array.
 */
const positions: PanelPosition[] = ["top", "bottom", "left", "right", "center"];

function Positions() {
  // Lets the panel content reach the menu that renders it: pressing the text passes that panel's
  // own index to openOrClosePanel. The optional call does nothing while the ref is still null.
  const menu = useRef<DropdownMenuHandle>(null);
  return (
    <DropdownMenu
      ref={menu}
      tabs={positions.map((title) => ({ title }))}
      contentPositions={positions}
      renderTab={(_, isOpen, title) => (
        <MenuTabView title={title} isChecked={isOpen} selectedValue="" />
      )}
      renderContent={(index, title) => (
        <Text style={styles.panel} onPress={() => menu.current?.openOrClosePanel(index)}>
          {title}
        </Text>
      )}
    >
      <List />
    </DropdownMenu>
  );
}

/**
 * The keys become entry names in the gallery's address, which is split at "/", so a key must not
 * contain a slash. Spaces are fine, because the address is decoded before the lookup.
 */
export default {
  "All kinds": GoodsList,
  Folded,
  "Long lists": LongLists,
  "Strip with pages": Pages,
  "Strip over a list": OneList,
  PractiseFilterButton: Practice,
  DropdownMenu: Positions,
} satisfies Family;

const styles = StyleSheet.create({
  course: { padding: 15, marginTop: 1, fontSize: 15, color: "#333", backgroundColor: "#fff" },
  report: { padding: 10, fontSize: 11, color: "#999" },
  panel: { flexGrow: 1, padding: 40, backgroundColor: "#fff" },
});
