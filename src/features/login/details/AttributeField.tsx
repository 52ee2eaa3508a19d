/*
 * Picks the form control for one detail by its type and writes the answer back into the detail's
 * user_value. Most kinds keep their whole answer in attr_val_id, whatever its format: plain text,
 * a time in seconds, a JSON list of paths or the id of an option. The store lends only what
 * outlasts a single row: the last chosen day, the position of a wheel and the token for uploads.
 */
import { observer } from "mobx-react-lite";
import type { Id } from "../../../core/beans";
import { dayText, secondsOf } from "../../../core/dates/format";
import { readIdNumber } from "../../../core/text/typedNumber";
import { AttrValTypeEnum, picturePaths } from "../../../school/common/userAttributes";
import { AreaRow } from "../../../ui/form/AreaRow";
import { Block, Group } from "../../../ui/form/Block";
import { ChoiceRow, ChoicesRow } from "../../../ui/form/ChoiceRow";
import { DayRow, SlotRows } from "../../../ui/form/DayRow";
import { LongText } from "../../../ui/form/LongText";
import { PathUploader } from "../../../ui/upload/PathUploader";
import { chosenNames } from "./answers";
import type { CollectUserInfoStore } from "./CollectUserInfoStore";
import type { AttrsItemBean } from "./collectBeans";
import { TextRow } from "./TextRow";

interface Props {
  store: CollectUserInfoStore;
  attribute: AttrsItemBean;
}

/** A detail of the school's own, drawn as its kind needs it. */
export const AttributeField = observer(function AttributeField({ store, attribute }: Props) {
  const { type, attr, value: options, user_value } = attribute;
  // An Id need not be a string, but the controls below want text.
  const text = String(user_value.attr_val_id);
  // Changes attr_val_id alone, so the other parts of the answer, such as the street address, stay.
  const answer = (attr_val_id: Id) => user_value.edit({ attr_val_id });

  // Each branch returns, so the order of the cases doesn't matter. A type without a case of its
  // own ends in the default.
  switch (type) {
    case AttrValTypeEnum.SINGLELINETEXT:
      return <TextRow title={attr} value={text} onChange={answer} />;
    case AttrValTypeEnum.ID:
      return <TextRow title={attr} value={text} onChange={answer} read={readIdNumber} />;
    case AttrValTypeEnum.MULTILINETEXT:
      return (
        <Block title={attr}>
          <LongText label={attr} value={text} onChange={answer} />
        </Block>
      );
    // Choosing an area replaces the ids and the name in one edit, which keeps them in step;
    // initFullName supplies only the name.
    case AttrValTypeEnum.ADDRESS:
      return (
        <Group title={attr}>
          <AreaRow
            area={user_value}
            value={text}
            isShowSplitLine={false}
            initFullName={answer}
            onChange={({ provinceId, cityId, districtId, fullName }) =>
              user_value.edit({
                province_id: provinceId,
                city_id: cityId,
                district_id: districtId,
                attr_val_id: fullName,
              })
            }
          />
          <Block>
            <LongText
              label="详情地址"
              placeholder="请输入详情地址"
              value={user_value.address}
              onChange={(address) => user_value.edit({ address })}
            />
          </Block>
        </Group>
      );
    // The answer is stored in seconds and turned into a day only for display. Spreading lastDay
    // opens the picker at the day chosen last in this form, even if that was for another detail.
    case AttrValTypeEnum.DATE:
      return (
        <DayRow
          {...store.lastDay}
          label={attr}
          text={dayText(text)}
          onChange={(date) => answer(secondsOf(date))}
        />
      );
    // A slot has more than one value, so the row gets the whole user_value and its edit method
    // instead of answer. That method is passed bare and must work without its receiver.
    case AttrValTypeEnum.TIMESLOT:
      return (
        <SlotRows {...store.lastDay} title={attr} slot={user_value} onChange={user_value.edit} />
      );
    case AttrValTypeEnum.SINGLEGRAPH:
    case AttrValTypeEnum.MULTIGRAPH: {
      // The paths are stored as a JSON list in one string, which onChange writes again in full.
      // Two pictures of a MULTIGRAPH show as "2张/9".
      const paths = picturePaths(text);
      const maxCount = type === AttrValTypeEnum.SINGLEGRAPH ? 1 : 9;
      return (
        <Block title={attr} count={`${paths.length}张/${maxCount}`}>
          <PathUploader
            showTip={false}
            maxCount={maxCount}
            token={store.token}
            paths={() => paths}
            onChange={(chosen) => answer(JSON.stringify(chosen))}
          />
        </Block>
      );
    }
    // Turning the wheel only notes its position in the store. The answer itself changes through
    // onChange.
    case AttrValTypeEnum.SINGLECHOICE:
      return (
        <ChoiceRow
          title={attr}
          text={chosenNames(attribute)}
          options={options}
          value={store.workingAnswer(attribute)}
          onTurn={(id) => store.setWorkingAnswer(attribute, id)}
          onChange={answer}
        />
      );
    default: {
      // A detail of a kind that this app doesn't know can only be emptied.
      const isKnown = type === AttrValTypeEnum.MULTIPLECHOICE;
      return (
        <ChoicesRow
          title={attr}
          text={chosenNames(attribute)}
          options={isKnown ? options : []}
          value={isKnown ? text : ""}
          onChange={answer}
        />
      );
    }
  }
});
