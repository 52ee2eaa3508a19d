import type { ComponentProps, ReactNode } from "react";
import { HeaderView } from "./HeaderView";
import { WrapWithSafeImpl } from "./wrapWithSafe";

type Bar = ComponentProps<typeof HeaderView>;

interface Props extends Pick<Bar, "title" | "onBack" | "rightView" | "isShowBottomLine"> {
  /** For buttons at its foot, which an iPhone's line would cover. */
  isBottomSafe?: boolean;
  /** Grey otherwise. */
  isWhite?: boolean;
  children?: ReactNode;
}

/** The frame of a page: the title bar, and below it what the page shows, clear of the phone's own bars. */
export const TitledPage = ({ isBottomSafe, isWhite, children, ...bar }: Props) => (
  <WrapWithSafeImpl
    style={isWhite && white}
    bottomSafeProps={isBottomSafe ? { isBottomSafe } : undefined}
    component={
      <>
        <HeaderView {...bar} />
        {children}
      </>
    }
  />
);

const white = { backgroundColor: "#fff" };
