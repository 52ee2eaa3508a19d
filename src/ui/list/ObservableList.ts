import { makeStore } from "../../core/makeStore";

/** The rows of a list that is bound to a map store: observable beans that other screens change too. */
export class ObservableList<Bean = unknown> {
  data: Bean[] = [];
  page = 1;

  constructor() {
    makeStore(this);
  }

  setData<Item>(page: number, items: readonly Item[], toBean: (item: Item) => Bean): void {
    const beans = items.map(toBean);
    this.data = page === 1 ? beans : [...this.data, ...beans];
  }
}
