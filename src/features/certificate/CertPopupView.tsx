/*
 * Shows a bottom sheet about one certificate. The certificate's status picks the content: a
 * withdrawn one gets the reason and time of its withdrawal, any other its conditions. The
 * conditions are courses and exams, each split into compulsory and elective ones, and Group draws
 * all four blocks alike while its child function words the single line. A course line also leads
 * out of the sheet to that course.
 */
import type { ReactNode } from "react";
import { ScrollView, useWindowDimensions, View } from "react-native";
import { formatDateSecond } from "../../core/dates/ranges";
import { closeModal, showBottomModal } from "../../core/dialogs/dialogs";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { YesOrNoEnum } from "../../school/common/constants";
import type {
  CertificateBean,
  CertificateCourseBean,
  CertificateExamBean,
} from "../../school/course/CertificateBean";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { Sheet } from "../../ui/page/Sheet";
import { CertificateCourseTypeEnum, CertificateStateEnum } from "./certificateVocabulary";

/**
 * Opens the sheet for a certificate that is already loaded; nothing is fetched here, so the bean
 * must bring its courses, exams and withdrawal with it.
 */
export const showConditions = (certificate: CertificateBean) =>
  showBottomModal(<CertPopupView data={certificate} />);

/** The conditions for a certificate, or why it was withdrawn. */
function CertPopupView({ data }: { data: CertificateBean }) {
  // The scrolling part takes 55% of the window, 440 of a height of 800, and follows when the
  // window changes its size. Longer conditions scroll within it.
  const { height } = useWindowDimensions();
  // Decides title and content together, so that both speak of the same thing.
  const isWithdrawn = data.status === CertificateStateEnum.WITHDRAWN;
  return (
    <Sheet title={isWithdrawn ? "撤回原因" : "获取条件"} style={styles.sheet}>
      <ScrollView style={{ height: height * 0.55 }} contentContainerStyle={styles.content}>
        {isWithdrawn ? <Withdrawal data={data} /> : <Conditions data={data} />}
      </ScrollView>
    </Sheet>
  );
}

function Withdrawal({ data }: { data: CertificateBean }) {
  // The certificate's own time and reason come first, and the nested `withdraw` record is read
  // where they are empty or 0. It must therefore exist on a certificate that lacks either.
  const time = data.withdraw_time || data.withdraw.withdraw_time;
  return (
    <>
      <Text style={styles.line}>证书名称：{data.name}</Text>
      <Text style={styles.line}>撤回原因：{data.reason || data.withdraw.reason}</Text>
      <Text style={styles.line}>撤回时间：{formatDateSecond(time, "yyyy-MM-dd hh:mm:ss")}</Text>
    </>
  );
}

/**
 * Sorts the conditions into four groups by `type`. Whatever is neither compulsory nor elective
 * appears in none of them. Only the elective groups get `subName` and a number, since the learner
 * has a choice there: with an `option_num` of 2 the heading adds 至少完成2个课程.
 */
function Conditions({ data }: { data: CertificateBean }) {
  const { COMPULSORY, ELECTIVE } = CertificateCourseTypeEnum;
  const courses = (type: number) => data.course_info.filter((course) => course.type === type);
  const exams = (type: number) => data.exam_info.filter((exam) => exam.type === type);
  return (
    <>
      <SubheadView name="证书名称" />
      <Text style={styles.line}>{data.name}</Text>
      <Group name="必修课程" conditions={courses(COMPULSORY)}>
        {(course) => <CourseLine data={course} />}
      </Group>
      <Group name="必修考试" conditions={exams(COMPULSORY)}>
        {(exam) => <ExamLine data={exam} />}
      </Group>
      <Group
        name="选修课程"
        subName="课程"
        subNumber={data.option_num}
        conditions={courses(ELECTIVE)}
      >
        {(course) => <CourseLine data={course} />}
      </Group>
      <Group name="选修考试" subName="考试" subNumber={data.exam_num} conditions={exams(ELECTIVE)}>
        {(exam) => <ExamLine data={exam} />}
      </Group>
    </>
  );
}

interface SubheadProps {
  name: string;
  /** What the learner chooses from, and how many of these the certificate takes. */
  subName?: string;
  /**
   * Shown only together with `subName`; without that, the note is left out whole.
   */
  subNumber?: number;
}

interface GroupProps<Condition> extends SubheadProps {
  conditions: Condition[];
  /**
   * Words one condition. Group adds the tick beside it.
   */
  children: (condition: Condition) => ReactNode;
}

/**
 * Takes courses and exams alike, because all it needs to know of a condition is `is_finish`. What
 * remains of the props after the first two is just what the heading takes.
 */
function Group<Condition extends { is_finish: number }>({
  conditions,
  children,
  ...subhead
}: GroupProps<Condition>) {
  // Drops the heading too, so that a certificate without, say, elective exams doesn't show an
  // empty block.
  if (conditions.length === 0) return null;
  return (
    <>
      <SubheadView {...subhead} />
      {conditions.map((condition, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the conditions are known by their places
        <View key={index} style={styles.condition}>
          <View style={globalStyles.flex}>{children(condition)}</View>
          {condition.is_finish === YesOrNoEnum.YES ? (
            <Image picture="module_certificate_ic_cert_get" style={styles.tick} alt="已完成" />
          ) : null}
        </View>
      ))}
    </>
  );
}

const SubheadView = ({ name, subName, subNumber }: SubheadProps) => (
  <View style={styles.subhead}>
    <View style={styles.marker} />
    <Text style={styles.subheadName}>{name}</Text>
    {subName ? (
      <Text style={styles.note}>
        至少完成<Text style={styles.number}>{subNumber}</Text>个{subName}
      </Text>
    ) : null}
  </View>
);

const CourseLine = ({ data }: { data: CertificateCourseBean }) => {
  // Closes the sheet before the course opens, or it could stay above the new page.
  const open = () => {
    closeModal();
    routeTo("courseDetail", { id: data.course_id });
  };
  // JSX drops line breaks between the parts, so the space after a compulsory course's name has to
  // be written out. With a progress of 80 the line ends in 每个课时学习进度80%以上.
  return (
    <Text style={styles.line}>
      《
      <Text style={styles.link} onPress={open}>
        {data.course_name}
      </Text>
      》{data.type === CertificateCourseTypeEnum.COMPULSORY ? " " : ""}
      每个课时学习进度{data.progress}%以上
    </Text>
  );
};

const ExamLine = ({ data }: { data: CertificateExamBean }) => {
  // Compulsory exams may carry their name in `test_name`, which stands in when `name` is empty;
  // for elective ones it isn't consulted. A `gain_style` of YES asks for a pass, any other value
  // for taking part.
  const isCompulsory = data.type === CertificateCourseTypeEnum.COMPULSORY;
  return (
    <Text style={styles.line}>
      《{data.name || (isCompulsory ? data.test_name : "")}》{isCompulsory ? " " : ""}
      {data.gain_style === YesOrNoEnum.YES ? "通过考试" : "参与考试"}
    </Text>
  );
};

const styles = ScaledStyleSheet.create({
  // The text scrolls down to the sheet's edge.
  sheet: { paddingBottom: 0 },
  content: { paddingHorizontal: 15, paddingBottom: 20 },
  subhead: { ...globalStyles.rowItemCenter, marginTop: 16, marginBottom: 4 },
  marker: {
    width: 3,
    height: 14,
    marginRight: 7,
    borderRadius: 2,
    backgroundColor: globalColors.mainColor,
  },
  subheadName: { fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  note: { marginLeft: 8, fontSize: 12, color: globalColors.quietColor },
  condition: globalStyles.rowItemCenter,
  line: { paddingVertical: 6, fontSize: 14, lineHeight: 21, color: globalColors.contentColor },
  number: { color: globalColors.mainColor },
  link: { color: globalColors.mainColor, textDecorationLine: "underline" },
  tick: { width: 14, height: 14, marginLeft: 8 },
});
