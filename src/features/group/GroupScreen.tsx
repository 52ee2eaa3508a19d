import { useState } from "react";
import { View } from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { HeaderView } from "../../ui/page/HeaderView";
import { KeptPage } from "../../ui/page/KeptPage";
import { useNextScreens } from "../../ui/page/useNextScreens";
import { wrapWithBottomSafe } from "../../ui/page/wrapWithSafe";
import { GroupListPage } from "./mall/GroupListPage";
import { GroupBottomSwitch } from "./mine/GroupBottomSwitch";
import { MyGroupPageContainer } from "./mine/MyGroupPageContainer";

/** What can be bought in a group, and the learner's own group buys. */
export default function GroupScreen() {
  const [page, setPage] = useState(0);
  useNextScreens("courseDetail", "goodsDetail", "orderList");
  return wrapWithBottomSafe(
    <>
      <HeaderView title={itn("group")} />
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
    </>,
  );
}

const styles = ScaledStyleSheet.create({
  pages: { flex: 1, overflow: "hidden", backgroundColor: "#fff" },
});
