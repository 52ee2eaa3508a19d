/*
 * Shows the number of mistakes, the groups they fall into, and the controls for grouping and
 * automatic removal. The screen owns one store; `OverviewPage` runs its `load`, and the components
 * below read the results from the store rather than from the loaded content. The two choosers open
 * a modal, close it on a choice and pass the choice to the store, whose changes redraw the
 * observers.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View } from "react-native";
import { closeModal, showBottomModal, showModal, showToast } from "../../../core/dialogs/dialogs";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { MISTAKESDATATYPE } from "../../../school/practise/practiseVocabulary";
import { ActionSheet } from "../../../ui/kit/ActionSheet";
import { Button } from "../../../ui/kit/Button";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { CircleNumber } from "./CircleNumber";
import { OverviewPage } from "./OverviewPage";
import { GROUPINGS, PractiseMistakeStore, REMOVALS } from "./PractiseMistakeStore";
import { QuestionGroups } from "./QuestionGroups";

/** The learner's mistakes: how many, where they were made, and the way to practise them again. */
export default function PractiseMistakeScreen() {
  // The initialiser runs once per mounted screen, so re-rendering keeps the store and with it the
  // chosen grouping.
  const [store] = useState(() => new PractiseMistakeStore());
  // `load` resolves without content, hence the child function that takes no argument. It is handed
  // over without its object and uses `this`, so it relies on being bound to the store.
  return <OverviewPage load={store.load}>{() => <Mistakes store={store} />}</OverviewPage>;
}

interface Props {
  store: PractiseMistakeStore;
}

/**
 * Has to be an observer: a new grouping changes `store.data` without a reload by the page, and
 * only the observer redraws the list then.
 */
const Mistakes = observer(function Mistakes({ store }: Props) {
  const { question_num, question_list } = store.data;
  // The button covers all mistakes whatever the grouping, so it sends an empty `id` and the type
  // `ALL` instead of the type on display.
  const openAll = () => {
    if (question_num === 0) showToast(itn("noError"));
    else routeTo("practiseMistakeQuestion", { id: "", is_all: 1, data_type: MISTAKESDATATYPE.ALL });
  };
  return (
    <>
      <View style={styles.head}>
        <CircleNumber
          circleImg="module_practise_circle_wrong"
          number={question_num}
          label="错题数"
        />
        <Button type="primary" style={styles.button} onPress={openAll}>
          巩固错题
        </Button>
      </View>
      <Bar store={store} />
      <QuestionGroups
        groups={question_list}
        onEnter={({ id }) => {
          // The ids belong to the groups on display, so they go with `shownType`. If the learner
          // picks type 2 while groups of type 1 are still listed, pressing one of these must send
          // 1, and `curType` would already say 2.
          if (question_num > 0)
            routeTo("practiseMistakeQuestion", { id, data_type: store.shownType });
        }}
        emptyImage="module_practise_empty_wrong"
        emptyText={itn("noError")}
      />
    </>
  );
});

/** How the mistakes are grouped, and whether those answered right are removed. */
const Bar = observer(function Bar({ store }: Props) {
  // The label follows `curType`, so it names the new grouping at once, while the list below still
  // shows the former one until the answer arrives.
  return (
    <View style={globalStyles.rowItemBetweenCenter}>
      <Touchable style={styles.type} onPress={() => chooseType(store)}>
        <Text style={styles.label}>{store.typeLabel}</Text>
        <Image picture="module_practise_ic_arrow_down" style={styles.arrow} resizeMode="contain" />
      </Touchable>
      <Touchable style={styles.option} label="移除设置" onPress={() => chooseRemoval(store)}>
        <Image picture="module_practise_ic_option" style={styles.icon} />
      </Touchable>
    </View>
  );
});

/**
 * Opens the menu of groupings with the present one highlighted. The elements are built at this
 * moment, which is enough because each choice closes the menu.
 */
function chooseType(store: PractiseMistakeStore): void {
  const choose = (type: number) => {
    // Closes first, so the menu doesn't stay open while the groups load. Picking the present
    // grouping does no more than this, as the store returns early.
    closeModal();
    return store.setCurType(type);
  };
  showModal(
    <View style={styles.menu}>
      {GROUPINGS.map(({ id, label }) => (
        <Touchable key={id} style={styles.line} onPress={() => choose(id)}>
          <Text style={[styles.choice, id === store.curType && styles.chosen]}>{itn(label)}</Text>
        </Touchable>
      ))}
    </View>,
  );
}

/**
 * Opens a sheet that reports the position of the pressed option, not its id, so the options must
 * keep the order of `REMOVALS`.
 */
function chooseRemoval(store: PractiseMistakeStore): void {
  const choose = (index: number) => {
    closeModal();
    // "Cancel" comes after the entries of `REMOVALS`. With two entries it has index 2, finds
    // nothing here, and so just closes the sheet.
    const removal = REMOVALS[index];
    return removal && store.setCurRemoveConfig(removal.id);
  };
  // `chosen` is a position too: 0 while mistakes stay, 1 while they are removed automatically.
  showBottomModal(
    <ActionSheet
      options={[...REMOVALS.map(({ label }) => itn(label)), itn("cancel")]}
      chosen={REMOVALS.findIndex(({ id }) => id === store.curRemoveConfig)}
      onPress={(_, index) => choose(index)}
    />,
    { label: "移除设置" },
  );
}

const styles = ScaledStyleSheet.create({
  head: { padding: 20, borderRadius: 10, backgroundColor: "#fff" },
  button: { width: 200, height: 44, alignSelf: "center", marginTop: 16, borderRadius: 22 },
  type: { ...globalStyles.rowItemCenter, gap: 6, minHeight: 44, paddingHorizontal: 4 },
  label: { fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  arrow: { width: 10, height: 6 },
  option: { ...globalStyles.center, width: 44, height: 44 },
  icon: { width: 20, height: 20 },
  menu: {
    width: 280,
    alignSelf: "center",
    borderRadius: 12,
    overflow: "hidden",
    backgroundColor: "#fff",
  },
  line: { ...globalStyles.center, minHeight: 52 },
  choice: { fontSize: 16, color: globalColors.titleColor },
  chosen: { fontWeight: "bold", color: globalColors.mainColor },
});
