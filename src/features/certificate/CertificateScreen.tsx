import { View } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { Tabs } from "../../ui/kit/Tabs";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { HeaderView } from "../../ui/page/HeaderView";
import { useNextScreens } from "../../ui/page/useNextScreens";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { CertificateApi, CertificateListType } from "./CertificateApi";
import { CertificateView } from "./CertificateView";

const TABS = [
  { title: "已获取", type: CertificateListType.OBTAINED },
  { title: "待获取", type: CertificateListType.TO_OBTAIN },
];

/** What the learner has earned, and what is still to be earned. */
export default function CertificateScreen() {
  useNextScreens("certificateShow", "courseDetail");
  return wrapWithSafe(
    <View style={globalStyles.flex}>
      <HeaderView title={itn("certificate")} />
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
    </View>,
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
