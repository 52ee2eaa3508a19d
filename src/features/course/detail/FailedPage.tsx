/*
 * Stands in for the course page when the course couldn't be shown. With a message from the school
 * it shows that text and a reload button; without one it falls back to the general error view.
 * Both retry by sending the course detail event, so the loading itself is left to whoever listens.
 */
import { View } from "react-native";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { COURSEDETAILKEY } from "../../../school/course/courseVocabulary";
import { Button } from "../../../ui/kit/Button";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import { ErrorStateView } from "../../../ui/states/ErrorStateView";

/** Says what the school answered in place of the course, if it did. */
export function FailedPage({ msg }: { msg: string | undefined }) {
  const retry = () => sendEvent(COURSEDETAILKEY);
  // An empty message counts as none.
  if (!msg) return <ErrorStateView onPress={retry} />;
  return (
    <View style={[globalStyles.flex, globalStyles.center]}>
      <EmptyStateView emptyText={msg} emptyStyle={styles.state} />
      <Button type="ghost" style={styles.button} onPress={retry}>
        {itn("reload")}
      </Button>
    </View>
  );
}

/**
 * Growing is turned off so that the text and the button can sit together in the middle.
 */
const styles = ScaledStyleSheet.create({
  state: { flexGrow: 0, flexShrink: 0, flexBasis: "auto" },
  button: { width: 130, height: 40, marginTop: 10, borderRadius: 20 },
});
