import { observer } from "mobx-react-lite";
import { useEffect, useEffectEvent } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { closeModal } from "../../core/dialogs/dialogs";
import { addEventListener } from "../../core/events/EventListenerHelper";
import { copyText } from "../../core/host/copyText";
import { SharePlatForm } from "../../core/host/hostVocabulary";
import { NativeAction } from "../../core/host/NativeAction";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import type { ShareInfoBean } from "../../school/share/shareBeans";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { shareLink, sharePicture } from "./passOn";
import { SpellPoster } from "./SpellPoster";
import { SHARE_SHOT_IMGAE, type ShareTarget, shareTargets } from "./shareTargets";

export interface ShareViewProps {
  shareInfo: ShareInfoBean;
  /** Offers a poster and the link. */
  needGenerating?: boolean;
  /** It stands in the page of the posters, and needs no button to close it. */
  isPoster?: boolean;
  /** The invitation to a group purchase, whose poster stands above the panel. */
  isSpell?: boolean;
  /** The poster is that of a clock-in challenge. */
  isClockIn?: boolean;
  /** Shared to earn a commission: the caller makes the poster, the sheet shares the link. */
  isDistribute?: boolean;
  clickCallBack?: (target: ShareTarget) => unknown;
  /** One more row of pictures and names. */
  extraShare?: Pick<ShareTarget, "source" | "name">[];
  shareStyle?: StyleProp<ViewStyle>;
}

/** What the poster screen sends to have the poster shared. */
export interface PosterShot {
  item: ShareTarget;
  /** A PNG as Base64 text. */
  url: string;
}

/** The panel from which something is shared. It stays open, so that it can go to several places. */
export const ShareView = observer(function ShareView(props: ShareViewProps) {
  const { shareInfo, needGenerating = false, isPoster = false, isSpell = false } = props;

  const shareShot = useEffectEvent((sent: unknown) => {
    const { item, url } = sent as PosterShot;
    sharePicture(item.platFormType, shareInfo, url);
  });
  useEffect(() => {
    const shots = addEventListener(SHARE_SHOT_IMGAE, shareShot);
    return () => shots.remove();
  }, []);

  return (
    <>
      {isSpell ? <SpellPoster url={shareInfo.cover_img} /> : null}
      <View style={[styles.panel, props.shareStyle]}>
        <View style={styles.tiles}>
          {shareTargets(needGenerating, isSpell).map((target) => (
            <Tile key={target.name} {...target} onPress={() => share(target, props)} />
          ))}
        </View>
        {isPoster ? null : (
          <>
            {props.extraShare ? (
              <View style={[styles.tiles, styles.extra]}>
                {props.extraShare.map((extra) => (
                  <Tile key={extra.name} {...extra} />
                ))}
              </View>
            ) : null}
            <Touchable style={styles.cancel} onPress={() => closeModal()}>
              <Text style={styles.cancelText}>{itn("cancel")}</Text>
            </Touchable>
          </>
        )}
      </View>
    </>
  );
});

interface TileProps extends Pick<ShareTarget, "source" | "name"> {
  onPress?: () => unknown;
}

const Tile = ({ source, name, onPress }: TileProps) => (
  <Touchable style={styles.tile} onPress={onPress}>
    <Image picture={source} style={styles.icon} />
    <Text style={styles.name}>{name}</Text>
  </Touchable>
);

function share(target: ShareTarget, sheet: ShareViewProps): unknown {
  const { shareInfo, isDistribute = false, clickCallBack } = sheet;
  const { platFormType } = target;
  if (platFormType === SharePlatForm.LINK) return copyText(shareInfo.short_url || shareInfo.url);
  if (platFormType === SharePlatForm.GENERATE) return makePoster(target, sheet);
  if (clickCallBack && !isDistribute) return clickCallBack(target);
  return shareLink(platFormType, shareInfo);
}

function makePoster(target: ShareTarget, sheet: ShareViewProps): unknown {
  const { shareInfo, isDistribute, isSpell, isClockIn = false, clickCallBack } = sheet;
  if (isSpell && !isDistribute) return NativeAction.saveToCameraRoll(shareInfo.cover_img);
  closeModal();
  if (isDistribute) return clickCallBack?.(target);
  return routeTo("share", {
    punchClock: isClockIn,
    id: shareInfo.id,
    shareUrl: shareInfo.url,
    abstract: shareInfo.content,
    shareTitle: shareInfo.title,
  });
}

const styles = ScaledStyleSheet.create({
  panel: { backgroundColor: "#fff", borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  tiles: { flexDirection: "row", flexWrap: "wrap", rowGap: 20, paddingVertical: 20 },
  extra: { paddingTop: 0 },
  tile: { width: "25%", alignItems: "center" },
  icon: { width: 44, height: 44 },
  name: { marginTop: 8, fontSize: 12, color: globalColors.contentColor },
  cancel: {
    ...globalStyles.center,
    height: 76,
    borderTopWidth: 16,
    borderColor: globalColors.backgroundColor,
  },
  cancelText: { fontSize: 16, color: globalColors.titleColor },
});
