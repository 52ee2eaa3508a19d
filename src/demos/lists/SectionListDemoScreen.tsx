/*
 * Fetches the sections after a second and gives the list a header with the title of each. The rows
 * show their index, not the dish.
 */
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../../ui/kit/Text";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { Row } from "./Row";
import { later, SECTIONS } from "./samples";

/** A list in sections. */
export default function SectionListDemoScreen() {
  return wrapWithSafe(
    <RefreshListView
      onFetch={() => later(1000, SECTIONS)}
      renderSectionHeader={({ section }) => <Text>{section.title}</Text>}
      renderItem={({ index }) => <Row text={index} style={styles.row} />}
    />,
  );
}

/**
 * Goes to Row as an addition to its own height and colour.
 */
const styles = ScaledStyleSheet.create({ row: { marginTop: 10 } });
