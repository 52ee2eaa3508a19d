/*
 * Makes a value row the trigger of the area picker, so that a press on it opens the wheels.
 */
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import type { Id } from "../../core/beans";
import { AreaSelect } from "./AreaSelect";
import { ValueRow } from "./ValueRow";

/**
 * The row's own press handlers are left out, because AreaSelect takes the press on its child.
 */
interface Props
  extends Pick<ComponentProps<typeof AreaSelect>, "initFullName" | "onChange">,
    Omit<ComponentProps<typeof ValueRow>, "onPress" | "onClick"> {
  /** What is chosen; its names are the row's `value`. */
  area: { province_id: Id; city_id: Id; district_id: Id };
}

/** A province, a city and a district. */
export const AreaRow = observer(function AreaRow({
  area: { province_id, city_id, district_id },
  initFullName,
  onChange,
  ...row
}: Props) {
  // Nothing here keeps the names: after onChange the parent has to pass a new `value`.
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
