/*
 * Puts the school's whole sample state together from the builders of the single subjects. Most of
 * them stand alone and need at most the clock; questions, papers and exams are built first because
 * others are derived from them. The results are merged into one flat object, in which each key is
 * a kind of record. Ids therefore have to be unique only within a kind: 16001 is a group offer and
 * also a point of the micro-lessons.
 */
import type { Clock } from "../clock.ts";
import { accountData } from "./account.ts";
import { addressData } from "./addresses.ts";
import { appointmentData } from "./appointments.ts";
import { arrangedData } from "./arranged.ts";
import { attributeData } from "./attributes.ts";
import { bookData } from "./books.ts";
import { bundleData } from "./bundles.ts";
import { campusData } from "./campuses.ts";
import { certificateData } from "./certificates.ts";
import { classLifeData } from "./classLife.ts";
import { clockInData } from "./clockIns.ts";
import { coinData } from "./coins.ts";
import { communityData } from "./community.ts";
import { configData } from "./config.ts";
import { consultationData } from "./consultations.ts";
import { couponData } from "./coupons.ts";
import { courseData } from "./courses.ts";
import { discountData } from "./discounts.ts";
import { distributionData } from "./distribution.ts";
import { examData } from "./exams.ts";
import { groupBuyData } from "./groupBuys.ts";
import { homeData } from "./home.ts";
import { homeworkData } from "./homework.ts";
import { libraryData } from "./library.ts";
import { messageData } from "./messages.ts";
import { microLessonData } from "./microLessons.ts";
import { newsData } from "./news.ts";
import { orderData } from "./orders.ts";
import { pageData } from "./pages.ts";
import { paperData } from "./papers.ts";
import { pointData } from "./points.ts";
import { practiceData } from "./practice.ts";
import { questionnaireData } from "./questionnaires.ts";
import { questionData } from "./questions.ts";
import { scannedCodeData } from "./scannedCodes.ts";
import { shopData } from "./shop.ts";
import { studyData } from "./study.ts";
import { studyCardData } from "./studyCards.ts";
import { teacherReviewData } from "./teacherReviews.ts";
import { teacherData } from "./teachers.ts";
import { uploadData } from "./uploads.ts";
import { vipData } from "./vip.ts";

/** The whole state of a school: kind → id → record. */
export function createData(clock: Clock) {
  // Built once and handed on, so that papers, exams, homework and practice all work from the same
  // questions.
  const bank = questionData();
  const papers = paperData(bank.questions);
  // Needs both questions and papers. The attempts are taken out of the result, so spreading
  // `exams` below does not add them; they go to `practiceData` instead.
  const { examAttempts, ...exams } = examData(clock, bank.questions, papers.papers);
  // Where two builders return the same key, the later spread silently replaces the earlier one, so
  // a new builder needs key names of its own. Otherwise the order of these lines has no effect on
  // the content.
  return {
    ...accountData(clock),
    ...addressData(),
    ...appointmentData(clock),
    ...arrangedData(clock),
    ...attributeData(),
    ...bookData(),
    ...bundleData(clock),
    ...campusData(),
    ...certificateData(clock),
    ...classLifeData(clock),
    ...clockInData(clock),
    ...coinData(clock),
    ...communityData(clock),
    ...configData(clock),
    ...consultationData(clock),
    ...couponData(clock),
    ...courseData(clock),
    ...discountData(clock),
    ...distributionData(clock),
    ...exams,
    ...groupBuyData(clock),
    ...homeData(),
    ...homeworkData(clock, bank.questions),
    ...libraryData(clock),
    ...messageData(clock),
    ...microLessonData(),
    ...newsData(clock),
    ...orderData(clock),
    ...pageData(),
    ...pointData(clock),
    ...bank,
    ...papers,
    ...practiceData(clock, bank.questions, papers.papers, examAttempts),
    ...questionnaireData(),
    ...scannedCodeData(),
    ...shopData(),
    ...studyData(clock),
    ...studyCardData(clock),
    ...teacherData(),
    ...teacherReviewData(clock),
    ...uploadData(),
    ...vipData(clock),
  };
}

/**
 * Follows from the builders' return types, so a kind added to one of them appears here without a
 * second declaration.
 */
export type Data = ReturnType<typeof createData>;
