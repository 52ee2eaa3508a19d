/*
 * Turns an attribute that the school has defined into a row of the profile, with the editor that
 * fits its type. The stored value comes from the `ProfileStore`, and each editor hands its result
 * to the same `save`, which writes it back there. Values are mostly strings in `attr_val`, so each
 * case converts on the way in and out. Texts are the exception: they are edited on a page of their
 * own.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { readId } from "../../../core/beans";
import { secondsOf } from "../../../core/dates/format";
import { showBottomModal } from "../../../core/dialogs/dialogs";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { AttrBean } from "../../../school/common/UserInfoBean";
import { AttrValTypeEnum as Kind, picturePaths } from "../../../school/common/userAttributes";
import { ChoiceRow, ChoicesRow } from "../../../ui/form/ChoiceRow";
import { DayRow, dayOf, SlotRows } from "../../../ui/form/DayRow";
import { DraftPopup } from "../../../ui/form/DraftPopup";
import { SettingItem } from "../../../ui/form/SettingItem";
import type { Slot } from "../../../ui/form/timeSlot";
import { ValueRow } from "../../../ui/form/ValueRow";
import { useErrand } from "../../../ui/kit/useErrand";
import { PathUploader } from "../../../ui/upload/PathUploader";
import { picks } from "../../../ui/upload/picks";
import type { UserAttributeBean } from "../SettingApi";
import { valueText } from "./attributes";
import type { ProfileStore } from "./ProfileStore";

interface Props {
  store: ProfileStore;
  attribute: UserAttributeBean;
}

/** The learner's value of one of the school's own attributes. A press changes it in the way that its kind needs. */
export const AttributeRow = observer(function AttributeRow({ store, attribute }: Props) {
  // `value` of an attribute is the list of options to choose from, not what the learner has
  // chosen. That is in `stored`.
  const { id, type, attr, value: options } = attribute;
  const stored = store.storedValue(attribute);
  const text = valueText(attribute, stored);
  // Only the changed fields are passed: `attr_val` for most kinds, `start_time` and `end_time` for
  // a time slot.
  const save = useErrand((_, fields: Partial<AttrBean>) => store.saveValue(attribute, fields));

  switch (type) {
    case Kind.SINGLELINETEXT:
    case Kind.MULTILINETEXT:
    case Kind.ID:
    case Kind.ADDRESS:
      return (
        <ValueRow
          title={attr}
          value={text}
          placeholder={PLACEHOLDERS[type]}
          onPress={() => routeTo("setInfo", { id })}
        />
      );
    // A date is kept as seconds in a string, so the chosen day goes through `secondsOf` and
    // `String`.
    case Kind.DATE:
      return (
        <DayRow
          label={attr}
          text={text}
          value={dayOf(stored.attr_val)}
          onChange={(date) => save({ attr_val: String(secondsOf(date)) })}
        />
      );
    // The stored bean itself serves as the slot, since it has both times.
    case Kind.TIMESLOT:
      return <SlotRows title={attr} slot={stored} onChange={(slot) => save(wholeSlot(slot))} />;
    case Kind.SINGLEGRAPH:
    case Kind.MULTIGRAPH:
      return <Pictures attribute={attribute} stored={stored} onChange={save} />;
    // The stored choice is a string, which `readId` makes comparable with the ids of the options.
    case Kind.SINGLECHOICE:
      return (
        <ChoiceRow
          title={attr}
          text={text}
          options={options}
          value={readId(stored.attr_val)}
          onChange={(chosen) => save({ attr_val: String(chosen) })}
        />
      );
    // Takes several choices, and also any type that has no case above. The row gives back a
    // finished string, so nothing is converted.
    default:
      return (
        <ChoicesRow
          title={attr}
          text={text}
          options={options}
          value={stored.attr_val}
          onChange={(attr_val) => save({ attr_val })}
        />
      );
  }
});

/**
 * An address has no entry. The lookup then gives `undefined`, and the row falls back on what it
 * does without a placeholder.
 */
const PLACEHOLDERS: Record<number, string> = {
  [Kind.SINGLELINETEXT]: "请输入",
  [Kind.MULTILINETEXT]: "请输入",
  [Kind.ID]: "请填写",
};

/** Each day is saved once it is chosen. The missing one becomes today or, if that doesn't fit, the same day. */
function wholeSlot({ start_time, end_time }: Slot): Slot {
  // A time of 0 counts as missing, and the filled slot never ends before it starts. With now at
  // 1000 and only an end of 400, the start becomes 400; with an end of 1600 it becomes 1000. With
  // only a start of 1600, the end becomes 1600 as well.
  const now = secondsOf(new Date());
  return {
    start_time: start_time || Math.min(end_time, now),
    end_time: end_time || Math.max(start_time, now),
  };
}

interface PicturesProps {
  attribute: UserAttributeBean;
  stored: AttrBean;
  onChange: (fields: Partial<AttrBean>) => void;
}

function Pictures({ attribute, stored, onChange }: PicturesProps) {
  // Decides the stored form too: a single picture is kept as its bare path, several as a JSON
  // array.
  const isOne = attribute.type === Kind.SINGLEGRAPH;
  const paths = picturePaths(stored.attr_val);
  // Taking away the only picture saves an empty string, while an emptied list of several saves
  // `[]`.
  const save = (chosen: string[]) =>
    onChange({ attr_val: isOne ? (chosen[0] ?? "") : JSON.stringify(chosen) });
  // The uploader changes only the draft of the popup. The attribute is saved on confirmation, and
  // `picks.areDone` tells the popup whether the uploads have finished.
  const open = () =>
    showBottomModal(
      <DraftPopup value={paths} isReady={picks.areDone} onConfirm={save}>
        {(draft, setDraft) => (
          <View style={styles.pictures}>
            <PathUploader
              showTip={false}
              maxCount={isOne ? 1 : 9}
              paths={() => draft}
              onChange={setDraft}
            />
          </View>
        )}
      </DraftPopup>,
    );
  return (
    <SettingItem
      title={attribute.attr}
      rightText={paths.length > 0 ? "查看" : "上传"}
      rightTextStyle={styles.link}
      isShowSplitLine
      onPress={open}
    />
  );
}

const styles = ScaledStyleSheet.create({
  link: { fontSize: 14, color: globalColors.mainTextColor },
  pictures: { padding: 15 },
});
