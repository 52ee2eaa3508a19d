import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { dayText, readDay, secondsOf } from "../../../core/dates/format";
import { showBottomModal } from "../../../core/dialogs/dialogs";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { UserAttributeBean } from "../../../school/common/SettingApi";
import type { AttrBean } from "../../../school/common/UserInfoBean";
import { AttrValTypeEnum as Kind } from "../../../school/common/userAttributes";
import { Group } from "../../../ui/form/Block";
import { OptionList } from "../../../ui/form/OptionList";
import { SettingItem } from "../../../ui/form/SettingItem";
import { SvlDatePicker } from "../../../ui/form/SvlDatePicker";
import { isInOrder, type Slot } from "../../../ui/form/timeSlot";
import { ValueRow } from "../../../ui/form/ValueRow";
import { Picker } from "../../../ui/kit/Picker";
import { useErrand } from "../../../ui/kit/useErrand";
import { ImageUploader } from "../../../ui/upload/ImageUploader";
import { picturesOf, valueText } from "./attributes";
import { DraftPopup } from "./DraftPopup";
import type { ProfileStore } from "./ProfileStore";

interface Props {
  store: ProfileStore;
  attribute: UserAttributeBean;
}

/** The learner's value of an attribute of the school's own, with the way to change it that its kind needs. */
export const AttributeRow = observer(function AttributeRow({ store, attribute }: Props) {
  const { id, type, attr, value: options } = attribute;
  const stored = store.storedValue(attribute);
  const text = valueText(attribute, stored);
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
    case Kind.DATE:
      return (
        <SvlDatePicker
          label={attr}
          value={dateOf(stored.attr_val)}
          onChange={(date) => save({ attr_val: String(secondsOf(date)) })}
        >
          <ValueRow title={attr} value={text} />
        </SvlDatePicker>
      );
    case Kind.TIMESLOT:
      return <TimeSlot title={attr} stored={stored} onChange={save} />;
    case Kind.SINGLEGRAPH:
    case Kind.MULTIGRAPH:
      return <Pictures attribute={attribute} stored={stored} onChange={save} />;
    case Kind.SINGLECHOICE:
      return (
        <Picker
          label={attr}
          data={options.map(({ id, name }) => ({ value: String(id), label: name }))}
          value={[stored.attr_val]}
          okText="确认"
          onOk={([chosen = ""]) => save({ attr_val: String(chosen) })}
        >
          <ValueRow title={attr} value={text} />
        </Picker>
      );
    default:
      return (
        <ValueRow
          title={attr}
          value={text}
          onPress={() =>
            showBottomModal(
              <DraftPopup value={stored.attr_val} onConfirm={(attr_val) => save({ attr_val })}>
                {(ids, setIds) => <OptionList options={options} value={ids} onChange={setIds} />}
              </DraftPopup>,
            )
          }
        />
      );
  }
});

const PLACEHOLDERS: Record<number, string> = {
  [Kind.SINGLELINETEXT]: "请输入",
  [Kind.MULTILINETEXT]: "请输入",
  [Kind.ID]: "请填写",
};

interface ValueProps {
  stored: AttrBean;
  onChange: (fields: Partial<AttrBean>) => void;
}

/** Two days. Each is saved as it is chosen; where nothing was stored, the other one is today if that fits. */
function TimeSlot({ title, stored, onChange }: ValueProps & { title: string }) {
  const { start_time, end_time } = stored;
  const save = (slot: Slot) => isInOrder(slot) && onChange(slot);
  const now = secondsOf(new Date());
  return (
    <Group title={title}>
      <SvlDatePicker
        title="开始日期"
        value={dateOf(start_time)}
        onChange={(date) => {
          const start = secondsOf(date);
          save({ start_time: start, end_time: end_time || Math.max(start, now) });
        }}
      >
        <ValueRow value={dayText(start_time)} isShowSplitLine={false} />
      </SvlDatePicker>
      <SvlDatePicker
        title="结束日期"
        value={dateOf(end_time)}
        onChange={(date) => {
          const end = secondsOf(date);
          save({ start_time: start_time || Math.min(end, now), end_time: end });
        }}
      >
        <ValueRow value={dayText(end_time)} />
      </SvlDatePicker>
    </Group>
  );
}

function Pictures({ attribute, stored, onChange }: ValueProps & { attribute: UserAttributeBean }) {
  const isOne = attribute.type === Kind.SINGLEGRAPH;
  const paths = picturesOf(stored);
  const save = (chosen: string[]) =>
    onChange({ attr_val: isOne ? (chosen[0] ?? "") : JSON.stringify(chosen) });
  const open = () =>
    showBottomModal(
      <DraftPopup value={paths} onConfirm={save}>
        {(draft, setDraft) => (
          <View style={styles.pictures}>
            <ImageUploader
              showTip={false}
              maxCount={isOne ? 1 : 9}
              uploaderImages={draft.map((path, index) => ({ path, name: `img${index}` }))}
              onUploadComplete={(pictures) => setDraft(pictures.map(({ path }) => path))}
              onDelete={(pictures) => setDraft(pictures.map(({ path }) => path))}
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

const dateOf = (seconds: number | string) => readDay(dayText(seconds));

const styles = ScaledStyleSheet.create({
  link: { fontSize: 14, color: globalColors.mainTextColor },
  pictures: { padding: 15 },
});
