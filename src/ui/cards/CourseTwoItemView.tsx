/*
 * Draws a course as a row with a large title and a strip of teachers, and opens `courseDetail`
 * when pressed. Whether the user is signed up decides on tags, discount and prices together. A
 * `contentView` takes the place of the whole lower part, the discount line included; null or
 * undefined brings the usual lines back. Being an `observer`, the card renders again when
 * observable values it has read change.
 */
import { observer } from "mobx-react-lite";
import { routeTo } from "../../core/router/RouterManager";
import { FormerPrice } from "../price/FormerPrice";
import { CardRow } from "./CardFrame";
import { CardTitle } from "./CardTitle";
import type { CourseCardProps } from "./CourseItemView";
import {
  countText,
  discountText,
  isSignedUp,
  memberText,
  sellingPrice,
  titleTags,
} from "./courseTexts";
import { GoldBadge } from "./GoldBadge";
import { Price, PriceLine, SignedUp } from "./prices";
import { TeacherStrip } from "./TeacherStrip";

/** A course without its picture, but with its teachers. */
export default observer(function CourseTwoItemView({
  data: course,
  isPublicCourse = false,
  isOpenClass = false,
  closePriceFlex = false,
  contentView,
  rightContainerStyle,
  ...frame
}: CourseCardProps) {
  // For a signed-up course the title has no tags, the discount line goes, and `SignedUp` stands
  // where badge, former price and price would be.
  const isOwn = isSignedUp(course);
  // An empty or missing text leaves out the whole line, not just the badge in it.
  const discount = discountText(course);
  return (
    <CardRow
      {...frame}
      onPress={() => routeTo("courseDetail", { id: course.detailId() })}
      title={
        <>
          <CardTitle
            text={course.title}
            tags={isPublicCourse || isOwn ? [] : titleTags(course)}
            numberOfLines={isPublicCourse ? 0 : 2}
            isLarge
          />
          <TeacherStrip
            teachers={course.teachers_list.map(({ teacher_name, teacher_avatar }) => ({
              name: teacher_name,
              avatar: teacher_avatar,
            }))}
          />
        </>
      }
      isClose={closePriceFlex}
      hasLine={!course.isLastItem}
      columnStyle={rightContainerStyle}
    >
      {contentView ?? (
        <>
          {discount && !isOwn ? <PriceLine note={<GoldBadge text={discount} />} /> : null}
          <PriceLine note={countText(course, isOpenClass)}>
            {isOwn ? (
              <SignedUp />
            ) : (
              <>
                <GoldBadge text={memberText(course)} />
                <FormerPrice price={course.underlined_price} />
                <Price price={sellingPrice(course)} />
              </>
            )}
          </PriceLine>
        </>
      )}
    </CardRow>
  );
});
