import { ScrollView } from "react-native";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Button } from "../kit/Button";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";

interface Props {
  /** The kind of thing: "课程", "图书" … */
  title: string;
  /** Leads to others of the kind. */
  onPress?: () => void;
}

/** Stands in a detail page whose subject is no longer on offer. */
export const EmptyPageView = ({ title, onPress }: Props) => (
  <ScrollView contentContainerStyle={styles.page}>
    <Image picture="module_course_empty_find" style={styles.picture} />
    <Text style={styles.text}>啊哦，你来晚了，该{title}已下架～</Text>
    {onPress ? (
      <Button type="ghost" style={styles.button} onPress={onPress}>
        看看其他{title}
      </Button>
    ) : null}
  </ScrollView>
);

const styles = ScaledStyleSheet.create({
  page: { paddingTop: 100, paddingBottom: 20, alignItems: "center" },
  picture: { width: 262, height: 152 },
  text: { marginVertical: 20, fontSize: 14, color: globalColors.quietColor },
  button: { width: 182, height: 42, borderRadius: 21 },
});
