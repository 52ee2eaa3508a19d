import { useWindowDimensions, View } from "react-native";
import { isPad } from "../../../core/platform/platform";
import { globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Banner } from "../../../ui/kit/Banner";
import { BannerPicture } from "../../../ui/media/BannerPicture";
import type { FloorWapBanner } from "../GoodsApi";

/** The height, as a part of the page's width. */
const RATIO = 0.977;

function useBannerHeight(): number {
  const width = Math.min(useWindowDimensions().width, Number(column.maxWidth));
  return (isPad() ? RATIO / 2 : RATIO) * width;
}

export function FloorBanner({ pictures }: { pictures: readonly FloorWapBanner[] }) {
  const height = useBannerHeight();
  if (pictures.length === 0) return null;
  const slides = pictures.map(({ banner_img }, index) => (
    <View
      // biome-ignore lint/suspicious/noArrayIndexKey: a banner is known by its place
      key={index}
      style={globalStyles.flex}
      // With the focus on a banner, the arrow keys turn to the next one.
      tabIndex={0}
      accessible
      role="img"
      aria-label={`第${index + 1}张，共${pictures.length}张`}
    >
      <BannerPicture url={banner_img} />
    </View>
  ));
  return (
    <View style={{ height }}>
      {slides.length > 1 ? (
        <Banner
          autoplayInterval={2000}
          infinite
          style={globalStyles.flex}
          dotActiveStyle={styles.current}
        >
          {slides}
        </Banner>
      ) : (
        slides
      )}
    </View>
  );
}

/** Keeps the place of the pictures while the page loads. */
export const FloorOutline = () => (
  <View style={[column, styles.outline, { height: useBannerHeight() }]} aria-busy />
);

const styles = ScaledStyleSheet.create({
  current: { width: 16 },
  outline: { backgroundColor: "#ececec" },
});
