/*
 * Gathers the route lists of all the feature modules into the single list that stands for the
 * whole API. Each module builds its own list when it is loaded, and importing it here is what
 * brings that about; the spreads below then copy the entries into one flat array. A new module
 * therefore needs two changes, an import and a spread, and with the import alone its paths stay
 * out of the list. The checkout module exports two lists, which both have to be spread.
 */
import type { Route } from "../router.ts";
import { accountRoutes } from "./account.ts";
import { addressRoutes } from "./addresses.ts";
import { appointmentRoutes } from "./appointments.ts";
import { bookRoutes } from "./books.ts";
import { bundleRoutes } from "./bundles.ts";
import { calendarRoutes } from "./calendar.ts";
import { campusRoutes } from "./campuses.ts";
import { catalogueRoutes } from "./catalogue.ts";
import { certificateRoutes } from "./certificates.ts";
import { cashierRoutes, checkoutRoutes } from "./checkout.ts";
import { clockInRoutes } from "./clockIns.ts";
import { coinRoutes } from "./coins.ts";
import { commentRoutes } from "./comments.ts";
import { communityRoutes } from "./community.ts";
import { configRoutes } from "./config.ts";
import { consultationRoutes } from "./consultations.ts";
import { contractRoutes } from "./contracts.ts";
import { couponRoutes } from "./coupons.ts";
import { courseRoutes } from "./courses.ts";
import { distributionRoutes } from "./distribution.ts";
import { examRoutes } from "./exams.ts";
import { groupBuyRoutes } from "./groupBuys.ts";
import { homeRoutes } from "./home.ts";
import { homeworkRoutes } from "./homework.ts";
import { libraryRoutes } from "./library.ts";
import { loginRoutes } from "./login.ts";
import { messageRoutes } from "./messages.ts";
import { microLessonRoutes } from "./microLessons.ts";
import { myClassRoutes } from "./myClasses.ts";
import { newsRoutes } from "./news.ts";
import { orderRoutes } from "./orders.ts";
import { pageRoutes } from "./pages.ts";
import { paperRoutes } from "./papers.ts";
import { periodBookingRoutes } from "./periodBookings.ts";
import { playRoutes } from "./play.ts";
import { pointRoutes } from "./points.ts";
import { practiceRoutes } from "./practice.ts";
import { practiceHomeRoutes } from "./practiceHome.ts";
import { questionListRoutes } from "./questionLists.ts";
import { questionnaireRoutes } from "./questionnaires.ts";
import { reportRoutes } from "./reports.ts";
import { scannedCodeRoutes } from "./scannedCodes.ts";
import { scheduleRoutes } from "./schedule.ts";
import { shareRoutes } from "./shares.ts";
import { shopRoutes } from "./shop.ts";
import { studyRoutes } from "./study.ts";
import { studyCardRoutes } from "./studyCards.ts";
import { teacherRoutes } from "./teachers.ts";
import { uploadRoutes } from "./uploads.ts";
import { vipRoutes } from "./vip.ts";
import { withdrawalRoutes } from "./withdrawals.ts";

/**
 * The entries are copied once, at load time, so a route pushed to a module's own list later does
 * not appear here. Spreading neither merges nor drops duplicates: if two modules declare the same
 * method and path, both entries end up in the list, in the order of the spreads. That order is
 * nearly alphabetical but not strictly so, and within a module the order of its own list is kept.
 * The declared type makes the compiler check every module's entries against Route.
 */
export const routes: Route[] = [
  ...accountRoutes,
  ...addressRoutes,
  ...appointmentRoutes,
  ...bookRoutes,
  ...bundleRoutes,
  ...calendarRoutes,
  ...campusRoutes,
  ...catalogueRoutes,
  ...cashierRoutes,
  ...certificateRoutes,
  ...checkoutRoutes,
  ...clockInRoutes,
  ...coinRoutes,
  ...commentRoutes,
  ...communityRoutes,
  ...configRoutes,
  ...consultationRoutes,
  ...contractRoutes,
  ...couponRoutes,
  ...courseRoutes,
  ...distributionRoutes,
  ...examRoutes,
  ...groupBuyRoutes,
  ...homeRoutes,
  ...homeworkRoutes,
  ...libraryRoutes,
  ...loginRoutes,
  ...messageRoutes,
  ...microLessonRoutes,
  ...myClassRoutes,
  ...newsRoutes,
  ...orderRoutes,
  ...pageRoutes,
  ...periodBookingRoutes,
  ...playRoutes,
  ...pointRoutes,
  ...paperRoutes,
  ...practiceRoutes,
  ...practiceHomeRoutes,
  ...questionListRoutes,
  ...questionnaireRoutes,
  ...reportRoutes,
  ...scannedCodeRoutes,
  ...scheduleRoutes,
  ...shareRoutes,
  ...shopRoutes,
  ...studyRoutes,
  ...studyCardRoutes,
  ...teacherRoutes,
  ...uploadRoutes,
  ...vipRoutes,
  ...withdrawalRoutes,
];
