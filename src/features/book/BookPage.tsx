/*
 * Lays out a book: cover, name and author on top, then tabs for its courses, files and details.
 * The tabs are built as pairs, whose titles go to the tab bar while the content at the current
 * index is rendered below it. What the learner folds among the files is held here, because the
 * file list is unmounted when another tab is chosen and would lose it.
 */
import { type ReactNode, useState } from "react";
import { ScrollView, View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { column } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { editorHtml } from "../../ui/html/editorHtml";
import RichText from "../../ui/html/RichText";
import { Text } from "../../ui/kit/Text";
import { useStateFrom } from "../../ui/kit/useStateFrom";
import { DetailHead } from "../../ui/offers/DetailHead";
import { BackRoom } from "../../ui/page/BackView";
import { HeadPositionTabs } from "../../ui/page/HeadPositionTabs";
import { EmptyStateView } from "../../ui/states/EmptyStateView";
import type { BookDetailBean } from "./BookApi";
import { BookFiles } from "./BookFiles";
import { CourseItem } from "./CourseItem";

/**
 * The text of `book.datum` decides how long `toggled` lasts. A reload brings new objects, but
 * equal content gives an equal text, so the choices outlive a mere change of the book's name.
 * Other groups give another text and start afresh, since the stored places might now point at
 * different groups.
 */
export function BookPage({ book }: { book: BookDetailBean }) {
  // An index into `tabs`, 0 being the courses. It doesn't depend on the book, so a reload leaves
  // the learner on the same tab while this page stays mounted.
  const [tab, setTab] = useState(0);
  /** Which groups of files the learner has opened or closed: they stay so until there are other files. */
  const [toggled, setToggled] = useStateFrom<Record<number, boolean>>(
    {},
    JSON.stringify(book.datum),
  );
  // Elements for all tabs are created at each render, but only the chosen one is mounted: with
  // `tab` at 1, `tabs[1][1]` is the file list. A book without details keeps the third title and
  // renders nothing under it.
  const tabs: [string, ReactNode][] = [
    [
      "配套课程",
      <View key="courses" style={styles.courses}>
        {book.course_list.map((course) => (
          <CourseItem key={course.id} data={course} />
        ))}
        {book.course_list.length === 0 ? <EmptyStateView /> : null}
      </View>,
    ],
    ["配套资料", <BookFiles key="files" groups={book.datum} {...{ toggled, setToggled }} />],
    [
      "图书详情",
      book.details ? (
        <View key="details" style={styles.details}>
          <RichText
            nodes={editorHtml(book.details)}
            htmlBackgroundColor={globalColors.backgroundColor}
          />
        </View>
      ) : null,
    ],
  ];
  return (
    <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
      <View style={[column, styles.column]}>
        <DetailHead cover={book.img}>
          <View style={styles.head}>
            <Text style={styles.name} role="heading">
              {book.name}
            </Text>
            {book.abstract ? <Text style={styles.line}>{book.abstract}</Text> : null}
            <Text style={styles.line}>作者：{book.author}</Text>
          </View>
        </DetailHead>
        <View style={styles.content}>
          <HeadPositionTabs tabs={tabs.map(([title]) => title)} index={tab} onTabPress={setTab} />
          {tabs[tab]?.[1]}
        </View>
      </View>
      <BackRoom hasBar={false} />
    </ScrollView>
  );
}

/**
 * `page`, `column` and `content` all grow, passing spare height down, so the white area reaches
 * the bottom even under a short tab. Growth in only some of them would break that chain.
 */
const styles = ScaledStyleSheet.create({
  page: { flexGrow: 1 },
  column: { flexGrow: 1 },
  head: { gap: 8, padding: 15, backgroundColor: "#fff" },
  name: globalStyles.pageName,
  line: globalStyles.contentLine,
  content: { flexGrow: 1, marginTop: 10, backgroundColor: "#fff" },
  courses: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    paddingHorizontal: 12,
    paddingBottom: 16,
  },
  details: {
    margin: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: globalColors.backgroundColor,
  },
});
