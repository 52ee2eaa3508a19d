/*
 * Turns the route's parameters into one CommunityPostStore and shows the form that fills its
 * draft. Edits go straight into the draft and the inputs are drawn from it, so the components keep
 * no text of their own and an unsent post shows up again when the page is reopened. Files in the
 * address are moved into the draft and then struck from the address. The boards come through the
 * store's getPlate, and the footer button calls onSubmit.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { ScrollView, View } from "react-native";
import { listFrom } from "../../../core/beans";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { Button } from "../../../ui/kit/Button";
import { Chip } from "../../../ui/kit/Chip";
import { Text, TextInput } from "../../../ui/kit/Text";
import { FooterButton } from "../../../ui/page/FooterButton";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { TitledPage } from "../../../ui/page/TitledPage";
import { LoadedView } from "../../../ui/states/LoadedView";
import { CommunityPostStore, MAX_CONTENT, MAX_TITLE } from "./CommunityPostStore";
import { PostUploader } from "./PostUploader";

interface Props {
  store: CommunityPostStore;
}

/** Writes a post; its pictures or its film are there already. */
export default function CommunityPostScreen(props: ScreenProps<"communityPost">) {
  const { type, groupType, groupId = 0, files, is_text } = globalRouter.getParams(props);
  // The initializer runs on the first render only, so clearing files in the address later doesn't
  // replace the store. Numbers in an address may arrive as text: Number turns "1" into 1, without
  // which the store's strict comparison of groupType would fail.
  const [store] = useState(
    () =>
      new CommunityPostStore({
        type: Number(type),
        groupType: Number(groupType),
        groupId,
        isText: Number(is_text) === 1,
      }),
  );
  useEffect(() => {
    const resources = listFrom(files).map(String);
    // Someone who comes to write a text alone brings no files. Returning here keeps the pictures
    // that an unsent post of the same group already has.
    if (resources.length === 0) return;
    // They replace those of an unsent post. No other learner may find them in the address.
    store.draft.change({ resources, type: Number(type) });
    // This must follow the change above, since from here on the draft alone holds the paths.
    globalRouter.setParams(props, { files: "" });
  }, [files]);
  return <PostForm store={store} />;
}

/**
 * As an observer it draws itself again when the draft or showBtn changes, without any state passed
 * down from the screen.
 */
const PostForm = observer(function PostForm({ store }: Props) {
  // The draft's type wins over the one in the address. If a film (2) waits on a page opened for
  // pictures (1), type is 2; once the film is removed, uploadSuccess stores undefined and type
  // falls back to 1.
  const { draft, type } = store;
  const { title, content } = draft.form;
  // While showBtn is false the button only turns pale. It still takes a press, and onSubmit then
  // returns without sending. The outline and the failed view are empty where no board is to be
  // chosen, so a failed load of boards doesn't show up there.
  return (
    <TitledPage isBottomSafe>
      <SloganWrapper style={styles.page}>
        <View style={styles.form}>
          {store.isOfClass ? null : (
            <TextInput
              style={[styles.text, styles.title]}
              maxLength={MAX_TITLE}
              placeholder="帖子标题不超过100字"
              value={title}
              onChangeText={(text) => draft.change({ title: text })}
            />
          )}
          <TextInput
            style={[styles.text, styles.content]}
            multiline
            maxLength={MAX_CONTENT}
            placeholder="描述一下分享内容..."
            value={content}
            onChangeText={(text) => draft.change({ content: text })}
          />
          <Text style={styles.count}>{`${content.length}/${MAX_CONTENT}`}</Text>
          <LoadedView
            load={store.getPlate}
            isForm
            outline={() => (store.openPlate ? <View style={styles.place} /> : null)}
            failedView={(_, retry) =>
              store.openPlate ? (
                <Button type="ghost" size="middle" style={styles.retry} onPress={retry}>
                  版块加载失败，点击重试
                </Button>
              ) : null
            }
          >
            {() => (store.openPlate ? <Plates store={store} /> : null)}
          </LoadedView>
          <PostUploader
            files={() => draft.form.resources}
            type={type}
            uploadSuccess={(resources) =>
              draft.change({ resources, type: resources.length > 0 ? type : undefined })
            }
          />
        </View>
      </SloganWrapper>
      <FooterButton
        title={itn("release")}
        buttonStyle={!store.showBtn && styles.idle}
        onSubmit={store.onSubmit}
      />
    </TitledPage>
  );
});

/**
 * Needs an observer of its own: it is created in a callback of LoadedView, and what is read there
 * isn't tracked by PostForm.
 */
const Plates = observer(function Plates({ store }: Props) {
  // A chip is compared with the store's plate_id and not the draft's. With boards 2 and 3 and a
  // draft still at 0, the store gives 2, so the first board is marked before any press. The
  // "handled" setting lets a chip take the first tap while the keyboard is open.
  return (
    <View style={styles.plates}>
      <Text style={styles.heading}>
        <Text style={globalStyles.quiet}># </Text>
        版块
      </Text>
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
      >
        {store.plates.map(({ id, name }) => (
          <Chip
            key={id}
            role="radio"
            text={name}
            isChosen={id === store.plate_id}
            onPress={() => store.draft.change({ plate_id: id })}
          />
        ))}
      </ScrollView>
    </View>
  );
});

const styles = ScaledStyleSheet.create({
  page: { backgroundColor: "#fff" },
  form: { ...formColumn, padding: 15 },
  text: { fontSize: 15, lineHeight: 24, color: globalColors.titleColor },
  title: {
    height: 48,
    fontSize: 16,
    fontWeight: "bold",
    borderBottomWidth: 1,
    borderColor: globalColors.splitLine,
  },
  content: { height: 180, marginTop: 12, textAlignVertical: "top" },
  count: { alignSelf: "flex-end", marginTop: 6, fontSize: 12, color: globalColors.quietColor },
  // As high as the boards will be.
  place: { height: 96 },
  retry: { alignSelf: "flex-start", marginVertical: 32 },
  plates: { height: 96, paddingTop: 12 },
  heading: { fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  chips: { gap: 10, paddingVertical: 10 },
  idle: { opacity: 0.5 },
});
