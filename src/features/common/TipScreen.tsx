/*
 * Lets the user choose a reason, add a text and send a report of one comment. The route's
 * parameters say which comment, and TipStore, made once from them, loads the reasons and holds the
 * entries in its draft. The rows and the text field write to that draft, and the button calls the
 * store's onSubmit, which checks and sends it. The parts of the form thus share no state but the
 * draft.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View } from "react-native";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { globalColors, globalStyles } from "../../core/style/colors";
import { formColumn } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../../ui/kit/Image";
import { SplitLinePosition } from "../../ui/kit/SplitLine";
import { Text, TextInput } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { FooterButton } from "../../ui/page/FooterButton";
import { SloganWrapper } from "../../ui/page/SloganWrapper";
import { TitledPage } from "../../ui/page/TitledPage";
import { LoadedView } from "../../ui/states/LoadedView";
import { type Reason, TipStore } from "./TipStore";

/** Reports a comment to the school. */
export default function TipScreen(props: ScreenProps<"tip">) {
  const [store] = useState(() => {
    // A parameter may come as a number or a text, hence String() around each. Both 1 and "1" mark
    // a video comment; a missing value or true doesn't.
    const { id = "", type = "", isVideoComment } = globalRouter.getParams(props);
    return new TipStore({
      id: String(id),
      type: String(type),
      isVideoComment: String(isVideoComment) === "1",
    });
  });
  return (
    <TitledPage isBottomSafe>
      <LoadedView isForm load={store.getList}>
        {(reasons) => (
          <>
            <SloganWrapper isNeedSlogan>
              <View style={styles.form}>
                <Reasons list={reasons} store={store} />
                <Text style={styles.label}>补充原因</Text>
                <TextInput
                  style={styles.input}
                  multiline
                  placeholder="详细描述举报理由...."
                  value={store.draft.form.reason}
                  onChangeText={(reason) => store.draft.change({ reason })}
                />
              </View>
            </SloganWrapper>
            <FooterButton title="提交" onSubmit={store.onSubmit} />
          </>
        )}
      </LoadedView>
    </TitledPage>
  );
}

interface ReasonsProps {
  list: readonly Reason[];
  store: TipStore;
}

/**
 * It is an observer of its own, so a new choice redraws the rows. A reason with key 0 is never
 * marked, because 0 in the draft means that none is chosen; without that test such a reason would
 * look chosen from the start.
 */
const Reasons = observer(function Reasons({ list, store: { draft } }: ReasonsProps) {
  return (
    <>
      <Text style={styles.label}>您为什么要举报此信息</Text>
      {list.map((reason) => (
        <Row
          key={reason.key}
          reason={reason}
          isChosen={reason.key !== 0 && reason.key === draft.form.chooseTag}
          onPress={() => draft.change({ chooseTag: reason.key })}
        />
      ))}
    </>
  );
});

interface RowProps {
  reason: Reason;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * The mark alone shows the choice, so its alt text is what tells a screen reader.
 */
const Row = ({ reason, isChosen, onPress }: RowProps) => (
  <Touchable style={styles.row} onPress={onPress}>
    <Text style={[globalStyles.titleText, styles.reason]}>{reason.text}</Text>
    {isChosen ? <Image picture="module_common_tip_choose" style={styles.mark} alt="已选" /> : null}
    <SplitLinePosition style={styles.line} />
  </Touchable>
);

/**
 * A row is at least 50 high but may grow, and flexShrink lets a long reason wrap instead of
 * pushing the mark out.
 */
const styles = ScaledStyleSheet.create({
  form: formColumn,
  label: { margin: 15, fontSize: 14, color: globalColors.contentColor },
  row: {
    ...globalStyles.rowItemBetweenCenter,
    minHeight: 50,
    paddingVertical: 12,
    paddingHorizontal: 15,
    backgroundColor: "#fff",
  },
  reason: { flexShrink: 1 },
  mark: { width: 16, height: 16, marginLeft: 10 },
  line: { left: 15 },
  input: {
    height: 154,
    padding: 15,
    fontSize: 14,
    lineHeight: 21,
    color: globalColors.titleColor,
    textAlignVertical: "top",
    backgroundColor: "#fff",
  },
});
