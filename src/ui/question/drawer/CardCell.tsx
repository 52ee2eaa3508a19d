/*
 * Draws one number of the answer card, coloured by the state of its question, and leads to that
 * question when tapped. Colour, spoken name and mode all come from the helpers in `cardColours`,
 * fed with the same options and card, so that they agree.
 */
import { observer } from "mobx-react-lite";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { YesOrNoEnum } from "../../../school/common/constants";
import type { CardItemBean } from "../../../school/practise/cardBeans";
import { Image } from "../../kit/Image";
import { Touchable } from "../../kit/Touchable";
import { useQuestion } from "../QuestionContext";
import { CARDMODE } from "../questionVocabulary";
import { cardModeOf, colourOf, legendOf, nameOf } from "./cardColours";
import { NumberCircle } from "./NumberCircle";

/** A question's number on the answer card. */
export const CardCell = observer(function CardCell({ item }: { item: CardItemBean }) {
  const { card, options, jumpQuestion, panels } = useQuestion();
  const colour = colourOf(item, options, card);
  const name = nameOf(item.sort, colour, legendOf(options, card));
  // A marked question shows its flag in the common card mode alone; in other modes both the
  // picture and the addition to the name are left out.
  const isMarked =
    item.is_sign === YesOrNoEnum.YES && cardModeOf(options, card) === CARDMODE.COMMON;
  // Moves to the question first and then closes the panel, without waiting for a result of the
  // jump.
  const open = () => {
    jumpQuestion(item);
    panels.close();
  };
  return (
    <Touchable label={isMarked ? `${name}，已标记` : name} onPress={open}>
      <NumberCircle colour={colour}>{item.sort}</NumberCircle>
      {isMarked ? (
        <Image picture="module_practise_icon_ques_answer_remark" style={styles.mark} />
      ) : null}
    </Touchable>
  );
});

/**
 * Sits at the top right, clear of the sign that `NumberCircle` puts at the bottom right.
 */
const styles = ScaledStyleSheet.create({
  mark: { position: "absolute", top: -4, right: -4, width: 12, height: 12 },
});
