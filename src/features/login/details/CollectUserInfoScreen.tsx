import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ScrollView } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { FooterButton, formColumn } from "../../../ui/page/FooterButton";
import { HeaderView } from "../../../ui/page/HeaderView";
import { wrapWithBottomSafe } from "../../../ui/page/wrapWithSafe";
import { LoadDataContainerView } from "../../../ui/states/LoadDataContainerView";
import { AttributeField } from "./AttributeField";
import { CollectUserInfoStore } from "./CollectUserInfoStore";
import { FixedRows } from "./FixedRows";

/** Asks a learner for the details that the school wants before the sign-in counts. */
export default observer(function CollectUserInfoScreen() {
  const [store] = useState(() => new CollectUserInfoStore());
  return wrapWithBottomSafe(
    <>
      <HeaderView title="收集信息" />
      <LoadDataContainerView onFetch={store.load} style={styles.page}>
        <ScrollView
          role="form"
          contentContainerStyle={styles.form}
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
        >
          <FixedRows store={store} />
          {store.attrList.map((attribute) => (
            <AttributeField key={attribute.id} store={store} attribute={attribute} />
          ))}
        </ScrollView>
        <FooterButton title="完成" onSubmit={store.setUserAttr} />
      </LoadDataContainerView>
    </>,
  );
});

const styles = ScaledStyleSheet.create({
  page: { backgroundColor: globalColors.backgroundColor },
  form: { ...formColumn, paddingBottom: 20 },
});
