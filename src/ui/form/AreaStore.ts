import { observable, runInAction } from "mobx";
import type { Id } from "../../core/beans";
import { makeStore } from "../../core/makeStore";
import { CommonApi } from "../../school/common/CommonApi";
import type { AreaBean } from "../../school/common/commonBeans";
import type { PickerItem } from "../kit/PickerView";

/** Province, city and district; 0 where none is wanted. */
export type AreaIds = readonly [province: Id, city: Id, district: Id];

/** The areas that one picker has loaded, and the place at which its wheels stand. */
export class AreaStore {
  ids: AreaIds = [0, 0, 0];
  /** The place of the wheels, once all of its levels are there. */
  place: AreaBean[] | null = null;
  /** The areas below each one that has been opened; those below 0 are the provinces. */
  private levels = new Map<Id, AreaBean[]>();
  private requests = new Map<Id, Promise<AreaBean[]>>();

  constructor() {
    makeStore<this, "levels">(this, { levels: observable });
  }

  get tree(): PickerItem[] {
    const below = (parent: Id, depth: number): PickerItem[] =>
      (this.levels.get(parent) ?? []).map(({ id, area_name }) => ({
        value: id,
        label: area_name,
        children: depth > 1 ? below(id, depth - 1) : [],
      }));
    return below(0, this.ids.length);
  }

  get fullName(): string {
    return (this.place ?? []).map(({ area_name }) => area_name).join("");
  }

  /**
   * Turns to the wanted place, and to the first area of each level that doesn't know it. Some places end early: 东莞 and
   * 儋州 have no districts. Resolves to whether the wheels stand there, and weren't turned on in the meantime.
   */
  async turnTo(wanted: AreaIds): Promise<boolean> {
    this.ids = wanted;
    this.place = null;
    const place: AreaBean[] = [];
    for (const id of wanted) {
      const level = await this.load(place.at(-1)?.id ?? 0);
      if (this.ids !== wanted) return false;
      const area = level.find((other) => other.id === id) ?? level[0];
      if (!area) break;
      place.push(area);
    }
    if (place.length === 0) return false;
    const [province = 0, city = 0, district = 0] = place.map(({ id }) => id);
    runInAction(() => {
      this.ids = [province, city, district];
      this.place = place;
    });
    return true;
  }

  /** Each level is asked for once, or again after a failure. */
  private load(parent: Id): Promise<AreaBean[]> {
    const known = this.requests.get(parent);
    if (known) return known;
    const request = CommonApi.getArea(parent);
    this.requests.set(parent, request);
    request.then(
      (areas) => runInAction(() => this.levels.set(parent, areas)),
      () => this.requests.delete(parent),
    );
    return request;
  }
}
