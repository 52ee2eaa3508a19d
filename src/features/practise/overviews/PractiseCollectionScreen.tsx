import { useState } from "react";
import { View } from "react-native";
import { showNoPromiseConfirm, showToast } from "../../../core/dialogs/dialogs";
import { showFailure } from "../../../core/http/showFailure";
import { image } from "../../../core/pictures/images";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { PractiseApi } from "../../../school/practise/PractiseApi";
import { PractiseCollectionBean } from "../../../school/practise/practiseBeans";
import { Button } from "../../../ui/kit/Button";
import { Text } from "../../../ui/kit/Text";
import { CircleNumber } from "./CircleNumber";
import { OverviewPage } from "./OverviewPage";
import { QuestionGroups } from "./QuestionGroups";

/** The questions that the learner has put aside, by knowledge point. */
export default function PractiseCollectionScreen() {
  const [{ all_ques_num, point_list }, setData] = useState(() => new PractiseCollectionBean());
  const load = async () => setData(await PractiseApi.getCollectionData());
  const clear = async () => {
    try {
      await PractiseApi.clearCollection();
      showToast(itn("clearSuccess"));
      await load();
    } catch (failure) {
      showFailure(failure);
    }
  };
  const askToClear = () =>
    showNoPromiseConfirm({ message: itn("sureClearSuccess"), onConfirm: () => void clear() });
  const openAll = () => {
    if (all_ques_num === 0) showToast(itn("noCollect"));
    else routeTo("practiseCollectionQuestion", { is_all: 1 });
  };
  return (
    <OverviewPage title={itn("practiseCollection")} load={load}>
      <View style={styles.head}>
        <CircleNumber
          circleImg={image("module_practise_circle_collection")}
          number={all_ques_num}
          label={itn("questionCount")}
        />
        <View style={styles.buttons}>
          <Button type="ghost" style={styles.button} onPress={askToClear}>
            {itn("clearCollect")}
          </Button>
          <Button type="primary" style={styles.button} onPress={openAll}>
            {itn("lookCollect")}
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
    </OverviewPage>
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
