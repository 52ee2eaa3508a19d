/*
 * Keeps the number of the open page in `page` and shows one of two pages by it: the list of offers
 * for 0, the learner's own groups for 1. The bottom switch gets that number and the setter, so a
 * press there comes back as a new render with the other page.
 */
import { useState } from "react";
import { View } from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { KeptPage } from "../../ui/page/KeptPage";
import { TitledPage } from "../../ui/page/TitledPage";
import { useNextScreens } from "../../ui/page/useNextScreens";
import { GroupListPage } from "./mall/GroupListPage";
import { GroupBottomSwitch } from "./mine/GroupBottomSwitch";
import { MyGroupPageContainer } from "./mine/MyGroupPageContainer";

/** What can be bought in a group, and the learner's own group buys. */
export default function GroupScreen() {
  // The list stays mounted for 1 and only gets `isOpen` as false, so it keeps its state.
  const [page, setPage] = useState(0);
  useNextScreens("courseDetail", "goodsDetail", "orderList");
  return (
    <TitledPage isBottomSafe>
      <View style={styles.pages}>
        <KeptPage isOpen={page === 0}>
          <GroupListPage />
        </KeptPage>
        {/* Loads anew each time that it opens. */}
        {page === 1 ? (
          <KeptPage isOpen>
            <MyGroupPageContainer />
          </KeptPage>
        ) : null}
      </View>
      <GroupBottomSwitch tabIndex={page} onTabCheck={setPage} />
    </TitledPage>
  );
}

const styles = ScaledStyleSheet.create({
  pages: { flex: 1, overflow: "hidden", backgroundColor: "#fff" },
});
