/*
 * Wraps a tab's record in the content object for its kind, so that callers can handle every kind
 * through AbsContent.
 */
import type { AbsContent } from "./AbsContent";
import { DoubleListContent } from "./DoubleListContent";
import type { FilterTab } from "./filterTabs";
import { MultiAttrListContent } from "./MultiAttrListContent";
import { NormalContent } from "./NormalContent";
import { SingleListContent } from "./SingleListContent";
import { SortContent } from "./SortContent";

const KINDS = {
  single: SingleListContent,
  double: DoubleListContent,
  multi: MultiAttrListContent,
  sort: SortContent,
  normal: NormalContent,
};

export function contentOf(tab: FilterTab, onSelectCallBack: () => void): AbsContent {
  // A class of the screen's own goes before the table; each tabType needs its entry there.
  const Content = tab.implClass ?? KINDS[tab.tabType];
  // The classes take different records, and no single type but `never` suits them all.
  return new Content(tab as never, onSelectCallBack);
}
