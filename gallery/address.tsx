/*
 * Shows the address picker inline with its default address, inline with address 2 asked for, and
 * again from a button that opens it in a bottom modal.
 */
import { ScrollView } from "react-native";
import type { Id } from "../src/core/beans";
import { showBottomModal, showToast } from "../src/core/dialogs/dialogs";
import { SelectAddress } from "../src/ui/address/SelectAddress";
import { Button } from "../src/ui/kit/Button";
import { Sample } from "./frame/Sample";
import type { Family } from "./frame/shelves";

/**
 * All the samples share this handler, so the toast's id tells which address the picker handed
 * back.
 */
const exchange = (id: Id) => showToast(`寄往地址 ${id}`);

/** The addresses are those of the learner who is signed in. */
const Sheet = () => (
  <ScrollView>
    <Sample title="默认地址">
      <SelectAddress onExchange={exchange} />
    </Sample>
    <Sample title="指定地址">
      <SelectAddress addressId={2} onExchange={exchange} />
    </Sample>
    <Sample title="弹出">
      <Button onPress={() => showBottomModal(<SelectAddress onExchange={exchange} />)}>打开</Button>
    </Sample>
  </ScrollView>
);

export default { Sheet } satisfies Family;
