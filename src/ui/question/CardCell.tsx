/*
 * Draws one round cell of the answer card: the number, the colour of its state and perhaps a mark.
 * The item comes in as a prop, while the card, the options and the actions come from the question
 * store in the context. A tap moves the store to that question and closes the sheet.
 */
import { observer } from "mobx-react-lite";
import { Image, View } from "react-native";
import { image } from "../../core/pictures/images";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { YesOrNoEnum } from "../../school/common/constants";
import type { CardItemBean } from "../../school/practise/cardBeans";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { cardModeOf, colourOf } from "./cardColours";
import { useQuestion } from "./QuestionContext";
import { CARDMODE, SheetModalKey } from "./questionVocabulary";

/** A question's number on the answer card. */
export const CardCell = observer(function CardCell({ item }: { item: CardItemBean }) {
  const { card, options, jumpQuestion, setModal } = useQuestion();
  // Without a colour the cell keeps the grey border and dark number of the styles. With one,
  // circle and border are filled alike and the number turns white to stay readable.
  const colour = colourOf(item, options, card);
  // Both conditions must hold: in a mode other than `COMMON` a marked question shows no mark, just
  // its colour.
  const isMarked =
    item.is_sign === YesOrNoEnum.YES && cardModeOf(options, card) === CARDMODE.COMMON;
  const open = () => {
    jumpQuestion(item);
    setModal(SheetModalKey.CLOSE);
  };
  return (
    <View style={styles.cell}>
      <Touchable
        style={[styles.circle, colour ? { backgroundColor: colour, borderColor: colour } : null]}
        label={`第${item.sort}题`}
        onPress={open}
      >
        <Text style={[styles.number, colour ? styles.onColour : null]}>{item.sort}</Text>
        {isMarked ? (
          <Image
            source={image("module_practise_icon_ques_answer_remark")}
            style={styles.mark}
            alt="已标记"
          />
        ) : null}
      </Touchable>
    </View>
  );
});

/**
 * At 20% each, five cells fill a row of a parent that wraps. The mark's negative offsets let it
 * jut out over the circle's edge.
 */
const styles = ScaledStyleSheet.create({
  cell: { width: "20%", alignItems: "center", paddingVertical: 8 },
  circle: {
    ...globalStyles.center,
    width: 36,
    height: 36,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: "#CCC",
  },
  number: { fontSize: 14, color: globalColors.contentColor },
  onColour: { color: "#fff" },
  mark: { position: "absolute", top: -4, right: -4, width: 12, height: 12 },
});
