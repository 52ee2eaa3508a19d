/*
 * Draws one course of a book as a card that leads to the course's page. The wording and the prices
 * come from helpers for course cards, so what is decided here is the layout and whether prices
 * give way to 去学习. As an `observer`, the card renders again when a MobX value that it has read
 * changes.
 */
import { observer } from "mobx-react-lite";
import { useWindowDimensions, View } from "react-native";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { CourseItemBean } from "../../school/course/courseBeans";
import { CardTitle } from "../../ui/cards/CardTitle";
import {
  countText,
  discountText,
  isSignedUp,
  memberText,
  sellingPrice,
  titleTags,
} from "../../ui/cards/courseTexts";
import { GoldBadge } from "../../ui/cards/GoldBadge";
import { Price, PriceLine } from "../../ui/cards/prices";
import { TeacherStrip } from "../../ui/cards/TeacherStrip";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { FormerPrice } from "../../ui/price/FormerPrice";

/** A course that goes with a book. */
export const CourseItem = observer(function CourseItem({ data: course }: { data: CourseItemBean }) {
  // From a width of 768 on, two cards share a row: each takes 49%, and the wrapping row in
  // BookPage puts the remaining 2% between them. At 767 a card keeps the full width. The hook
  // renders the card again when the window is resized.
  const isWide = useWindowDimensions().width >= 768;
  // For a course the learner has signed up for, 去学习 replaces the member text, the former price and
  // the selling price. The discount badge and the count are drawn in both cases.
  return (
    <Touchable
      style={[styles.card, isWide && styles.half]}
      onPress={() => routeTo("courseDetail", { id: course.detailId() })}
    >
      <CardTitle text={course.title} tags={titleTags(course)} isLarge />
      <TeacherStrip
        teachers={course.teachers_list.map(({ teacher_name, teacher_avatar }) => ({
          name: teacher_name,
          avatar: teacher_avatar,
        }))}
      />
      <View style={styles.foot}>
        <View style={globalStyles.rowItemCenter}>
          <GoldBadge text={discountText(course)} />
        </View>
        <PriceLine note={countText(course)}>
          {isSignedUp(course) ? (
            <Text style={styles.study}>去学习</Text>
          ) : (
            <>
              <GoldBadge text={memberText(course)} />
              <FormerPrice price={course.underlined_price} />
              <Price price={sellingPrice(course)} />
            </>
          )}
        </PriceLine>
      </View>
    </Touchable>
  );
});

/**
 * The fixed height keeps two cards in a row level, and the automatic top margin pushes the foot to
 * the bottom however short the title is. `half` has to come after `card` in the style array,
 * because the later width wins.
 */
const styles = ScaledStyleSheet.create({
  card: {
    width: "100%",
    height: 164,
    marginTop: 16,
    padding: 12,
    borderRadius: 8,
    backgroundColor: globalColors.backgroundColor,
  },
  half: { width: "49%" },
  foot: { gap: 4, marginTop: "auto" },
  study: { fontSize: 14, color: globalColors.mainTextColor },
});
