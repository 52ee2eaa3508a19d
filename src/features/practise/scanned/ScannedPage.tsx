import { type ReactNode, useState } from "react";
import { globalColors } from "../../../core/style/colors";
import { YesOrNoEnum } from "../../../school/common/constants";
import { BackView } from "../../../ui/page/BackView";
import { wrapWithBottomSafe } from "../../../ui/page/wrapWithSafe";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import { LoadDataContainerView } from "../../../ui/states/LoadDataContainerView";
import { ExchangeCodeModal } from "./ExchangeCodeModal";

interface Props<Reply> {
  load: () => Promise<Reply>;
  onLoad: (reply: Reply) => void;
  /** Unlocks the content with a code. */
  exchange: (code: string) => Promise<unknown>;
  /** The page was opened from a shared link. */
  isShared: boolean;
  children: ReactNode;
}

/** What a printed code leads to. Locked content takes another code, and is gone for who has none. */
export function ScannedPage<Reply extends { is_exchange: number }>({
  load,
  onLoad,
  exchange,
  isShared,
  children,
}: Props<Reply>) {
  const [isLocked, setLocked] = useState(false);
  const [isGivenUp, setGivenUp] = useState(false);
  const giveUp = () => {
    setLocked(false);
    setGivenUp(true);
  };
  return wrapWithBottomSafe(
    <>
      <LoadDataContainerView
        onFetch={load}
        onLoadSuccess={(reply) => {
          onLoad(reply);
          setLocked(reply.is_exchange === YesOrNoEnum.NO);
        }}
        style={{ backgroundColor: globalColors.backgroundColor }}
      >
        {isGivenUp ? <EmptyStateView emptyText="请重新进入扫码" /> : children}
      </LoadDataContainerView>
      {isShared ? <BackView title="前往首页练习" /> : null}
      <ExchangeCodeModal
        isOpen={isLocked}
        exchange={exchange}
        onExchanged={() => setLocked(false)}
        onGiveUp={giveUp}
      />
    </>,
  );
}
