import { type ReactNode, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { orRenew } from "../../../core/http/lost/lostAnswers";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { YesOrNoEnum } from "../../../school/common/constants";
import { BackFromLink } from "../../../ui/page/BackView";
import { wrapWithBottomSafe } from "../../../ui/page/wrapWithSafe";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import { type LoadedHandle, LoadedView } from "../../../ui/states/LoadedView";
import { ExchangeCodeModal } from "./ExchangeCodeModal";

interface Props<Reply> {
  load: () => Promise<Reply>;
  /** Unlocks the content with a code. */
  exchange: (code: string) => Promise<unknown>;
  /** The content has white bars at its top and foot, so the phone's own bars beside them are white, too. */
  hasBars?: boolean;
  children: (reply: Reply) => ReactNode;
}

/** The page behind a printed code. Locked content asks for another code, and is hidden from learners without one. */
export function ScannedPage<Reply extends { is_exchange: number }>({
  load,
  exchange,
  hasBars = false,
  children,
}: Props<Reply>) {
  const [isLocked, setLocked] = useState(false);
  const [isGivenUp, setGivenUp] = useState(false);
  const page = useRef<LoadedHandle>(null);
  return wrapWithBottomSafe(
    <View style={styles.page}>
      <LoadedView
        ref={page}
        load={load}
        take={({ is_exchange }) => setLocked(is_exchange === YesOrNoEnum.NO)}
      >
        {(reply) => (isGivenUp ? <EmptyStateView emptyText="请重新进入扫码" /> : children(reply))}
      </LoadedView>
      <BackFromLink title="前往首页练习" />
      <ExchangeCodeModal
        isOpen={isLocked && !isGivenUp}
        exchange={(code) => orRenew(exchange(code), () => page.current?.renew())}
        onExchanged={() => setLocked(false)}
        onGiveUp={() => setGivenUp(true)}
      />
    </View>,
    undefined,
    true,
    hasBars ? undefined : styles.page,
  );
}

const styles = StyleSheet.create({
  page: { ...globalStyles.flex, backgroundColor: globalColors.backgroundColor },
});
