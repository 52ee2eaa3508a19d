import type { CardBean, CardItemBean } from "../../../school/practise/cardBeans";
import { ANSWERSTATUS, ISDONE } from "../../../school/practise/practiseVocabulary";
import type { Options } from "../QuesApi";

/** The way through the questions of a card: all of them, or only those that weren't answered right. */
export class CardWalk {
  constructor(
    private readonly card: CardBean,
    private readonly onlyShowError: boolean,
  ) {}

  has({ status }: CardItemBean): boolean {
    const isWrong = status === ANSWERSTATUS.ERROR || status === ANSWERSTATUS.NOSUPORT;
    return !this.onlyShowError || isWrong;
  }

  first({ isAnalysis, isContinue }: Options): CardItemBean | undefined {
    const { items } = this.card;
    if (isContinue && !isAnalysis)
      return items.find(({ status }) => status === ISDONE.NODONE) ?? items.at(-1);
    return items.find((item) => this.has(item)) ?? items[0];
  }

  neighbour(item: CardItemBean, step: 1 | -1): CardItemBean | undefined {
    const { items } = this.card;
    let index = items.indexOf(item) + step;
    while (items[index] && !this.has(items[index] as CardItemBean)) index += step;
    return items[index];
  }

  /** Whether a step leads into another part of a paper. */
  entersSection(from: CardItemBean, to: CardItemBean): boolean {
    const { card } = this;
    const isAdjacent = card.items.indexOf(to) - card.items.indexOf(from) === 1;
    return isAdjacent && card.sectionOf(to) !== card.sectionOf(from);
  }
}
