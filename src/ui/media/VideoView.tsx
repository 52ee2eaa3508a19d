import { type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { WebViewMessageEvent } from "react-native-webview";
import { readRecord } from "../../core/beans";
import { WebPage, type WebPageHandle } from "../html/WebPage";

export interface VideoHandle {
  seek: (seconds: number) => void;
}

export interface VideoProps {
  ref?: Ref<VideoHandle>;
  url: string;
  /** A picture until the film starts. */
  poster?: string;
  paused?: boolean;
  muted?: boolean;
  /** Starts anew at its end. */
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Gives the duration; all times are seconds. */
  onLoad?: (duration: number) => void;
  /** Gives the film's width divided by its height. */
  onSize?: (aspectRatio: number) => void;
  onProgress?: (time: number) => void;
  onEnd?: () => void;
  /** The platform itself has paused it or gone on: for a call, at a media key, or since nobody has tapped yet. */
  onPausedChange?: (paused: boolean) => void;
  onError?: () => void;
}

/** Plays a film, without controls. The web view has the player that every phone brings along. */
export function VideoView({
  ref,
  url,
  poster,
  paused = false,
  muted = false,
  loop = false,
  ...props
}: VideoProps) {
  const page = useRef<WebPageHandle>(null);
  const [source] = useState(() => ({ html: filmPage(url, poster, loop) }));
  /** How often the page has loaded: a phone that is short of memory drops it, and loads it again. */
  const [loads, setLoads] = useState(0);

  const run = (script: string) => page.current?.injectJavaScript(`${script}; true;`);
  useImperativeHandle(ref, () => ({ seek: (time) => run(`film.currentTime = ${time}`) }), []);
  useEffect(() => {
    if (loads) run(`film.muted = ${muted}`);
  }, [loads, muted]);
  useEffect(() => {
    if (loads) run(paused ? "film.pause()" : "play()");
  }, [loads, paused]);

  const onMessage = ({ nativeEvent }: WebViewMessageEvent) => {
    const { event, value } = readRecord(nativeEvent.data) ?? {};
    if (event === "load") {
      setLoads((count) => count + 1);
      props.onLoad?.(Number(value));
    }
    if (event === "size") props.onSize?.(Number(value));
    if (event === "progress") props.onProgress?.(Number(value));
    if (event === "paused") props.onPausedChange?.(value === true);
    if (event === "end") props.onEnd?.();
    if (event === "error") props.onError?.();
  };
  return (
    // Taps belong to the page that the film stands in.
    <View style={props.style} pointerEvents="none">
      <WebPage
        ref={page}
        source={source}
        style={{ backgroundColor: "#000" }}
        onMessage={onMessage}
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction={false}
        scrollEnabled={false}
      />
    </View>
  );
}

/** A text to be written into the script. An address can't end the script and begin another one. */
const literal = (text = "") => JSON.stringify(text).replaceAll("<", "\\u003c");

const filmPage = (url: string, poster: string | undefined, loop: boolean) => `<!DOCTYPE html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
html, body { height: 100%; margin: 0; background: #000; }
video { display: block; width: 100%; height: 100%; object-fit: contain; }
</style>
<video id="film" playsinline></video>
<script>
var film = document.getElementById("film");
function tell(event, value) {
  window.ReactNativeWebView.postMessage(JSON.stringify({ event: event, value: value }));
}
function play() { film.play().catch(function () { tell("paused", film.paused); }); }
film.onloadedmetadata = function () {
  tell("load", film.duration);
  tell("size", film.videoWidth / film.videoHeight);
};
film.ontimeupdate = function () { tell("progress", film.currentTime); };
film.onplay = film.onpause = function () { tell("paused", film.paused); };
film.onended = function () { tell("end"); };
film.onerror = function () { tell("error"); };
film.loop = ${loop};
film.poster = ${literal(poster)};
film.src = ${literal(url)};
</script>`;
