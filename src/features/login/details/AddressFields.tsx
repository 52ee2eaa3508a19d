/*
 * Edits an address detail in two parts, an area picked from a list and a typed street address,
 * both written straight into the attribute's user_value.
 */
import { observer } from "mobx-react-lite";
import { AreaSelect, type ChosenArea } from "../../../ui/form/AreaSelect";
import { Block, Group } from "../../../ui/form/Block";
import { LongText } from "../../../ui/form/LongText";
import { ValueRow } from "../../../ui/form/ValueRow";
import type { AttrsItemBean } from "./collectBeans";

interface Props {
  attribute: AttrsItemBean;
}

export const AddressFields = observer(function AddressFields({
  attribute: { attr, user_value },
}: Props) {
  // The ids and the full name go in with one edit, so that the name never belongs to another area
  // than the ids.
  const choose = ({ provinceId, cityId, districtId, fullName }: ChosenArea) =>
    user_value.edit({
      province_id: provinceId,
      city_id: cityId,
      district_id: districtId,
      attr_val_id: fullName,
    });
  // initFullName fills in the name alone and leaves the ids as they are. Likewise, the street
  // address is edited without touching the area.
  return (
    <Group title={attr}>
      <AreaSelect
        provinceId={user_value.province_id}
        cityId={user_value.city_id}
        districtId={user_value.district_id}
        initFullName={(name) => user_value.edit({ attr_val_id: name })}
        onChange={choose}
      >
        <ValueRow value={String(user_value.attr_val_id)} isShowSplitLine={false} />
      </AreaSelect>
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
});
