/*
 * Shows a scanned question bank as a picture and a tree of knowledge points. The surrounding page
 * gets the calls that load the bank and exchange a code, and its child function draws the loaded
 * bank. The picture is drawn without asking for a login, whereas the points need one.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { globalStore } from "../../../school/globalStore";
import type { PractiseBottomBean } from "../../../school/practise/practiseBeans";
import { Image } from "../../../ui/kit/Image";
import { PageScroll } from "../../../ui/kit/PageScroll";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import { LoginInvitation } from "../../../ui/states/LoginInvitation";
import { PractiseBottom } from "../home/PractiseBottom";
import { TreeCard } from "../TreeCard";
import { PointApi } from "./PointApi";
import { ScannedPage } from "./ScannedPage";

/** The question bank behind a printed code: its knowledge points, each to be practised. */
export default function PointScreen(props: ScreenProps<"point">) {
  const { bank_id = 0 } = globalRouter.getParams(props);
  // Both calls use the same bank_id, so the code is exchanged for the bank on show. Either a
  // picture or points are enough to draw the page; with neither the empty state appears.
  return (
    <ScannedPage
      load={() => PointApi.getBankPointDetail(bank_id)}
      exchange={(code) => PointApi.exchangeBankCode(bank_id, code)}
    >
      {({ img_url, points }) =>
        img_url || points.length > 0 ? (
          <PageScroll style={globalStyles.flex} contentContainerStyle={styles.content}>
            {img_url ? <Image url={img_url} style={styles.banner} /> : null}
            <Points points={points} />
          </PageScroll>
        ) : (
          <EmptyStateView />
        )
      }
    </ScannedPage>
  );
}

const Points = observer(function Points({ points }: { points: readonly PractiseBottomBean[] }) {
  // Checked before the login, so that a bank without points invites nobody to sign in for nothing.
  if (points.length === 0) return null;
  // Read inside an observer, so the tree takes the invitation's place once the learner signs in.
  if (!globalStore.accountStore.isLogin)
    return <LoginInvitation text={itn("loginSpecail")} style={styles.invitation} />;
  return (
    <View style={styles.points}>
      <TreeCard>
        <PractiseBottom nodes={points} isPoint />
      </TreeCard>
    </View>
  );
});

/**
 * The ratio sets the banner's height from its width: 375 wide gives 168 high.
 */
const styles = ScaledStyleSheet.create({
  content: { ...column, flexGrow: 1, paddingBottom: 12 },
  banner: { width: "100%", aspectRatio: 375 / 168, marginBottom: 24 },
  points: { marginHorizontal: 12 },
  invitation: { flexGrow: 0, minHeight: 246 },
});
