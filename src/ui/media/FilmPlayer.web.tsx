import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef, type VideoHTMLAttributes } from "react";

/** A film with the browser's own controls. It plays only while its page is seen. */
export function FilmPlayer({ autoPlay = true, ...props }: VideoHTMLAttributes<HTMLVideoElement>) {
  const video = useRef<HTMLVideoElement>(null);
  const isOnTop = useIsFocused();
  useEffect(() => {
    // When the page is taken away, `video.current` is empty before this runs.
    const film = video.current;
    return () => film?.pause();
  }, [isOnTop]);
  return (
    <video
      ref={video}
      controls
      autoPlay={autoPlay && isOnTop}
      playsInline
      style={{ position: "relative", display: "block", width: "100%", height: "100%" }}
      {...props}
    />
  );
}
