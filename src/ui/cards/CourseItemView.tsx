import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { routeTo } from "../../core/router/RouterManager";
import type { CourseItemBean } from "../../school/course/courseBeans";
import { FormerPrice } from "../price/FormerPrice";
import { CardRow, type CardStyles } from "./CardFrame";
import { CardTitle } from "./CardTitle";
import { Cover, FlashSaleMark } from "./Cover";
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

export interface CourseCardProps extends CardStyles {
  data: CourseItemBean;
  /** The title is plain and as long as it is. */
  isPublicCourse?: boolean;
  /** The count is that of the viewers. */
  isOpenClass?: boolean;
  /** In place of the lines with badges, count and price. */
  contentView?: ReactNode;
  /** Puts `contentView` right below the title, not at the foot of the card. */
  closePriceFlex?: boolean;
  rightContainerStyle?: StyleProp<ViewStyle>;
}

interface Props extends CourseCardProps {
  showBottomLine?: boolean;
  /** Puts the tag of a flash sale before the title, too. */
  isShowTimeDiscount?: boolean;
  /** The title takes one line. */
  isPackageCourse?: boolean;
}

/** A course in a list. */
export default observer(function CourseItemView({
  data: course,
  isPublicCourse = false,
  isPackageCourse = false,
  isOpenClass = false,
  isShowTimeDiscount = false,
  showBottomLine = true,
  closePriceFlex = false,
  contentView,
  rightContainerStyle,
  ...frame
}: Props) {
  const isOwn = isSignedUp(course);
  return (
    <CardRow
      {...frame}
      onPress={() => routeTo("courseDetail", { id: course.detailId() })}
      cover={
        <Cover url={course.cover_img}>
          {course.isLimitTime() && !isOwn ? <FlashSaleMark /> : null}
        </Cover>
      }
      title={
        <CardTitle
          text={course.title}
          tags={
            isPublicCourse || isOwn
              ? []
              : titleTags(isShowTimeDiscount ? course : { ...course, is_limit_time: 0 })
          }
          numberOfLines={isPublicCourse ? 0 : isPackageCourse ? 1 : 2}
        />
      }
      isClose={closePriceFlex}
      hasLine={showBottomLine && !course.isLastItem}
      columnStyle={rightContainerStyle}
    >
      {contentView ?? (
        <>
          <PriceLine
            note={
              isOwn ? null : (
                <>
                  <GoldBadge text={discountText(course)} />
                  <GoldBadge text={memberText(course)} />
                </>
              )
            }
          >
            {isOwn ? null : <FormerPrice price={course.underlined_price} />}
          </PriceLine>
          <PriceLine note={countText(course, isOpenClass)}>
            {isOwn ? <SignedUp /> : <Price price={sellingPrice(course)} />}
          </PriceLine>
        </>
      )}
    </CardRow>
  );
});
