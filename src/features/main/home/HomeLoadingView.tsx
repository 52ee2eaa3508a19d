import { ImageBackground } from "react-native";
import { image } from "../../../core/pictures/images";
import { LoadingStateView } from "../../../ui/states/LoadingStateView";

/** Stands in place of the whole page: its outline in grey. */
export const HomeLoadingView = () => (
  <ImageBackground
    source={image("module_common_ic_loading_back")}
    style={{ width: "100%", aspectRatio: 1125 / 2327 }}
  >
    <LoadingStateView />
  </ImageBackground>
);
