import { FilmPlayer } from "../../../ui/media/FilmPlayer.web";
import type { StepPlayerProps } from "./StepPlayer";

/** Plays the film of a step in the browser. What waits for the network doesn't count as played. */
export const StepPlayer = ({ film, onPlay, onPause }: StepPlayerProps) => (
  <FilmPlayer
    src={film.url}
    autoPlay={false}
    onPlaying={onPlay}
    onWaiting={onPause}
    onPause={onPause}
    onEnded={onPause}
  />
);
