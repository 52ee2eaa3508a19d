import { View } from "react-native";
import { globalStyles } from "../../core/style/colors";
import type { MicroLessonsBean } from "../../school/course/courseBeans";
import SmallLessonsComponent from "./SmallLessonsComponent";

/** The micro-lessons of the home page, in two columns. */
export default function HomeLessonListView({ data: { list } }: { data: MicroLessonsBean }) {
  return (
    <View style={{ flexDirection: "row" }}>
      {[0, 1].map((column) => (
        <View key={column} style={globalStyles.flex}>
          {list.map((lesson, index) =>
            index % 2 === column ? (
              <SmallLessonsComponent
                // biome-ignore lint/suspicious/noArrayIndexKey: a floor may hold the same thing twice
                key={index}
                item={lesson}
                index={index}
                columnIndex={column}
                vipType={lesson.type}
                isHome
              />
            ) : null,
          )}
        </View>
      ))}
    </View>
  );
}
