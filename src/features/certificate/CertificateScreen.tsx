/*
 * Shows the learner's certificates in two tabs, each with a paged list of its own. One table gives
 * both the tab titles and the lists, and its `type` decides what a list fetches and whether its
 * cards show number, time and picture.
 */
import { View } from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Tabs } from "../../ui/kit/Tabs";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { TitledPage } from "../../ui/page/TitledPage";
import { useNextScreens } from "../../ui/page/useNextScreens";
import { CertificateApi, CertificateListType } from "./CertificateApi";
import { CertificateView } from "./CertificateView";

/**
 * Titles and lists are both made from this array in its order, so a tab can't get the other's
 * list.
 */
const TABS = [
  { title: "已获取", type: CertificateListType.OBTAINED },
  { title: "待获取", type: CertificateListType.TO_OBTAIN },
];

/** What the learner has earned, and what is still to be earned. */
export default function CertificateScreen() {
  // `certificateShow` opens from a card's button, `courseDetail` from a course link in the
  // conditions sheet that the card opens.
  useNextScreens("certificateShow", "courseDetail");
  return (
    <TitledPage>
      <Tabs tabs={TABS}>
        {TABS.map(({ type }) => (
          <RefreshListView
            key={type}
            onFetch={(page) => CertificateApi.getCert(type, page)}
            renderItem={({ item }) => (
              <View style={styles.card}>
                <CertificateView data={item} isObtain={type === CertificateListType.OBTAINED} />
              </View>
            )}
          />
        ))}
      </Tabs>
    </TitledPage>
  );
}

const styles = ScaledStyleSheet.create({
  card: {
    marginTop: 10,
    marginHorizontal: 15,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: "#fff",
  },
});
