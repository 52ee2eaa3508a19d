import { useState } from "react";
import { toRecord } from "../../../core/beans";

/** The state of a `CodeBoxInput`. `check` passes on what a request with the code brings, and marks a refused code. */
export function useCodeBoxes() {
  const [value, setValue] = useState("");
  const [isWrong, setWrong] = useState(false);
  const onChange = (code: string) => {
    setValue(code);
    setWrong(false);
  };
  const check = (request: Promise<unknown>) =>
    request.catch((failure: unknown) => {
      // A school refuses a taken number in the same way.
      setWrong(String(toRecord(failure).msg).includes("验证码"));
      throw failure;
    });
  return { boxes: { value, isWrong, onChange }, check };
}
