import type { ReactNode } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { getStatusBarHeight, isWeb } from "../../core/platform/platform";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Cover } from "../cards/Cover";
import { Text } from "../kit/Text";
import { HEAD_VIEW_HEIGHT } from "../page/HeaderView";
import { COVER_HEIGHT } from "../page/PositionStore";
import { FormerPrice } from "../price/FormerPrice";
import { PriceView } from "../price/PriceView";

interface Props {
  cover: string;
  /** A little lower than most, or square, for pictures of things. */
  shape?: "wide" | "low" | "square";
  /** The picture reaches up to the window's edge, and the page's buttons float over it. */
  isUnderButtons?: boolean;
  /** What the thing is and what it costs. */
  children: ReactNode;
}

/** The top of a detail page: the picture, and below it what it stands for; beside it in a wide window. */
export function DetailHead({ cover, shape = "wide", isUnderButtons = false, children }: Props) {
  const window = useWindowDimensions();
  const isWide = window.width >= 768;
  const narrowCovers = {
    wide: { height: COVER_HEIGHT },
    low: lines.low,
    square: { height: Math.min(window.width, window.height / 2) },
  };
  const wideCover = shape === "square" ? styles.wideSquare : styles.wideCover;
  return (
    <View style={isWide && styles.wide}>
      <Cover url={cover} style={[styles.cover, isWide ? wideCover : narrowCovers[shape]]} />
      <View style={isWide && [globalStyles.flex, isUnderButtons && styles.belowButtons]}>
        {children}
      </View>
    </View>
  );
}

interface PricesProps {
  price: number;
  /** Crossed out, unless it is the same. */
  former: number;
  fontSize: number;
  /** At the right. */
  note: string;
}

export const DetailPrices = ({ price, former, fontSize, note }: PricesProps) => (
  <View style={lines.prices}>
    <PriceView price={price} fontSize={fontSize} />
    {former === price ? null : <FormerPrice price={former} fontSize={13} />}
    <Text style={lines.note}>{note}</Text>
  </View>
);

const lines = ScaledStyleSheet.create({
  low: { height: 230 },
  prices: { ...globalStyles.rowItemCenter, gap: 8 },
  note: { marginLeft: "auto", fontSize: 12, color: globalColors.quietColor },
});

const styles = StyleSheet.create({
  cover: { width: "100%", borderRadius: 0 },
  wide: { flexDirection: "row", backgroundColor: "#fff" },
  belowButtons: { paddingTop: isWeb() ? 0 : getStatusBarHeight() + HEAD_VIEW_HEIGHT },
  wideCover: { width: "45%", height: "auto", aspectRatio: 3 / 2, alignSelf: "flex-start" },
  wideSquare: { width: "36%", height: "auto", aspectRatio: 1, alignSelf: "flex-start" },
});
