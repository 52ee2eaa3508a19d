/*
 * Chooses the buttons at the foot of a lesson from its flags. A lesson that is bought or may be
 * watched plays; any other goes to `onBuy`. While it isn't bought and free views are left, a
 * second button plays it as a trial.
 */
import { View } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { YesOrNoExEnum } from "../../../school/common/constants";
import { Button } from "../../../ui/kit/Button";
import { BottomBuyAction, NormalBottomAction } from "../../../ui/page/BottomBuyAction";
import type { MicroLessonDetailBean } from "../SmallLessonsApi";

interface Props {
  lesson: MicroLessonDetailBean;
  onPlay: () => unknown;
  onBuy: () => void;
}

const { YES, NO } = YesOrNoExEnum;

/** Plays the lesson, or lets the learner try or buy it. */
export function LessonBottomView({ lesson, onPlay, onBuy }: Props) {
  const { is_buy, is_play, price, surplus_count } = lesson;
  // Decides what the main button does, while its label also looks at the price. With a price of 0
  // and neither flag set, the button reads "立即观看" but still goes through `onBuy`.
  const canPlay = is_buy === YES || is_play === YES;
  return (
    <BottomBuyAction isNeedCustomer={false}>
      {is_buy === NO && surplus_count > 0 ? (
        <View style={styles.trial}>
          <Button type="ghost" style={styles.button} fontStyle={styles.label} onPress={onPlay}>
            {`免费试看(剩余${surplus_count}次)`}
          </Button>
        </View>
      ) : null}
      <NormalBottomAction
        buyText={canPlay || price === 0 ? "立即观看" : "立即报名"}
        buyPress={canPlay ? onPlay : onBuy}
      />
    </BottomBuyAction>
  );
}

const styles = ScaledStyleSheet.create({
  trial: { flex: 1, marginRight: 20 },
  button: { height: 44, borderRadius: 22, paddingHorizontal: 4 },
  label: { fontSize: 14, color: globalColors.mainColor },
});
