/*
 * Lists the open groups of an offer, each with a button to join, above whatever the page passes as
 * children. Nothing is drawn until the groups arrive or the patience runs out. A press on a row
 * first asks for a sign-in, then leads to a group the learner is already in, or through
 * `GroupHelper.order` to the checkout. The offer comes from the group context and the course from
 * the detail context; the row adds only its own group.
 */
import { type ReactNode, useContext, useEffect, useState } from "react";
import { View } from "react-native";
import { countDownTimeFormat } from "../../core/dates/ranges";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { DetailContextContext } from "../../school/course/CourseInfoBean";
import { OpenGroupBean } from "../../school/group/groupBeans";
import { ShopTypeEnum } from "../../school/order/orderVocabulary";
import { requireSignIn } from "../../school/session/requireSignIn";
import { TimeLeft } from "../form/TimeLeft";
import { Avatar } from "../kit/Avatar";
import { Backdrop } from "../kit/Backdrop";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { useErrand } from "../kit/useErrand";
import { TitleContainer } from "../page/TitleContainer";
import { KeptPlace } from "../states/KeptPlace";
import { GroupContextContext } from "./GroupContext";
import { GroupHelper } from "./GroupHelper";
import { showTwoWaySelection } from "./TwoWaySelectionBox";

interface Props {
  /** The groups that the learner may join; none until the school has told them. */
  data: readonly OpenGroupBean[] | undefined;
  /**
   * Stands in the title as it is and isn't derived from the length of `data`.
   */
  joinNumber: number;
  /** What stands below. It waits a moment for the groups: coming later, they would push it away under the finger. */
  children?: ReactNode;
}

/**
 * In milliseconds, counted from the first mount.
 */
const PATIENCE = 1000;

export function GroupJoinView({ data, joinNumber, children }: Props) {
  const [isOverdue, setOverdue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setOverdue(true), PATIENCE);
    // Leaving the page early must stop the timer, or it would set state on a view that is gone.
    return () => clearTimeout(timer);
  }, []);
  // Holds back the children too. Groups that come after 300 ms appear together with them; if they
  // take 1500 ms, the children stand alone from 1000 ms on.
  if (!data && !isOverdue) return null;
  // An empty group gives `KeptPlace` a row to measure by while `data` is undefined. Its `isShown`
  // is then undefined as well, which differs from the false of an empty list.
  const groups = data ?? [new OpenGroupBean()];
  return (
    <>
      <KeptPlace isShown={data && data.length > 0}>
        <TitleContainer title={`已有${joinNumber}人参与拼团`} contentStyle={styles.groups}>
          {groups.map((group) => (
            <GroupJoinItem key={group.group_id} data={group} />
          ))}
        </TitleContainer>
      </KeptPlace>
      {children}
    </>
  );
}

function GroupJoinItem({ data }: { data: OpenGroupBean }) {
  const { spellGroupData } = useContext(GroupContextContext);
  const { courseData } = useContext(DetailContextContext);
  const { group_id, end_time } = data;

  const join = useErrand(async (here) => {
    if (!requireSignIn()) return;
    // A `course_type` of 0 counts as a goods page, where the fallbacks for `id` and `type` below
    // come into play.
    const isCoursePage = courseData.course_type !== 0;
    // On a course page, being in any group of this offer rules out joining another, so the box
    // gets the learner's own group and not the one pressed. On a goods page only membership of the
    // pressed group matters.
    if (isCoursePage && spellGroupData.is_join_spell) {
      showTwoWaySelection(spellGroupData.group_id);
    } else if (!isCoursePage && data.is_join_spell_item) {
      routeTo("groupDetail", { group_id });
    } else {
      // With a course id of 0 the offer's `goods_id` is ordered; likewise a `course_type` of 0
      // becomes `ShopTypeEnum.GOODS`.
      const id = courseData.id || spellGroupData.goods_id;
      const type = spellGroupData.course_type || ShopTypeEnum.GOODS;
      await GroupHelper.order(here, { spell_id: spellGroupData.id, group_id }, { id, type });
    }
  });

  return (
    <Backdrop picture="module_group_join_item_bg" style={styles.row}>
      <Avatar url={data.group_leader_avatar} size={40} />
      <View style={styles.texts}>
        <View style={globalStyles.rowItemCenter}>
          <Text style={styles.name} numberOfLines={1}>
            {data.group_leader_nickname}
          </Text>
          <Text style={styles.missing}>还差{data.left_num}人成团</Text>
        </View>
        <TimeLeft endTime={end_time}>
          {(left) => (
            <Text style={styles.time}>
              {left < 1 ? "已结束" : `距离结束剩余${countDownTimeFormat(left)}`}
            </Text>
          )}
        </TimeLeft>
      </View>
      <Touchable style={styles.button} onPress={join}>
        <Text style={styles.join}>我要参团</Text>
      </Touchable>
    </Backdrop>
  );
}

/**
 * `name` may shrink and `missing` may not, so a long nickname is cut while the number of missing
 * members stays readable.
 */
const styles = ScaledStyleSheet.create({
  groups: { gap: 10 },
  row: {
    ...globalStyles.rowItemCenter,
    height: 60,
    paddingHorizontal: 10,
    borderRadius: 30,
    overflow: "hidden",
  },
  texts: { flex: 1, gap: 5, marginHorizontal: 8 },
  name: { flexShrink: 1, fontSize: 14, color: globalColors.titleColor },
  missing: { flexShrink: 0, marginLeft: 6, fontSize: 12, color: globalColors.newPriceColor },
  time: { fontSize: 12, color: globalColors.contentColor, fontVariant: ["tabular-nums"] },
  button: {
    ...globalStyles.center,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: globalColors.mainColor,
  },
  join: { fontSize: 13, fontWeight: "bold", color: "#fff" },
});
