/*
 * Plays the advert's film in a loop and keeps it hidden until its proportions are known. Playing
 * depends on two things at once: the launch screen has focus, and the app itself is active. The
 * player reports loading and errors directly to the owner, while the size stays here and shapes
 * the view.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { AppState, StyleSheet, View } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { createStyle } from "../../core/style/ScaledStyleSheet";
import { Touchable, type TouchableProps } from "../../ui/kit/Touchable";
import { VideoView } from "../../ui/media/VideoView";

interface Props extends TouchableProps {
  url: string;
  onLoad: () => void;
  onError: () => void;
}

/** The film of the advert, in the middle of the page. It plays again and again, but only while it can be seen. */
export default function LaunchVideoView({ url, onLoad, onError, ...press }: Props) {
  const isFocused = useIsFocused();
  const [isInFront, setInFront] = useState(true);
  // 0 stands for a size not yet known.
  const [aspectRatio, setAspectRatio] = useState(0);
  useEffect(() => {
    // Every state but `active` pauses the film, so a passing `inactive` does too.
    const follow = AppState.addEventListener("change", (state) => setInFront(state === "active"));
    return () => follow.remove();
  }, []);
  // The player has to be mounted to report its size, so it waits at opacity 0 instead of being
  // left out. Until then a ratio of 1 holds its place; a reported 1.6 makes the 320 wide film 200
  // high.
  return (
    <View style={[styles.stage, !aspectRatio && styles.waiting]}>
      <Touchable {...press}>
        <VideoView
          url={url}
          loop
          paused={!isFocused || !isInFront}
          style={[film, { aspectRatio: aspectRatio || 1 }]}
          onLoad={onLoad}
          onSize={setAspectRatio}
          onError={onError}
        />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { ...StyleSheet.absoluteFill, ...globalStyles.center, backgroundColor: "#fff" },
  waiting: { opacity: 0 },
});

const film = createStyle({
  width: 320,
  borderRadius: 12,
  overflow: "hidden",
  backgroundColor: "rgba(0, 0, 0, 0.8)",
});
