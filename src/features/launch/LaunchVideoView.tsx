import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { AppState } from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { VideoView } from "../../ui/media/VideoView";

interface Props {
  url: string;
  onError: () => void;
}

/** The film of the advert. It plays again and again, but only while it can be seen. */
export function LaunchVideoView({ url, onError }: Props) {
  const isFocused = useIsFocused();
  const [isInFront, setInFront] = useState(true);
  useEffect(() => {
    const follow = AppState.addEventListener("change", (state) => setInFront(state === "active"));
    return () => follow.remove();
  }, []);
  return (
    <VideoView
      url={url}
      loop
      cover
      paused={!isFocused || !isInFront}
      style={styles.film}
      onError={onError}
    />
  );
}

const styles = ScaledStyleSheet.create({
  film: {
    width: 320,
    aspectRatio: 9 / 16,
    borderRadius: 12,
    overflow: "hidden",
    backgroundColor: "rgba(0, 0, 0, 0.8)",
  },
});
