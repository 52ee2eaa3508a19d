/*
 * Shows setting rows, checkboxes, choice rows, pickers and picture uploaders with fixed data.
 * Plain rows answer a press with a toast, while choices, pickers and uploaders keep their value in
 * React state and pass it back down, so the row redraws with what was picked. SettingItem serves
 * both as a sample itself and as the visible child that the area and date pickers wrap.
 */
import { type ComponentProps, useState } from "react";
import { ScrollView } from "react-native";
import { format } from "../src/core/dates/format";
import { showBottomModal, showToast } from "../src/core/dialogs/dialogs";
import { optionNames } from "../src/school/common/userAttributes";
import { AreaSelect } from "../src/ui/form/AreaSelect";
import { CheckboxItem } from "../src/ui/form/CheckboxItem";
import { ChoiceRow, ChoicesRow } from "../src/ui/form/ChoiceRow";
import { SettingItem } from "../src/ui/form/SettingItem";
import { SvlDatePicker } from "../src/ui/form/SvlDatePicker";
import { Switch } from "../src/ui/kit/Switch";
import { Text } from "../src/ui/kit/Text";
import { TextTitleView } from "../src/ui/page/TextTitleView";
import { ImageAlertPicker } from "../src/ui/upload/ImageAlertPicker";
import { PathUploader } from "../src/ui/upload/PathUploader";
import { Sample } from "./frame/Sample";
import type { Family } from "./frame/shelves";

/**
 * The phone row passes both onPress and onClick with different messages, so the toast tells which
 * handler ran. The row after it has a name long enough to test how rightText shares the width with
 * the title.
 */
const Rows = () => (
  <ScrollView>
    <Sample title="SettingItem" wide>
      <SettingItem title="修改密码" onPress={() => showToast("修改密码")} />
      <SettingItem
        isShowSplitLine
        title="手机号"
        rightText="138****0001"
        onPress={() => showToast("onPress")}
        onClick={() => showToast("onClick")}
      />
      <SettingItem
        isShowSplitLine
        leftIcon="module_common_ic_wechat"
        title="微信"
        rightText="一个很长很长很长很长很长很长很长很长很长的名字"
      />
      <SettingItem
        isShowSplitLine
        title="消息通知"
        isShowRightArrow={false}
        rightView={<Switch checked label="消息通知" />}
      />
    </Sample>
    <Sample title="CheckboxItem">
      <CheckboxItem onChange={(checked) => showToast(String(checked))}>
        <Text>我已阅读并同意《服务协议》</Text>
      </CheckboxItem>
    </Sample>
    <Sample title="disabled">
      <CheckboxItem disabled>
        <Text>未选择</Text>
      </CheckboxItem>
      <CheckboxItem disabled checked>
        <Text>已选择</Text>
      </CheckboxItem>
    </Sample>
    <Sample title="TextTitleView">
      <TextTitleView title="拼团规则说明" />
    </Sample>
  </ScrollView>
);

const subjects = ["财会", "教师资格", "公考", "职业技能", "健康"].map((name, id) => ({ id, name }));

function Choices() {
  // The two rows hold their values in different forms: a single choice is a number, several
  // choices are one string of ids joined by commas. The initial 1 is "教师资格", because ids in
  // subjects count from 0.
  const [level, setLevel] = useState(1);
  const [chosen, setChosen] = useState("1,3");
  // Takes the comma form, which is why the single choice goes through String(level) first. For
  // "1,3" the matching subjects are "教师资格" and "职业技能".
  const namesOf = (ids: string) => optionNames(subjects, ids).join("、");
  return (
    <>
      <Sample title="ChoiceRow" wide>
        <ChoiceRow
          title="主修方向"
          text={namesOf(String(level))}
          options={subjects}
          value={level}
          onChange={(id) => setLevel(Number(id))}
        />
      </Sample>
      <Sample title="ChoicesRow" wide>
        <ChoicesRow
          title="感兴趣的方向"
          text={namesOf(chosen)}
          options={subjects}
          value={chosen}
          onChange={setChosen}
        />
      </Sample>
    </>
  );
}

function Pickers() {
  // Starts empty because the sample knows only the three ids. Both initFullName and onChange write
  // the name here, so the row needs no separate case for the initial area.
  const [area, setArea] = useState("");
  // Months count from 0 in Date, so 4 is May and the row first reads 1998-05-20.
  const [date, setDate] = useState(new Date(1998, 4, 20));
  return (
    <>
      <Sample title="AreaSelect" wide>
        <AreaSelect
          provinceId={1}
          cityId={2}
          districtId={6}
          initFullName={setArea}
          onChange={({ fullName }) => setArea(fullName)}
        >
          <SettingItem title="所在城市" rightText={area} />
        </AreaSelect>
      </Sample>
      <Sample title="SvlDatePicker" wide>
        <SvlDatePicker value={date} maxDate={new Date()} onChange={setDate}>
          <SettingItem title="出生日期" rightText={format(date, "yyyy-MM-dd")} />
        </SvlDatePicker>
      </Sample>
    </>
  );
}

const BANNERS = [1, 2, 3].map((number) => `demo/media/banner-${number}.jpg`);

/**
 * Holds the list that PathUploader works on. That component takes paths as a function and reports
 * through onChange; storing the report re-renders this wrapper, and the new closure returns the
 * new list. Options a sample leaves out are not passed on, so PathUploader's own handling of a
 * missing maxCount or showTip applies.
 */
function Uploader({
  paths = [],
  ...uploader
}: Partial<Pick<ComponentProps<typeof PathUploader>, "maxCount" | "showTip">> & {
  paths?: string[];
}) {
  // The prop gives only the starting list; later values come from onChange. That also makes the
  // fresh default array on each render harmless.
  const [shown, setShown] = useState(paths);
  return <PathUploader {...uploader} paths={() => shown} onChange={setShown} />;
}

/**
 * The counts 1 and 0 are the edge cases of maxCount. In the last sample the success callback takes
 * the first picture, and an empty result leads to an empty toast text instead of an exception.
 */
const Uploads = () => (
  <ScrollView>
    <Sample title="ImageUploader">
      <Uploader paths={BANNERS} />
    </Sample>
    <Sample title="maxCount 1，showTip 关">
      <Uploader maxCount={1} showTip={false} />
    </Sample>
    <Sample title="maxCount 0">
      <Uploader maxCount={0} showTip={false} />
    </Sample>
    <Sample title="ImageAlertPicker" wide>
      <SettingItem
        title="头像"
        onPress={() =>
          showBottomModal(
            <ImageAlertPicker uploaderSuccess={([picture]) => showToast(picture?.path ?? "")} />,
          )
        }
      />
    </Sample>
  </ScrollView>
);

export default { Rows, Choices, Pickers, Uploads } satisfies Family;
