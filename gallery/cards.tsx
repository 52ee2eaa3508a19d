/*
 * Shows the app's cards for courses, classes, goods, exams, teachers and news, fed with plain
 * records shaped like server replies. A record passes through plainToClass into its bean before a
 * card gets it, so the samples exercise the conversion as well as the layout. Many variants spread
 * a base record and override a few fields, so a change to a base reaches all that are built on it.
 * The sign-in status is global, and Shelf switches it for the cards it holds.
 */
import { type ComponentType, type ReactNode, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { type BeanClass, plainToClass } from "../src/core/beans";
import { ClassesBean } from "../src/school/classes/classBeans";
import {
  ClassPackageBean,
  CourseItemBean,
  CoursePackageBean,
  CoursesBean,
  MicroLessonBean,
  MicroLessonsBean,
  OpenClassesBean,
} from "../src/school/course/courseBeans";
import { ExamHomeBean } from "../src/school/exam/ExamHomeBean";
import { globalStore } from "../src/school/globalStore";
import { NewsItemBean } from "../src/school/news/NewsItemBean";
import { EbookBean, GoodsBean } from "../src/school/shop/shopBeans";
import { OtoTeacherBean, TeacherItemBean } from "../src/school/teacher/TeacherItemBean";
import AppointmentItem from "../src/ui/cards/AppointmentItem";
import ClassesItem from "../src/ui/cards/ClassesItem";
import ClassesTwoItem from "../src/ui/cards/ClassesTwoItem";
import ClassPackageView from "../src/ui/cards/ClassPackageView";
import CourseItemView from "../src/ui/cards/CourseItemView";
import CoursePackageView from "../src/ui/cards/CoursePackageView";
import CourseThreeListView from "../src/ui/cards/CourseThreeListView";
import CourseTwoItemView from "../src/ui/cards/CourseTwoItemView";
import EbookItem from "../src/ui/cards/EbookItem";
import ExamHomeItemView from "../src/ui/cards/ExamHomeItemView";
import GoodsItem from "../src/ui/cards/GoodsItem";
import HomeLessonListView from "../src/ui/cards/HomeLessonListView";
import NewsItemView from "../src/ui/cards/NewsItemView";
import OpenClassListView from "../src/ui/cards/OpenClassListView";
import OpenClassTwoListView from "../src/ui/cards/OpenClassTwoListView";
import { Price } from "../src/ui/cards/prices";
import SmallLessonsComponent from "../src/ui/cards/SmallLessonsComponent";
import TeacherItem from "../src/ui/cards/TeacherItem";
import { Button } from "../src/ui/kit/Button";
import { Sample } from "./frame/Sample";
import type { Family } from "./frame/shelves";

/** A path of the server, as some replies name pictures. */
const media = (file: string) => `demo/media/${file}`;
/**
 * Whole seconds, not milliseconds: fromNow(2) is 7200 seconds after the call. Constants built with
 * it at module level keep the time of loading, so a lesson that is live at first will be over if
 * the gallery stays open long enough.
 */
const fromNow = (hours: number) => Math.floor(Date.now() / 1000) + hours * 3600;

/** Shows its cards as a visitor sees them, or a learner who owns some of them. */
function Shelf({ children }: { children: ReactNode }) {
  const { accountStore } = globalStore;
  // A copy of the store's status, read once on mounting. It drives the button's label and the key
  // below; a sign-in made elsewhere does not change it while the shelf is up.
  const [isLogin, setLogin] = useState(accountStore.isLogin);
  const change = () => {
    // The store is changed before the redraw, so the cards mounted next find the new status there.
    accountStore.setLoginStatus(!isLogin);
    setLogin(!isLogin);
  };
  // The key turns from "false" to "true" and back, which makes React mount the cards afresh.
  // Without it React would meet the same children elements and skip them, and a card that does not
  // watch the store would keep its old look. State inside the cards is lost on each switch.
  return (
    <ScrollView>
      <Button size="small" style={styles.login} onPress={change}>
        {isLogin ? "登录后的样子" : "登录前的样子"}
      </Button>
      <View key={String(isLogin)}>{children}</View>
    </ScrollView>
  );
}

/** The same card for several records, each under what is special about it. */
const rows = <Bean extends object>(
  Row: ComponentType<{ data: Bean }>,
  bean: BeanClass<Bean>,
  records: Record<string, object>,
) =>
  Object.entries(records).map(([title, record]) => (
    <Sample key={title} title={title} wide>
      <Row data={plainToClass(bean, record)} />
    </Sample>
  ));

/**
 * Stands in for any title that has to wrap or be cut off.
 */
const LONG =
  "注册会计师《财务成本管理》零基础精讲班：名师带学，全程督学答疑，考前押题与机考系统演练";

/**
 * The number in the picture's name follows the id: index 0 gives id 1 and teacher-1-avatar.jpg.
 * Adding a name therefore needs a picture of the next number.
 */
const TEACHERS = ["沈知秋", "周砚", "林一诺", "顾北辰"].map((teacher_name, index) => ({
  id: index + 1,
  teacher_name,
  teacher_avatar: media(`teacher-${index + 1}-avatar.jpg`),
}));

/**
 * Prices are in hundredths of a yuan: 39900 is 399 yuan, and the 99 of a variant below is the
 * "under one yuan" its heading speaks of.
 */
const course = {
  id: 101,
  title: "初级会计实务：从零到拿证",
  cover_img: media("course-101.jpg"),
  price: 39900,
  underlined_price: 59900,
  sales_num: 8236,
  teachers_list: TEACHERS.slice(0, 2),
};

/**
 * Each key is both the heading and the React key in rows, so it must be unique. The records spread
 * course first and override after it; putting the spread last would undo the overrides. Prices run
 * from 0 through 99 to 12880000, that is 128,800 yuan, to show how the price line copes with short
 * and long amounts.
 */
const COURSES = {
  原价与划线价: course,
  "免费，无划线价": {
    ...course,
    title: "两小时看懂新版初级会计大纲",
    cover_img: media("course-119.jpg"),
    price: 0,
    underlined_price: 0,
  },
  "限时购、全部标签、折扣、会员免费": {
    ...course,
    title: LONG,
    is_limit_time: 1,
    limit_time_price: 29950,
    is_has_coupon: 1,
    is_discount: 1,
    is_join_spell: 1,
    is_has_cert: 1,
    is_show_discount: 1,
    discount: "7.5",
    is_vip: 1,
    sales_num: 12345,
    teachers_list: TEACHERS,
  },
  "拼团，一元以下": {
    ...course,
    title: "Python 零基础入门",
    cover_img: media("course-110.jpg"),
    price: 99,
    is_join_spell: 1,
    teachers_list: TEACHERS.slice(0, 3),
  },
  "公开课，按浏览计": {
    ...course,
    title: "教资面试抽到冷门题怎么办",
    cover_img: media("course-120.jpg"),
    course_type: 4,
    browse_num: 128300,
    price: 0,
  },
  已报名: { ...course, has_buy: 1, is_has_coupon: 1, is_limit_time: 1, limit_time_price: 100 },
  没有封面: { ...course, title: "消防设施操作员·实训班", cover_img: "", price: 12880000 },
};

/**
 * The last sample replaces the card's own content with a price of 99 yuan, and its long title is
 * meant to stay on one line, unlike the long title in the rows above it.
 */
const Courses = () => (
  <Shelf>
    {rows(CourseItemView, CourseItemBean, COURSES)}
    <Sample title="contentView，标题一行" wide>
      <CourseItemView
        data={plainToClass(CourseItemBean, { ...course, title: LONG })}
        isPackageCourse
        contentView={<Price price={9900} />}
      />
    </Sample>
  </Shelf>
);

/**
 * The same records as in Courses, so the two layouts can be compared case by case.
 */
const CoursesWithTeachers = () => <Shelf>{rows(CourseTwoItemView, CourseItemBean, COURSES)}</Shelf>;

/**
 * Course packages and class packages name their fields differently: package_name, price and
 * sale_money in the first, name, sale_price and original_price in the second. In the bought
 * package price and sale_money are both 129900, the case whose heading says that no struck-through
 * price appears.
 */
const Packages = () => (
  <Shelf>
    {rows(CoursePackageView, CoursePackageBean, {
      课程包: {
        id: 301,
        package_name: "初级会计全科礼包",
        cover_img: media("package-301.jpg"),
        course_total: 3,
        price: 69900,
        sale_money: 99700,
        sales_num: 1260,
      },
      "已购买，长标题，没有划线价": {
        id: 302,
        package_name: LONG,
        cover_img: media("package-302.jpg"),
        course_total: 12,
        price: 129900,
        sale_money: 129900,
        sales_num: 23800,
        has_buy: 1,
      },
    })}
    {rows(ClassPackageView, ClassPackageBean, {
      课时包: {
        id: 401,
        name: "一对一学习规划与答疑",
        cover_img: media("pack-401.jpg"),
        sign_type: 1,
        sale_price: 58000,
        original_price: 68000,
        sales_num: 86,
        sales_base: 200,
      },
      "班课，免费": {
        id: 403,
        name: "考前三天面授答疑",
        cover_img: media("pack-403.jpg"),
        type: 3,
        sale_price: 0,
        original_price: 19900,
        sales_num: 10240,
      },
    })}
  </Shelf>
);

/**
 * Classes name a teacher's fields real_name and avatar where courses have teacher_name and
 * teacher_avatar, so the shared list is mapped rather than passed on as it is.
 */
const group = {
  id: 202,
  name: "教资笔面通关班",
  cover_image: media("class-202.jpg"),
  courses_count: 3,
  price: 188000,
  underlined_price: 243900,
  student_num: 126,
  teachers: TEACHERS.map(({ id, teacher_name, teacher_avatar }) => ({
    id,
    real_name: teacher_name,
    avatar: teacher_avatar,
  })),
};

/**
 * The number of teachers goes from four in the base down to one and to none, and student_num lies
 * below, at and above ten thousand: 126, 10000 and 12345.
 */
const CLASSES = {
  班级: { ...group, teachers: group.teachers.slice(0, 1) },
  "限时购，全部标签，长标题": {
    ...group,
    name: LONG,
    is_limit_time: 1,
    limit_time_price: 158000,
    is_has_coupon: 1,
    is_discount: 1,
    is_join_spell: 1,
    student_num: 12345,
  },
  免费: { ...group, name: "开学第一课", price: 0, student_num: 10000, teachers: [] },
  "已报名，没有封面": { ...group, has_buy: 1, cover_image: "", is_join_spell: 1 },
};

const Classes = () => <Shelf>{rows(ClassesItem, ClassesBean, CLASSES)}</Shelf>;
const ClassesWithTeachers = () => <Shelf>{rows(ClassesTwoItem, ClassesBean, CLASSES)}</Shelf>;

/**
 * A lesson lasts two hours from its start, given in hours from now: -1 is half over, 26 is still
 * to come, and -50 ended 48 hours ago. The fields come last, so they can replace the times as
 * well.
 */
const lesson = (hours: number, fields: object) => ({
  id: 119,
  title: "两小时看懂新版初级会计大纲",
  cover_img: media("course-119.jpg"),
  browse_num: 8420,
  start_play_date: fromNow(hours),
  end_play_date: fromNow(hours + 2),
  teachers_list: TEACHERS.slice(0, 1),
  ...fields,
});

const openClasses = {
  list: [
    lesson(-1, {}),
    lesson(26, {
      title: LONG,
      cover_img: media("course-120.jpg"),
      teachers_list: TEACHERS.slice(2),
    }),
    lesson(-50, {
      title: "资料分析速算五法",
      cover_img: media("course-121.jpg"),
      teachers_list: TEACHERS.slice(1),
    }),
    lesson(0, { title: "没有时间，没有讲师", cover_img: "", end_play_date: 0, teachers_list: [] }),
  ],
};

/**
 * Both open-class strips get the same records, so they differ in layout alone. The course strip
 * takes the values of COURSES in their written order and drops the headings.
 */
const Strips = () => (
  <Shelf>
    <OpenClassListView data={plainToClass(OpenClassesBean, openClasses)} />
    <Sample title="另一种样式：直播中、未开始、已结束" wide>
      <OpenClassTwoListView data={plainToClass(OpenClassesBean, openClasses)} />
    </Sample>
    <Sample title="课程横排" wide>
      <CourseThreeListView data={plainToClass(CoursesBean, { list: Object.values(COURSES) })} />
    </Sample>
  </Shelf>
);

/**
 * The cover's name is made from the id, 503 giving micro-503.jpg, unless the fields name another.
 */
const micro = (id: number, title: string, fields: object) => ({
  id,
  title,
  cover_img: media(`micro-${id}.jpg`),
  play_num: 1286,
  price: 590,
  vip_price: 290,
  ...fields,
});

/**
 * With switch at 1 the member terms apply: type 1 with a vip_price of 0 is headed free for
 * members, type 2 a member price. Lesson 503 thus costs 5.90 yuan, or 2.90 for members. The first
 * lesson leaves switch out although it has a vip_price too.
 */
const microLessons = [
  micro(501, "三分钟学会借贷记账", {}),
  micro(502, "会员免费：用一张图记住十二种时态", { switch: 1, type: 1, vip_price: 0 }),
  micro(503, "会员价：怎样在手机上剪出有节奏的短视频，附五个转场模板", { switch: 1, type: 2 }),
  micro(504, "免费看", { price: 0 }),
  micro(505, "已经报名的微课", { is_buy: 1 }),
  micro(506, "没有封面的微课", { cover_img: "", switch: 1, type: 2, vip_price: 0 }),
];

/**
 * The list component takes the whole bean, while SmallLessonsComponent takes one lesson at a time,
 * so its records are converted one by one. Each column holds a single card here, which is why
 * index serves as the columnIndex too.
 */
const MicroLessons = () => (
  <Shelf>
    <View style={styles.floor}>
      <HomeLessonListView data={plainToClass(MicroLessonsBean, { list: microLessons })} />
    </View>
    <View style={styles.columns}>
      {microLessons.slice(0, 2).map((item, index) => (
        <View key={item.id} style={styles.column}>
          <SmallLessonsComponent
            item={plainToClass(MicroLessonBean, item)}
            index={index}
            columnIndex={index}
            vipType={2}
          />
        </View>
      ))}
    </View>
  </Shelf>
);

/**
 * Also used on HomeFloor, so a change here shows there as well.
 */
const ebook = {
  id: 701,
  name: "奶茶店里的会计学",
  cover_img: media("ebook-701.jpg"),
  author: "沈知秋",
  brief: "从开店第一天到年底分红，用一间小店讲完会计的全部逻辑。每章一个经营难题、一次记账练习。",
  price: 1990,
  underlined_price: 2990,
  is_has_coupon: 1,
  sales_num: 5820,
};

/**
 * The record that is both free and bought shows which of the two states the card puts first.
 */
const Ebooks = () => (
  <Shelf>
    {rows(EbookItem, EbookBean, {
      电子书: ebook,
      长书名: { ...ebook, name: LONG, cover_img: media("ebook-702.jpg") },
      免费: { ...ebook, name: "申论好句一百条", cover_img: media("ebook-703.jpg"), price: 0 },
      "免费，已购买": { ...ebook, cover_img: media("ebook-704.jpg"), price: 0, is_buy: 1 },
      没有封面: { ...ebook, cover_img: "", is_buy: 1 },
    })}
  </Shelf>
);

const goods = {
  id: 601,
  title: "初级会计实务 精讲教材（赠思维导图）",
  cover_img: media("goods-601.jpg"),
  instruction: "沈知秋主编，双色印刷，每章附二维码视频。随书赠八张思维导图，打印出来就能当笔记用。",
  price: 5900,
  underlined_price: 7800,
  is_has_coupon: 1,
  is_join_spell: 1,
};

/**
 * The free record is not spread from goods: it leaves the prices out altogether and has a name
 * instead of a title. It thus shows what the bean and the card make of absent fields, which a
 * price of 0 would not.
 */
const Goods = () => (
  <Shelf>
    {rows(GoodsItem, GoodsBean, {
      "优惠券、拼团": goods,
      长标题: { ...goods, title: LONG, cover_img: media("goods-603.jpg") },
      "免费，没有划线价": {
        id: 605,
        name: "“慢慢来”帆布袋",
        cover_img: media("goods-605.jpg"),
        instruction: "装得下两本教材、一个水杯和一件外套。",
      },
    })}
  </Shelf>
);

const article = {
  id: 801,
  title: "初级会计报名今天开始，这三件事先准备好",
  thumb_img: media("news-801.jpg"),
  created_at: fromNow(-30),
  like_sum: 268,
  comment_num: 32,
};

/**
 * The unillustrated article has an empty thumb_img rather than none, since leaving it out would
 * let the base's picture through.
 */
const News = () => (
  <Shelf>
    {rows(NewsItemView, NewsItemBean, {
      资讯: article,
      "点过赞，长标题": { ...article, title: LONG, is_lick: 1, thumb_img: media("news-802.jpg") },
      没有图片: { ...article, title: "寒假开课时间", thumb_img: "" },
    })}
  </Shelf>
);

/**
 * Began 50 hours before loading and ends 200 hours after it, so the exam is open while the gallery
 * is in use.
 */
const exam = {
  id: 902,
  test_title: "省考行测全真模拟卷",
  start_time: fromNow(-50),
  end_time: fromNow(200),
  time: 7200,
  total_ques_num: 120,
  score: 100,
  price: 1990,
  underlined_price: 3990,
  vip_price: 990,
  apply_num: 12864,
};

/**
 * Four of the records cross the member terms with the viewer: a member price or free for members,
 * seen with is_vip and without. All four need switch; the plain exam has a vip_price of 990 as
 * well, yet its heading promises just the two ordinary prices. In the long-term sample end_time
 * still comes from the base, so a start_time of 0 alone has to bring that look about.
 */
const Exams = () => (
  <Shelf>
    {rows(ExamHomeItemView, ExamHomeBean, {
      原价与划线价: exam,
      "免费，长期，不限时": { ...exam, price: 0, start_time: 0, time: 0 },
      "会员价，非会员看": { ...exam, switch: 1 },
      "会员免费，非会员看": { ...exam, switch: 1, type: 1, vip_price: 0 },
      "会员价，会员看": { ...exam, switch: 1, is_vip: 1 },
      "会员免费，会员看": { ...exam, switch: 1, is_vip: 1, type: 1, vip_price: 0 },
      已报名: { ...exam, test_title: LONG, is_apply: 1 },
    })}
    <Sample title="isShowDelimiter" wide>
      <ExamHomeItemView data={plainToClass(ExamHomeBean, exam)} isShowDelimiter />
    </Sample>
  </Shelf>
);

const teacher = {
  teacher_id: 1,
  real_name: "沈知秋",
  photo: media("teacher-1.jpg"),
  level: "金牌讲师",
  marketing_language: "把会计讲成一间小店的故事",
  introduction:
    "注册会计师，十二年一线教学经验。带过四万多名零基础学员，最爱说的一句话是：先听懂，再记住。",
};

/**
 * The teacher without a photo is written out in full, with teacher_name in place of real_name, so
 * nothing of the base shows through. The appointment cards use another bean, whose picture field
 * is avatar and not photo.
 */
const Teachers = () => (
  <Shelf>
    {rows(TeacherItem, TeacherItemBean, {
      讲师: teacher,
      "可咨询、可约课、长名字": {
        ...teacher,
        real_name: "欧阳慕容·爱德华兹·史密斯教授",
        photo: media("teacher-2.jpg"),
        is_consult: 1,
        is_invite_teacher: 1,
      },
      没有照片和介绍: { teacher_id: 9, teacher_name: "宋晚晴" },
    })}
    {rows(AppointmentItem, OtoTeacherBean, {
      一对一约课: {
        teacher_id: 3,
        real_name: "林一诺",
        avatar: media("teacher-3-avatar.jpg"),
        is_collect: 1,
        sex: 1,
        teach_age: 8,
      },
      没有头像: { teacher_id: 4, real_name: "顾北辰", sex: 3, teach_age: 5 },
    })}
  </Shelf>
);

/** Cards as they stand on a floor of the home page: the last one ends it with round corners. */
const HomeFloor = () => {
  // Cards in the middle of a floor have square bottom corners, so that they join the card below
  // without a notch.
  const middle = { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 };
  const last = { borderBottomLeftRadius: 8, borderBottomRightRadius: 8 };
  // The order matters: the last card gets the rounded style and isLastItem together. If another
  // card is added after it, both must move there, or the floor ends with square corners.
  return (
    <Shelf>
      <View style={styles.floor}>
        <CourseItemView data={plainToClass(CourseItemBean, course)} homeStyle={middle} />
        <ClassesItem data={plainToClass(ClassesBean, group)} homeStyle={middle} />
        <EbookItem data={plainToClass(EbookBean, ebook)} homeStyle={middle} />
        <ExamHomeItemView
          data={plainToClass(ExamHomeBean, { ...exam, switch: 1, type: 1, vip_price: 0 })}
          homeStyle={middle}
        />
        <TeacherItem data={plainToClass(TeacherItemBean, teacher)} homeStyle={middle} />
        <NewsItemView
          data={plainToClass(NewsItemBean, { ...article, isLastItem: true })}
          homeStyle={last}
        />
      </View>
    </Shelf>
  );
};

/**
 * The floor's margin stands for the home page's: MicroLessons and HomeFloor put their cards inside
 * it.
 */
const styles = StyleSheet.create({
  login: { alignSelf: "center", marginTop: 12 },
  floor: { margin: 12 },
  columns: { flexDirection: "row" },
  column: { flex: 1 },
});

export default {
  Courses,
  CoursesWithTeachers,
  Packages,
  Classes,
  ClassesWithTeachers,
  Strips,
  MicroLessons,
  Ebooks,
  Goods,
  News,
  Exams,
  Teachers,
  HomeFloor,
} satisfies Family;
