/*
 * Tells the learner on the course page what a membership would do for this course. VipBanner
 * decides whether there is something to say, from the course, the school's settings and the
 * learner in globalStore, and KeptPlace covers the time until the membership is known. Membership
 * then picks between an offer that leads to the membership page and a plain statement about the
 * one the learner has.
 */
import { observer } from "mobx-react-lite";
import { routeTo } from "../../../core/router/RouterManager";
import { globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { CourseInfoBean } from "../../../school/course/CourseInfoBean";
import { isPublicCourse } from "../../../school/course/courseLabels";
import { globalStore } from "../../../school/globalStore";
import type { VipInfoBean } from "../../../school/vip/vipVocabulary";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { KeptPlace } from "../../../ui/states/KeptPlace";

/** The learner's membership doesn't cover the course, though another one does. */
const NOT_COVERED = 2;

/** What a membership does for a course that isn't bought yet. */
export const VipBanner = observer(function VipBanner({ course }: { course: CourseInfoBean }) {
  const { accountStore, learner, configStore } = globalStore;
  const { vipInfo } = learner;
  const level = course.vipData.firstVip?.name;
  // While isDue holds, the school's switch isn't consulted; otherwise it has to be 1.
  const isOffered = configStore.isDue || configStore.commonSetting().vip_switch_state === 1;
  // Without a named level the offer would have a gap in its sentence, so such a course gets no
  // banner.
  if (!level || !isOffered || course.isBuy() || isPublicCourse(course.course_type)) return null;

  // Until the school has told of the learner's membership, a member would be offered one.
  const isKnown = !accountStore.isLogin || vipInfo !== undefined;
  // KeptPlace gets true or undefined, not false. A visitor who isn't signed in counts as known at
  // once; a signed-in learner whose vipInfo is still undefined doesn't.
  return (
    <KeptPlace isShown={isKnown || undefined}>
      <Membership {...{ course, level, vipInfo }} />
    </KeptPlace>
  );
});

interface MembershipProps {
  course: CourseInfoBean;
  /** The name of the lowest membership that covers the course. */
  level: string;
  /**
   * Undefined for a learner without membership data, such as a visitor who isn't signed in.
   */
  vipInfo: VipInfoBean | undefined;
}

function Membership({ course, level, vipInfo }: MembershipProps) {
  const icon = <Image picture="module_course_vip_logo" style={styles.icon} />;
  // Missing data and a membership that isn't running are treated alike: both get the offer. Past
  // this point vipInfo is there, so its name can be read.
  if (!vipInfo?.isRunning()) {
    return (
      <Touchable style={styles.banner} onPress={() => routeTo("vip")}>
        {icon}
        <Text style={styles.text}>开通{level}即可免费报名该课程</Text>
        <Text style={styles.open}>立即开通</Text>
        <Image picture="module_course_vip_go" style={styles.arrow} />
      </Touchable>
    );
  }
  // There is nothing left to open, so this banner has no press handler. The value 2 gives the
  // refusal, and other values the text that the course is free.
  return (
    <Touchable style={styles.banner}>
      {icon}
      <Text style={styles.text}>
        {course.vipData.is_vip_course === NOT_COVERED
          ? `您是${vipInfo.name}，不能免费学习该课程，如有疑问请咨询客服`
          : `您已是${vipInfo.name}，可以免费学习该课程，快去报名吧`}
      </Text>
    </Touchable>
  );
}

/**
 * The text takes the free width, which keeps the call to open and its arrow at the right edge.
 */
const styles = ScaledStyleSheet.create({
  banner: {
    ...globalStyles.rowItemCenter,
    paddingVertical: 9,
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: "#FFF4DD",
  },
  icon: { width: 20, height: 20, marginRight: 6 },
  text: { flex: 1, fontSize: 13, lineHeight: 18, color: "#7A4B00" },
  open: { marginLeft: 8, fontSize: 13, fontWeight: "bold", color: "#7A4B00" },
  arrow: { width: 5, height: 9, marginLeft: 5 },
});
