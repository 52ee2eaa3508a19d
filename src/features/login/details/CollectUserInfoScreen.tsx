/*
 * Loads the school's questions into a store made for this visit and draws them as one form, the
 * fixed details first and the school's own after them. Submitting from the form or with the button
 * runs the same setUserAttr. Losing focus ends the visit by giving up the waiting sign-in.
 */
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { watchReturn } from "../../../core/platform/webEnvironment";
import { globalRouter } from "../../../core/router/RouterManager";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { globalStore } from "../../../school/globalStore";
import { Form } from "../../../ui/kit/Form";
import { FooterButton } from "../../../ui/page/FooterButton";
import { TitledPage } from "../../../ui/page/TitledPage";
import { LoadedView } from "../../../ui/states/LoadedView";
import { AttributeField } from "./AttributeField";
import { CollectUserInfoStore } from "./CollectUserInfoStore";
import { FixedRows } from "./FixedRows";

/** Asks a learner for the details that the school wants before the sign-in counts. */
export default function CollectUserInfoScreen() {
  const [store] = useState(() => new CollectUserInfoStore());
  const [hasLeft, setLeft] = useState(false);

  // Leaving gives up the sign-in. A browser may show the kept page again, with all that was typed: it then goes back.
  useFocusEffect(
    useCallback(() => {
      // Blanks the page before going back, so the typed details don't show while the router moves.
      const endWatch = watchReturn(() => {
        setLeft(true);
        globalRouter.goBack();
      });
      // Runs at any loss of focus as well as on unmounting. The empty dependency list matters: a
      // new callback on each render would run this cleanup and give up the sign-in while the
      // learner is still typing.
      return () => {
        endWatch();
        void globalStore.loginStore.giveUp();
      };
    }, []),
  );

  if (hasLeft) return null;
  // The rows are built by a function, since attrList is filled only by load.
  return (
    <TitledPage title="收集信息" isBottomSafe>
      <LoadedView isForm load={store.load}>
        {() => (
          <>
            <Form onSubmit={store.setUserAttr} contentContainerStyle={styles.form}>
              <FixedRows store={store} />
              {store.attrList.map((attribute) => (
                <AttributeField key={attribute.id} store={store} attribute={attribute} />
              ))}
            </Form>
            <FooterButton title="完成" onSubmit={store.setUserAttr} />
          </>
        )}
      </LoadedView>
    </TitledPage>
  );
}

const styles = ScaledStyleSheet.create({
  form: { ...formColumn, paddingBottom: 20 },
});
