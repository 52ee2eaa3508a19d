/*
 * Draws the form in which an address is written or changed. One store per page holds the values:
 * the fields show `store.address` and hand each edit to `store.change`, and the footer button
 * calls `store.save`. An address with an id is loaded before its form appears, while one without
 * an id starts in the form at once.
 */
import { observer } from "mobx-react-lite";
import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { globalColors, globalStyles } from "../../core/style/colors";
import { formColumn } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { readMobile } from "../../core/text/typedNumber";
import { YesOrNoEnum } from "../../school/common/constants";
import { AreaSelect } from "../../ui/form/AreaSelect";
import type { InputProps } from "../../ui/kit/readTyped";
import { Switch } from "../../ui/kit/Switch";
import { Text, TextInput } from "../../ui/kit/Text";
import { FooterButton } from "../../ui/page/FooterButton";
import { SloganWrapper } from "../../ui/page/SloganWrapper";
import { TitledPage } from "../../ui/page/TitledPage";
import { LoadedView } from "../../ui/states/LoadedView";
import { AddressEditStore } from "./AddressEditStore";

export default function AddressEditScreen(props: ScreenProps<"addressEdit">) {
  // The function given to `useState` runs once per mounted page, so later drawings keep the same
  // store and what was typed into it. New parameters for a page that is already mounted would not
  // reach the store.
  const [store] = useState(() => new AddressEditStore(globalRouter.getParams(props)));
  const form = (
    <>
      <SloganWrapper style={styles.page} isNeedSlogan sloganStyle={styles.slogan}>
        <Form store={store} />
      </SloganWrapper>
      <FooterButton title="保存" onSubmit={store.save} />
    </>
  );
  // `store.id` is readonly, so this choice stays the same for the life of the page and the screen
  // itself needn't be an observer. An order without an address id also takes the second way and
  // gets an empty form.
  return (
    <TitledPage isBottomSafe>
      {store.id ? <LoadedView load={store.load}>{() => form}</LoadedView> : form}
    </TitledPage>
  );
}

/**
 * Reads the address while drawing, so it has to be an observer to show each change. The area is
 * the one value that isn't typed: its ids and full name come together from `AreaSelect`, and a
 * hint in the placeholder colour stands in while the name is empty.
 */
const Form = observer(function Form({ store }: { store: AddressEditStore }) {
  const { address } = store;
  return (
    <View style={styles.form}>
      <Field
        label="姓名"
        placeholder="必填，最多输入25个汉字"
        value={address.user_name}
        onChangeText={(user_name) => store.change({ user_name })}
      />
      <Field
        label="手机号"
        placeholder="请输入手机号"
        inputMode="tel"
        read={readMobile}
        value={address.mobile}
        onChangeText={(mobile) => store.change({ mobile })}
      />
      <Row label="地址信息">
        <View style={globalStyles.flex}>
          <AreaSelect onChange={store.chooseArea}>
            <Text style={[styles.value, !address.areaFullname && styles.placeholder]}>
              {address.areaFullname || "请选择省/市/区/街道"}
            </Text>
          </AreaSelect>
        </View>
      </Row>
      <Field
        label="详细地址"
        placeholder="请输入详细地址，如道路、门牌号、校区、楼栋数、单元等"
        multiline
        value={address.address}
        onChangeText={(text) => store.change({ address: text })}
      />
      <Row label="设为默认地址" isLast>
        <Switch
          label="设为默认地址"
          checked={address.is_default === YesOrNoEnum.YES}
          onChange={(isOn) => store.change({ is_default: isOn ? YesOrNoEnum.YES : YesOrNoEnum.NO })}
        />
      </Row>
    </View>
  );
});

interface RowProps {
  label: string;
  /** The last row, with a switch: its label takes the rest of the width. */
  isLast?: boolean;
  children: ReactNode;
}

const Row = ({ label, isLast, children }: RowProps) => (
  <View style={[styles.row, isLast && styles.last]}>
    <Text style={[styles.label, isLast && globalStyles.flex]}>{label}</Text>
    {children}
  </View>
);

/**
 * The spread comes first, so the label and style set here win over any that a caller passes.
 * `multiline` goes on to the input and also picks the taller style.
 */
const Field = ({ label, ...input }: InputProps & { label: string }) => (
  <Row label={label}>
    <TextInput
      {...input}
      aria-label={label}
      style={[styles.value, styles.input, input.multiline && styles.lines]}
    />
  </Row>
);

/**
 * `lines` leaves room for three lines of text, 3 × 22 = 66, and has to follow the line height in
 * `value`.
 */
const styles = ScaledStyleSheet.create({
  page: { backgroundColor: globalColors.backgroundColor },
  slogan: { marginTop: 40, marginBottom: 40 },
  form: { ...formColumn, marginTop: 10, paddingHorizontal: 15, backgroundColor: "#fff" },
  row: {
    flexDirection: "row",
    paddingVertical: 15,
    borderBottomWidth: 1,
    borderBottomColor: "#f0f0f0",
  },
  last: { alignItems: "center", borderBottomWidth: 0 },
  label: { width: 80, fontSize: 15, lineHeight: 22, color: globalColors.titleColor },
  value: { fontSize: 15, lineHeight: 22, color: globalColors.titleColor },
  placeholder: { color: globalColors.quietColor },
  input: { flex: 1, padding: 0 },
  lines: { height: 66, textAlignVertical: "top" },
});
