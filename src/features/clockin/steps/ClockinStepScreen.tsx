/*
 * Shows one challenge with its facts, the tabs of its steps, the current step and the button that
 * punches. The store holds the state: `LoadedView` gets its `load` and `take`, the tabs and the
 * step get the store itself, and the button gets its title and action from it. The components are
 * observers, so a change in the store draws them again without any state passed between them.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { View } from "react-native";
import { showModal } from "../../../core/dialogs/dialogs";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { useErrand } from "../../../ui/kit/useErrand";
import { DetailOutline } from "../../../ui/offers/DetailOutline";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { TitledPage } from "../../../ui/page/TitledPage";
import { LoadedView } from "../../../ui/states/LoadedView";
import { ClockinApi } from "../ClockinApi";
import { ClockinButton } from "../ClockinButton";
import { ClockinStatusEnum, ClockinTypeEnum } from "../clockinBeans";
import { BonusCell, ClockinHead } from "../detail/ClockinHead";
import { ClockinRecords } from "./ClockinRecords";
import { ClockinStepItem } from "./ClockinStepItem";
import { ClockinStepStore } from "./ClockinStepStore";
import { ClockinStepTabs } from "./ClockinStepTabs";

/** The steps of a challenge, for a learner who takes part in it. */
export default observer(function ClockinStepScreen(props: ScreenProps<"clockinStep">) {
  // Without an `id` in the parameters the store is made for 0.
  const { id = 0 } = globalRouter.getParams(props);
  // Made once for each mounted screen, as answers and playing time would be lost with a new store
  // on every render.
  const [store] = useState(() => new ClockinStepStore(id));
  // `keep` returns the function that stops the saving, and the effect passes it on as its cleanup,
  // so nothing more is written by it after the screen has gone.
  useEffect(() => store.keep(), [store]);
  // `buttonTitle` and `canPunch` are separate on purpose: a step that can't be punched still has a
  // title, such as 未打卡, but no action. Only an undefined title removes the button.
  const { step, buttonTitle, canPunch, punch } = store;
  // The key of the step's view joins the store's key and the step's id. Another step or another
  // learner therefore mounts it afresh, and no state of the former one is carried over.
  return (
    <TitledPage title={store.clockin.title || itn("clockin")} isBottomSafe>
      <LoadedView load={store.load} take={store.take} outline={DetailOutline}>
        {() => (
          <>
            <SloganWrapper isNeedSlogan style={styles.page}>
              <View style={column}>
                <Facts store={store} />
                <ClockinStepTabs store={store} />
                <ClockinStepItem key={`${store.key}-${step.id}`} store={store} />
              </View>
            </SloganWrapper>
            {buttonTitle ? (
              <ClockinButton title={buttonTitle} onPress={canPunch ? punch : undefined} />
            ) : null}
          </>
        )}
      </LoadedView>
    </TitledPage>
  );
});

/**
 * `doneCount` includes a step that the school has just taken, so the number rises before the
 * challenge has loaded again. With five steps and one done it reads 需打卡5次，已完成1次.
 */
const Facts = observer(function Facts({ store }: { store: ClockinStepStore }) {
  const { clockin, doneCount } = store;
  const { id, status, type, per_bonus, reward, rabbit_activity } = clockin;
  // Bonuses are shown for a paid challenge that has ended. In any other case both cells get
  // undefined, even if the bean already holds numbers.
  const isShared = status === ClockinStatusEnum.End && type === ClockinTypeEnum.Fee;
  // The records are requested on each press, so a punch made a moment ago isn't missed. The dialog
  // opens after the answer; if the request fails, that line isn't reached.
  const showRecords = useErrand(async (here) => {
    const records = await ClockinApi.getRecords(id);
    here(() => showModal(<ClockinRecords records={records} />));
  });
  return (
    <>
      <ClockinHead clockin={clockin} />
      <View style={styles.facts}>
        <BonusCell label="人均奖金" amount={isShared ? per_bonus : undefined} />
        <BonusCell label="我的奖金" amount={isShared ? reward : undefined} />
        <View style={styles.progress}>
          <Text style={styles.text}>
            {`打卡任务（需打卡${rabbit_activity.length}次，已完成${doneCount}次）`}
          </Text>
          <Touchable style={styles.records} onPress={showRecords}>
            <Text style={styles.link}>{itn("clockinRecords")}</Text>
            <Image picture="module_common_ic_arrow_right" style={styles.arrow} />
          </Touchable>
        </View>
      </View>
    </>
  );
});

/**
 * `flexShrink` lets the long text about the task wrap instead of pushing the link out of the row.
 */
const styles = ScaledStyleSheet.create({
  page: { backgroundColor: globalColors.backgroundColor },
  facts: { paddingHorizontal: 15, backgroundColor: "#fff" },
  progress: { ...globalStyles.rowItemBetweenCenter, minHeight: 48 },
  text: { flexShrink: 1, fontSize: 14, color: globalColors.titleColor },
  records: { ...globalStyles.rowItemCenter, gap: 4 },
  link: { fontSize: 14, color: globalColors.contentColor },
  arrow: { width: 6, height: 11 },
});
