import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { IMAGE_MODAL_KEY, MODAL_KEY } from "../../core/dialogs/dialogs";
import { overlays } from "../../core/dialogs/overlays";
import { Modal } from "./Modal";

interface Props {
  /** The key by which dialogs are sent to this host. */
  listenerKey?: string;
}

/** Shows the dialogs that `showModal` and its kin send to its key. */
export const ModalHost = observer(function ModalHost({ listenerKey = MODAL_KEY }: Props) {
  // A dialog opened while nobody could show it is out of date, and one that broke must not come back.
  useEffect(() => {
    overlays.forgetDialog(listenerKey);
    return () => overlays.forgetDialog(listenerKey);
  }, [listenerKey]);

  const options = overlays.dialogs.get(listenerKey);
  return (
    <Modal
      {...options}
      style={{ backgroundColor: "transparent", ...options?.style }}
      onClose={() => overlays.closeDialog(listenerKey)}
    />
  );
});

/** Stands beside the main host, so that two dialogs can be open at once. */
export const ImageModalHost = () => <ModalHost listenerKey={IMAGE_MODAL_KEY} />;
