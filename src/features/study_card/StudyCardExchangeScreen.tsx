/*
 * Exchanges a study card in two steps. Submitting checks the card with the school, which tells
 * whether an address is needed; then the exchange runs at once or after the address sheet. The
 * checked card is kept in a ref that both steps share, so a repeated submit skips the check and
 * goes straight on.
 */
import { useRef, useState } from "react";
import { type TextInputProps, View } from "react-native";
import type { Id } from "../../core/beans";
import { type CloseOwn, showToast } from "../../core/dialogs/dialogs";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { orFound } from "../../core/http/lost/lostAnswers";
import { globalRouter } from "../../core/router/RouterManager";
import { globalColors } from "../../core/style/colors";
import { formColumn } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { ShopTypeEnum } from "../../school/order/orderVocabulary";
import { tellBought } from "../../school/pay/toOrder";
import { useAddressSheet } from "../../ui/address/useAddressSheet";
import { FieldRow } from "../../ui/form/FieldRow";
import { SplitLinePosition } from "../../ui/kit/SplitLine";
import { VERBATIM } from "../../ui/kit/Text";
import { useErrand } from "../../ui/kit/useErrand";
import { FooterButton } from "../../ui/page/FooterButton";
import { SloganWrapper } from "../../ui/page/SloganWrapper";
import { TitledPage } from "../../ui/page/TitledPage";
import { StudyCardApi } from "./StudyCardApi";
import { StudyCardListRefresh } from "./studyCardEvents";

/** Asks for the number and the password of a card, and for an address if something has to be sent. */
export default function StudyCardExchangeScreen() {
  // Typing makes a new object each time, and submit compares objects, not texts: after any edit
  // the card is checked again, even if the same number is typed back.
  const [card, setCard] = useState({ card_number: "", card_pwd: "" });
  // The card that is used is the one that was checked, though the learner may have typed on since.
  const checked = useRef({ card, needsAddress: false });

  // Called straight from submit it gets neither an address nor a sheet to close; both come only by
  // way of the address sheet.
  const exchange = useErrand(async (here, addressId?: Id, closeSheet?: CloseOwn) => {
    const { card } = checked.current;
    // There is no catch: a failure goes on to the caller once the refresh below has been sent.
    try {
      await orFound(StudyCardApi.exchange(card, addressId), async () => {
        // The list of used cards tells whether the exchange took place: the card is found there by
        // its number, or the result is undefined.
        const used = await StudyCardApi.getList();
        return used.find(({ card_number }) => card_number === card.card_number);
      });
      showToast("兑换成功");
      here(() => {
        closeSheet?.();
        globalRouter.leave(["studyCardExchange"], { name: "studyCardList" });
      });
    } finally {
      // Without an answer the card may be used all the same.
      sendEvent(StudyCardListRefresh);
      tellBought(ShopTypeEnum.NORMAL_COURSE, undefined);
    }
  });
  const askAddress = useAddressSheet(exchange);
  const submit = useErrand(async (here) => {
    // These two tests also guard the start: the empty card is already the one in the ref, so
    // without them it would pass as checked and be exchanged.
    if (!card.card_number) return showToast("请输入学习卡号");
    if (!card.card_pwd) return showToast("请输入学习卡密码");
    // Checked only once: if the exchange went through without an answer, a second check would call the card used.
    if (checked.current.card !== card)
      checked.current = { card, needsAddress: await StudyCardApi.checkExchange(card) };
    // Reached only when the check didn't reject. If it did, the ref still holds the earlier card,
    // and the next submit checks again.
    await here(checked.current.needsAddress ? askAddress : exchange);
  });

  return (
    <TitledPage isBottomSafe>
      <SloganWrapper style={styles.page}>
        <View style={styles.form}>
          <Field
            label="卡号"
            placeholder="请输入学习卡号"
            value={card.card_number}
            onChangeText={(card_number) => setCard({ ...card, card_number })}
          />
          <Field
            label="密码"
            placeholder="请输入学习卡密码"
            secureTextEntry
            value={card.card_pwd}
            onChangeText={(card_pwd) => setCard({ ...card, card_pwd })}
            onSubmitEditing={submit}
          />
        </View>
      </SloganWrapper>
      <FooterButton title="立即兑换" onSubmit={submit} />
    </TitledPage>
  );
}

/**
 * The fixed properties come after the caller's and win over them. The spoken label leaves out the
 * colon that is shown.
 */
const Field = ({ label, ...input }: TextInputProps & { label: string }) => (
  <View>
    <FieldRow
      {...VERBATIM}
      {...input}
      label={`${label}：`}
      aria-label={label}
      labelWidth={56}
      height={52}
      autoComplete="off"
    />
    <SplitLinePosition />
  </View>
);

const styles = ScaledStyleSheet.create({
  page: { backgroundColor: globalColors.backgroundColor },
  form: { ...formColumn, marginTop: 10, paddingHorizontal: 15, backgroundColor: "#fff" },
});
