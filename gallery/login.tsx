/*
 * Shows the fields, countdowns and dialogs used for signing in, each in a labelled sample. The
 * fields keep their values in the state of the sample, while the countdowns and dialogs get
 * callbacks that answer at once in place of a real request.
 */
import { useState } from "react";
import { ScrollView } from "react-native";
import { closeModal, showModal } from "../src/core/dialogs/dialogs";
import { CountDown } from "../src/ui/form/CountDown";
import { MobileField } from "../src/ui/form/MobileField";
import { SmsCodeField } from "../src/ui/form/SmsCodeField";
import { TimeLeft } from "../src/ui/form/TimeLeft";
import { TypedTextInput } from "../src/ui/form/TypedTextInput";
import { Button } from "../src/ui/kit/Button";
import { Text } from "../src/ui/kit/Text";
import { showInitialPassword } from "../src/ui/login/loginDialogs";
import { SmsCodeVerify } from "../src/ui/login/SmsCodeVerify";
import { Sample } from "./frame/Sample";
import type { Family } from "./frame/shelves";

const Fields = () => {
  // Shared by two fields: what is typed into the first is the number the code field below works
  // with. Separate states would leave `SmsCodeField` without a number.
  const [mobile, setMobile] = useState("");
  const [code, setCode] = useState("");
  const [password, setPassword] = useState("");
  return (
    <ScrollView>
      <Sample title="MobileField, SmsCodeField">
        <MobileField value={mobile} onChangeText={setMobile} />
        <SmsCodeField mobile={mobile} smsType="login" value={code} onChangeText={setCode} />
      </Sample>
      <Sample title="TypedTextInput">
        <TypedTextInput
          inputType="password"
          inputProps={{ value: password, onChangeText: setPassword }}
        />
        <TypedTextInput inputType="newPassWord" />
      </Sample>
    </ScrollView>
  );
};

/**
 * `onClick` is handed a `start` function and calls it straight away, where a screen could first
 * wait for its request. `TimeLeft` takes its end in seconds, not milliseconds. Rounding up shows
 * 89.2 as 90, and 0 only when nothing is left.
 */
const CountDowns = () => (
  <ScrollView>
    <Sample title="asks again after 5 seconds">
      <CountDown onClick={(start) => start(true)} />
    </Sample>
    <Sample title="enable false">
      <CountDown enable={false} />
    </Sample>
    <Sample title="TimeLeft">
      <TimeLeft endTime={Date.now() / 1000 + 90}>
        {(seconds) => <Text>{Math.ceil(seconds)}</Text>}
      </TimeLeft>
    </Sample>
  </ScrollView>
);

/**
 * The modal is built on each press, so it begins with fresh state. `onConfirm` accepts any input
 * and just runs the `refresh` it is given; closing is left to `close`, which calls `closeModal`.
 */
const Dialogs = () => (
  <ScrollView>
    <Sample title="SmsCodeVerify">
      <Button
        onPress={() =>
          showModal(
            <SmsCodeVerify
              close={() => closeModal()}
              onConfirm={async (refresh) => refresh()}
              onGone={() => {}}
            />,
          )
        }
      >
        图形验证码
      </Button>
    </Sample>
    <Sample title="InitialPassword">
      <Button onPress={() => showInitialPassword("Hy-123456")}>初始密码</Button>
    </Sample>
  </ScrollView>
);

/**
 * The order here is the order of the entries.
 */
export default { Fields, CountDowns, Dialogs } satisfies Family;
