import type { Id } from "../../../core/beans";
import { makeStore } from "../../../core/makeStore";
import { CardSectionBean } from "../../../school/practise/cardBeans";
import { SheetModalKey } from "../questionVocabulary";
import type { Sight } from "./Sight";

/** What slides in over the question: the answer card, the scratch pad, a form for faults. */
export class Panels {
  shown: SheetModalKey = SheetModalKey.CLOSE;
  /** The part of a paper that begins. */
  section = new CardSectionBean();
  /** What the learner has drawn on the scratch pad, by question. */
  readonly drawings = new Map<Id, readonly string[]>();

  constructor(private readonly sight: Sight) {
    makeStore(this);
  }

  show(panel: SheetModalKey): void {
    this.sight.change();
    this.shown = panel;
  }

  close(): void {
    this.show(SheetModalKey.CLOSE);
  }

  /** Tells what a part of the paper is about. */
  introduce(section = new CardSectionBean()): void {
    this.section = section;
    this.show(SheetModalKey.PAPAERINFO);
  }
}
