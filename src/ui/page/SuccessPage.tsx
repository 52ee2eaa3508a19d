/*
 * Puts a picture and the caller's children into one scrolling column under the title bar, and has
 * `TitledPage` keep the foot of the page clear.
 */
import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import type { PictureKey } from "../../core/pictures/images";
import { globalStyles } from "../../core/style/colors";
import { formColumn } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { TitledPage } from "./TitledPage";

interface Props {
  title?: string;
  picture: PictureKey;
  children: ReactNode;
}

/** Tells that something has been done, and leads on. */
export const SuccessPage = ({ title, picture, children }: Props) => (
  <TitledPage title={title} isBottomSafe>
    <ScrollView style={styles.page} contentContainerStyle={styles.column}>
      <Image picture={picture} style={styles.picture} resizeMode="contain" />
      {children}
    </ScrollView>
  </TitledPage>
);

/**
 * `page` styles the scroll view's frame and `column` what scrolls inside it, so the white doesn't
 * depend on the content's height, while the padding of 50 moves with the content.
 */
const styles = ScaledStyleSheet.create({
  page: { ...globalStyles.flex, backgroundColor: "#fff" },
  column: { ...formColumn, alignItems: "center", paddingVertical: 50, paddingHorizontal: 20 },
  picture: { width: 180, height: 180, marginBottom: 20 },
});
