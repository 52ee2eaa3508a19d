import { useState } from "react";
import { Refusal } from "../../../core/http/Refusal";

/** The state of a `CodeBoxInput`. `check` waits for a request with the code, and marks the code if it is refused. */
export function useCodeBoxes() {
  const [value, setValue] = useState("");
  const [isWrong, setWrong] = useState(false);
  const onChange = (code: string) => {
    setValue(code);
    setWrong(false);
  };
  const check = (request: Promise<unknown>) =>
    request.catch((failure: unknown) => {
      // The refusal may also be about the new number, which is taken. Then the code isn't marked.
      setWrong(failure instanceof Refusal && failure.msg.includes("验证码"));
      throw failure;
    });
  return { boxes: { value, isWrong, onChange }, check };
}
