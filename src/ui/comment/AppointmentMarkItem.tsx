/*
 * Shows one sheet for two kinds of rating, told apart by `orderMark`, either as a form or, for a
 * lesson that has been rated, as a page to read. What is typed lives in a draft from `draftOf`,
 * not in the state of the component. `publish` checks the draft, works out the tags and has `send`
 * pick the request for the kind at hand. After that the sheet closes and the page behind it is
 * told to renew.
 */
import { observer } from "mobx-react-lite";
import { ScrollView, View } from "react-native";
import { schoolHours } from "../../core/dates/format";
import { closeModal, followModal, showToast } from "../../core/dialogs/dialogs";
import { orFound, orRenew } from "../../core/http/lost/lostAnswers";
import { NoAnswer } from "../../core/http/NoAnswer";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import {
  AppointmentRecordApi,
  type AppointmentRecordBean,
  type GivenMarkBean,
} from "../../school/appointment/AppointmentRecordApi";
import { draftOf } from "../../school/drafts";
import { globalStore } from "../../school/globalStore";
import { OrderApi } from "../../school/order/OrderApi";
import { Button } from "../kit/Button";
import { Chip } from "../kit/Chip";
import { FieldScroll } from "../kit/FieldScroll";
import { Image } from "../kit/Image";
import { Text, TextInput } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { useErrand } from "../kit/useErrand";
import { Rate } from "./Rate";

/**
 * The literal `true` lets TypeScript tell the two kinds apart, so `data` has the right type after
 * a test of `orderMark`.
 */
interface OfGoods {
  orderMark: true;
  /** The ids of the goods, joined by commas, and the number of their order. */
  data: { id: string; order_number: string };
}

/**
 * A caller with a lesson may leave `orderMark` out; a missing value takes the same branches as
 * `false`.
 */
interface OfLesson {
  orderMark?: false;
  data: AppointmentRecordBean;
  /** The rating that the learner has given already. */
  res?: GivenMarkBean;
}

type Props = (OfGoods | OfLesson) & {
  /** Has the page that shows the rating ask the school again. */
  renew: () => void;
};

/**
 * What both kinds of rating are sent from. `tag_id` holds ids joined by commas, and only the
 * request for a lesson uses it.
 */
interface Rating {
  grade: number;
  content: string;
  tag_id: string;
}

/** The sheet that rates the goods of an order or a lesson with one teacher, or shows the rating that was given. */
export const AppointmentMarkItem = observer(function AppointmentMarkItem(props: Props) {
  // Undefined for goods, which therefore have no teacher, no time and no tags on the sheet.
  const lesson = props.orderMark ? undefined : props.data;
  // Fields of `res` win over those of the lesson. A missing `res` adds nothing. Once this is set,
  // the stars and tags can't be changed and the button to publish is gone.
  const given = lesson?.is_comment ? { ...lesson, ...(props as OfLesson).res } : undefined;
  const tags = lesson?.tag ?? [];

  // The key decides which draft is found again. It names the order as well as the goods, so the
  // same goods in another order have a draft of their own. A new draft begins with five stars.
  const draft = draftOf(
    props.orderMark
      ? `rating of goods ${props.data.id} in ${props.data.order_number}`
      : `rating of lesson ${props.data.id}`,
    { grade: 5, text: "", tags: [] as string[] },
  );
  // A given `tag_id` of "3,7" becomes ["3", "7"], in the same form as the draft's tags. That is
  // why the ids of the tags are made strings wherever they are compared.
  const {
    grade,
    text,
    tags: chosen,
  } = given
    ? { grade: given.grade, text: given.content, tags: given.tag_id?.split(",") ?? [] }
    : draft.form;

  // Builds a new array instead of changing the old one. Here `chosen` is the draft's own list,
  // because the chips can't be pressed when a rating was given.
  const toggle = (id: string) =>
    draft.change({
      tags: chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id],
    });

  const publish = useErrand(async () => {
    // A grade of 0 or an empty text ends here with a hint, before anything is sent, and the sheet
    // stays open.
    if (!grade) return showToast("请评分");
    if (!text) return showToast("请输入评论内容");
    // Where none is chosen the school expects all the tags.
    const ids = tags.map(({ id }) => `${id}`);
    // Goes through the lesson's tags, not the draft's, so the order is the lesson's and a tag that
    // it no longer has drops out. With tags 1, 2 and 3, a choice of 3 and then 1 gives "1,3", and
    // no choice gives "1,2,3".
    const marked = ids.filter((id) => chosen.includes(id));
    const tag_id = (marked.length > 0 ? marked : ids).join(",");
    const close = followModal();
    // Handed to `orRenew` and also called at the normal end, so both ways close the sheet before
    // the page asks the school again.
    const finish = () => {
      close();
      props.renew();
    };
    // If this rejects, the lines below don't run: no word of success, and `finish` isn't called
    // from here.
    await draft.send(() => orRenew(send(props, { grade, content: text, tag_id }), finish));
    showToast("评论成功");
    finish();
  });

  return (
    <FieldScroll style={styles.card}>
      <Touchable style={styles.close} label="关闭" onPress={() => closeModal()}>
        <Image picture="module_common_ic_close" style={styles.cross} />
      </Touchable>
      {lesson ? (
        <View style={styles.lesson}>
          <Text style={styles.teacher}>{lesson.teacher_name}</Text>
          <Text style={styles.time}>{schoolHours(lesson.course_time)}</Text>
        </View>
      ) : null}
      <View style={styles.stars}>
        <Text style={styles.label}>星级:</Text>
        <Rate
          rate={grade}
          readonly={given !== undefined}
          onGetRate={(stars) => draft.change({ grade: stars })}
          starStyle={styles.star}
        />
      </View>
      {tags.length > 0 ? (
        <View style={styles.tags}>
          <Text style={styles.label}>标签:</Text>
          {tags.map(({ id, title }) => (
            <Chip
              key={id}
              role="checkbox"
              text={title}
              isChosen={chosen.includes(`${id}`)}
              clickEnable={!given}
              onPress={() => toggle(`${id}`)}
            />
          ))}
        </View>
      ) : null}
      <Text style={styles.label}>内容:</Text>
      {given ? (
        <ScrollView style={styles.given}>
          <Text style={styles.text}>{text}</Text>
        </ScrollView>
      ) : (
        <>
          <TextInput
            style={styles.input}
            multiline
            placeholder="请输入评价内容"
            aria-label="评价内容"
            value={text}
            onChangeText={(typed) => draft.change({ text: typed })}
          />
          <Button type="primary" style={styles.button} onPress={publish}>
            发布
          </Button>
        </>
      )}
    </FieldScroll>
  );
});

/**
 * `tag_id` is taken out of the rating here, so that the request for goods goes without it; the one
 * for a lesson puts it back.
 */
function send(props: Props, { tag_id, ...rating }: Rating): Promise<unknown> {
  if (props.orderMark) {
    const { id, order_number } = props.data;
    // One request covers all the goods, with the same grade and text for each.
    return OrderApi.goodsComment({ goods_id: id, order_num: order_number, ...rating });
  }
  const { id, teacher_id } = props.data;
  const user_id = globalStore.accountStore.user_id;
  const mark = { teacher_id, oto_course_id: id, user_id, tag_id, ...rating };
  const sent = AppointmentRecordApi.sendMark(mark);
  // The second argument asks the school whether the lesson counts as rated: an `is_comment` of 1
  // gives true, 0 gives false.
  return orFound(sent, async () => {
    const { is_comment } = await AppointmentRecordApi.otoCommentInfo({ id });
    // A missing value compared with 0 would give false, the same as "not rated". Throwing keeps
    // "unknown" apart from "no".
    if (is_comment === undefined) throw new NoAnswer("The school doesn't tell");
    return is_comment > 0;
  });
}

const styles = ScaledStyleSheet.create({
  card: globalStyles.dialogCard,
  // In the padding of the card.
  close: { position: "absolute", top: -16, right: -16, zIndex: 1, padding: 12 },
  cross: { width: 14, height: 14 },
  lesson: { marginRight: 24, marginBottom: 14 },
  teacher: { fontSize: 16, fontWeight: "bold", color: globalColors.titleColor },
  time: { marginTop: 4, fontSize: 13, color: globalColors.quietColor },
  stars: { ...globalStyles.rowItemCenter, marginBottom: 16 },
  star: { width: 26, height: 26, marginRight: 8 },
  label: { marginRight: 10, fontSize: 14, lineHeight: 28, color: globalColors.titleColor },
  tags: { flexDirection: "row", flexWrap: "wrap", gap: 8, marginBottom: 10 },
  text: { fontSize: 14, lineHeight: 21, color: globalColors.titleColor },
  given: { maxHeight: 160 },
  input: {
    ...globalStyles.writingBox,
    height: 110,
    marginTop: 4,
  },
  button: { marginTop: 16 },
});
