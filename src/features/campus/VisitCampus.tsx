/*
 * Draws the campus list and switches the current campus. LoadedCampuses hands over one flat list
 * in which province and city headings stand among the campuses, and PageRows draws it row by row,
 * looking for text in each row's value and school name. The chosen campus lives in the shared
 * campusStore, so a press changes it for whoever reads that store, and then the page is left.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { globalRouter } from "../../core/router/RouterManager";
import { globalColors } from "../../core/style/colors";
import { formColumn } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { CampusBean } from "../../school/campus/CampusStore";
import { globalStore } from "../../school/globalStore";
import { Text } from "../../ui/kit/Text";
import { PageRows } from "../../ui/list/PageRows";
import { SloganWrapper } from "../../ui/page/SloganWrapper";
import { CampusView } from "./CampusView";
import { LoadedCampuses } from "./LoadedCampuses";

/** All campuses by province and city; a press makes one current. Where the school forbids that, the current one alone. */
export const VisitCampus = observer(function VisitCampus() {
  const { campusStore, indexStore } = globalStore;
  // The optional chaining covers a store without a current campus. One whose `school` is empty
  // gets no block of its own either.
  const { currentSchool } = campusStore;
  // A row of type `school` becomes a pressable campus, any other a heading. `isLastItem` may
  // compare with `campuses.length`, because the rows are either that whole list or none: of 8
  // rows, the one at index 7 is last.
  return (
    <LoadedCampuses>
      {(campuses) => (
        <SloganWrapper style={styles.page} isNeedSlogan>
          <View style={formColumn}>
            {currentSchool?.school ? (
              <>
                <Text style={styles.label}>当前校区:</Text>
                <CampusView data={currentSchool} isCurrent />
              </>
            ) : null}
            <PageRows
              rows={indexStore.showSchoolSelect ? campuses : []}
              textOf={({ value, school }) => `${value} ${school}`}
              draw={(row, index) =>
                row.type === "school" ? (
                  <CampusView
                    key={row.id}
                    data={row}
                    isLastItem={index === campuses.length - 1}
                    onPress={() => visit(row)}
                  />
                ) : (
                  // Two provinces may name a city alike.
                  <Text
                    key={`${row.type} ${index}`}
                    style={styles[row.type || "city"]}
                    role="heading"
                  >
                    {row.value}
                  </Text>
                )
              }
            />
          </View>
        </SloganWrapper>
      )}
    </LoadedCampuses>
  );
});

/**
 * Sets the campus before leaving, so that the page underneath finds the new one. Without a page to
 * go back to, home takes this page's place.
 */
function visit(campus: CampusBean): void {
  globalStore.campusStore.setCurrentSchool(campus);
  if (globalRouter.canGoBack()) globalRouter.goBack();
  else globalRouter.replace("home");
}

/**
 * `province` and `city` are looked up by a row's type, so these names must stay equal to the types
 * in the data.
 */
const styles = ScaledStyleSheet.create({
  page: { backgroundColor: "#fff" },
  label: { marginTop: 15, marginHorizontal: 15, fontSize: 12, color: globalColors.quietColor },
  province: {
    paddingHorizontal: 15,
    fontSize: 16,
    lineHeight: 44,
    fontWeight: "600",
    color: globalColors.titleColor,
    backgroundColor: globalColors.backgroundColor,
  },
  city: {
    paddingVertical: 12,
    paddingHorizontal: 15,
    fontSize: 16,
    color: globalColors.titleColor,
  },
});
