import { useRoute } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import type { Id } from "../../core/beans";
import { type CloseOwn, showBottomModal } from "../../core/dialogs/dialogs";
import { addEventListener } from "../../core/events/EventListenerHelper";
import { globalRouter } from "../../core/router/RouterManager";
import { ChooseAddressEvent } from "../../school/address/AddressItemBean";
import { SelectAddress } from "./SelectAddress";

/**
 * Opens the sheet that asks where something is to be sent, and does `send` with the address. The learner may choose
 * another one in the address book, with which the sheet opens again.
 */
export function useAddressSheet(send: (addressId: number, close: CloseOwn) => unknown): () => void {
  const latest = useRef(send);
  latest.current = send;
  const { key } = useRoute();

  const ask = (addressId?: Id) => {
    const close: CloseOwn = showBottomModal(
      <SelectAddress addressId={addressId} onExchange={(id) => latest.current(id, close)} />,
    );
  };
  useEffect(() => {
    const choices = addEventListener(ChooseAddressEvent, (id) => {
      // The address book answers the page that it has gone back to, and not those below.
      if (globalRouter.getCurrentRoute()?.key === key) ask(id);
    });
    return () => choices.remove();
  }, [key]);
  return () => ask();
}
