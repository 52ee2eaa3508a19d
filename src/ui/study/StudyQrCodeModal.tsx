import { View } from "react-native";
import { closeModal, showModal } from "../../core/dialogs/dialogs";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { PictureToKeep } from "../kit/PictureToKeep";
import { CrossedCard } from "../page/CrossedCard";

interface Props {
  imageUrl: string;
  /** Draws a picture above the card. */
  showTopImages?: boolean;
}

/** Shows a QR code or a poster, until the learner closes it. */
export const showQrCode = (code: Props) =>
  showModal(<StudyQrCodeModal {...code} />, {
    transparent: true,
    maskClosable: false,
    animationType: "slide-up",
    maskStyle: { backgroundColor: "rgba(0,0,0,0.5)" },
  });

export const StudyQrCodeModal = ({ imageUrl, showTopImages = false }: Props) => (
  <CrossedCard onClose={() => closeModal()} hasLine>
    <View style={[styles.card, showTopImages && styles.below]}>
      {showTopImages ? <Image picture="module_study_qrcode_top" style={styles.top} /> : null}
      <PictureToKeep url={imageUrl} name="二维码">
        <Image url={imageUrl} style={styles.code} resizeMode="contain" />
      </PictureToKeep>
    </View>
  </CrossedCard>
);

const styles = ScaledStyleSheet.create({
  card: { padding: 20, alignItems: "center", borderRadius: 12, backgroundColor: "#fff" },
  // Leaves room for the picture, which rises above the card.
  below: { marginTop: 40 },
  top: { width: 210, height: 124, marginTop: -60 },
  code: { width: 210, height: 210 },
});
