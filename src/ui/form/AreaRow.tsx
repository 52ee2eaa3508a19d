import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import { AreaSelect } from "./AreaSelect";
import { ValueRow } from "./ValueRow";

interface Props
  extends Pick<ComponentProps<typeof AreaSelect>, "initFullName" | "onChange">,
    Omit<ComponentProps<typeof ValueRow>, "onPress" | "onClick"> {
  /** What is chosen; its names are the row's `value`. */
  area: { province_id: number; city_id: number; district_id: number };
}

/** A province, a city and a district. */
export const AreaRow = observer(function AreaRow({
  area: { province_id, city_id, district_id },
  initFullName,
  onChange,
  ...row
}: Props) {
  return (
    <AreaSelect
      provinceId={province_id}
      cityId={city_id}
      districtId={district_id}
      initFullName={initFullName}
      onChange={onChange}
    >
      <ValueRow {...row} />
    </AreaSelect>
  );
});
