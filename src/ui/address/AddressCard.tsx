/*
 * Draws one row with a picture, the person an address belongs to, and whatever the caller puts at
 * the right end. Without an address the caller's invitation fills the middle, while the notice
 * below it stays. The card handles no press itself; `SelectAddress` wraps it in a `Touchable` for
 * that.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import type { PictureKey } from "../../core/pictures/images";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { type AddressItemBean, fullAddress } from "../../school/address/AddressItemBean";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Addressee } from "./Addressee";

/**
 * Tells the learner that the address serves only to post printed textbooks, and asks them to fill
 * it in with care.
 */
const NOTICE = "此地址只用于邮寄实体教材，请准确填写";

interface Props {
  address?: AddressItemBean;
  icon: PictureKey;
  /** Stands in the address's place as long as there is none. */
  invitation: ReactNode;
  /** Stands at the right end. */
  arrow: ReactNode;
}

/** Where printed materials are sent. */
export const AddressCard = ({ address, icon, invitation, arrow }: Props) => (
  <View style={styles.card}>
    <Image picture={icon} style={styles.icon} />
    <View style={globalStyles.flex}>
      {address ? (
        <Addressee name={address.user_name} mobile={address.mobile} place={fullAddress(address)} />
      ) : (
        invitation
      )}
      <Text style={styles.notice}>{NOTICE}</Text>
    </View>
    {arrow}
  </View>
);

const styles = ScaledStyleSheet.create({
  card: { ...globalStyles.rowItemCenter, padding: 15, backgroundColor: "#fff" },
  icon: { width: 24, height: 24, marginRight: 12 },
  notice: { marginTop: 8, fontSize: 12, color: globalColors.mainColor },
});
