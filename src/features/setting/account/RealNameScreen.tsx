/*
 * Collects a name and an identity number, sends them to the school and leaves the page. The two
 * values live in local state and go through `Field`, which fits the shared input to this form. If
 * the request brings no answer, the learner's profile serves to find out whether the school has
 * taken the name.
 */
import { useState } from "react";
import type { TextInputProps } from "react-native";
import { showToast } from "../../../core/dialogs/dialogs";
import { orFound } from "../../../core/http/lost/lostAnswers";
import { globalRouter } from "../../../core/router/RouterManager";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { globalStore } from "../../../school/globalStore";
import { FieldLabel } from "../../../ui/form/FieldLabel";
import { InputItemView } from "../../../ui/form/InputItemView";
import { useErrand } from "../../../ui/kit/useErrand";
import { SettingApi } from "../SettingApi";
import { AccountForm } from "./AccountForm";

/** Tells the school the learner's legal name and identity number. */
export default function RealNameScreen() {
  const [name, setName] = useState("");
  const [number, setNumber] = useState("");
  const save = useErrand(async (here) => {
    const { accountStore, learner } = globalStore;
    // The second function is the proof for `orFound`: it renews the profile and compares the name
    // there with the typed one. A match lets the errand go on as after an ordinary answer, so the
    // form isn't sent twice.
    await orFound(SettingApi.setRealName(name, number), async () => {
      await accountStore.renewUserInfo();
      return learner.userInfo.auth_name === name;
    });
    // The store takes over both values here, as an ordinary answer isn't followed by a reload of
    // the profile.
    learner.changeUserInfo({ auth_name: name, auth_num: number });
    showToast("实名认证成功");
    here(() => globalRouter.goBack());
  });
  return (
    <AccountForm submitText="保存" onSubmit={save}>
      <Field inputType="realName" label="真实姓名" value={name} onChangeText={setName} />
      <Field inputType="idNumber" label="身份证号" value={number} onChangeText={setNumber} />
    </AccountForm>
  );
}

interface FieldProps extends TextInputProps {
  inputType: "realName" | "idNumber";
  label: string;
}

/**
 * The label is drawn at the left and also names the input for screen readers and tests. It comes
 * after the spread, so it wins over an `aria-label` among the other props.
 */
const Field = ({ inputType, label, ...inputProps }: FieldProps) => (
  <InputItemView
    inputType={inputType}
    containerStyle={styles.field}
    leftView={<FieldLabel>{label}</FieldLabel>}
    inputProps={{ ...inputProps, "aria-label": label }}
  />
);

const styles = ScaledStyleSheet.create({ field: { height: 58 } });
