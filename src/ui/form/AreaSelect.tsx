import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useState } from "react";
import type { Id } from "../../core/beans";
import { showToast } from "../../core/dialogs/dialogs";
import { PickerSheet } from "../kit/PickerSheet";
import { type PickerValue, PickerView } from "../kit/PickerView";
import { useErrand } from "../kit/useErrand";
import { type AreaIds, AreaStore } from "./AreaStore";

export interface ChosenArea {
  provinceId: Id;
  cityId: Id;
  districtId: Id;
  /** The three names, one after the other. */
  fullName: string;
}

interface Props {
  /** Where the picker stands at first. */
  provinceId?: Id;
  cityId?: Id;
  districtId?: Id;
  /** Receives the name of that place, empty without one. */
  initFullName?: (name: string) => void;
  onChange: (area: ChosenArea) => void;
  /** A press on it opens the picker. */
  children: ReactNode;
}

/** Lets the learner choose a province, a city and a district. */
export const AreaSelect = observer(function AreaSelect({
  provinceId = 0,
  cityId = 0,
  districtId = 0,
  initFullName,
  onChange,
  children,
}: Props) {
  const [areas] = useState(() => new AreaStore());
  useEffect(() => {
    areas.turnTo([provinceId, cityId, districtId]).then(
      (isThere) => isThere && initFullName?.(provinceId ? areas.fullName : ""),
      // Opening the picker tries again.
      () => {},
    );
  }, []);

  const turnTo = useErrand((_, wanted: AreaIds) => areas.turnTo(wanted));
  const turn = ([province, city, district]: PickerValue[]) =>
    void turnTo([province ?? 0, city ?? 0, district ?? 0]);
  const open = () => {
    if (!areas.place) void turnTo([...areas.ids]);
  };
  const confirm = () => {
    if (!areas.place) {
      showToast("数据正在请求中，请重新选择");
      return;
    }
    const [provinceId, cityId, districtId] = areas.ids;
    onChange({ provinceId, cityId, districtId, fullName: areas.fullName });
  };
  return (
    <PickerSheet
      label="所在地区"
      onOpen={open}
      onConfirm={confirm}
      wheels={
        <PickerView
          data={areas.tree}
          value={areas.ids}
          cols={3}
          labels={["省份", "城市", "区县"]}
          onChange={turn}
        />
      }
    >
      {children}
    </PickerSheet>
  );
});
