/*
 * Draws the message centre: one row for each kind in a fixed table, below a line with the
 * learner's total of unread messages. The loaded view fetches the kinds and hands them to the
 * list, and the same list without data serves as its outline. The total is read from the learner
 * in the global store, not from that reply. Clearing the unread asks first, then sends the request
 * and renews the loaded view through a ref. Pressing a row opens the messages of its kind.
 */
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { View } from "react-native";
import { showConfirm } from "../../core/dialogs/dialogs";
import { orRenew } from "../../core/http/lost/lostAnswers";
import type { PictureKey } from "../../core/pictures/images";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { column } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { globalStore } from "../../school/globalStore";
import type { MessageKindBean } from "../../school/main/mainBeans";
import { Badge } from "../../ui/kit/Badge";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { useErrand } from "../../ui/kit/useErrand";
import { SloganView } from "../../ui/page/SloganView";
import { TitledPage } from "../../ui/page/TitledPage";
import { useNextScreens } from "../../ui/page/useNextScreens";
import { type LoadedHandle, LoadedView } from "../../ui/states/LoadedView";
import { MessageApi, MessageClassify, MessageClassifyEnum } from "./MessageApi";

/**
 * Sets both which kinds get a row and the order of the rows. A kind that the reply brings but this
 * table lacks isn't shown; a kind listed here but missing from the reply still gets its row, with
 * a placeholder text.
 */
const KINDS: [classify: string, icon: PictureKey][] = [
  [MessageClassifyEnum.COURSE, "module_message_ic_course"],
  [MessageClassifyEnum.SCHEDULE, "module_message_ic_schedule"],
  [MessageClassifyEnum.SYSTEM, "module_message_ic_system"],
  [MessageClassifyEnum.ORDER, "module_message_ic_order"],
  [MessageClassifyEnum.OTO, "module_message_ic_oto"],
  [MessageClassifyEnum.MESSAGE_COMMENT, "module_message_ic_video_message"],
  [MessageClassifyEnum.COURSE_COMMENT, "module_message_ic_course_message"],
];

/** The kinds of messages, each with its latest one and with how many are unread. */
export default function MessageListScreen() {
  // Lets the unread line, which is drawn inside the loaded view, make that view load again. It is
  // null while nothing is mounted, hence the optional call.
  const page = useRef<LoadedHandle>(null);
  useNextScreens("messageDetail");
  return (
    <TitledPage title="消息">
      <LoadedView ref={page} load={globalStore.indexStore.loadMessageKinds} outline={Kinds} canPull>
        {(kinds) => (
          <>
            <Kinds kinds={kinds} onCleared={() => page.current?.renew()} />
            <SloganView needShowSchool />
          </>
        )}
      </LoadedView>
    </TitledPage>
  );
}

interface KindsProps {
  /** Undefined until they have come. */
  kinds?: MessageKindBean[];
  /**
   * Without it the unread line still shows the count, but no button to clear it.
   */
  onCleared?: () => unknown;
}

/**
 * Serves both states. Without `kinds` the list is marked busy and its rows have no text and no
 * unread number, so the outline has as many rows as the loaded page. With `kinds`, a row that
 * finds no entry reads "暂无消息".
 */
const Kinds = ({ kinds, onCleared }: KindsProps) => (
  <View style={[column, styles.list]} aria-busy={!kinds}>
    <Unread onCleared={onCleared} />
    {KINDS.map(([classify, icon]) => {
      // If the reply held two entries of one kind, the first would win. An empty `content` stays
      // empty, since `??` replaces only null and undefined.
      const latest = kinds?.find((kind) => kind.message_classify === classify);
      return (
        <Kind
          key={classify}
          classify={classify}
          icon={icon}
          unread={latest?.not_read}
          text={latest?.content ?? (kinds ? "暂无消息" : "")}
        />
      );
    })}
  </View>
);

/**
 * An observer of its own, because the count comes from the store and `Kinds` doesn't observe it. A
 * change of the count redraws just this line.
 */
const Unread = observer(function Unread({ onCleared }: Pick<KindsProps, "onCleared">) {
  const count = globalStore.learner.unReadMsgCount;
  // Nothing is sent unless the learner confirms. The renewal comes after the awaited request,
  // since kinds fetched earlier could still carry the old unread numbers. It is awaited too, so
  // the errand lasts until the renewal settles.
  const clear = useErrand(async () => {
    if (!(await showConfirm({ message: "确认要清除所有的未读消息吗？" }))) return;
    await orRenew(MessageApi.clearRead(), () => onCleared?.());
    await onCleared?.();
  });
  // Stands below the hooks, which have to run in the same order on each render, also when there is
  // nothing to show.
  if (count === 0) return null;
  return (
    <View style={styles.unread}>
      <Text style={styles.count}>
        您有<Text style={styles.number}>{count}</Text>条未读消息
      </Text>
      {onCleared ? (
        <Touchable style={styles.clear} onPress={clear}>
          <Image picture="module_message_clear_read" style={styles.clearIcon} />
          <Text style={styles.count}>清除未读</Text>
        </Touchable>
      ) : null}
    </View>
  );
});

interface KindProps {
  /**
   * Used twice: as the key to the row's title in `MessageClassify` and as the parameter of the
   * `messageDetail` route.
   */
  classify: string;
  icon: PictureKey;
  /**
   * Undefined while the kinds load and when the reply has none of this kind.
   */
  unread?: number;
  /** The text of the latest message. */
  text: string;
}

const Kind = ({ classify, icon, unread, text }: KindProps) => (
  <Touchable style={styles.kind} onPress={() => routeTo("messageDetail", { classify })}>
    <Image picture={icon} style={styles.icon} />
    <View style={styles.texts}>
      <View style={globalStyles.rowItemBetweenCenter}>
        <Text style={styles.title}>{MessageClassify[classify]}</Text>
        <Badge text={unread} size={16} />
      </View>
      <Text style={styles.latest} numberOfLines={1}>
        {text}
      </Text>
    </View>
  </Touchable>
);

/**
 * `latest` has a `minHeight` equal to its line height of 17, so a row whose text is still empty is
 * as high as a filled one and doesn't jump when the text comes.
 */
const styles = ScaledStyleSheet.create({
  list: { backgroundColor: "#fff" },
  unread: { ...globalStyles.rowItemBetweenCenter, height: 44, paddingHorizontal: 15 },
  count: { fontSize: 13, color: globalColors.contentColor },
  number: { color: globalColors.mainTextColor },
  clear: { ...globalStyles.rowItemCenter, height: "100%", gap: 6 },
  clearIcon: { width: 19, height: 19 },
  kind: { ...globalStyles.rowItemCenter, paddingLeft: 15 },
  icon: { width: 40, height: 40, marginRight: 12 },
  texts: {
    flex: 1,
    gap: 6,
    paddingVertical: 16,
    paddingRight: 15,
    borderBottomWidth: 1,
    borderBottomColor: globalColors.splitLine,
  },
  title: { fontSize: 14, lineHeight: 20, fontWeight: "bold", color: globalColors.titleColor },
  latest: { minHeight: 17, fontSize: 12, lineHeight: 17, color: globalColors.quietColor },
});
