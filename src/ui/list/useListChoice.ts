import { useRef, useState } from "react";
import type { RefreshListHandle } from "./RefreshListView";

/**
 * The filter or the order that the learner has chosen for a list. `choose` has the list begin anew; with `keepsRows` the
 * old rows stay until the new ones come. `onFetch` must read `choice.current`: it runs before the next drawing, when a
 * state would still be the old one.
 */
export function useListChoice<Choice>(first: Choice, { keepsRows = false } = {}) {
  const list = useRef<RefreshListHandle>(null);
  const choice = useRef(first);
  const [, draw] = useState(first);
  const choose = (next: Choice) => {
    choice.current = next;
    draw(next);
    if (keepsRows) list.current?.handlerScrollRefresh();
    else list.current?.onRefresh();
  };
  return { list, choice, choose };
}
