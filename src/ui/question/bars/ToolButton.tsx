import { Image } from "react-native";
import { image, type PictureKey } from "../../../core/pictures/images";
import { globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Touchable } from "../../kit/Touchable";

interface Props {
  icon: PictureKey;
  label: string;
  onPress: () => void;
}

export const ToolButton = ({ icon, label, onPress }: Props) => (
  <Touchable style={styles.button} label={label} onPress={onPress}>
    <Image source={image(icon)} style={styles.icon} resizeMode="contain" alt="" />
  </Touchable>
);

const styles = ScaledStyleSheet.create({
  button: { ...globalStyles.center, width: 42, height: 44 },
  icon: { width: 22, height: 22 },
});
