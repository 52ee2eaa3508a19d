/*
 * Draws one row for each of five common details and leaves out those that the form lacks. A row
 * reads its answer from the item's user_value and writes it back through setValue, so the item
 * holds what will be sent. Sex, birthday and city also take from the store what their pickers need
 * besides the answer.
 */
import { observer } from "mobx-react-lite";
import { readFile, readId, toRecord } from "../../../core/beans";
import { format } from "../../../core/dates/format";
import { showBottomModal } from "../../../core/dialogs/dialogs";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { SEXES, Sex } from "../../../school/common/profileVocabulary";
import { AreaRow } from "../../../ui/form/AreaRow";
import type { ChosenArea } from "../../../ui/form/AreaSelect";
import { ChoiceRow } from "../../../ui/form/ChoiceRow";
import { DayRow } from "../../../ui/form/DayRow";
import { SettingItem } from "../../../ui/form/SettingItem";
import { Image } from "../../../ui/kit/Image";
import { ImageAlertPicker } from "../../../ui/upload/ImageAlertPicker";
import type { CollectUserInfoStore } from "./CollectUserInfoStore";
import type { FixedItemBean } from "./collectBeans";
import { TextRow } from "./TextRow";

interface FormProps {
  store: CollectUserInfoStore;
}

interface RowProps extends FormProps {
  item: FixedItemBean;
}

/** The details that every school may ask for, as far as this one does. */
export const FixedRows = ({ store }: FormProps) => {
  const { avatar, nickname, sex, birthday, local_city } = store.collectData.fixed_attr;
  return (
    <>
      {avatar ? <Avatar store={store} item={avatar} /> : null}
      {nickname ? <Nickname store={store} item={nickname} /> : null}
      {sex ? <SexRow store={store} item={sex} /> : null}
      {birthday ? <Birthday store={store} item={birthday} /> : null}
      {local_city ? <City store={store} item={local_city} /> : null}
    </>
  );
};

/**
 * Null and undefined become an empty text, but 0 stays "0". It suits plain values only; the area
 * is an object and is read by its fields instead.
 */
const textOf = (item: FixedItemBean) => String(item.user_value ?? "");

const Avatar = observer(function Avatar({ store, item }: RowProps) {
  // Only the first uploaded picture counts. An empty list leaves the present avatar as it is.
  const choose = () =>
    showBottomModal(
      <ImageAlertPicker
        token={store.token}
        uploaderSuccess={([picture]) => picture && item.setValue(picture.path)}
      />,
    );
  const path = textOf(item);
  return (
    <SettingItem
      title="头像"
      onPress={choose}
      rightView={path ? <Image url={readFile(path)} style={styles.avatar} /> : null}
    />
  );
});

const Nickname = observer(function Nickname({ item }: RowProps) {
  return <TextRow title="昵称" value={textOf(item)} onChange={(text) => item.setValue(text)} />;
});

const SexRow = observer(function SexRow({ store, item }: RowProps) {
  // The check for an empty answer comes first because Number(null) and Number("") are both 0,
  // which would be looked up as if it were a choice. Since setValue uses this, handing it over
  // bare needs it to be bound to its item.
  return (
    <ChoiceRow
      title="性别"
      text={item.isEmpty ? "" : Sex[Number(item.user_value)]}
      options={SEXES}
      value={store.radioVal}
      onTurn={store.setRadioVal}
      onChange={item.setValue}
    />
  );
});

const Birthday = observer(function Birthday({ store, item }: RowProps) {
  // The props after the spread win over fields of the same name in lastDay. The answer is kept as
  // a text such as "2001-02-03".
  return (
    <DayRow
      {...store.lastDay}
      label="出生日期"
      text={textOf(item)}
      maxDate={new Date()}
      onChange={(date) => item.setValue(format(date, "yyyy-MM-dd"))}
    />
  );
});

const City = observer(function City({ store, item }: RowProps) {
  const { province_id, city_id, district_id } = toRecord(item.user_value);
  const choose = ({ provinceId, cityId, districtId, fullName }: ChosenArea) => {
    // The row shows this name, not the ids, so both have to be set together.
    store.setAreaFullName(fullName);
    item.setValue({
      province_id: String(provinceId),
      city_id: String(cityId),
      district_id: districtId,
    });
  };
  return (
    <AreaRow
      title="所在城市"
      area={{
        province_id: readId(province_id),
        city_id: readId(city_id),
        district_id: readId(district_id),
      }}
      value={store.areaFullName}
      onChange={choose}
    />
  );
});

const styles = ScaledStyleSheet.create({
  avatar: { width: 37, height: 37, borderRadius: 19 },
});
