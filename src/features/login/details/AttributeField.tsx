import { observer } from "mobx-react-lite";
import { dayText, secondsOf } from "../../../core/dates/format";
import { AttrValTypeEnum } from "../../../school/common/userAttributes";
import { Block, Group } from "../../../ui/form/Block";
import { LongText } from "../../../ui/form/LongText";
import { isInOrder, type Slot } from "../../../ui/form/timeSlot";
import { AddressFields } from "./AddressFields";
import { ChoiceRow } from "./ChoiceRow";
import type { CollectUserInfoStore } from "./CollectUserInfoStore";
import type { AttrsItemBean } from "./collectBeans";
import { DateRow } from "./DateRow";
import { PictureField } from "./PictureField";
import { TextRow } from "./TextRow";

interface Props {
  store: CollectUserInfoStore;
  attribute: AttrsItemBean;
}

/** A detail of the school's own, drawn as its kind needs it. */
export const AttributeField = observer(function AttributeField({ store, attribute }: Props) {
  const { type, attr, user_value } = attribute;
  const text = String(user_value.attr_val_id);
  const setText = (attr_val_id: string) => user_value.edit({ attr_val_id });

  switch (type) {
    case AttrValTypeEnum.SINGLELINETEXT:
    case AttrValTypeEnum.ID:
      return <TextRow title={attr} value={text} onChange={setText} />;
    case AttrValTypeEnum.MULTILINETEXT:
      return (
        <Block title={attr}>
          <LongText label={attr} value={text} onChange={setText} />
        </Block>
      );
    case AttrValTypeEnum.ADDRESS:
      return <AddressFields attribute={attribute} />;
    case AttrValTypeEnum.DATE:
      return (
        <DateRow
          store={store}
          title={attr}
          text={dayText(user_value.attr_val_id)}
          onChange={(date) => user_value.edit({ attr_val_id: secondsOf(date) })}
        />
      );
    case AttrValTypeEnum.TIMESLOT: {
      const { start_time, end_time } = user_value;
      const choose = (slot: Slot) => isInOrder(slot) && user_value.edit(slot);
      return (
        <Group title={attr}>
          <DateRow
            store={store}
            isShowSplitLine={false}
            text={dayText(start_time)}
            onChange={(date) => choose({ start_time: secondsOf(date), end_time })}
          />
          <DateRow
            store={store}
            text={dayText(end_time)}
            onChange={(date) => choose({ start_time, end_time: secondsOf(date) })}
          />
        </Group>
      );
    }
    case AttrValTypeEnum.SINGLEGRAPH:
      return <PictureField attribute={attribute} maxCount={1} token={store.token} />;
    case AttrValTypeEnum.MULTIGRAPH:
      return <PictureField attribute={attribute} maxCount={9} token={store.token} />;
    default:
      return <ChoiceRow store={store} attribute={attribute} />;
  }
});
