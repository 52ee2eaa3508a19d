import { ScrollView } from "react-native";
import { plainToClass } from "../src/core/beans";
import { MyClassesBean } from "../src/school/classes/myClassesBeans";
import { ContractBean } from "../src/school/order/ContractBean";
import { CourseExamBean, CourseList, StudyComment } from "../src/school/study/studyBeans";
import { ExaminationListView } from "../src/ui/exam/ExaminationListView";
import { ContractSignModal } from "../src/ui/order/ContractSignModal";
import { ClassLeave } from "../src/ui/study/ClassLeave";
import { CourseRatingModal } from "../src/ui/study/CourseRatingModal";
import { MyClassesComponent } from "../src/ui/study/MyClassesComponent";
import { StudyListView } from "../src/ui/study/StudyListView";
import { StudyPublicCourseItemView } from "../src/ui/study/StudyPublicCourseItemView";
import { StudyQrCodeModal } from "../src/ui/study/StudyQrCodeModal";
import { WechatJoinView } from "../src/ui/study/WechatJoinView";
import { Sample } from "./frame/Sample";
import type { Family } from "./frame/shelves";

const nothing = () => {};
const LONG = "注册会计师《财务成本管理》零基础精讲班：名师带学，全程督学答疑，考前押题与机考演练";
const now = Math.floor(Date.now() / 1000);

const course = {
  title: "初级会计实务·零基础精讲班",
  cover_img: "demo/media/course-121.jpg",
  course_type: 1,
  section_num: 14,
  progress_rate: "17.14",
  valid_status: 1,
  valid_end_time: "长期有效",
  teachers: [{ teacher_name: "周砚" }],
  start_play_date: now,
  end_play_date: now + 5400,
};

const COURSES = {
  长期有效: course,
  "班级课，今天有课，明天到期": {
    ...course,
    title: LONG,
    class: { name: "教资笔面通关班" },
    course_type: 2,
    today_course_num: 1,
    valid_end_time: "2027.01.02",
    end_days: 1,
  },
  "已到期，订单失效": {
    ...course,
    valid_status: 2,
    valid_end_time: "2026.01.02",
    is_buy_order: 0,
  },
};

const Courses = () => (
  <ScrollView>
    {Object.entries(COURSES).map(([title, record]) => (
      <Sample key={title} title={title} wide>
        <StudyListView data={plainToClass(CourseList, record)} onPress={nothing} />
      </Sample>
    ))}
    <Sample title="已隐藏" wide>
      <StudyListView data={plainToClass(CourseList, course)} type="hidden" onPress={nothing} />
    </Sample>
    <Sample title="公开课" wide>
      <StudyPublicCourseItemView data={plainToClass(CourseList, course)} onPress={nothing} />
    </Sample>
    <Sample title="班级" wide>
      <MyClassesComponent
        data={plainToClass(MyClassesBean, {
          class_name: LONG,
          cover_image: "demo/media/class-204.jpg",
          courseNum: 3,
          rate: 40,
        })}
      />
    </Sample>
  </ScrollView>
);

const exam = { name: "初级会计全国模考大赛（第三期）", test_time_type: 1, access_end_time: now };

const Details = () => (
  <ScrollView>
    <Sample title="学习群">
      <WechatJoinView isBuy={false} type={1} title={LONG} url="" />
    </Sample>
    <Sample title="考试" wide>
      <ExaminationListView
        courseId={101}
        resData={[1, 2, 3, 6].map((status) =>
          plainToClass(CourseExamBean, { ...exam, id: status, status, report_id: 9 }),
        )}
      />
    </Sample>
    <Sample title="请假">
      {[0, 1, 2, 3].map((status) => (
        <ClassLeave key={status} leave_status={status} leave_allow={1} onLeave={nothing} />
      ))}
    </Sample>
  </ScrollView>
);

const reply = { reply_content: "谢谢，继续加油！", created_at: now };

const Dialogs = () => (
  <ScrollView style={{ backgroundColor: "#888" }}>
    <CourseRatingModal data={new StudyComment()} />
    <CourseRatingModal
      showCourseTitle
      data={plainToClass(StudyComment, {
        is_comment: 1,
        grade: 4,
        content: "讲得很细",
        content_title: LONG,
        reply,
      })}
    />
    <ContractSignModal
      isViewing={false}
      list={[0, 1, 2].map((contract_sign) =>
        plainToClass(ContractBean, { content_name: `《${LONG}》服务协议`, contract_sign }),
      )}
    />
    <StudyQrCodeModal imageUrl="demo/media/mp-poster.jpg" showTopImages />
  </ScrollView>
);

export default { Courses, Details, Dialogs } satisfies Family;
