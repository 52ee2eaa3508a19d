import type { ReactNode } from "react";
import { Image, ScrollView } from "react-native";
import { image } from "../../../core/pictures/images";
import { globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { formColumn } from "../../../ui/page/FooterButton";
import { HeaderView } from "../../../ui/page/HeaderView";
import { wrapWithBottomSafe } from "../../../ui/page/wrapWithSafe";

/** The page at the end of a purchase. */
export const SuccessPage = ({ children }: { children: ReactNode }) =>
  wrapWithBottomSafe(
    <>
      <HeaderView title={itn("openSuccess")} />
      <ScrollView style={styles.page} contentContainerStyle={styles.column}>
        <Image source={image("module_vip_tag_success")} style={styles.picture} alt="" />
        {children}
      </ScrollView>
    </>,
  );

const styles = ScaledStyleSheet.create({
  page: { ...globalStyles.flex, backgroundColor: "#fff" },
  column: { ...formColumn, alignItems: "center", paddingVertical: 50, paddingHorizontal: 20 },
  picture: { width: 180, height: 180, marginBottom: 20 },
});
