/*
 * Draws one course of a package as an ordinary course card, with its validity, number of lessons,
 * teacher and both prices as the card's content.
 */
import { View } from "react-native";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { CourseItemBean } from "../../../school/course/courseBeans";
import type { PackageCourseItems } from "../../../school/course/offerBeans";
import CourseItemView from "../../../ui/cards/CourseItemView";
import { Note, Price, PriceLine } from "../../../ui/cards/prices";
import { Avatar } from "../../../ui/kit/Avatar";
import { FormerPrice } from "../../../ui/price/FormerPrice";
import { CourseHelper } from "../CourseHelper";

/** A course of a package. A tap opens its own page. */
export function PackageIncludeCourseItem({ data }: { data: PackageCourseItems }) {
  const { section_num, avatar, teachers_name, price, underlined_price } = data;
  // CourseItemView gets a new CourseItemBean, so the package's own data stays unchanged.
  // Object.assign lets later sources win: the fields of data replace the bean's defaults, and
  // course_title comes last to replace whatever title was there. Without a teacher's name the
  // avatar is left out too, and the price stands alone on its line.
  return (
    <CourseItemView
      data={Object.assign(new CourseItemBean(), data, { title: data.course_title })}
      isPackageCourse
      contentView={
        <View style={styles.content}>
          <PriceLine note={`${CourseHelper.courseValidText(data)} | ${section_num}课时`}>
            <FormerPrice price={underlined_price} />
          </PriceLine>
          <PriceLine
            note={
              teachers_name ? (
                <>
                  <Avatar url={avatar} size={20} />
                  <Note>{teachers_name}</Note>
                </>
              ) : null
            }
          >
            <Price price={price} />
          </PriceLine>
        </View>
      }
    />
  );
}

const styles = ScaledStyleSheet.create({
  content: { gap: 6 },
});
