import { View } from "react-native";
import type { Id } from "../../../core/beans";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { TeacherApi } from "../../../school/teacher/TeacherApi";
import CourseItemView from "../../../ui/cards/CourseItemView";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";

/** The courses that a teacher gives. */
export const MainCourseView = ({ id }: { id: Id }) => (
  <RefreshListView
    isNeedSlogan={false}
    onFetch={(page) => TeacherApi.getMainCourse(page, id)}
    renderItem={({ item }) => <CourseItemView data={item} />}
    placeHolderProps={{
      emptyView: (
        <View style={styles.empty}>
          <EmptyStateView />
        </View>
      ),
    }}
  />
);

const styles = ScaledStyleSheet.create({ empty: { height: 470 } });
