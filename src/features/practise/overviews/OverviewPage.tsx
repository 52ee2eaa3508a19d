import type { ComponentProps } from "react";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { HeaderView } from "../../../ui/page/HeaderView";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { LoadedView } from "../../../ui/states/LoadedView";
import { MISTAKE_REMOVED } from "../answering/ownQuestions";

interface Props<Content> extends ComponentProps<typeof LoadedView<Content>> {
  title: string;
}

/** The frame of the mistakes and of the favourites. */
export const OverviewPage = <Content,>({ title, children, ...props }: Props<Content>) =>
  wrapWithSafe(
    <View style={styles.page}>
      <HeaderView title={title} />
      {/* The learner may come back from practising, which removes questions from these lists. */}
      <LoadedView {...props} renewOn={[MISTAKE_REMOVED]} canPull>
        {(content) => <View style={styles.content}>{children(content)}</View>}
      </LoadedView>
    </View>,
  );

const styles = ScaledStyleSheet.create({
  page: { ...globalStyles.flex, backgroundColor: globalColors.backgroundColor },
  content: { ...column, flexGrow: 1, padding: 12, gap: 12 },
});
