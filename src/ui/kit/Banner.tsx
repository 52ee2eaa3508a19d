import { Children, type ReactNode } from "react";
import { Carousel, type CarouselProps } from "./Carousel";

export interface BannerProps extends CarouselProps {
  autoplay?: boolean;
  /** Milliseconds. */
  autoplayInterval?: number;
  infinite?: boolean;
  /** The slides. */
  children?: ReactNode;
}

/** The carousel in the words that screens use for it. */
export const Banner = ({
  autoplay,
  autoplayInterval,
  infinite,
  children,
  ...others
}: BannerProps) => (
  <Carousel
    scrollInterval={autoplayInterval}
    isAutoScroll={autoplay}
    isSeamlessScroll={infinite}
    bannerComponents={Children.toArray(children)}
    {...others}
  />
);
