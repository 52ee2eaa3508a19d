import { observer } from "mobx-react-lite";
import { useWindowDimensions, View } from "react-native";
import { getStatusBarHeight, isPad } from "../../../core/platform/platform";
import { globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { BannerBean } from "../../../school/main/mainBeans";
import { Banner } from "../../../ui/kit/Banner";
import { GradientView } from "../../../ui/kit/GradientView";
import { Touchable } from "../../../ui/kit/Touchable";
import { BannerPicture } from "../../../ui/media/BannerPicture";
import { openBanner } from "./homeLinks";
import type { IndexHomeStore } from "./IndexHomeStore";

const RATIO = 0.724;

/** Darkens the picture under the header, whose white texts would be unreadable on a light one. */
const SHADE = ["rgba(0,0,0,0.45)", "rgba(0,0,0,0)"];

/** The pictures at the top of the home page. */
export const HomeBanner = observer(function HomeBanner({ home }: { home: IndexHomeStore }) {
  const { bannerData } = home;
  const window = useWindowDimensions();
  const height = isPad() ? Math.max(0.4 * window.height, 240) : RATIO * window.width;
  // The picture begins below the phone's status bar, as the header does. Otherwise its texts would lie under the tabs.
  const top = isPad() ? 0 : getStatusBarHeight();

  const slides = bannerData.map((banner, index) => (
    <Slide
      // biome-ignore lint/suspicious/noArrayIndexKey: a banner is known by its place
      key={index}
      banner={banner}
      top={top}
      height={height}
      label={`第${index + 1}张，共${bannerData.length}张`}
    />
  ));
  return (
    <View style={[styles.place, { height: top + height }]}>
      {slides.length > 1 ? (
        <Banner autoplayInterval={2000} infinite style={globalStyles.flex} dotStyle={styles.dot}>
          {slides}
        </Banner>
      ) : (
        slides
      )}
      <GradientView
        colors={SHADE}
        style={[styles.shade, { height: top + 110 }]}
        pointerEvents="none"
      />
    </View>
  );
});

interface SlideProps {
  banner: BannerBean;
  /** The height of the status bar above the picture. */
  top: number;
  /** The height of the picture. */
  height: number;
  label: string;
}

const Slide = ({ banner, top, height, label }: SlideProps) => (
  <Touchable
    style={globalStyles.flex}
    activeOpacity={1}
    label={label}
    onPress={() => openBanner(banner)}
  >
    {top > 0 ? (
      <View style={{ height: top, overflow: "hidden" }}>
        <View style={[styles.reflection, { height }]}>
          <BannerPicture url={banner.banner_img} />
        </View>
      </View>
    ) : null}
    <BannerPicture url={banner.banner_img} />
  </Touchable>
);

const styles = ScaledStyleSheet.create({
  place: { backgroundColor: "#ececec" },
  shade: { position: "absolute", top: 0, left: 0, right: 0 },
  reflection: {
    position: "absolute",
    bottom: 0,
    left: 0,
    right: 0,
    transform: [{ scaleY: -1 }],
  },
  dot: { marginBottom: 32 },
});
