/*
 * Shows a joined class as a card with cover, state, number of courses, validity and progress. A
 * press leads to the page of the class, or only to a toast if the class has expired. The texts and
 * the state come from methods of the bean, so `data` has to be a real `MyClassesBean` and not a
 * plain object with the same fields.
 */
import { View } from "react-native";
import { showToast } from "../../core/dialogs/dialogs";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { ClassesHelper } from "../../school/classes/ClassesHelper";
import type { MyClassesBean } from "../../school/classes/myClassesBeans";
import { Cover } from "../cards/Cover";
import { Label } from "../cards/Label";
import { ProgressBar } from "../kit/ProgressBar";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";

/** A class that the learner has joined. */
export function MyClassesComponent({ data }: { data: MyClassesBean }) {
  const open = () => {
    // Despite its name, the check is true for a class that has expired: then the learner stays
    // here and is told why.
    if (ClassesHelper.checkValidClass(data.valid_type, data.valid_time))
      showToast("当前班级已过期，无法继续学习");
    else routeTo("myClassDetail", { id: data.class_id });
  };
  // Name and colour of the label on the cover, taken together from one call so that they match.
  const state = data.getClassNameColor();
  return (
    <Touchable style={styles.card} onPress={open}>
      <Cover url={data.cover_image}>
        <Label text={state.name} style={[styles.state, { backgroundColor: state.color }]} />
      </Cover>
      <View style={styles.column}>
        <Text style={styles.name} numberOfLines={2}>
          {data.class_name}
        </Text>
        <Text style={styles.support} numberOfLines={1}>
          {data.courseNum}门课 | {data.getValidTime()}
        </Text>
        <View style={globalStyles.rowItemCenter}>
          <Text style={styles.support}>{itn("has_learned")}</Text>
          <ProgressBar rate={data.rate} style={styles.bar} />
          <Text style={styles.support}>{data.rate}%</Text>
        </View>
      </View>
    </Touchable>
  );
}

/**
 * The label lies on the cover's upper left corner, and only that corner and the opposite one are
 * rounded. The bar takes the width that the texts on both sides leave.
 */
const styles = ScaledStyleSheet.create({
  card: {
    flexDirection: "row",
    marginHorizontal: 12,
    marginTop: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: "#fff",
  },
  state: {
    position: "absolute",
    top: 0,
    left: 0,
    height: 20,
    borderTopLeftRadius: 4,
    borderBottomRightRadius: 4,
  },
  column: { flex: 1, marginLeft: 12, justifyContent: "space-between" },
  name: { fontSize: 15, lineHeight: 21, fontWeight: "bold", color: globalColors.titleColor },
  support: { fontSize: 12, color: globalColors.quietColor },
  bar: { flex: 1, marginHorizontal: 6 },
});
