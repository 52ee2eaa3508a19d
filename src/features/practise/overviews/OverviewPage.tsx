import { type ReactNode, useRef } from "react";
import { View } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { RouteFocus } from "../../../ui/kit/RouteFocus";
import { HeaderView } from "../../../ui/page/HeaderView";
import { wrapWithBottomSafe } from "../../../ui/page/wrapWithSafe";
import {
  type LoadDataContainerHandle,
  LoadDataContainerView,
} from "../../../ui/states/LoadDataContainerView";

interface Props {
  title: string;
  load: () => Promise<void>;
  children: ReactNode;
}

/** The frame of the mistakes and of the favourites. */
export function OverviewPage({ title, load, children }: Props) {
  const container = useRef<LoadDataContainerHandle>(null);
  return wrapWithBottomSafe(
    <>
      <HeaderView title={title} />
      {/* Questions leave these lists while they are practised. */}
      <RouteFocus callback={() => void container.current?.loadData(false)} />
      <LoadDataContainerView
        ref={container}
        onFetch={load}
        keepsContent
        enableRefresh
        style={styles.page}
      >
        <View style={styles.content}>{children}</View>
      </LoadDataContainerView>
    </>,
  );
}

const styles = ScaledStyleSheet.create({
  page: { backgroundColor: globalColors.backgroundColor },
  content: { ...column, flexGrow: 1, padding: 12, gap: 12 },
});
