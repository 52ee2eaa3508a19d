/*
 * Shows the part of the profile that doesn't depend on the school's own attributes, and a grey
 * outline of it while the data is on its way. The rows read the user from the `ProfileStore`, and
 * those that can be edited in place save through one errand each. Nickname and mobile number lead
 * to pages of their own, and the kind of exam can't be changed here.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { format, readDay } from "../../../core/dates/format";
import { showBottomModal } from "../../../core/dialogs/dialogs";
import { routeTo } from "../../../core/router/RouterManager";
import { formColumn } from "../../../core/style/column";
import { SEXES, Sex } from "../../../school/common/profileVocabulary";
import { AreaRow } from "../../../ui/form/AreaRow";
import type { ChosenArea } from "../../../ui/form/AreaSelect";
import { ChoiceRow } from "../../../ui/form/ChoiceRow";
import { DayRow } from "../../../ui/form/DayRow";
import { SettingItem } from "../../../ui/form/SettingItem";
import { ValueRow } from "../../../ui/form/ValueRow";
import { Avatar } from "../../../ui/kit/Avatar";
import { useErrand } from "../../../ui/kit/useErrand";
import { ImageAlertPicker } from "../../../ui/upload/ImageAlertPicker";
import { areaName } from "./attributes";
import type { ProfileStore } from "./ProfileStore";

/**
 * In the order of the rows in `FixedRows`, so that nothing moves when the values arrive. A new row
 * there needs its title here. The titles are also the React keys and so must differ from each
 * other.
 */
const TITLES = ["头像", "昵称", "手机号", "考试类型", "性别", "出生日期", "所在城市"];

/** The rows without values, until the profile has loaded. */
export const ProfileOutline = () => (
  <View style={formColumn} accessible aria-busy aria-label="数据正在加载中">
    {TITLES.map((title, index) => (
      <SettingItem key={title} title={title} isShowSplitLine={index > 0} isShowRightArrow={false} />
    ))}
  </View>
);

/** What every school knows of its learners. */
export const FixedRows = observer(function FixedRows({ store }: { store: ProfileStore }) {
  // Read during the render of an observer, so a saved value shows up in its row without further
  // work.
  const { user } = store;
  // These errands ignore their first argument, as nothing here navigates after saving. Each field
  // has its own, so a save is tied to the row that started it.
  const saveAvatar = useErrand((_, path: string) => store.saveAvatar(path));
  const saveSex = useErrand((_, sex: number) => store.saveSex(sex));
  const saveBirthday = useErrand((_, day: string) => store.saveBirthday(day));
  const saveArea = useErrand((_, area: ChosenArea) => store.saveArea(area));

  // The picker reports a list, of which the first picture counts. An empty list saves nothing, and
  // of the picture only its path is passed on.
  const chooseAvatar = () =>
    showBottomModal(
      <ImageAlertPicker uploaderSuccess={([picture]) => picture && saveAvatar(picture.path)} />,
    );
  // A birthday may carry a time: "2001-05-03 00:00:00" is cut to "2001-05-03", the same form in
  // which a new day is saved, and days after today can't be chosen. The nickname opens `setInfo`
  // without an id, which sets it apart from the school's attributes. The user itself is passed as
  // the area, since it holds the area's fields.
  return (
    <>
      <SettingItem
        title="头像"
        rightView={<Avatar url={user.avatar} size={37} />}
        onPress={chooseAvatar}
      />
      <ValueRow title="昵称" value={user.nickname} onPress={() => routeTo("setInfo")} />
      <ValueRow
        title="手机号"
        value={user.mobile}
        placeholder=""
        isShowRightArrow={false}
        onPress={() => routeTo("currentMobile")}
      />
      <ValueRow
        title="考试类型"
        value={user.origin_school_name}
        placeholder=""
        isShowRightArrow={false}
      />
      <ChoiceRow
        title="性别"
        text={Sex[user.sex]}
        options={SEXES}
        value={user.sex}
        onChange={(sex) => saveSex(Number(sex))}
      />
      <DayRow
        label="出生日期"
        text={user.birthday.slice(0, 10)}
        value={readDay(user.birthday)}
        maxDate={new Date()}
        onChange={(date) => saveBirthday(format(date, "yyyy-MM-dd"))}
      />
      <AreaRow title="所在城市" area={user} value={areaName(user)} onChange={saveArea} />
    </>
  );
});
