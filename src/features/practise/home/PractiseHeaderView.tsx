/*
 * Shows the chosen campus on one side of a bar and a link to the practice records on the other.
 * The campuses and the current choice come from campusStore, while indexStore decides whether the
 * choice can be changed. A new choice goes straight to campusStore.setCurrentSchool, and as an
 * observer the bar then draws itself again.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { View } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { globalStore } from "../../../school/globalStore";
import { ShowFilterModelView } from "../../../ui/filter/ShowFilterModelView";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";

/** The campus whose questions are shown, and the way to the learner's records. */
export const PractiseHeaderView = observer(function PractiseHeaderView() {
  const { campusStore, indexStore } = globalStore;
  const { campusList, currentSchool } = campusStore;
  // The list may hold entries of other types; they neither count towards the "more than one" below
  // nor appear in the choice.
  const campuses = campusList.filter(({ type }) => type === "school");
  // Runs when the header is mounted, not at each drawing, since the store is its only dependency.
  useEffect(campusStore.comeBack, [campusStore]);

  const choose = () =>
    ShowFilterModelView({
      classificationList: campuses,
      selectSchool: currentSchool,
      onTap: campusStore.setCurrentSchool,
    });
  // With a single campus there is nothing to tell apart, so an empty View takes its place and the
  // row keeps two children. When showSchoolSelect is off, the name stays readable but loses both
  // its " >" and its onPress.
  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        {campuses.length > 1 ? (
          <Touchable
            style={styles.campus}
            onPress={indexStore.showSchoolSelect ? choose : undefined}
          >
            <Text style={styles.name} numberOfLines={1}>
              {currentSchool?.school
                ? `${currentSchool.school}${indexStore.showSchoolSelect ? " >" : ""}`
                : "选择访问校区"}
            </Text>
          </Touchable>
        ) : (
          <View />
        )}
        <Touchable style={styles.record} onPress={() => routeTo("practiseRecord")}>
          <Text style={styles.link}>{itn("practiseRecord")}</Text>
        </Touchable>
      </View>
    </View>
  );
});

const styles = ScaledStyleSheet.create({
  bar: { backgroundColor: "#fff" },
  row: { ...column, ...globalStyles.rowItemBetweenCenter, height: 44 },
  campus: { flexShrink: 1, height: "100%", justifyContent: "center", paddingHorizontal: 15 },
  name: { fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  record: { height: "100%", justifyContent: "center", paddingHorizontal: 15 },
  link: { fontSize: 14, color: globalColors.contentColor },
});
