/*
 * Draws a video tile: the cover picture at the bottom and, over it, either a play button or a gate
 * for members. isLocked makes that choice from the flags of the course. The gate can still lead to
 * playback while free views are left, and otherwise leads to the payment page. Both ways of
 * playing go through playMicroLesson with the same course.
 */
import { StyleSheet, View } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { toFixPrice } from "../../../core/text/price";
import { YesOrNoEnum, YesOrNoExEnum } from "../../../school/common/constants";
import { ShopTypeEnum } from "../../../school/order/orderVocabulary";
import { playMicroLesson } from "../../../school/practise/playMicroLesson";
import type { QuestionCourse } from "../../../school/practise/questionBeans";
import { Button } from "../../kit/Button";
import { GradientView } from "../../kit/GradientView";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";

interface Props {
  smallCourse: QuestionCourse;
}

/** A micro-lesson that explains a question: to be played, or what it takes to play it. */
export function PractiseVideoVipView({ smallCourse }: Props) {
  const { title, cover_img } = smallCourse;
  return (
    <View style={styles.tile}>
      <Image
        url={cover_img}
        picture="module_common_new_empty"
        style={StyleSheet.absoluteFill}
        resizeMode="cover"
      />
      {isLocked(smallCourse) ? (
        <Gate smallCourse={smallCourse} />
      ) : (
        <Touchable
          style={[StyleSheet.absoluteFill, globalStyles.center, styles.veil]}
          label={`播放${title}`}
          onPress={() => playMicroLesson(smallCourse)}
        >
          <Image picture="module_practise_ic_video_play" style={styles.play} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * Covers the whole tile in place of the play button, so its one button is the way on from a locked
 * course.
 */
function Gate({ smallCourse }: Props) {
  const { id, surplus_count, vip_price } = smallCourse;
  // The button text below tests the same count, and the two must stay in step: with 3 views left
  // it offers them and plays, with 0 it shows the price and opens payConfirm for this course as a
  // LESSON. The count is just read here, not lowered.
  const press = () =>
    surplus_count > 0
      ? playMicroLesson(smallCourse)
      : routeTo("payConfirm", { id, type: ShopTypeEnum.LESSON, isEntityGoods: false });
  return (
    <GradientView
      colors={["rgba(0, 0, 0, 0.4)", "rgba(0, 0, 0, 0.8)"]}
      style={[StyleSheet.absoluteFill, globalStyles.center]}
    >
      <Text style={styles.badge}>会员专享</Text>
      <Button type="primary" size="middle" onPress={press}>
        {surplus_count > 0 ? `免费观看剩余次数${surplus_count}` : `${toFixPrice(vip_price, 1)}购买`}
      </Button>
      <Text style={styles.note}>【会员级别】专享、观看解析视频开通会员</Text>
    </GradientView>
  );
}

/**
 * All four conditions must hold for a lock, so a bought or playable course opens, and so does one
 * for which either member flag is not YES. The first two flags are compared with a different enum
 * than the last two. The field switch is renamed because a reserved word cannot name a variable.
 */
const isLocked = ({ is_buy, is_play, is_vip, switch: forMembers }: QuestionCourse) =>
  is_buy !== YesOrNoExEnum.YES &&
  is_play !== YesOrNoExEnum.YES &&
  is_vip === YesOrNoEnum.YES &&
  forMembers === YesOrNoEnum.YES;

/**
 * The layers inside are positioned absolutely and give the tile no height, so it comes from the
 * ratio: a width of 300 makes it 200 high. Clipping lets the badge follow the rounded corner.
 */
const styles = ScaledStyleSheet.create({
  tile: { width: "100%", aspectRatio: 1.5, borderRadius: 6, overflow: "hidden" },
  veil: { backgroundColor: "rgba(0, 0, 0, 0.4)" },
  play: { width: 50, height: 50 },
  badge: {
    position: "absolute",
    top: 0,
    right: 0,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderBottomLeftRadius: 6,
    fontSize: 12,
    color: "#7A4B12",
    backgroundColor: "#F6DDB2",
    overflow: "hidden",
  },
  note: { position: "absolute", bottom: 12, fontSize: 12, color: "#fff" },
});
