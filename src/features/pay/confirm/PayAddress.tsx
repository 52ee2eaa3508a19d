/*
 * Shows the delivery address of the checkout, or a picture that invites the learner to pick one.
 * The address is read from store.delivery during rendering, so the card follows a later choice or
 * reload. Both ways of picking call the same chooseAddress, which the parent supplies.
 */
import { observer } from "mobx-react-lite";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { AddressCard } from "../../../ui/address/AddressCard";
import { Image } from "../../../ui/kit/Image";
import { Touchable } from "../../../ui/kit/Touchable";
import { Card } from "../../../ui/page/Card";
import { Arrow } from "../parts";
import type { PayConfirmStore } from "./PayConfirmStore";

interface Props {
  store: PayConfirmStore;
  chooseAddress: () => void;
}

export const PayAddress = observer(function PayAddress({ store, chooseAddress }: Props) {
  // Undefined until an address is found; then there is no arrow either, and the invitation is the
  // way to choose.
  const { address } = store.delivery;
  return (
    <Card style={styles.card}>
      <AddressCard
        address={address}
        icon="module_pay_address"
        invitation={
          <Touchable onPress={chooseAddress} style={styles.invitation}>
            <Image picture="module_pay_pay_address" style={styles.picture} alt="请选择收货地址" />
          </Touchable>
        }
        arrow={
          address ? (
            <Touchable label="更换收货地址" style={styles.arrow} onPress={chooseAddress}>
              <Arrow />
            </Touchable>
          ) : null
        }
      />
    </Card>
  );
});

/**
 * The negative margin of the arrow makes up for its padding of 15 on the right, so the larger
 * press area doesn't push the arrow inwards.
 */
const styles = ScaledStyleSheet.create({
  card: { padding: 0, overflow: "hidden" },
  invitation: { alignSelf: "flex-start" },
  picture: { width: 150, height: 34 },
  // Larger than the arrow, so that a finger can hit it.
  arrow: { marginRight: -15, padding: 15 },
});
