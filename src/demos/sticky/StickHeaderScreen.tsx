/*
 * Builds a page of a cover picture, a sticky header and twenty rows, with a ShareHeader after the
 * scrolling part. SvlStickyScrollContent and the header keep the latter in place in a way that
 * depends on the platform, while a PositionStore made for this screen supplies the props of the
 * root view and the opacity of the ShareHeader. The screen is an observer, so it draws again when
 * something observable that it reads changes.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View } from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { COVER_HEIGHT, PositionStore } from "../../ui/page/PositionStore";
import { wrapWithBottomSafe } from "../../ui/page/wrapWithSafe";
import { ShareHeader } from "../../ui/share/ShareHeader";
import { samplePicture } from "../samples";
import { SvlStickyHeaderView } from "./SvlStickyHeaderView";
import { SvlStickyScrollContent } from "./SvlStickyScrollContent";

/** A header that sticks once the cover has scrolled away. */
export default observer(function StickHeaderScreen() {
  const [position] = useState(() => new PositionStore());
  // The sticky header must stay a direct child of SvlStickyScrollContent, which on native looks
  // for it only among those.
  return wrapWithBottomSafe(
    <View {...position.wrapperRootProps()}>
      <SvlStickyScrollContent>
        <Image source={samplePicture()} style={styles.cover} />
        <SvlStickyHeaderView />
        <View>
          {Array.from({ length: 20 }, (_, number) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the rows are their numbers
            <View key={number} style={styles.row}>
              <Text style={styles.number}>{number}</Text>
            </View>
          ))}
        </View>
      </SvlStickyScrollContent>
      <ShareHeader courseId={0} title="课程详情" opacity={position.opacity} />
    </View>,
  );
});

/**
 * The cover stays outside ScaledStyleSheet, so its height is COVER_HEIGHT as it stands.
 */
const styles = {
  cover: { width: "100%", height: COVER_HEIGHT },
  ...ScaledStyleSheet.create({
    row: { height: 50, backgroundColor: "#fff" },
    number: { color: "red" },
  }),
} as const;
