import type { CardKey } from "../core/components/ComponentManager";
import type { Feature } from "../core/feature";
import type { RouteName } from "../core/router/routes";
import { demos } from "../demos/register";
import { address } from "../features/address/register";
import { appdownload } from "../features/appdownload/register";
import { appointment } from "../features/appointment/register";
import { appointmentRecord } from "../features/appointment_record/register";
import { book } from "../features/book/register";
import { campus } from "../features/campus/register";
import { certificate } from "../features/certificate/register";
import { classes } from "../features/classes/register";
import { clockin } from "../features/clockin/register";
import { common } from "../features/common/register";
import { communicate } from "../features/communicate/register";
import { community } from "../features/community/register";
import { coupon } from "../features/coupon/register";
import { course } from "../features/course/register";
import { distribute } from "../features/distribute/register";
import { ebook } from "../features/ebook/register";
import { goods } from "../features/goods/register";
import { group } from "../features/group/register";
import { h5 } from "../features/h5/register";
import { homework } from "../features/homework/register";
import { integral } from "../features/integral/register";
import { launch } from "../features/launch/register";
import { library } from "../features/library/register";
import { login } from "../features/login/register";
import { main } from "../features/main/register";
import { message } from "../features/message/register";
import { microlessons } from "../features/microlessons/register";
import { myclasses } from "../features/myclasses/register";
import { mygold } from "../features/mygold/register";
import { news } from "../features/news/register";
import { order } from "../features/order/register";
import { pay } from "../features/pay/register";
import { periodAppointment } from "../features/period_appointment/register";
import { practise } from "../features/practise/register";
import { questionnaire } from "../features/questionnaire/register";
import { schedule } from "../features/schedule/register";
import { searchPortal } from "../features/search_portal/register";
import { setting } from "../features/setting/register";
import { sign } from "../features/sign/register";
import { study } from "../features/study/register";
import { studyCard } from "../features/study_card/register";
import { teacher } from "../features/teacher/register";
import { vip } from "../features/vip/register";

/** Every feature. */
const all = [
  common,
  address,
  appdownload,
  appointment,
  appointmentRecord,
  book,
  campus,
  certificate,
  classes,
  clockin,
  communicate,
  community,
  coupon,
  course,
  distribute,
  ebook,
  goods,
  group,
  h5,
  homework,
  integral,
  launch,
  library,
  login,
  main,
  message,
  myclasses,
  mygold,
  news,
  order,
  pay,
  periodAppointment,
  practise,
  questionnaire,
  schedule,
  searchPortal,
  setting,
  sign,
  study,
  studyCard,
  teacher,
  vip,
  microlessons,
  demos,
];

type Drawn<Each> = Each extends { routes: infer Own } ? keyof Own : never;
type Cards<Each> = Each extends { cards: infer Own } ? keyof Own : never;

/** Declared screens and cards that no feature draws. */
type Missing =
  | Exclude<RouteName, Drawn<(typeof all)[number]> | "openCourseList">
  | Exclude<CardKey, Cards<(typeof all)[number]>>;

export const features: [Missing] extends [never] ? Feature[] : Missing = all;
