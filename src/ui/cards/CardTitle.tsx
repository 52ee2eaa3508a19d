import type { PictureKey } from "../../core/pictures/images";
import { globalColors } from "../../core/style/colors";
import { adapterSize, ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { TagText } from "../kit/TagText";

interface Props {
  text: string;
  /** Keys of the pictures in front of it; `false` for those that don't apply. */
  tags?: readonly (PictureKey | false)[];
  /** 0 for as many as it needs. */
  numberOfLines?: number;
  /** On cards without a picture. */
  isLarge?: boolean;
}

export const CardTitle = ({ text, tags = [], numberOfLines = 2, isLarge = false }: Props) => (
  <TagText
    tags={tags.map((tag) => tag && <Image picture={tag} style={styles.tag} resizeMode="contain" />)}
    lineHeight={adapterSize(isLarge ? 24 : 20)}
    numberOfLines={numberOfLines}
    ellipsizeMode="tail"
    style={isLarge ? styles.large : styles.title}
  >
    {text}
  </TagText>
);

const styles = ScaledStyleSheet.create({
  title: { fontSize: 14, lineHeight: 20, fontWeight: "bold", color: globalColors.titleColor },
  large: { fontSize: 16, lineHeight: 24, fontWeight: "600", color: globalColors.titleColor },
  tag: { width: 19, height: 18, marginRight: 4 },
});
