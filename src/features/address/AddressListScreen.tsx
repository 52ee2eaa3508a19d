/*
 * Lists the learner's addresses and leads to the form that adds or edits one. When the page was
 * opened to choose an address, a tap on a row goes back and sends the chosen id as an event;
 * otherwise the rows only show. `AddressListRefresh`, which the edit form's store sends after a
 * try to save, is the key by which the list is fetched again.
 */
import { StyleSheet, View } from "react-native";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { globalRouter, routeTo } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { AddressApi } from "../../school/address/AddressApi";
import {
  type AddressItemBean,
  AddressListRefresh,
  ChooseAddressEvent,
  fullAddress,
} from "../../school/address/AddressItemBean";
import { YesOrNoEnum } from "../../school/common/constants";
import { Addressee } from "../../ui/address/Addressee";
import { Button } from "../../ui/kit/Button";
import { Image } from "../../ui/kit/Image";
import { Touchable } from "../../ui/kit/Touchable";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { FooterButton } from "../../ui/page/FooterButton";
import { TitledPage } from "../../ui/page/TitledPage";

/** The learner's address book. */
export default function AddressListScreen(props: ScreenProps<"addressList">) {
  const { from, needback } = globalRouter.getParams(props);
  // `Number` lets a `needback` that arrives as the text "1" count like the number 1. A missing one
  // becomes NaN, which equals nothing.
  const isChoosing = from === "study_card" || Number(needback) === 1;
  const choose = ({ id }: AddressItemBean) => {
    globalRouter.goBack();
    // Only the id travels with the event, so a listener that needs more of the address has to get
    // it elsewhere.
    sendEvent(ChooseAddressEvent, id);
  };
  return (
    <TitledPage isBottomSafe>
      <View style={styles.list}>
        <RefreshListView
          enableLoadMore={false}
          onFetch={AddressApi.getList}
          refreshKeys={AddressListRefresh}
          placeHolderProps={{ emptyText: "暂无收货地址" }}
          renderItem={({ item }) => (
            <AddressItem address={item} onPress={isChoosing ? () => choose(item) : undefined} />
          )}
        />
      </View>
      <FooterButton title="添加新地址" onSubmit={() => routeTo("addressEdit")} />
    </TitledPage>
  );
}

interface Props {
  address: AddressItemBean;
  /**
   * Left out when nothing is being chosen; the row then has no touch layer, and only its edit
   * button answers.
   */
  onPress?: () => void;
}

/**
 * The touch layer fills the row and lies beneath the content. The content takes no pointer events,
 * so a tap on the text falls through to the layer. The edit button is drawn after both and keeps
 * its own taps, so editing doesn't choose the address.
 */
const AddressItem = ({ address, onPress }: Props) => (
  <View style={styles.row}>
    {onPress ? (
      <Touchable
        style={StyleSheet.absoluteFill}
        label={`选择 ${address.user_name} ${fullAddress(address)}`}
        onPress={onPress}
      />
    ) : null}
    <View style={styles.about} pointerEvents="none">
      <Image picture="module_common_ic_address" style={styles.pin} />
      <View style={globalStyles.flex}>
        <Addressee
          name={address.user_name}
          mobile={address.mobile}
          place={fullAddress(address)}
          isDefault={address.is_default === YesOrNoEnum.YES}
        />
      </View>
    </View>
    <Button
      size="small"
      style={styles.edit}
      onPress={() => routeTo("addressEdit", { id: address.id })}
    >
      编辑
    </Button>
  </View>
);

const styles = ScaledStyleSheet.create({
  list: { flex: 1, paddingTop: 10, backgroundColor: globalColors.backgroundColor },
  row: {
    ...globalStyles.rowItemCenter,
    ...globalStyles.listCard,
    padding: 15,
  },
  about: { ...globalStyles.rowItemCenter, flex: 1, marginRight: 12 },
  pin: { width: 24, height: 24, marginRight: 12 },
  edit: { minWidth: 56, paddingHorizontal: 12 },
});
