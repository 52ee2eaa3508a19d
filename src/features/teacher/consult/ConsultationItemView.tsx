/*
 * Draws a question either as a card in a list or, with `isDetail`, in full on its own page. In a
 * list a press hands the record to the detail route, and long texts are cut off. On the detail
 * page the press is switched off, the line limits fall away, and an answer follows in a card of
 * its own. The footer is the same in both places and gets the very record that is drawn here, so a
 * vote that it writes into the record goes along when the card is opened later.
 */
import { View } from "react-native";
import { classToPlain } from "../../../core/beans";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { NoOrYesEnum } from "../../../school/common/constants";
import type { ConsultBean, RecoverInfo } from "../../../school/teacher/consultBeans";
import { Label } from "../../../ui/cards/Label";
import { Avatar } from "../../../ui/kit/Avatar";
import { Image } from "../../../ui/kit/Image";
import { TagText } from "../../../ui/kit/TagText";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { PictureGrid } from "../../../ui/media/PictureGrid";
import { ConsultationFooter, Time } from "./ConsultationFooter";

interface Props {
  data: ConsultBean;
  /** The list also has questions of other learners, so each shows who has asked it. */
  isAll: boolean;
  /** Shows the whole question, with the answer. */
  isDetail?: boolean;
  /** From the list of all that the learner has asked. */
  isMyConsult: boolean;
}

/**
 * Flags travel as text in the route's parameters. The detail screen compares them with "1", so a
 * missing flag counts as no.
 */
const flag = (value: boolean) => (value ? "1" : "0");

/** A question to a teacher. */
export function ConsultationItemView({ data, isAll, isDetail = false, isMyConsult }: Props) {
  const { id, teacher_id, avatar, nickname, title, details, is_top, is_recover, recover_info } =
    data;
  // The flags of a record don't share one enum: this one and `is_top` are compared with
  // NoOrYesEnum, but `is_my_create` in the footer with YesOrNoExEnum.
  const isAnswered = is_recover === NoOrYesEnum.YES;
  // With the record the detail page can draw at once. The ids go beside it because a record that
  // comes out of an address isn't used there, and the question is then looked up by them. The
  // record is turned into a plain object at the press, not before, so it has the latest vote.
  const open = () =>
    routeTo("consultationDetail", {
      data: classToPlain(data),
      id,
      teacher_id,
      isAll: flag(isAll),
      isMyConsult: flag(isMyConsult),
    });
  // A fragment, because the answer is a second card below the question and not a part of it.
  // Answer takes `recover_info` apart as soon as it renders, so it is rendered only for a question
  // that has been answered.
  return (
    <>
      <View style={[styles.card, isDetail && styles.question]}>
        <Touchable style={styles.body} onPress={isDetail ? undefined : open}>
          {isAll ? <Avatar url={avatar} size={36} /> : null}
          <View style={globalStyles.flex}>
            {isAll ? <Text style={styles.name}>{nickname}</Text> : null}
            <TagText
              style={styles.title}
              lineHeight={22}
              numberOfLines={isDetail ? undefined : 2}
              tags={[
                is_top === NoOrYesEnum.YES && (
                  <Image
                    key="top"
                    picture="module_community_ic_top"
                    style={styles.top}
                    alt="置顶"
                  />
                ),
                <Label
                  key="state"
                  text={isAnswered ? "已回答" : "未回答"}
                  color={isAnswered ? "#0b7a70" : "#666666"}
                  style={[styles.state, isAnswered && styles.answered]}
                />,
              ]}
              text={title}
            />
            <Text style={styles.text} numberOfLines={isDetail ? undefined : 6}>
              {details}
            </Text>
          </View>
        </Touchable>
        <ConsultationFooter data={data} isDetail={isDetail} />
      </View>
      {isDetail && isAnswered ? <Answer data={recover_info} opensTeacher={isMyConsult} /> : null}
    </>
  );
}

/**
 * The portrait opens the teacher's page only when the learner came from their own questions, which
 * can be to different teachers; the other list belongs to a single teacher. `data` has to be a
 * real RecoverInfo, since `images()` is a method that a plain object lacks. That is why the detail
 * screen runs a handed-over record through plainToClass.
 */
function Answer({ data, opensTeacher }: { data: RecoverInfo; opensTeacher: boolean }) {
  const { teacher_id, avatar, content, created_at } = data;
  const openTeacher = () => routeTo("teacherDetail", { id: teacher_id });
  return (
    <View style={styles.card}>
      <View style={styles.body}>
        <Touchable label="老师主页" onPress={opensTeacher ? openTeacher : undefined}>
          <Avatar url={avatar} size={36} />
        </Touchable>
        <View style={globalStyles.flex}>
          <Text style={[styles.text, styles.answer]}>{content}</Text>
          <PictureGrid urls={data.images()} side={85} style={styles.images} />
        </View>
      </View>
      <View style={styles.time}>
        <Time seconds={created_at} />
      </View>
    </View>
  );
}

/**
 * Later entries of a style array win, so the order at the places of use matters. `answer` comes
 * after `text` and sets its top margin from 6 to 0, which puts the answer's first line at the top
 * beside the portrait. In the same way `question` has to follow `card`, and `answered` has to
 * follow `state`, to change the background.
 */
const styles = ScaledStyleSheet.create({
  card: {
    marginTop: 10,
    marginHorizontal: 15,
    paddingTop: 15,
    paddingHorizontal: 15,
    borderRadius: 8,
    backgroundColor: "#fff",
  },
  question: { backgroundColor: "#F1F1F1" },
  body: { flexDirection: "row", gap: 10 },
  name: { marginBottom: 4, fontSize: 14, fontWeight: "bold", color: globalColors.titleColor },
  title: { fontSize: 15, lineHeight: 22, color: globalColors.titleColor },
  top: { width: 28, height: 17, marginRight: 5 },
  state: { height: 17, marginRight: 6, borderRadius: 3, backgroundColor: "#E4E4E4" },
  answered: { backgroundColor: "#DDF5F1" },
  text: { marginTop: 6, fontSize: 14, lineHeight: 21, color: globalColors.contentColor },
  answer: { marginTop: 0, color: globalColors.titleColor },
  images: { marginTop: 8 },
  time: { ...globalStyles.rowItemCenter, height: 36 },
});
