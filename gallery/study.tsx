/*
 * Shows the study pages' cards, lists, calendar rows and dialogs in the states that a learner
 * could meet. Plain records are spread from a few shared bases, changed in the fields that matter,
 * and turned into beans by plainToClass while rendering. Callbacks do nothing, so the samples are
 * there to be looked at. Times hang on a single reading of the clock, taken when the module loads,
 * so a page left open keeps its old times.
 */
import { ScrollView } from "react-native";
import { plainToClass } from "../src/core/beans";
import { StudyPublicCourseItemView } from "../src/features/study/courses/StudyPublicCourseItemView";
import { MyClassesBean } from "../src/school/classes/myClassesBeans";
import { MineExamBean } from "../src/school/exam/examBeans";
import { ContractBean } from "../src/school/order/ContractBean";
import { CalendarLessonBean } from "../src/school/study/CalendarLessonBean";
import { CourseExamBean, CourseList, StudyComment } from "../src/school/study/studyBeans";
import { ExaminationListView } from "../src/ui/exam/ExaminationListView";
import { MineExamItem } from "../src/ui/exam/MineExamItem";
import { Button } from "../src/ui/kit/Button";
import { ContractSignModal } from "../src/ui/order/ContractSignModal";
import { ClassLeave } from "../src/ui/study/ClassLeave";
import { CourseRatingModal } from "../src/ui/study/CourseRatingModal";
import { MyClassesComponent } from "../src/ui/study/MyClassesComponent";
import { StudyCalendarItem } from "../src/ui/study/StudyCalendarItem";
import { StudyListView } from "../src/ui/study/StudyListView";
import { StudyQrCodeModal } from "../src/ui/study/StudyQrCodeModal";
import { showLessonContent } from "../src/ui/study/showLessonContent";
import { WechatJoinView } from "../src/ui/study/WechatJoinView";
import { Sample } from "./frame/Sample";
import type { Family } from "./frame/shelves";

const nothing = () => {};
/**
 * Long enough to put wrapping and cutting of titles to the test; used wherever a name could
 * overflow.
 */
const LONG = "注册会计师《财务成本管理》零基础精讲班：名师带学，全程督学答疑，考前押题与机考演练";
/**
 * Unix time in whole seconds, not the milliseconds of Date.now(). Sums with it are in seconds too:
 * now + 5400 is 90 minutes later.
 */
const now = Math.floor(Date.now() / 1000);

/**
 * A plain record, not yet a CourseList. The variants spread it first and then override fields, so
 * a change here reaches all samples that don't set the field themselves.
 */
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

/**
 * The keys are both the sample titles and the React keys. The valid_end_time texts are fixed,
 * unlike start_play_date, which follows the clock; end_days: 1 is what states that one day is
 * left.
 */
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

/**
 * The last three samples reuse the base record or a class, to compare the same course when hidden
 * and when drawn as a public course.
 */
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

/**
 * access_end_time is the moment of loading, so it has already been reached when the list is drawn.
 */
const exam = { name: "初级会计全国模考大赛（第三期）", test_time_type: 1, access_end_time: now };

/**
 * The status also serves as the exam's id, which keeps the ids in the list distinct. The lesson
 * content is opened by buttons, once with a single paragraph and once with the same paragraph 60
 * times, to see a text that is taller than the screen.
 */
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
    <Sample title="课时内容">
      <Button onPress={() => showLessonContent("<p>一元二次方程的解法</p>")}>短文</Button>
      <Button onPress={() => showLessonContent("<p>一元二次方程的解法</p>".repeat(60))}>
        长文
      </Button>
    </Sample>
    <Sample title="请假">
      {[0, 1, 2, 3].map((status) => (
        <ClassLeave key={status} leave_status={status} leave_allow={1} onLeave={nothing} />
      ))}
    </Sample>
  </ScrollView>
);

const day = { start_play: now, end_play: now + 5400, teacher_name: "沈知秋" };

/**
 * live_status is the key of a lesson, so the three values 0, 4 and 2 must stay distinct. In the
 * exams the score follows the status: 59 + test_status gives 58 for -1, 59 for 0, then 60, 61 and
 * 62, so status 1 lands exactly on the pass score of 60. Only the exam with -1 is marked as coming
 * from the calendar.
 */
const Days = () => (
  <ScrollView>
    <Sample title="当天的课" wide>
      {[
        {
          ...day,
          course_type: 1,
          periods_type: 2,
          title: LONG,
          course_title: LONG,
          live_status: 0,
        },
        { ...day, course_type: 1, periods_type: 2, title: "已结束的直播", live_status: 4 },
        {
          ...day,
          ...{ type: 1, arrange_id: 1, live_status: 2, sub_name: "试讲", grade_name: "小学语文" },
          is_leave: 2,
          notes: [{ id: 1, ware_url: "a.pdf", ware_filename: `${LONG}.pdf` }],
        },
      ].map((lesson) => (
        <StudyCalendarItem
          key={String(lesson.live_status)}
          data={plainToClass(CalendarLessonBean, lesson)}
          shelvesAlertCallBack={nothing}
        />
      ))}
    </Sample>
    <Sample title="考试" wide>
      {[-1, 0, 1, 2, 3].map((test_status) => (
        <MineExamItem
          key={test_status}
          isFromCalender={test_status === -1}
          data={plainToClass(MineExamBean, {
            ...{ test_title: LONG, test_status, get_score: 59 + test_status, pass_score: 60 },
            ...{ show_answer_rule: 1, allot_type: 1, course_titles: LONG, report_button: 1 },
            live_time: "09:00-11:30",
          })}
        />
      ))}
    </Sample>
  </ScrollView>
);

const reply = { reply_content: "谢谢，继续加油！", created_at: now };

/**
 * The dialogs are placed in the page itself instead of being opened, so they can be seen together;
 * the grey behind them sets off their edges. The rating comes first with an empty StudyComment,
 * then with a grade, a text and a reply. The contracts run through the signing states 0, 1 and 2.
 */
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

export default { Courses, Days, Details, Dialogs } satisfies Family;
