import { useState } from "react";
import { ActivityIndicator, Image, StyleSheet, View } from "react-native";
import { image } from "../../core/pictures/images";
import { globalStyles } from "../../core/style/colors";

/** As large as its place allows, on a dark page. */
export function Picture({ url }: { url: string }) {
  const [state, setState] = useState(url ? "loading" : "failed");
  if (state === "failed") {
    return (
      <View style={[globalStyles.flex, globalStyles.center]}>
        <Image source={image("module_common_empty")} style={styles.fallback} alt="图片加载失败" />
      </View>
    );
  }
  return (
    <>
      <Image
        source={{ uri: url }}
        style={globalStyles.flex}
        resizeMode="contain"
        alt=""
        onLoad={() => setState("loaded")}
        onError={() => setState("failed")}
      />
      {state === "loading" ? (
        // Were it touched, a swipe would end with it.
        <View style={[StyleSheet.absoluteFill, globalStyles.center]} pointerEvents="none">
          <ActivityIndicator size="large" color="#fff" />
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ fallback: { width: 97, height: 57 } });
