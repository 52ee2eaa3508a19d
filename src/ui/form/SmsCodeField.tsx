import type { ReactNode } from "react";
import type { TextInputProps } from "react-native";
import { InputCheckHelper } from "../../school/login/InputCheckHelper";
import { CountDown } from "./CountDown";
import { InputItemView } from "./InputItemView";

interface Props extends TextInputProps {
  /** Where the code is sent. */
  mobile: string;
  /** What the code is for: "login", "getPassword" … */
  smsType: string;
  onSendFailed?: () => void;
  leftView?: ReactNode;
}

/** The field for an SMS code, with the button that asks for one. */
export const SmsCodeField = ({ mobile, smsType, onSendFailed, leftView, ...inputProps }: Props) => (
  <InputItemView
    inputType="smsCode"
    leftView={leftView}
    inputProps={inputProps}
    rightView={
      <CountDown
        duration={60}
        onClick={(start) =>
          InputCheckHelper.checkCountDownPress(start, mobile, smsType, onSendFailed)
        }
      />
    }
  />
);
