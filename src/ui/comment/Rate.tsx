/*
 * Draws a rating as a row of pictures and, unless `readonly` is set, turns taps into new ratings.
 * `shown` decides what is drawn, while `given` remembers the last tap and decides whether the next
 * one gives a half or a whole star. A tap sets both before the caller hears of it.
 */
import { useState } from "react";
import { type ImageStyle, type StyleProp, View } from "react-native";
import type { PictureKey } from "../../core/pictures/images";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { Touchable } from "../kit/Touchable";
import { useStateFrom } from "../kit/useStateFrom";

interface Props {
  rate?: number | string;
  onGetRate?: (rate: number) => void;
  readonly?: boolean;
  starLen?: number;
  /** A tap gives half a star, the next one the whole. */
  halfStart?: boolean;
  starStyle?: StyleProp<ImageStyle>;
  /** An empty star, a full one and a half one. */
  starImg?: PictureKey;
  starImgHover?: PictureKey;
  halfImg?: PictureKey;
}

const ABOVE_AND_BELOW = { top: 15, bottom: 15 };

/** A row of stars, to show a rating or to give one. */
export function Rate({
  rate = 0,
  onGetRate,
  readonly = false,
  starLen = 5,
  halfStart = false,
  starStyle,
  starImg = "module_common_icon_ques_collect",
  starImgHover = "module_common_icon_ques_collect_hover",
  halfImg = "module_common_halfStar",
}: Props) {
  // Kept apart from `shown`, so that a rating of 4.5 from the caller isn't taken for a tap that
  // gave a half.
  const [given, setGiven] = useState<number>();
  const [shown, setShown] = useStateFrom(Number(rate));

  const press = (star: number) => {
    // `star` counts from 0, so the third star gives 2.5 and then 3. What counts is the last rating
    // given, not the star that was tapped: after 2.5, a tap on the fifth star gives 5.
    const next = halfStart && !isHalf(given) ? star + 0.5 : star + 1;
    setGiven(next);
    setShown(next);
    onGetRate?.(next);
  };
  const pictureOf = (star: number) => {
    // This must come before the comparison below. At 3.5 the star 3 is the half one, but 3 < 3.5
    // would draw it full.
    if (isHalf(shown) && star === shown - 0.5) return halfImg;
    return star < shown ? starImgHover : starImg;
  };
  // For screen readers the star that is begun is the chosen one: at 2.5 the third is checked.
  return (
    <View
      style={styles.row}
      role={readonly ? "img" : "radiogroup"}
      aria-label={readonly ? `${shown}星` : "星级"}
    >
      {Array.from({ length: starLen }, (_, star) => (
        <Touchable
          // biome-ignore lint/suspicious/noArrayIndexKey: a star is its place
          key={star}
          hitSlop={ABOVE_AND_BELOW}
          onPress={readonly ? undefined : () => press(star)}
          {...(!readonly && {
            role: "radio",
            "aria-checked": star + 1 === Math.ceil(shown),
            label: `${star + 1}星`,
          })}
        >
          <Image picture={pictureOf(star)} style={[styles.star, starStyle]} />
        </Touchable>
      ))}
    </View>
  );
}

/**
 * Before the first tap this sees "undefined", which isn't a half.
 */
const isHalf = (rate: number | undefined) => String(rate).endsWith(".5");

const styles = ScaledStyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  star: { width: 16, height: 16, marginRight: 4 },
});
