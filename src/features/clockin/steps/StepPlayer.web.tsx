import { useEffect } from "react";
import { FilmPlayer } from "../../../ui/media/FilmPlayer.web";
import type { StepPlayerProps } from "./StepPlayer";

/** Plays the film of a step in the browser. What waits for the network doesn't count as played. */
export function StepPlayer({ film, onPlay, onPause, onFail }: StepPlayerProps) {
  useEffect(() => {
    if (!film.url) onFail("这个视频请到手机 App 里观看");
  }, []);
  return (
    <FilmPlayer
      src={film.url || undefined}
      autoPlay={false}
      onPlaying={onPlay}
      onWaiting={onPause}
      onPause={onPause}
      onEnded={onPause}
      onError={() => onFail()}
    />
  );
}
