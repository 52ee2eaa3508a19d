/*
 * Gives the browser's video element the same props and handle as the web view player. Pausing and
 * seeking act on the element directly, and its events go back through the callbacks.
 */
import { useEffect, useImperativeHandle, useRef } from "react";
import { View } from "react-native";
import type { VideoProps } from "./VideoView";

/** Plays a film, without controls. */
export function VideoView({
  ref,
  url,
  poster,
  paused = false,
  muted = false,
  loop = false,
  style,
  onLoad,
  onSize,
  onProgress,
  onEnd,
  onPausedChange,
  onError,
}: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  useImperativeHandle(
    ref,
    () => ({
      seek(time) {
        if (video.current) video.current.currentTime = time;
      },
    }),
    [],
  );
  // Runs after mounting too, so a film that isn't paused starts by itself.
  useEffect(() => {
    const film = video.current;
    if (!film) return;
    // When the browser refuses to play, the caller hears the film's real state and can show it as
    // paused.
    if (paused) film.pause();
    // Browsers play nothing with sound before the first tap.
    else film.play().catch(() => onPausedChange?.(film.paused));
  }, [paused]);

  useEffect(() => {
    // Without an address no browser reports the failure.
    if (!url) onError?.();
  }, [url]);

  return (
    <View style={style}>
      <video
        ref={video}
        src={url || undefined}
        poster={poster}
        muted={muted}
        loop={loop}
        playsInline
        style={{ width: "100%", height: "100%", objectFit: "contain" }}
        onLoadedMetadata={({ currentTarget }) => {
          onLoad?.(currentTarget.duration);
          // A film of 1920 by 1080 gives about 1.78; the size is known only once the metadata has
          // loaded.
          onSize?.(currentTarget.videoWidth / currentTarget.videoHeight);
        }}
        onTimeUpdate={({ currentTarget }) => onProgress?.(currentTarget.currentTime)}
        onPlay={() => onPausedChange?.(false)}
        onPause={() => onPausedChange?.(true)}
        onEnded={onEnd}
        onError={onError}
      />
    </View>
  );
}
