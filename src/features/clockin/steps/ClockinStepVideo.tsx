/*
 * Gets a token for the film, then hands it to `StepPlayer`, whose events drive the store's `play`
 * and `pause`. A failure reported by the player replaces the whole loaded view with a notice and a
 * retry button, whereas a failed load shows the same notice from within that view.
 */
import { useEffect, useState } from "react";
import { useWindowDimensions, View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Button } from "../../../ui/kit/Button";
import { Text } from "../../../ui/kit/Text";
import { LoadedView } from "../../../ui/states/LoadedView";
import { ClockinApi } from "../ClockinApi";
import type { ClockinStepStore } from "./ClockinStepStore";
import { StepPlayer } from "./StepPlayer";

interface Props {
  videoId: string;
  store: ClockinStepStore;
}

/** The film of a step. Only the time for which it plays counts. */
export function ClockinStepVideo({ videoId, store }: Props) {
  // Both are called without the store before the dot, so they mustn't rely on `this`.
  const { play, pause } = store;
  // Empty means that nothing has failed. Clearing it on retry mounts a new `LoadedView`, as the
  // old one went with the failure.
  const [failure, setFailure] = useState("");
  // `pause` is the cleanup here, not the effect: it runs when the film leaves the screen, so time
  // can't go on counting without a player.
  useEffect(() => pause, [pause]);
  // Above the button at the foot the whole film can be seen.
  const maxHeight = 0.75 * useWindowDimensions().height;
  return (
    <View style={[styles.frame, { maxHeight }]}>
      {failure ? (
        <Failure reason={failure} onRetry={() => setFailure("")} />
      ) : (
        <LoadedView
          // Loading again would start the film anew.
          isForm
          load={() => ClockinApi.getVideoToken(videoId)}
          failedView={(_, retry) => <Failure reason={NO_FILM} onRetry={retry} />}
        >
          {(film) => (
            <StepPlayer
              videoId={videoId}
              film={film}
              onPlay={play}
              onPause={pause}
              onFail={(reason = NO_FILM) => setFailure(reason)}
            />
          )}
        </LoadedView>
      )}
    </View>
  );
}

const NO_FILM = "视频加载失败";

const Failure = ({ reason, onRetry }: { reason: string; onRetry: () => void }) => (
  <View style={styles.failure} role="alert">
    <Text style={styles.reason}>{reason}</Text>
    <Button type="primary" size="middle" onPress={onRetry}>
      重试
    </Button>
  </View>
);

const styles = ScaledStyleSheet.create({
  frame: { width: "100%", aspectRatio: 375 / 190, marginTop: 12, backgroundColor: "#000" },
  failure: { ...globalStyles.center, flex: 1 },
  reason: { marginBottom: 12, fontSize: 14, color: globalColors.supportLightColor },
});
