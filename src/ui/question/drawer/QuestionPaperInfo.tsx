/*
 * Shows the name and introduction of a section, with a picture and a hint to go on below them. The
 * whole page is one touchable, and its press calls the same `panels.close` that the drawer uses.
 */
import { observer } from "mobx-react-lite";
import { ScrollView, View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { useQuestion } from "../QuestionContext";

/** What the part of a paper that begins is about. A tap anywhere goes on. */
export const QuestionPaperInfo = observer(function QuestionPaperInfo() {
  // Read while rendering, so the observer draws again when the section changes. `close` is taken
  // off its store here, so it has to work without `this`.
  const { section, close } = useQuestion().panels;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Touchable style={styles.page} activeOpacity={1} onPress={close}>
        <Text style={styles.name}>{section.name}</Text>
        <Text style={styles.introduce}>{section.introduce}</Text>
        <View style={styles.invitation}>
          <Image picture="module_practise_click" style={styles.picture} />
          <Text style={styles.hint}>请点击继续作答</Text>
        </View>
      </Touchable>
    </ScrollView>
  );
});

/**
 * `flexGrow` lets a short page fill the scroll view, so that a tap on the blank part counts too,
 * while a long introduction can still grow and scroll.
 */
const styles = ScaledStyleSheet.create({
  content: { flexGrow: 1 },
  page: {
    flexGrow: 1,
    padding: 24,
    paddingTop: 60,
    // The same white as that of the moving picture, which has no transparency.
    backgroundColor: "#fff",
  },
  name: { ...column, fontSize: 20, fontWeight: "bold", color: globalColors.titleColor },
  introduce: {
    ...column,
    marginTop: 12,
    fontSize: 15,
    lineHeight: 24,
    color: globalColors.contentColor,
  },
  invitation: { ...globalStyles.center, flexGrow: 1 },
  picture: { width: 100, height: 100 },
  hint: { marginTop: 12, fontSize: 14, color: globalColors.quietColor },
});
