import { View } from "react-native";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { COURSEDETAILKEY } from "../../../school/course/courseVocabulary";
import { Button } from "../../../ui/kit/Button";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";

/** Says what the school answered in place of the course. */
export const FailedPage = ({ msg }: { msg: string | undefined }) => (
  <View style={[globalStyles.flex, globalStyles.center]}>
    <EmptyStateView emptyText={msg || undefined} emptyStyle={styles.state} />
    <Button type="ghost" style={styles.button} onPress={() => sendEvent(COURSEDETAILKEY)}>
      {itn("reload")}
    </Button>
  </View>
);

const styles = ScaledStyleSheet.create({
  state: { flex: 0 },
  button: { width: 130, height: 40, marginTop: 20, borderRadius: 20 },
});
