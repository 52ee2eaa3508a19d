/*
 * Draws one tile of a lesson list that the caller has already split into columns, and opens
 * `lessonDetail` when pressed. The position in the list yields the margins. The lesson's switch
 * and `vipType` yield a mode, which `MemberPicture` and `LessonPrice` both read, so that picture
 * and price agree. An owned lesson shows `SignedUp` instead of its price.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { YesOrNoEnum } from "../../school/common/constants";
import type { MicroLessonBean } from "../../school/course/courseBeans";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { Cover } from "./Cover";
import { isOwned } from "./ownership";
import { Note, Price, SignedUp } from "./prices";

interface Props {
  item: MicroLessonBean;
  /**
   * The position in the whole list, not within the column; the top margin depends on it.
   */
  index: number;
  /** The column of the list, from 0, and how many it has. */
  columnIndex: number;
  columns?: number;
  /** On the home page, whose columns reach its edges. */
  isHome?: boolean;
  /** Below a micro-lesson. */
  isDetail?: boolean;
  /** What members pay: nothing (`YesOrNoEnum.YES`), the member price (`NO`), or as much as everybody (0). */
  vipType?: number;
}

/** A micro-lesson in a list of two columns, or more in a wide window. */
export default observer(function SmallLessonsComponent({
  item: lesson,
  index,
  columnIndex,
  columns = 2,
  isHome = false,
  isDetail = false,
  vipType = 0,
}: Props) {
  // All columns are equally wide, and so are the gaps between them.
  const outer = isHome ? 0 : 10;
  // Left and right margin add up to `outer + 5` in each column. With two columns and an outer 10
  // they are 10 and 5, then 5 and 10; with three they are 10 and 5, 7.5 and 7.5, 5 and 10, which
  // makes both gaps 12.5. `columns` must be at least 2, as the divisor is one less.
  const marginLeft = outer + ((5 - outer) * columnIndex) / (columns - 1);
  // An `index` below `columns` means the first row, which has a top margin of 12, or none below a
  // lesson. Later rows have 5, which with the 5 under the tile above makes 10.
  const place = {
    marginLeft,
    marginRight: outer + 5 - marginLeft,
    marginTop: index >= columns ? 5 : isDetail ? 0 : 12,
    marginBottom: 5,
  };
  // Without the switch the lesson is priced as for everybody. The route still gets the caller's
  // `vipType`, not this mode.
  const mode = lesson.switch === 1 ? vipType : 0;
  return (
    <Touchable
      activeOpacity={0.9}
      style={[styles.tile, place]}
      onPress={() => routeTo("lessonDetail", { id: lesson.id, vipType })}
    >
      <Cover url={lesson.cover_img} style={styles.cover} />
      <View style={styles.text}>
        <Text style={styles.title}>{lesson.title}</Text>
        {lesson.price > 0 ? <MemberPicture mode={mode} /> : null}
        <View style={styles.line}>
          <Note>{`${lesson.play_num}次播放`}</Note>
          {isOwned(lesson.is_buy) ? <SignedUp /> : <LessonPrice lesson={lesson} mode={mode} />}
        </View>
      </View>
    </Touchable>
  );
});

/** What members get on this lesson; see `vipType`. */
interface ModeProps {
  mode: number;
}

/**
 * Local names for what the enum's values mean here. A mode that is neither of them, such as 0,
 * stands for the ordinary price.
 */
const { YES: FREE, NO: DISCOUNT } = YesOrNoEnum;

function MemberPicture({ mode }: ModeProps) {
  if (mode === FREE) {
    return <Image picture="module_practise_vip_free" style={styles.free} alt="会员免费" />;
  }
  return mode === DISCOUNT ? (
    <Image
      picture="module_microlessons_ic_vip_discount_video"
      style={styles.discount}
      alt="会员价"
    />
  ) : null;
}

function LessonPrice({
  lesson: { price, vip_price },
  mode,
}: ModeProps & { lesson: MicroLessonBean }) {
  if (mode !== FREE && mode !== DISCOUNT) return <Price price={price} fontSize={18} />;
  // The mode alone isn't enough: with a `vip_price` of 5 the tile shows 5 and the word for "up"
  // even in the `FREE` mode. That word goes only when the member price is 0 as well.
  const isFree = mode === FREE && vip_price === 0;
  return (
    <View style={styles.price}>
      <Price price={vip_price} fontSize={18} isNeedShowFree={isFree || price === 0} />
      {isFree ? null : <Text style={styles.up}>{itn("up")}</Text>}
    </View>
  );
}

/**
 * `height: "auto"` lifts the fixed height of `Cover`, so that the ratio counts: a tile 150 wide
 * has a picture 100 high.
 */
const styles = ScaledStyleSheet.create({
  tile: { borderRadius: 6, backgroundColor: "#fff" },
  cover: { width: "100%", height: "auto", aspectRatio: 1.5, borderRadius: 6 },
  text: { paddingTop: 8, paddingBottom: 10, paddingHorizontal: 8 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: "bold", color: globalColors.titleColor },
  free: { marginTop: 6, width: 77, height: 22 },
  discount: { marginTop: 6, width: 50, height: 15 },
  line: {
    marginTop: 6,
    flexDirection: "row",
    alignItems: "baseline",
    justifyContent: "space-between",
  },
  price: { flexDirection: "row", alignItems: "baseline" },
  up: { marginLeft: 2, fontSize: 12, color: globalColors.newPriceColor },
});
