/*
 * Shows a floor's name between two ornaments and its courses as cards below. The cards fill rows
 * of two on a pad and rows of one elsewhere. An empty course list leaves the heading in place and
 * adds a notice under it.
 */
import { View } from "react-native";
import { isPad } from "../../../core/platform/platform";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import CourseTwoItemView from "../../../ui/cards/CourseTwoItemView";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import type { HomeFloorInfoBean } from "../GoodsApi";

/** The courses that go with the books. */
export const FloorCourses = ({ floor }: { floor: HomeFloorInfoBean }) => (
  <>
    <View style={styles.heading}>
      <Image picture="module_goods_icon_floor_info_left" style={styles.ornament} />
      <Text style={styles.name} numberOfLines={1} role="heading">
        {floor.floor_name}
      </Text>
      <Image picture="module_goods_icon_floor_info_right" style={styles.ornament} />
    </View>
    <View style={styles.courses}>
      {floor.course.map((course) => (
        <CourseTwoItemView
          key={course.id}
          data={course}
          style={isPad() ? styles.half : styles.whole}
        />
      ))}
    </View>
    {floor.course.length === 0 ? <EmptyStateView emptyText="暂无教学课程" /> : null}
  </>
);

/**
 * Two cards of 50% fill a row exactly, so a gap or margin between them would push the second onto
 * the next line. The name may shrink, which cuts a long one to a single line while the ornaments
 * keep their width of 24.
 */
const styles = ScaledStyleSheet.create({
  heading: { ...globalStyles.rowCenter, gap: 10, marginTop: 24, paddingHorizontal: 15 },
  ornament: { width: 24, height: 12 },
  name: { flexShrink: 1, fontSize: 18, fontWeight: "bold", color: globalColors.titleColor },
  courses: { flexDirection: "row", flexWrap: "wrap" },
  whole: { width: "100%" },
  half: { width: "50%" },
});
