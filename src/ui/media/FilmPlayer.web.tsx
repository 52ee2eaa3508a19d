import type { VideoHTMLAttributes } from "react";

/** A film with the browser's own controls. */
export const FilmPlayer = (props: VideoHTMLAttributes<HTMLVideoElement>) => (
  <video
    controls
    autoPlay
    playsInline
    style={{ position: "relative", display: "block", width: "100%", height: "100%" }}
    {...props}
  />
);
