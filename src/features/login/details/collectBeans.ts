import { beanList, beansByKey, type Id, noId, plainToClass } from "../../../core/beans";
import { makeStore } from "../../../core/makeStore";
import { AttributeBean } from "../../../school/common/commonBeans";
import { YesOrNoEnum } from "../../../school/common/constants";
import { AttrValTypeEnum, valueIn, withTextValues } from "../../../school/common/userAttributes";

/** The form by which a school gets to know its learners. */

/** A detail that every school may ask for; the key under which it stands tells its kind. */
export class FixedItemBean {
  id = noId();
  attr = "";
  is_required: number = YesOrNoEnum.NO;
  /** A text, a `SexKey` or the ids and names of an area. */
  user_value: unknown = null;

  constructor() {
    makeStore(this);
  }

  get isEmpty(): boolean {
    return this.user_value === null || this.user_value === "";
  }

  setValue(value: unknown): void {
    this.user_value = value;
  }
}

/** The answer to a detail of the school's own; its kind decides which fields count. */
export class UserValueBean {
  attr_val_id: Id = "";
  /** Where the school may have kept what stands in `attr_val_id` here. */
  attr_val = "";
  province_id = noId();
  city_id = noId();
  district_id = noId();
  address = "";
  /** In Unix seconds. */
  start_time = 0;
  end_time = 0;

  constructor() {
    makeStore(this);
  }

  edit(fields: Partial<UserValueBean>): void {
    Object.assign(this, fields);
  }
}

/** A detail of the school's own, with the options of a choice. */
export class AttrsItemBean extends AttributeBean {
  is_required: number = YesOrNoEnum.NO;
  /** An `AttrValTypeEnum` value. */
  type: number = AttrValTypeEnum.SINGLECHOICE;
  user_value = new UserValueBean();
}

export class CollectDataBean {
  fixed_attr = beansByKey(FixedItemBean);
  attrs = beanList(AttrsItemBean);
}

export function readForm(answer: unknown): CollectDataBean {
  const form = plainToClass(CollectDataBean, withTextValues(answer));
  for (const { user_value, value: options } of form.attrs)
    user_value.edit({ attr_val_id: valueIn(user_value, options) });
  return form;
}
