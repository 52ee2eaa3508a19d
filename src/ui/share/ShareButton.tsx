import { useRef } from "react";
import { StyleSheet } from "react-native";
import type { Id } from "../../core/beans";
import { NativeAction } from "../../core/host/NativeAction";
import { Image } from "../kit/Image";
import { Touchable } from "../kit/Touchable";
import { ShareHelper } from "./ShareHelper";

interface Props {
  id: Id;
  /** One of `ShareContentType`. */
  type: number;
  /** Shows it also where neither WeChat nor QQ is installed. */
  isAlwaysShown?: boolean;
}

/** How long (ms) further presses are ignored. */
const PAUSE = 10_000;

/** `share`, for a button that rests after a press. */
export function useSharePause(share: () => Promise<void>): () => Promise<void> | undefined {
  const freeAt = useRef(0);
  return () => {
    if (performance.now() < freeAt.current) return undefined;
    freeAt.current = performance.now() + PAUSE;
    return share();
  };
}

/** Shares a detail page, from its title bar. */
export function ShareButton({ id, type, isAlwaysShown = false }: Props) {
  const share = useSharePause(() => ShareHelper.alertShareView(id, false, 0, type));
  if (!isAlwaysShown && !NativeAction.isShowShareButton()) return null;
  return (
    <Touchable onPress={share} label="分享">
      <Image picture="module_common_ic_share" style={styles.icon} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ icon: { width: 25, height: 25 } });
