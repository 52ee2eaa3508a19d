/*
 * Shows how many questions the learner has collected, lists them in groups, and lets the learner
 * open or clear them. `OverviewPage` loads the data and hands it to `Favourites`, which keeps no
 * state of its own. Clearing works through the page's handle: the school clears the collection,
 * then the page loads again, and the new answer brings the number and the groups up to date.
 */
import { useRef } from "react";
import { View } from "react-native";
import { showConfirm, showToast } from "../../../core/dialogs/dialogs";
import { orRenew } from "../../../core/http/lost/lostAnswers";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { PractiseApi } from "../../../school/practise/PractiseApi";
import type { PractiseCollectionBean } from "../../../school/practise/practiseBeans";
import { Button } from "../../../ui/kit/Button";
import { Text } from "../../../ui/kit/Text";
import { useErrand } from "../../../ui/kit/useErrand";
import type { LoadedHandle } from "../../../ui/states/LoadedView";
import { CircleNumber } from "./CircleNumber";
import { OverviewPage } from "./OverviewPage";
import { QuestionGroups } from "./QuestionGroups";

/** The learner's favourite questions, by knowledge point. */
export default function PractiseCollectionScreen() {
  // Gives `clear` access to the loaded view's `renew`. React sets it to null when the page goes
  // away.
  const page = useRef<LoadedHandle>(null);
  // The order matters: nothing is sent before the learner confirms, and the page loads again only
  // after the clearing, or it could fetch the old list.
  const clear = useErrand(async () => {
    if (!(await showConfirm({ message: "确定要清空已收藏的题目吗？" }))) return;
    // If this rejects, neither the toast nor the renewal follows.
    await orRenew(PractiseApi.clearCollection());
    showToast("清空收藏");
    // No local data is emptied, so this reload is what takes the old groups off the page. It is
    // skipped if the page has gone meanwhile.
    await page.current?.renew();
  });
  return (
    <OverviewPage ref={page} load={PractiseApi.getCollectionData}>
      {(favourites) => <Favourites favourites={favourites} onClear={clear} />}
    </OverviewPage>
  );
}

/**
 * `onClear` comes from the screen, because the handle that reloads the page lives there.
 */
interface Props {
  favourites: PractiseCollectionBean;
  onClear: () => Promise<void>;
}

/**
 * The count and the list are used independently: `all_ques_num` decides whether all questions can
 * be opened, and an empty `point_list` brings up the empty state.
 */
function Favourites({ favourites: { all_ques_num, point_list }, onClear }: Props) {
  const openAll = () => {
    // With nothing collected the learner gets a toast and stays. Otherwise `is_all: 1` asks for
    // the whole collection, where a single group is opened by its `id` instead.
    if (all_ques_num === 0) showToast(itn("noCollect"));
    else routeTo("practiseCollectionQuestion", { is_all: 1 });
  };
  return (
    <>
      <View style={styles.head}>
        <CircleNumber
          circleImg="module_practise_circle_collection"
          number={all_ques_num}
          label="题目数"
        />
        <View style={styles.buttons}>
          <Button type="ghost" style={styles.button} onPress={onClear}>
            清空收藏
          </Button>
          <Button type="primary" style={styles.button} onPress={openAll}>
            查看收藏
          </Button>
        </View>
      </View>
      <Text style={styles.heading} role="heading">
        {itn("kindsOnPoint")}
      </Text>
      <QuestionGroups
        groups={point_list}
        onEnter={({ id }) => routeTo("practiseCollectionQuestion", { id })}
        emptyImage="module_practise_empty_collection"
        emptyText={itn("noCollect")}
      />
    </>
  );
}

const styles = ScaledStyleSheet.create({
  head: { padding: 20, borderRadius: 10, backgroundColor: "#fff" },
  buttons: { flexDirection: "row", gap: 12, marginTop: 16 },
  button: { flex: 1, height: 44, borderRadius: 22 },
  heading: {
    marginTop: 4,
    marginLeft: 4,
    fontSize: 15,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
});
