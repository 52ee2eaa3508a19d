import { useEffect } from "react";
import { View } from "react-native";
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
  const { play, pause } = store;
  useEffect(() => pause, [pause]);
  return (
    <View style={styles.frame}>
      <LoadedView
        // A player that has begun keeps its film.
        isForm
        load={() => ClockinApi.getVideoToken(videoId)}
        failedView={(_, retry) => (
          <View style={[globalStyles.flex, globalStyles.center]}>
            <Text style={styles.reason}>视频加载失败</Text>
            <Button type="primary" size="middle" onPress={retry}>
              重试
            </Button>
          </View>
        )}
      >
        {(film) => <StepPlayer videoId={videoId} film={film} onPlay={play} onPause={pause} />}
      </LoadedView>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  frame: { aspectRatio: 375 / 190, marginTop: 12, backgroundColor: "#000" },
  reason: { marginBottom: 12, fontSize: 14, color: globalColors.supportLightColor },
});
