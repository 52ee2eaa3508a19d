/*
 * Shows two popovers on a titled page, one placed above its trigger and one below, together with a
 * plain button. Each popover gets its bubble ready-made through overlay and its trigger as a
 * child, so opening and closing are left to Popover and no state is kept here.
 */
import { View } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../../ui/kit/Image";
import { Popover } from "../../ui/kit/Popover";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { TitledPage } from "../../ui/page/TitledPage";

/**
 * The texts double as keys, so one list may not hold the same text twice.
 */
const Lines = ({ texts }: { texts: readonly string[] }) => (
  <View style={styles.bubble}>
    {texts.map((text) => (
      <Text key={text}>{text}</Text>
    ))}
  </View>
);

/** Bubbles above and below what opens them. */
export default function PopoverTestScreen() {
  // The second popover's trigger is a picture without words, so it gets a label.
  return (
    <TitledPage title="popover">
      <Touchable style={globalStyles.center} onPress={() => {}}>
        <Text>testBtn</Text>
      </Touchable>
      <View style={styles.section}>
        <Popover
          placement="top"
          triggerStyle={styles.trigger}
          overlay={<Lines texts={["1", "2", "3"]} />}
        >
          <Text>popover</Text>
        </Popover>
        <View style={styles.box}>
          <Popover
            placement="bottom"
            label="课程标记"
            triggerStyle={styles.mark}
            overlay={<Lines texts={["999", "2", "3"]} />}
          >
            <Image picture="module_study_course_mark" style={styles.picture} />
          </Popover>
        </View>
      </View>
    </TitledPage>
  );
}

/**
 * The absolute position of trigger takes it out of the flow of the layout, while mark keeps its
 * place in it.
 */
const styles = ScaledStyleSheet.create({
  section: { marginHorizontal: 20 },
  trigger: { position: "absolute", top: 90, right: 10, backgroundColor: "red" },
  box: { ...globalStyles.center, width: 100, height: 100, backgroundColor: "#ccc" },
  mark: { position: "relative" },
  picture: { width: 30, height: 30, backgroundColor: "pink" },
  bubble: { width: 100 },
});
