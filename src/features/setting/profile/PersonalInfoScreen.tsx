/*
 * Shows the fixed rows of the profile, followed by one row for each of the school's own
 * attributes, all working on the one shared `ProfileStore`. The page appears once the user info is
 * renewed; the attributes load beside it, so their list may still be empty then.
 */
import { ScrollView } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { TitledPage } from "../../../ui/page/TitledPage";
import { LoadedView } from "../../../ui/states/LoadedView";
import { AttributeRow } from "./AttributeRow";
import { FixedRows, ProfileOutline } from "./FixedRows";
import { ProfileStore } from "./ProfileStore";

/** What the school knows of the learner. Each row is changed, and saved, on its own. */
export default function PersonalInfoScreen() {
  // `ProfileStore.load` can be handed over unbound because it refers to the class by name and not
  // by `this`.
  return (
    <TitledPage isBottomSafe>
      <LoadedView load={ProfileStore.load} outline={ProfileOutline}>
        {(store) => (
          <ScrollView style={styles.page} contentContainerStyle={[formColumn, styles.rows]}>
            <FixedRows store={store} />
            {store.attributes.map((attribute) => (
              <AttributeRow key={attribute.id} store={store} attribute={attribute} />
            ))}
          </ScrollView>
        )}
      </LoadedView>
    </TitledPage>
  );
}

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: globalColors.backgroundColor },
  rows: { paddingBottom: 20 },
});
