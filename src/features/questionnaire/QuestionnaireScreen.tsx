/*
 * Creates a store for the screen, lets `LoadedView` run its `load`, and then picks one of three
 * views by `error_status`. Status 1 gives the refusal alone, a higher one the cover with a notice,
 * and 0 the cover with the form. The form reads its fields and its lock from the store and hands
 * the press on the button back to the store's `submit`. Inside a frame the data comes from the
 * surrounding page instead, through the listener that is set up on mounting.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useWindowDimensions, View } from "react-native";
import { showAlert } from "../../core/dialogs/dialogs";
import type { PictureKey } from "../../core/pictures/images";
import type { ScreenProps } from "../../core/router/routeTable";
import { globalColors, globalStyles } from "../../core/style/colors";
import { formColumn } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import RichText from "../../ui/html/RichText";
import { Button } from "../../ui/kit/Button";
import { FieldScroll } from "../../ui/kit/FieldScroll";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { BannerPicture } from "../../ui/media/BannerPicture";
import { WaitingPage } from "../../ui/page/lazyScreen";
import { TitledPage } from "../../ui/page/TitledPage";
import { EmptyStateView } from "../../ui/states/EmptyStateView";
import { LoadedView } from "../../ui/states/LoadedView";
import { FieldView } from "./fields/FieldView";
import { listenForPreviews } from "./preview";
import { QuestionnaireStore } from "./QuestionnaireStore";
import { ErrorStatus } from "./questionnaireBeans";

interface Props {
  store: QuestionnaireStore;
}

/** A form that the school sends by link. */
export default function QuestionnaireScreen(props: ScreenProps<"questionnaire">) {
  // The initializer keeps one store across renders. A new one on every render would lose the
  // loaded questionnaire and the record of what was sent last.
  const [store] = useState(() => new QuestionnaireStore(props));
  // In a frame `load` waits until `preview` has been called, so without this listener the page
  // would go on waiting. The returned function goes to React as the cleanup, which stops the
  // listening on unmount.
  useEffect(() => listenForPreviews(store.preview), [store]);
  return (
    <TitledPage title="问卷详情" isBottomSafe>
      <LoadedView load={store.load} outline={WaitingPage} isForm>
        {() =>
          store.basisInfo.error_status === ErrorStatus.REFUSED ? (
            <Refused msg={store.basisInfo.msg} />
          ) : (
            <FieldScroll
              showsVerticalScrollIndicator={false}
              contentContainerStyle={styles.content}
            >
              <Cover url={store.basisInfo.cover_img} />
              {store.basisInfo.error_status > 0 ? <Closed store={store} /> : <Form store={store} />}
            </FieldScroll>
          )
        }
      </LoadedView>
    </TitledPage>
  );
}

/** This learner isn't among those whom the questionnaire is for. */
function Refused({ msg }: { msg: string }) {
  // `void` drops the result of `showAlert`, because React would take a returned value for the
  // effect's cleanup. With `msg` as the dependency, a re-render with the same text doesn't raise
  // the alert again.
  useEffect(() => void showAlert(msg), [msg]);
  return <EmptyStateView emptyText={msg} />;
}

/**
 * Keeps the proportion 375 to 115 up to a width of 375, and stays at 115 beyond it. A window 300
 * wide gives 115 * 300 / 375 = 92, and one 750 wide still gives 115.
 */
function Cover({ url }: { url: string }) {
  const { width } = useWindowDimensions();
  return (
    <View style={{ height: (115 * Math.min(width, 375)) / 375 }}>
      <BannerPicture url={url} />
    </View>
  );
}

/**
 * `REFUSED` has no entry, since the screen turns to `Refused` before it gets to `Closed`. A new
 * status above 0 needs a picture and a text here to be explained to the learner.
 */
const CLOSED: Record<number, [picture: PictureKey, text: string]> = {
  [ErrorStatus.NOT_BEGUN]: ["module_questionnaire_no_start", "该问卷调查尚未开始"],
  [ErrorStatus.OVER]: ["module_questionnaire_end", "该问卷调查已结束"],
  [ErrorStatus.PAUSED]: ["module_questionnaire_pause", "该问卷调查已暂停"],
};

function Closed({ store }: Props) {
  const state = CLOSED[store.basisInfo.error_status];
  // A status without an entry, such as 5, leaves just the cover: the form is withheld for anything
  // above 0.
  if (!state) return null;
  const [picture, text] = state;
  return (
    <View style={styles.closed}>
      <Image picture={picture} style={styles.picture} />
      <Text style={styles.state}>{text}</Text>
    </View>
  );
}

/**
 * `disable` locks the fields and the button together. A preview doesn't set it, so an author can
 * still fill in the form and press the button; `submit` then names the first incomplete field or
 * returns before anything is sent.
 */
const Form = observer(function Form({ store }: Props) {
  const { basisInfo, disable, submit } = store;
  return (
    <View style={styles.card}>
      <Text style={styles.name} role="heading">
        {basisInfo.name}
      </Text>
      <RichText nodes={basisInfo.abstract} />
      {basisInfo.fields.map((field) => (
        <FieldView
          key={field.id}
          field={field}
          isNumbered={basisInfo.is_show_num === 1}
          isLocked={disable}
        />
      ))}
      <Button
        type="primary"
        style={[styles.submit, disable && styles.locked]}
        disabled={disable}
        onPress={submit}
      >
        {basisInfo.submit}
      </Button>
    </View>
  );
});

/**
 * The negative top margin of `card` draws it 12 up over the lower edge of the cover, so its
 * rounded corners lie on the picture. `locked` comes after `submit` in the button's style list and
 * adds the pale background while the form is locked.
 */
const styles = ScaledStyleSheet.create({
  content: { paddingBottom: 30 },
  closed: { alignItems: "center", marginTop: 100 },
  picture: { width: 160, height: 160 },
  state: { marginTop: 12, fontSize: 15, color: globalColors.contentColor },
  card: {
    ...formColumn,
    marginTop: -12,
    paddingVertical: 24,
    paddingHorizontal: 18,
    borderRadius: 12,
    backgroundColor: "#fff",
  },
  name: { ...globalStyles.pageName, marginBottom: 12, textAlign: "center" },
  submit: { height: 47, marginTop: 32, borderRadius: 4 },
  locked: { borderWidth: 0, backgroundColor: "rgba(26, 121, 255, 0.3)" },
});
