import type { TextInputProps } from "react-native";
import { InputItemView } from "./InputItemView";
import { MobileArea } from "./MobileArea";

/** The field for a mobile number. */
export const MobileField = (inputProps: TextInputProps) => (
  <InputItemView inputType="mobile" leftView={<MobileArea />} inputProps={inputProps} />
);
