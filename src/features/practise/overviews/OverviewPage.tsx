import type { ComponentProps } from "react";
import { View } from "react-native";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { TitledPage } from "../../../ui/page/TitledPage";
import { LoadedView } from "../../../ui/states/LoadedView";
import { MISTAKE_REMOVED } from "../answering/ownQuestions";

type Props<Content> = ComponentProps<typeof LoadedView<Content>>;

/** The frame of the mistakes and of the favourites. */
export const OverviewPage = <Content,>({ children, ...props }: Props<Content>) => (
  <TitledPage>
    {/* The learner may come back from practising, which removes questions from these lists. */}
    <LoadedView {...props} renewOn={[MISTAKE_REMOVED]} canPull>
      {(content) => <View style={styles.content}>{children(content)}</View>}
    </LoadedView>
  </TitledPage>
);

const styles = ScaledStyleSheet.create({
  content: { ...column, flexGrow: 1, padding: 12, gap: 12 },
});
