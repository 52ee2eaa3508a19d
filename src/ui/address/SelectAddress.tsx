/*
 * Shows the address a thing will be sent to and lets the learner confirm it or pick another. The
 * address is loaded when the sheet opens. A press on the card leads to the address book and closes
 * the sheet; `useAddressSheet` hears the choice there and opens a new sheet with its id. The main
 * button hands the id to `onExchange` and stays disabled as long as there is no address.
 */
import { View } from "react-native";
import { type Id, readId } from "../../core/beans";
import { closeModal } from "../../core/dialogs/dialogs";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { formColumn } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { AddressApi } from "../../school/address/AddressApi";
import type { AddressItemBean } from "../../school/address/AddressItemBean";
import { YesOrNoEnum } from "../../school/common/constants";
import { Button } from "../kit/Button";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { LoadedView } from "../states/LoadedView";
import { AddressCard } from "./AddressCard";

interface Props {
  /** The address to show; without it the learner's default one. */
  addressId?: Id;
  /**
   * Gets the id of the address that was loaded, which need not have been passed in as `addressId`.
   * The sheet doesn't close itself after this; `useAddressSheet` gives its sender the means to do
   * so.
   */
  onExchange: (addressId: Id) => unknown;
}

/**
 * Gives undefined if the learner has no address yet, and the card then shows its invitation.
 */
async function find(addressId: Id | undefined): Promise<AddressItemBean | undefined> {
  // `readId` decides whether there is an id to ask for. The check doesn't narrow the type, hence
  // the cast.
  if (readId(addressId)) return AddressApi.getDetail(addressId as Id);
  const list = await AddressApi.getList();
  // If the second of three addresses is the default, that one is taken; if none is, the first. An
  // empty list gives undefined.
  return list.find(({ is_default }) => is_default === YesOrNoEnum.YES) ?? list[0];
}

/** The sheet that asks where an exchanged thing is to be sent; `useAddressSheet` opens it. */
export const SelectAddress = ({ addressId, onExchange }: Props) => (
  <View style={styles.sheet}>
    <Text style={styles.title} role="heading">
      收货地址
    </Text>
    <View style={styles.content}>
      <LoadedView load={() => find(addressId)}>
        {(address) => (
          <>
            <Touchable onPress={choose}>
              <AddressCard
                address={address}
                icon="module_common_ic_address"
                invitation={
                  <Image
                    picture="module_study_card_tip_add_address"
                    style={styles.invitation}
                    alt="添加收货地址"
                  />
                }
                arrow={
                  <Image
                    picture="module_common_ic_arrow_right"
                    style={styles.arrow}
                    alt="选择收货地址"
                  />
                }
              />
            </Touchable>
            <View style={styles.buttons}>
              <Button style={styles.button} onPress={() => closeModal()}>
                {itn("cancel")}
              </Button>
              <Button
                type="primary"
                style={[styles.button, !address && globalStyles.faded]}
                disabled={!address}
                onPress={() => address && onExchange(address.id)}
              >
                立即兑换
              </Button>
            </View>
          </>
        )}
      </LoadedView>
    </View>
  </View>
);

/**
 * Serves to add a first address as well as to change one. The sheet has to go, because the choice
 * opens a fresh one.
 */
function choose(): void {
  routeTo("addressList", { from: "study_card" });
  closeModal();
}

const styles = ScaledStyleSheet.create({
  sheet: {
    ...formColumn,
    paddingBottom: 15,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: "#fff",
  },
  title: {
    marginVertical: 15,
    textAlign: "center",
    fontSize: 16,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  // Keeps the sheet as high while the address loads.
  content: { minHeight: 170 },
  invitation: { width: 140, height: 34 },
  arrow: { width: 8, height: 14, marginLeft: 12 },
  buttons: {
    flexDirection: "row",
    gap: 12,
    marginTop: "auto",
    paddingTop: 10,
    paddingHorizontal: 15,
  },
  button: { flex: 1 },
});
