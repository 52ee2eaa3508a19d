/*
 * Lays out the top of a challenge as a title above rows of label and value. `ClockinHead` fills
 * the rows for bonus, time and participants from the bean, and the page can add rows of its own,
 * which land between the bonus and the time. Each row is a `Cell`, so rows passed in from outside
 * should be built on it too, as `BonusCell` and `PriceCell` are. On iOS both of these draw
 * nothing, and the remaining rows close up.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { formatInBeijing, schoolHours } from "../../../core/dates/format";
import { isIOS } from "../../../core/platform/platform";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Avatar } from "../../../ui/kit/Avatar";
import { Image } from "../../../ui/kit/Image";
import { SplitLinePosition } from "../../../ui/kit/SplitLine";
import { Text } from "../../../ui/kit/Text";
import { DetailHead } from "../../../ui/offers/DetailHead";
import { Amount } from "../../../ui/price/Amount";
import { PriceView } from "../../../ui/price/PriceView";
import type { ClockinBean } from "../clockinBeans";

interface Props {
  /**
   * A free challenge has its `bonus` ignored: the row gets undefined and shows "-", whatever the
   * bean holds.
   */
  clockin: ClockinBean;
  /** Stands among the facts. */
  children?: ReactNode;
}

/** The top of both pages of a challenge: what it is, what can be won, when it is and who takes part. */
export const ClockinHead = ({ clockin, children }: Props) => (
  <DetailHead cover={clockin.cover_img}>
    <View style={styles.head}>
      <Text style={styles.title} role="heading">
        {clockin.title}
      </Text>
      <BonusCell label="本期奖金" amount={clockin.isFree ? undefined : clockin.bonus} />
      {children}
      <Cell label="活动时间">
        <Text style={styles.value}>
          {schoolHours(`${moment(clockin.start_time)}-\u200b${moment(clockin.end_time)}`)}
        </Text>
      </Cell>
      <Cell label="已参与人员">
        <Participants clockin={clockin} />
      </Cell>
    </View>
  </DetailHead>
);

/** Its space doesn't break, so that no line ends between a date and its time. */
const moment = (seconds: number) => formatInBeijing(seconds, "yyyy.MM.dd\u00a0hh.mm.ss");

/** Money that can be won, or "-" while that isn't known. The iOS app never speaks of it. */
export const BonusCell = ({ label, amount }: { label: string; amount: number | undefined }) =>
  isIOS() ? null : (
    <Cell label={label}>
      {amount === undefined ? (
        <Text style={styles.value}>-</Text>
      ) : (
        <Amount price={amount} color={globalColors.newPriceColor} fontSize={20} />
      )}
    </Cell>
  );

/**
 * Not part of `ClockinHead` itself: the page passes it in as a child where the price matters. It
 * checks the platform on its own, so callers needn't.
 */
export const PriceCell = ({ price }: { price: number }) =>
  isIOS() ? null : (
    <Cell label="参与价格">
      <PriceView price={price} fontSize={20} />
    </Cell>
  );

/**
 * The label keeps its full width while a text in `styles.value` may shrink and wrap, so a long
 * period breaks onto a second line instead of squeezing the label. The row's height is a minimum
 * and grows with it.
 */
const Cell = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.cell}>
    <Text style={styles.label}>{label}</Text>
    {children}
    <SplitLinePosition />
  </View>
);

/**
 * Limits the faces drawn and also decides when the picture for more appears, so the two can't
 * drift apart.
 */
const MOST_FACES = 8;

/**
 * With `user_num` 12, eight faces are followed by the picture and "等12人". With exactly 8 there is
 * neither picture nor "等". With `user_num` 0 and `part_num` 3 the text is "3人". A participant
 * without an own avatar shows that of the nested `user`, and one without an id is keyed by
 * position.
 */
function Participants({ clockin }: { clockin: ClockinBean }) {
  const { rabbit_activity_user, user_num, part_num } = clockin;
  // Goes by the count and not by the length of the list, which may hold fewer people than take
  // part.
  const hasMore = user_num > MOST_FACES;
  return (
    <View style={globalStyles.rowItemCenter}>
      {rabbit_activity_user.slice(0, MOST_FACES).map(({ id, avatar, user }, index) => (
        <View key={id || index} style={index > 0 && styles.overlapping}>
          <Avatar url={avatar || user.avatar} size={28} />
        </View>
      ))}
      {hasMore ? <Image picture="module_clockin_avatar_more" style={styles.more} /> : null}
      <Text style={styles.count}>
        {hasMore ? "等" : ""}
        {user_num || part_num}人
      </Text>
    </View>
  );
}

/**
 * Each face after the first is pulled 8 to the left. With faces of 28, a further one adds 20, so
 * eight take 28 + 7 × 20 = 168 in the numbers written here.
 */
const styles = ScaledStyleSheet.create({
  head: { paddingHorizontal: 15, backgroundColor: "#fff" },
  title: {
    marginVertical: 12,
    fontSize: 18,
    lineHeight: 25,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  cell: { ...globalStyles.rowItemBetweenCenter, gap: 8, minHeight: 48, paddingVertical: 6 },
  label: { flexShrink: 0, fontSize: 14, color: globalColors.contentColor },
  value: {
    flexShrink: 1,
    textAlign: "right",
    fontSize: 14,
    lineHeight: 20,
    color: globalColors.titleColor,
  },
  overlapping: { marginLeft: -8 },
  more: { width: 16, height: 16, marginLeft: -8 },
  count: { marginLeft: 8, fontSize: 14, color: globalColors.titleColor },
});
