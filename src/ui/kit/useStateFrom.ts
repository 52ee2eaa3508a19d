import { type Dispatch, type SetStateAction, useState } from "react";

/** A state that begins with `given`, and begins anew whenever that changes, or the `key` that stands for it. */
export function useStateFrom<T>(given: T, key: unknown = given): [T, Dispatch<SetStateAction<T>>] {
  const [value, setValue] = useState(given);
  const [followed, setFollowed] = useState(key);
  if (!Object.is(key, followed)) {
    setFollowed(key);
    setValue(given);
  }
  return [value, setValue];
}
