import { View } from "react-native";
import { globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { CourseItemBean } from "../../../school/course/courseBeans";
import type { PackageCourseItems } from "../../../school/course/offerBeans";
import CourseItemView from "../../../ui/cards/CourseItemView";
import { Note, Price } from "../../../ui/cards/prices";
import { Avatar } from "../../../ui/kit/Avatar";
import { FormerPrice } from "../../../ui/price/FormerPrice";
import { CourseHelper } from "../CourseHelper";

/** A course of a package, which opens by itself. */
export function PackageIncludeCourseItem({ data }: { data: PackageCourseItems }) {
  const { section_num, avatar, teachers_name, price, underlined_price } = data;
  return (
    <CourseItemView
      data={Object.assign(new CourseItemBean(), data, { title: data.course_title })}
      isPackageCourse
      contentView={
        <View style={styles.content}>
          <Note>
            {CourseHelper.courseValidText(data)} | {section_num}课时
          </Note>
          <View style={styles.line}>
            {teachers_name ? <Avatar url={avatar} size={20} /> : null}
            <View style={globalStyles.flex}>
              <Note>{teachers_name}</Note>
            </View>
            <FormerPrice price={underlined_price} />
            <Price price={price} />
          </View>
        </View>
      }
    />
  );
}

const styles = ScaledStyleSheet.create({
  content: { gap: 10 },
  line: { ...globalStyles.rowItemCenter, gap: 6 },
});
