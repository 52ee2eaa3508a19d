/*
 * Draws one poster as large as its place allows, with a band of texts and a QR code over the
 * lowest fifth. Two sizes must be known first: that of the place, from onLayout, and that of the
 * background, from usePictureSize. Until then a spinner stands there, or a notice if the
 * background fails. The caller's ref belongs to the sized view alone, so there is nothing to
 * capture before that.
 */
import { type Ref, useState } from "react";
import { StyleSheet, View, type ViewInstance } from "react-native";
import { globalRouter } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { ShareInfoBean } from "../../school/share/shareBeans";
import { Image } from "../../ui/kit/Image";
import { Spinner } from "../../ui/kit/Spinner";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { usePictureSize } from "../../ui/media/usePictureSize";
import { EmptyStateView } from "../../ui/states/EmptyStateView";
import { posterSize, type Size } from "./posterSize";

interface Props {
  /** What is shared: everything on it goes into the picture. */
  ref: Ref<ViewInstance>;
  data: ShareInfoBean;
  /** The picture of the QR code. */
  codeUrl: string;
  isPunchClock: boolean;
}

/** A poster: the school's background, with a band that says what it invites to. */
export function SharePosterItem({ ref, data, codeUrl, isPunchClock }: Props) {
  // Undefined until the first layout. A later one, as after a turn of the device, sets it anew and
  // resizes the poster.
  const [place, setPlace] = useState<Size>();
  const cover = usePictureSize(data.cover_img);
  // In a place of 345 × 600 a background of 750 × 1206 is drawn 345 wide and about 555 high.
  const size = place && cover.size && posterSize(place, cover.size);
  return (
    <View
      style={[globalStyles.flex, globalStyles.center]}
      onLayout={({ nativeEvent }) => setPlace(nativeEvent.layout)}
    >
      {size ? (
        <View ref={ref} style={[styles.poster, size]} collapsable={false}>
          <Image url={data.cover_img} style={StyleSheet.absoluteFill} alt="海报" />
          {isPunchClock ? (
            <ClockInBand data={data} codeUrl={codeUrl} height={size.height} />
          ) : codeUrl ? (
            <Band data={data} codeUrl={codeUrl} height={size.height} />
          ) : null}
          <CloseButton />
        </View>
      ) : (
        <>
          {cover.hasFailed ? <EmptyStateView emptyText="海报加载失败" /> : <Spinner />}
          <CloseButton />
        </>
      )}
    </View>
  );
}

/**
 * The poster carries this button in both of its states; ShareScreen draws one itself while it has
 * no posters.
 */
export const CloseButton = () => (
  <Touchable style={styles.close} onPress={() => globalRouter.goBack()} label="关闭">
    <Image picture="module_study_study_close" style={styles.closeIcon} />
  </Touchable>
);

interface BandProps {
  data: ShareInfoBean;
  codeUrl: string;
  /** The height of the whole poster. */
  height: number;
}

/**
 * The code's side is a sixth of the poster's height against the band's fifth: on a poster 600
 * high, 100 in a band of 120, which leaves 10 above and below.
 */
const Band = ({ data, codeUrl, height }: BandProps) => (
  <View style={[styles.band, { height: height / 5 }]}>
    <View style={globalStyles.flex}>
      <Text style={styles.title} numberOfLines={2}>
        {data.title}
      </Text>
      <Text style={styles.text} numberOfLines={2}>
        {data.content}
      </Text>
    </View>
    <Code url={codeUrl} side={height / 6} />
  </View>
);

/**
 * The number of participants stands under the code, so the code is smaller: on a poster 600 high
 * it takes 75 of the 120. Unlike Band, this one is drawn without a code too.
 */
const ClockInBand = ({ data, codeUrl, height }: BandProps) => (
  <View style={[styles.band, { height: height / 5 }]}>
    <View style={globalStyles.flex}>
      <Text style={styles.title} numberOfLines={1}>
        {data.title}
      </Text>
      <Text style={styles.text}>奖金：{data.money_award}</Text>
      <Text style={styles.text}>
        {data.start_date} ~ {data.end_date}
      </Text>
    </View>
    <View style={styles.joined}>
      <Code url={codeUrl} side={height / 8} />
      <Text style={styles.text}>已参与{data.join_num}</Text>
    </View>
  </View>
);

/**
 * An empty address draws nothing. That matters to the clock-in band alone, as Band isn't drawn
 * without a code.
 */
const Code = ({ url, side }: { url: string; side: number }) =>
  url ? <Image url={url} style={{ width: side, height: side }} alt="二维码" /> : null;

const styles = ScaledStyleSheet.create({
  poster: { borderRadius: 15, overflow: "hidden", backgroundColor: globalColors.splitLine },
  close: { position: "absolute", top: 10, right: 10 },
  closeIcon: { width: 22, height: 22 },
  band: {
    ...globalStyles.rowItemCenter,
    position: "absolute",
    right: 0,
    bottom: 0,
    left: 0,
    gap: 12,
    paddingHorizontal: 12,
    backgroundColor: "rgba(0, 0, 0, 0.6)",
  },
  title: { fontSize: 15, fontWeight: "bold", color: "#fff" },
  text: { marginTop: 4, fontSize: 13, color: "#fff" },
  joined: { alignItems: "center" },
});
