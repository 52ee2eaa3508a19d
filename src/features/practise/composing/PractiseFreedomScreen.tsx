/*
 * Collects the name, source, time and kind of a paper, then starts it or asks for question
 * numbers. One store lives as long as the screen; LoadedView runs its init before Form appears, so
 * the fields can start from the last paper's rule. Form writes each change back through the
 * store's setters. Its button calls onNextStep, which submits a random paper directly and
 * otherwise opens FreeModal on the same store.
 */
import { observer } from "mobx-react-lite";
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { showBottomModal } from "../../../core/dialogs/dialogs";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { CheckboxItem } from "../../../ui/form/CheckboxItem";
import { FieldScroll } from "../../../ui/kit/FieldScroll";
import { Text, TextInput } from "../../../ui/kit/Text";
import { FooterButton } from "../../../ui/page/FooterButton";
import { TitledPage } from "../../../ui/page/TitledPage";
import { LoadedView } from "../../../ui/states/LoadedView";
import { FreeModal } from "./FreeModal";
import { FreeDomFormTypeEnum, PractiseFreedomStore, SourceList } from "./PractiseFreedomStore";
import { RadioBox } from "./RadioBox";

/** The learner composes a paper. */
export default function PractiseFreedomScreen(props: ScreenProps<"practiseFreedom">) {
  // The initialiser runs once, so typed values outlast later renders, and route parameters that
  // change afterwards aren't picked up.
  const [store] = useState(() => {
    // useRule is compared as a number: both 1 and the text "1" ask for the last paper's rule,
    // while a missing parameter becomes NaN and counts as no.
    const { attr_val_id = "", useRule } = globalRouter.getParams(props);
    return new PractiseFreedomStore(attr_val_id, Number(useRule) === 1);
  });
  return (
    <TitledPage isBottomSafe>
      <LoadedView load={store.init} isForm>
        {() => <Form store={store} />}
      </LoadedView>
    </TitledPage>
  );
}

/**
 * Reads the store inside its own observer, since the screen around it isn't one and wouldn't
 * redraw when a field changes.
 */
const Form = observer(function Form({ store }: { store: PractiseFreedomStore }) {
  const { Random, DefinedQuesCount, DefinedQuesTypeCount } = FreeDomFormTypeEnum;
  // Built on each render because the first remark quotes quesInfo.count, which init fills and a
  // later count request replaces. The keys are the values that setType stores and the rule sends.
  const types = [
    { key: Random, title: "随机不限", remark: `从整个题库中选择${store.quesInfo.count}道题` },
    { key: DefinedQuesCount, title: "自定义题量", remark: "只规定题量，题型随机" },
    { key: DefinedQuesTypeCount, title: "自定义题量与题型", remark: "自行设置题型与题量" },
  ];
  // The callback is run only for a complete form with numbers to set, after the rows are ready. An
  // incomplete form gets a toast, and a random paper goes straight to onSubmit.
  const next = () =>
    store.onNextStep(() => showBottomModal(<FreeModal store={store} />, { label: "考试条件" }));
  // Fields show what the setters keep, not what was typed: for the time, "9o" becomes "9" and
  // "200" becomes "180". The button's title follows the same type that onNextStep branches on.
  return (
    <>
      <FieldScroll style={globalStyles.flex} contentContainerStyle={styles.content}>
        <SectionItem title="试卷名称">
          <TextInput
            style={styles.input}
            placeholder="请填写试卷名称，不超过20个字"
            aria-label="试卷名称"
            value={store.title}
            onChangeText={store.setTitle}
          />
        </SectionItem>
        <SectionItem title="请选择题目优先来源">
          <RadioBox
            label="题目优先来源"
            radioList={SourceList}
            checked={store.source}
            onChange={store.setSource}
          />
        </SectionItem>
        <SectionItem title="规定试卷答题时间（分钟）">
          <TextInput
            style={styles.input}
            placeholder="只能填写整数，不能超过180分钟"
            aria-label="答题时间（分钟）"
            keyboardType="number-pad"
            value={store.time}
            onChangeText={store.setTime}
          />
        </SectionItem>
        <SectionItem title="请选择需要的题型和数量">
          <RadioBox
            label="题型和数量"
            radioList={types}
            checked={store.type}
            onChange={store.setType}
          />
        </SectionItem>
        <CheckboxItem
          style={styles.remember}
          checked={store.is_remember}
          onChange={store.setRemember}
        >
          <Text style={globalStyles.normalText}>记住我的选择，下次考试时不用选择</Text>
        </CheckboxItem>
      </FieldScroll>
      <FooterButton title={store.type === Random ? "开始考试" : "下一步"} onSubmit={next} />
    </>
  );
});

const SectionItem = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

/**
 * Both sheets are merged into one object, so their keys must differ: a name used twice would keep
 * only the later style.
 */
const styles = {
  ...StyleSheet.create({
    content: { ...formColumn, padding: 12, gap: 12 },
  }),
  ...ScaledStyleSheet.create({
    section: { padding: 16, paddingBottom: 8, borderRadius: 10, backgroundColor: "#fff" },
    title: { fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
    input: { height: 44, fontSize: 15, color: globalColors.titleColor },
    remember: { minHeight: 44, paddingHorizontal: 16 },
  }),
};
