/*
 * Shows the comment list with comments, without any and with a failing request, and the rating
 * stars beside it. The list asks for its pages through onFetch, so each sample is made by handing
 * it another loader.
 */
import { useState } from "react";
import { ScrollView } from "react-native";
import { pageOf } from "../src/core/beans";
import { Http } from "../src/core/http/Http";
import { CommentBean } from "../src/school/common/CommentBean";
import { CommentType } from "../src/school/common/constants";
import { CommentList } from "../src/ui/comment/CommentList";
import { Rate } from "../src/ui/comment/Rate";
import { Text } from "../src/ui/kit/Text";
import { Sample } from "./frame/Sample";
import type { Family } from "./frame/shelves";

/**
 * Binds the course first and leaves the page to the list: ofCourse(101)(2) posts id 101 and page
 * 2. A failed request is not caught here, so it reaches the list as a rejection, as in Failed.
 */
const ofCourse = (id: number) => async (page: number) =>
  pageOf(CommentBean, await Http.post("api/app/courseComment", { id, page }));

const Course = () => <CommentList type={CommentType.COURSE} onFetch={ofCourse(101)} />;

/** As on a course's page, where the whole page scrolls. */
const InPage = () => (
  <ScrollView>
    <Sample title="课程介绍">
      <Text style={{ height: 500 }}>……</Text>
    </Sample>
    <Course />
    <Sample title="页尾">
      <Text>……</Text>
    </Sample>
  </ScrollView>
);

const Teacher = () => (
  <CommentList type={CommentType.TEACHER} isNeedSlogan={false} onFetch={ofCourse(101)} />
);

const Empty = () => <CommentList type={CommentType.COURSE} onFetch={ofCourse(1)} />;

const Failed = () => (
  <CommentList type={CommentType.COURSE} onFetch={() => Promise.reject(new Error("offline"))} />
);

/**
 * Both rows that can be rated report to the same state, so the last choice appears in both
 * headings, while the stars themselves are not given it back.
 */
function Stars() {
  const [rate, setRate] = useState(0);
  return (
    <>
      {[0, 3, 4, 4.3, 4.5, "2.5"].map((shown) => (
        <Sample key={shown} title={String(shown)}>
          <Rate rate={shown} readonly />
        </Sample>
      ))}
      <Sample title={`整星：${rate}`}>
        <Rate onGetRate={setRate} starStyle={{ width: 28, height: 28 }} />
      </Sample>
      <Sample title={`半星：${rate}`}>
        <Rate halfStart onGetRate={setRate} starStyle={{ width: 28, height: 28 }} />
      </Sample>
    </>
  );
}

export default { Course, InPage, Teacher, Empty, Failed, Stars } satisfies Family;
