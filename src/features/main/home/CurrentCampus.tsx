/*
 * Draws the name of the current campus in the home header and, if the store allows a choice, opens
 * a filter with the other ones. The stores are read inside an observer, so a new campus or a
 * changed switch redraws it. A choice goes straight to the campus store's setter, and the new name
 * comes back from there.
 */
import { observer } from "mobx-react-lite";
import { globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { CampusBean } from "../../../school/campus/CampusStore";
import { globalStore } from "../../../school/globalStore";
import { ShowFilterModelView } from "../../../ui/filter/ShowFilterModelView";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import type { HomePositionStore } from "./HomePositionStore";
import { headColor, headIcon } from "./headLook";

interface Props {
  campuses: CampusBean[];
  position: HomePositionStore;
  isLight: boolean;
}

/** The campus whose courses are shown, and the way to another one. */
export const CurrentCampus = observer(function CurrentCampus({
  campuses,
  position,
  isLight,
}: Props) {
  const { campusStore, indexStore } = globalStore;
  const { currentSchool } = campusStore;
  // The header's height is read at the press, not at the drawing, so the filter begins where the
  // header ends at that moment.
  const choose = () =>
    ShowFilterModelView({
      classificationList: campuses,
      selectSchool: currentSchool,
      top: position.headHeight,
      onTap: campusStore.setCurrentSchool,
    });
  // Without showSchoolSelect both the handler and the arrow are left out, so that nothing hints at
  // a choice that can't be made.
  return (
    <Touchable style={styles.campus} onPress={indexStore.showSchoolSelect ? choose : undefined}>
      <Text style={[styles.name, { color: headColor(isLight) }]} numberOfLines={1}>
        {currentSchool?.school || "选择访问校区"}
      </Text>
      {indexStore.showSchoolSelect ? (
        <Image picture={headIcon("down", isLight)} style={styles.arrow} />
      ) : null}
    </Touchable>
  );
});

/**
 * The box doesn't give way to its neighbours, but the name shrinks within it: a long one is cut at
 * 130, arrow included.
 */
const styles = ScaledStyleSheet.create({
  campus: { ...globalStyles.rowItemCenter, flexShrink: 0, minWidth: 94, maxWidth: 130, height: 44 },
  name: { flexShrink: 1, fontSize: 15 },
  arrow: { width: 10, height: 6, marginLeft: 4 },
});
