import { StyleSheet } from "react-native";
import { checkEmpty } from "../../core/text/checkEmpty";
import { Text } from "../kit/Text";
import { plainText } from "./plainText";
import RichText from "./RichText";
import { richTextSize } from "./richTextStyle";

interface Props {
  html: string;
  /** A learner has written it, so its spaces and lines stay. */
  isTyped?: boolean;
}

/**
 * A short piece of HTML, such as an option of a question. Most are nothing but a sentence, and a phone would need a web
 * view for each; those are plain texts here.
 */
export function HtmlText({ html, isTyped }: Props) {
  if (checkEmpty(html)) return null;
  const text = plainText(html, isTyped);
  if (text !== null) return <Text style={[styles.text, { fontSize: richTextSize() }]}>{text}</Text>;
  return <RichText nodes={html} isTyped={isTyped} imgIsNeedPreview />;
}

const styles = StyleSheet.create({ text: { color: "rgb(26, 26, 26)" } });
