/*
 * Draws the form that books one period: the choices, the facts of the period, a refusal if there
 * was one, and the button that submits. One PeriodClassActionStore holds the state; its load has
 * to finish before the form is drawn. A Choice reads its text and options from the store and
 * writes back through `choose`, which can clear or reveal other rows. The parts that show changing
 * state are observers and redraw by themselves.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View } from "react-native";
import { showToast } from "../../../core/dialogs/dialogs";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles, readable } from "../../../core/style/colors";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { SettingItem } from "../../../ui/form/SettingItem";
import { Image } from "../../../ui/kit/Image";
import { Picker } from "../../../ui/kit/Picker";
import { Text } from "../../../ui/kit/Text";
import { useStateFrom } from "../../../ui/kit/useStateFrom";
import { FooterButton } from "../../../ui/page/FooterButton";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { TitledPage } from "../../../ui/page/TitledPage";
import { LoadedView } from "../../../ui/states/LoadedView";
import { type Field, PeriodClassActionStore } from "./PeriodClassActionStore";

interface Props {
  store: PeriodClassActionStore;
}

/** Books a free period of a teacher with lesson hours. */
export default function PeriodClassActionScreen(props: ScreenProps<"periodsClassAction">) {
  // The initializer runs for the first render only, so the choices outlast later renders.
  // Parameters that change while the screen stays mounted don't reach this store.
  const [store] = useState(() => new PeriodClassActionStore(globalRouter.getParams(props)));
  // The price, mode and time are read inside the child function, since the store holds zeros for
  // them until the load is done. This component is no observer: it relies on the period staying
  // the same afterwards.
  return (
    <TitledPage isBottomSafe>
      <LoadedView isForm load={store.load}>
        {() => (
          <>
            <SloganWrapper style={styles.page}>
              <Choices store={store} />
              <View style={styles.block}>
                <Fact title="消耗方式" text={store.price} />
                <Fact title="授课方式" text={store.mode} />
                <Fact title="课次时间" text={store.time} />
              </View>
            </SloganWrapper>
            <Warning store={store} />
            <FooterButton title="确定" onSubmit={store.submit} />
          </>
        )}
      </LoadedView>
    </TitledPage>
  );
}

const Fact = ({ title, text }: { title: string; text: string }) => (
  <SettingItem
    title={title}
    rightText={text}
    rightTextStyle={styles.fact}
    isShowRightArrow={false}
    isShowSplitLine
  />
);

/**
 * Package and subject are shown in any case. Grade and category need the school's switch and a
 * named option, but the category also shows while no package is chosen, as only the package tells
 * whether it has one. The lesson row appears once an outline with lessons has been loaded.
 */
const Choices = observer(function Choices({ store }: Props) {
  return (
    <View style={styles.block}>
      <Choice store={store} field="contract" title="课时包" />
      {store.isWanted("grade") ? <Choice store={store} field="grade" title="年级" /> : null}
      {store.isWanted("classify") ? (
        <Choice store={store} field="classify" title="教学分类" />
      ) : null}
      <Choice store={store} field="subject" title="科目" />
      {store.lessons.length > 0 ? <Choice store={store} field="lesson" title="预约课时" /> : null}
    </View>
  );
});

const Choice = observer(function Choice({
  store,
  field,
  title,
}: Props & { field: Field; title: string }) {
  const text = store.textOf(field);
  const missing = store.missingFor(field);
  // Undefined until a choice is confirmed. It becomes undefined again for category and subject
  // when a package is confirmed, and for the lesson when a subject is.
  const value = store.chosen[field];
  /** Where the wheel was left, even without a confirmation. */
  const [turned, setTurned] = useStateFrom(value);
  // Without a handler of its own the row leaves the press to the Picker around it; the blocked row
  // below brings one.
  const row = (onPress?: () => void) => (
    <SettingItem
      title={title}
      rightText={text ?? "请选择"}
      rightTextStyle={[styles.text, !text && styles.empty]}
      isShowSplitLine
      onPress={onPress}
    />
  );
  // A blocked field gets no Picker. A subject without a package, for example, has no options, so a
  // press tells what to choose first instead of opening an empty wheel.
  if (missing) return row(() => showToast(missing));
  // The Picker works with a list of columns and there is one here, so the value is wrapped on its
  // way in and unwrapped on its way out. If the confirmation brings no value, `choose` ignores it.
  return (
    <Picker
      label={title}
      data={store.optionsOf(field)}
      value={turned === undefined ? undefined : [turned]}
      onPickerChange={([next]) => setTurned(next)}
      okText="确认"
      onOk={([chosen]) => store.choose(field, chosen)}
    >
      {row()}
    </Picker>
  );
});

/**
 * Taking `warning` out of the store in the parameter list still happens during the observed
 * render, so a refusal makes the bar appear.
 */
const Warning = observer(function Warning({ store: { warning } }: Props) {
  if (!warning) return null;
  return (
    <View style={styles.warning} role="alert">
      <Image picture="module_period_appointment_warning" style={styles.icon} />
      <Text style={styles.warningText}>{warning}</Text>
    </View>
  );
});

const styles = ScaledStyleSheet.create({
  page: { backgroundColor: globalColors.backgroundColor },
  block: { ...formColumn, marginTop: 10, backgroundColor: "#fff" },
  // Room for the hours and whose they are.
  fact: { maxWidth: "70%" },
  text: { color: "#333" },
  empty: { color: readable("#ccc", globalColors.quietColor) },
  warning: {
    ...globalStyles.rowCenter,
    gap: 6,
    padding: 10,
    backgroundColor: globalColors.mainColorLight1,
  },
  icon: { width: 14, height: 14 },
  warningText: { flexShrink: 1, fontSize: 13, lineHeight: 18, color: globalColors.mainColor },
});
