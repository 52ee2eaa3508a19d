import { useRoute } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import type { Id } from "../../core/beans";
import { type CloseOwn, showBottomModal } from "../../core/dialogs/dialogs";
import { addEventListener } from "../../core/events/EventListenerHelper";
import { globalRouter } from "../../core/router/RouterManager";
import { ChooseAddressEvent } from "../../school/address/AddressItemBean";
import { SelectAddress } from "./SelectAddress";

type Send = (addressId: Id, close: CloseOwn) => Promise<unknown>;

/**
 * Opens the sheet that asks where something is to be sent, and does `send` with the address. The learner may choose
 * another one in the address book, with which the sheet opens again.
 */
export function useAddressSheet(send: Send): () => Promise<unknown> | undefined {
  const latest = useRef(send);
  latest.current = send;
  const sending = useRef<Promise<unknown>>(undefined);
  const { key } = useRoute();

  const ask = (addressId?: Id) => {
    // The last send goes on though its sheet was closed. A second one would order the thing twice.
    if (sending.current) return sending.current;
    const sendTo = (id: Id) => {
      sending.current = latest.current(id, close).finally(() => {
        sending.current = undefined;
      });
      return sending.current;
    };
    const close = showBottomModal(<SelectAddress addressId={addressId} onExchange={sendTo} />);
    return undefined;
  };
  useEffect(() => {
    const choices = addEventListener(ChooseAddressEvent, (id) => {
      // Pages below this one may wait for an address, too. It is for the page to which the address book returns.
      if (globalRouter.getCurrentRoute()?.key === key) void ask(id);
    });
    return () => choices.remove();
  }, [key]);
  return () => ask();
}
