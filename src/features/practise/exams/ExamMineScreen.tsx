/*
 * Lists the learner's exams in two collections, public and not public, each narrowed by state. The
 * collection, the state and the checkbox live together in one choice held by `useListChoice`; the
 * bar, the tabs and the checkbox each hand `choose` a complete new choice, and the list's fetch
 * reads the current one to pick the request. The list also reloads after a sign-up, a new attempt
 * or a payment, through the same events as the exam page.
 */
import { StyleSheet, View } from "react-native";
import { isWeb } from "../../../core/platform/platform";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { ExamApi } from "../../../school/exam/ExamApi";
import { ExamDetailRefreshKey } from "../../../school/exam/examVocabulary";
import { PAY_END_EVENT } from "../../../school/pay/payEvents";
import { MineExamItem } from "../../../ui/exam/MineExamItem";
import { CheckboxItem } from "../../../ui/form/CheckboxItem";
import { Image } from "../../../ui/kit/Image";
import { Tabs } from "../../../ui/kit/Tabs";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { useListChoice } from "../../../ui/list/useListChoice";
import { HEAD_VIEW_HEIGHT } from "../../../ui/page/HeaderView";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";

/**
 * The position of a title is the status that the requests send, from 0 for 全部 to 4 for 已过期, so the
 * order must not change.
 */
const STATES = ["全部", "待考试", "待批阅", "已完成", "已过期"].map((title, index) => ({
  key: String(index),
  title,
}));

/** The exams that the learner may sit: public ones that they signed up for, and those that came with courses. */
export default function ExamMineScreen(props: ScreenProps<"practiseExamMine">) {
  // The parameter may be the number 1 or the text "1"; anything else, or none, opens the exams
  // that aren't public.
  const { list, choice, choose } = useListChoice({
    isPublic: Number(globalRouter.getParams(props).isPublic) === 1,
    status: 0,
    isHidden: true,
  });
  const { isPublic, status, isHidden } = choice.current;

  // A change of collection goes back to the state 全部 but keeps the checkbox, which is out of sight
  // among public exams and counts again on return. On the web the page's title has to follow by
  // hand, as the route stays the same.
  const chooseCollection = (wantsPublic: boolean) => {
    if (isWeb()) globalRouter.setTitle(props, titleOf(wantsPublic));
    choose({ isPublic: wantsPublic, status: 0, isHidden });
  };
  return wrapWithSafe(
    <View style={styles.page}>
      <Bar isPublic={isPublic} onChoose={chooseCollection} />
      {isPublic ? null : (
        <CheckboxItem
          checked={isHidden}
          onChange={(next) => choose({ ...choice.current, isHidden: next })}
          style={styles.hide}
        >
          <Text style={styles.hideText}>隐藏尚未达成考试条件的考试</Text>
        </CheckboxItem>
      )}
      <Tabs
        tabs={STATES}
        page={status}
        maxPages={5}
        onChange={(_, index) => choose({ ...choice.current, status: index })}
      />
      <RefreshListView
        ref={list}
        onFetch={(page) => {
          // Read from `choice.current` at the time of the fetch, not from the values of the
          // render, so that a fetch right after a choice can't ask for the former one.
          const { isPublic, status, isHidden } = choice.current;
          // The checkbox matters only here, as 1 or 0; the request for public exams doesn't take
          // it.
          return isPublic
            ? ExamApi.getMinePublicExam(status, page)
            : ExamApi.getMineExam(status, isHidden ? 1 : 0, page);
        }}
        refreshKeys={[ExamDetailRefreshKey, PAY_END_EVENT]}
        renderItem={({ item }) => <MineExamItem data={item} isPublic={isPublic} />}
      />
    </View>,
  );
}

/**
 * Used for the tabs, their keys and the web title, which therefore agree.
 */
const titleOf = (isPublic: boolean) => (isPublic ? "公开考试" : "非公开考试");

interface BarProps {
  isPublic: boolean;
  onChoose: (isPublic: boolean) => void;
}

/**
 * On the web there is no back button here. The tabs come from `true` and `false`, so public exams
 * stand first, and the selected one is marked both for the eye and for screen readers.
 */
const Bar = ({ isPublic, onChoose }: BarProps) => (
  <View style={styles.bar}>
    {isWeb() ? null : (
      <Touchable style={styles.back} onPress={() => globalRouter.goBack()} label="返回">
        <Image picture="module_common_back" style={styles.arrow} />
      </Touchable>
    )}
    <View style={styles.collections} role="tablist">
      {[true, false].map((own) => (
        <Touchable
          key={titleOf(own)}
          role="tab"
          aria-selected={own === isPublic}
          style={styles.collection}
          onPress={() => onChoose(own)}
        >
          <Text style={[styles.title, own === isPublic && styles.selected]}>{titleOf(own)}</Text>
        </Touchable>
      ))}
    </View>
  </View>
);

/**
 * The back button is positioned absolutely, so it takes no room and the tabs stay centred in the
 * whole bar.
 */
const styles = {
  ...StyleSheet.create({
    page: { flex: 1, backgroundColor: globalColors.backgroundColor },
    bar: { ...globalStyles.center, height: HEAD_VIEW_HEIGHT, backgroundColor: "#fff" },
  }),
  ...ScaledStyleSheet.create({
    back: { ...globalStyles.center, position: "absolute", left: 0, width: 44, height: 44 },
    arrow: { width: 9.5, height: 17 },
    collections: { flexDirection: "row", gap: 12 },
    collection: { paddingVertical: 10, paddingHorizontal: 6 },
    title: { fontSize: 15, lineHeight: 23, color: globalColors.contentColor },
    selected: { fontSize: 16.5, fontWeight: "bold", color: globalColors.titleColor },
    hide: { paddingHorizontal: 15, paddingVertical: 8, backgroundColor: "#fff" },
    hideText: { fontSize: 13, color: globalColors.contentColor },
  }),
};
