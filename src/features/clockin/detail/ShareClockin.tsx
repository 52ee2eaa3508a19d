/*
 * Draws the share button where the host allows one, and on a press hands the sheet a promise of
 * its content. `contentOf` asks for the share data and the poster together, then builds the link
 * to the challenge.
 */
import { StyleSheet } from "react-native";
import type { Id } from "../../../core/beans";
import { NativeAction } from "../../../core/host/NativeAction";
import { pathOf } from "../../../core/router/linkPaths";
import { getBaseH5Url } from "../../../school/config/webAddress";
import { ShareApi } from "../../../school/share/ShareApi";
import { Image } from "../../../ui/kit/Image";
import { Touchable } from "../../../ui/kit/Touchable";
import type { ShareViewProps } from "../../../ui/share/ShareView";
import { showShareSheet } from "../../../ui/share/showShareSheet";

/** Shares a challenge, from its title bar. */
export const ShareClockin = ({ id }: { id: Id }) =>
  NativeAction.isShowShareButton() ? (
    <Touchable onPress={() => showShareSheet(contentOf(id))} label="分享">
      <Image picture="module_common_ic_share" style={styles.icon} />
    </Touchable>
  ) : null;

const SOURCE = "share_source=";

/** Offers a poster only if the school has drawn one. */
async function contentOf(id: Id): Promise<ShareViewProps> {
  // A failed poster request only means no poster, but a failed `clockInShare` rejects the whole
  // content.
  const [shared, hasPoster] = await Promise.all([
    ShareApi.clockInShare(id),
    ShareApi.clockInTakeInfo(id).then(
      ({ poster_img }) => poster_img.includes("http"),
      () => false,
    ),
  ]);
  // Keeps what follows the marker: a link ending in "share_source=1" gives "1", one without it
  // gives 0.
  const share_source = shared.url.includes(SOURCE) ? shared.url.split(SOURCE).pop() : 0;
  const url = getBaseH5Url().replace(/\/$/, "") + pathOf("clockinDetail", { id, share_source });
  // `id` and `url` come after the spread so that they replace those in `shared`.
  return { shareInfo: { ...shared, id, url }, needGenerating: hasPoster, isClockIn: hasPoster };
}

const styles = StyleSheet.create({ icon: { width: 22, height: 22 } });
