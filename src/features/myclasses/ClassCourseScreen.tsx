/*
 * Lists the courses of one class and opens the study page of the course that is pressed. The class
 * id and the class record come from the route parameters. The record is turned back into a bean,
 * which goes both to the rows and on to the study page. The list is fetched whole, so loading more
 * is off.
 */
import { plainToClass, readRecord } from "../../core/beans";
import { globalRouter, routeTo } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { MyClassesApi } from "../../school/classes/MyClassesApi";
import { MyClassDetailBean } from "../../school/classes/myClassesBeans";
import type { CourseList } from "../../school/study/studyBeans";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { TitledPage } from "../../ui/page/TitledPage";
import { StudyListView } from "../../ui/study/StudyListView";

/** The courses that a class consists of. */
export default function ClassCourseScreen(props: ScreenProps<"myClassesCourse">) {
  // Without a class in the address the request goes out with 0.
  const { classId: class_id = 0, ...params } = globalRouter.getParams(props);
  // The address may lack the class. Then the courses themselves tell whether they are still open.
  const record = readRecord(params.classInfo);
  const classInfo = record ? plainToClass(MyClassDetailBean, record) : undefined;
  // A row names its course `course_basis_id`, while the study route takes the same value as
  // `course_id`.
  const open = ({ course_basis_id: course_id, title }: CourseList) =>
    routeTo("studyDetail", { course_id, title, class_id, isClassCourse: "1", classInfo });
  return (
    <TitledPage>
      <RefreshListView
        enableLoadMore={false}
        onFetch={() => MyClassesApi.myClassesCourse(class_id)}
        renderItem={({ item }) => (
          <StudyListView
            data={item}
            classInfo={classInfo}
            isClassCourse
            onPress={() => open(item)}
          />
        )}
        placeHolderProps={{ emptyText: "暂无课程" }}
      />
    </TitledPage>
  );
}
