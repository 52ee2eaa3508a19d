/*
 * Shows a picture viewer and a video player with a separate seek bar. The video sample owns the
 * paused flag, the duration and the time; player, button and bar all read and write these, and
 * only the release of the bar reaches the player through its ref.
 */
import { useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { showToast } from "../src/core/dialogs/dialogs";
import { Button } from "../src/ui/kit/Button";
import { PictureViewer } from "../src/ui/media/PictureViewer";
import { SeekBar } from "../src/ui/media/SeekBar";
import { type VideoHandle, VideoView } from "../src/ui/media/VideoView";
import { Sample } from "./frame/Sample";
import type { Family } from "./frame/shelves";

const PICTURES = ["course-101.jpg", "avatar-1.jpg", "missing.jpg", "landing.jpg"];

/**
 * Index 1 opens the viewer on the second picture, so there is one to go back to.
 */
const Pictures = () => (
  <PictureViewer
    urls={PICTURES.map((name) => `/demo/media/${name}`)}
    index={1}
    onClose={() => showToast("关闭")}
  />
);

function Video() {
  const player = useRef<VideoHandle>(null);
  const [paused, setPaused] = useState(true);
  // Stays at 1, not 0, until `onLoad` brings the real length.
  const [duration, setDuration] = useState(1);
  // Written by the player as it plays and by the bar while it's dragged. Dragging moves only this
  // number; the video jumps on release.
  const [time, setTime] = useState(0);
  return (
    <ScrollView>
      <Sample title="VideoView">
        <VideoView
          ref={player}
          url="/demo/media/lesson-11.mp4"
          paused={paused}
          style={{ height: 200, marginBottom: 15 }}
          onLoad={setDuration}
          onProgress={setTime}
          onPausedChange={setPaused}
        />
        <Button onPress={() => setPaused(!paused)}>{paused ? "播放" : "暂停"}</Button>
      </Sample>
      <View style={{ backgroundColor: "#666" }}>
        <SeekBar
          style={{ margin: 15 }}
          value={time}
          duration={duration}
          onSlide={setTime}
          onRelease={(released) => player.current?.seek(released)}
        />
      </View>
    </ScrollView>
  );
}

export default { Pictures, Video } satisfies Family;
