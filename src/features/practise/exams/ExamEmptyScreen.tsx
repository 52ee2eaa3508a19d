import { StyleSheet, View } from "react-native";
import { globalRouter } from "../../../core/router/RouterManager";
import { EmptyPageView } from "../../../ui/page/EmptyPageView";
import { HeaderView } from "../../../ui/page/HeaderView";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";

/** Stands in place of an exam that was taken down. */
export default function ExamEmptyScreen() {
  return wrapWithSafe(
    <View style={styles.page}>
      <HeaderView title="考试" />
      <EmptyPageView title="考试" onPress={() => globalRouter.goBack()} />
    </View>,
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: "#fff" } });
