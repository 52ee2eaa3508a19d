/*
 * Shows the chosen option names in a row and opens a popup to change them. While the popup is
 * open, the choice is a working answer in the store, kept apart from the detail's user_value; only
 * confirming copies it over. The row, the popup's content and the confirm button share that one
 * entry, found by the attribute's id.
 */
import { observer } from "mobx-react-lite";
import { closeModal, showBottomModal } from "../../../core/dialogs/dialogs";
import { AttrValTypeEnum } from "../../../school/common/userAttributes";
import { OptionList } from "../../../ui/form/OptionList";
import { PopupView } from "../../../ui/form/PopupView";
import { ValueRow } from "../../../ui/form/ValueRow";
import { PickerView } from "../../../ui/kit/PickerView";
import { chosenNames } from "./answers";
import type { CollectUserInfoStore } from "./CollectUserInfoStore";
import type { AttrsItemBean } from "./collectBeans";

interface Props {
  store: CollectUserInfoStore;
  attribute: AttrsItemBean;
}

/** A detail whose options stand in a popup. One of a kind that this app doesn't know can only be emptied there. */
export const ChoiceRow = observer(function ChoiceRow({ store, attribute }: Props) {
  const { type, attr, value: options, user_value } = attribute;
  const isSingle = type === AttrValTypeEnum.SINGLECHOICE;
  const isMultiple = type === AttrValTypeEnum.MULTIPLECHOICE;
  const confirm = () => {
    // A wheel that wasn't turned stands at its first option.
    const first = isSingle ? options[0]?.id : undefined;
    // With options 5 and 6, an unturned wheel gives 5, and a wheel left at 6 gives 6. Without a
    // working answer or a first option, the answer becomes empty. An empty working answer counts
    // as one, because ?? passes over only null and undefined.
    user_value.edit({ attr_val_id: store.workingAnswer(attribute) ?? first ?? "" });
    closeModal();
  };
  const choose = () => {
    // Starts from the saved answer, or ticks from a popup closed without confirming would come
    // back. A wheel isn't reset and reopens where it was left.
    if (isMultiple) store.setWorkingAnswer(attribute, user_value.attr_val_id);
    const Content = isSingle ? SingleChoice : isMultiple ? MultipleChoice : null;
    showBottomModal(
      <PopupView
        content={Content && <Content store={store} attribute={attribute} />}
        confirmOnPress={confirm}
      />,
    );
  };
  return <ValueRow title={attr} value={chosenNames(attribute)} onPress={choose} />;
});

const SingleChoice = observer(function SingleChoice({ store, attribute }: Props) {
  // The picker works with one value per column, hence the arrays around a single id.
  const answer = store.workingAnswer(attribute);
  return (
    <PickerView
      labels={[attribute.attr]}
      data={attribute.value.map(({ id, name }) => ({ value: id, label: name }))}
      value={answer === undefined ? [] : [answer]}
      onChange={([id = ""]) => store.setWorkingAnswer(attribute, id)}
    />
  );
});

const MultipleChoice = observer(function MultipleChoice({ store, attribute }: Props) {
  return (
    <OptionList
      options={attribute.value}
      value={String(store.workingAnswer(attribute) ?? "")}
      onChange={(ids) => store.setWorkingAnswer(attribute, ids)}
    />
  );
});
