/*
 * Draws the bar above a list of posts: the boards as tabs, and below them the choice of whose
 * posts to show, or a caption, beside the switch for the order. It keeps no choice of its own but
 * reads everything from the `PostStream`. Each choice goes back to the stream through `onSelect`,
 * and then the parent is told.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { TabStrip } from "../../../ui/filter/TabStrip";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { POSTSORT } from "../communityVocabulary";
import type { PostStream, Selection } from "./PostStream";
import { SwitchButton } from "./SwitchButton";

interface Props {
  stream: PostStream;
  /** The learner has chosen other posts, which must be loaded. */
  onChange?: () => void;
  /** Offers all boards on one page. */
  needFilterButton?: boolean;
  /** Offers the learner's own posts alone. */
  hasScopes?: boolean;
  tabBarBackgroundColor?: string;
}

const SCOPES = [
  { scoped: POSTSORT.ALL, text: "所有帖子" },
  { scoped: POSTSORT.MINE, text: "只看我的" },
];

/** The boards above a list of posts, and its order. */
export const CommunityPlate = observer(function CommunityPlate({
  stream,
  onChange,
  needFilterButton = false,
  hasScopes = false,
  tabBarBackgroundColor = "#fff",
}: Props) {
  const { menu, params, isMine } = stream;
  // A selection names only what was changed: a board's index, a scope or an order.
  const onSelect = (selection: Selection) => {
    // The stream must know the choice before `onChange` runs, since the parent loads posts by it.
    stream.onSelect(selection);
    onChange?.();
  };
  // Only the first menu entry is looked at. An empty menu or a single board leaves nothing to
  // choose, and the strip isn't drawn.
  const [tab] = menu;
  // Turns the stream's flag into a scope to compare with. Pressing the scope that is already
  // chosen does nothing, which spares a reload.
  const current = isMine ? POSTSORT.MINE : POSTSORT.ALL;
  // As long as the stream has no `tab`, the switch shows "hot".
  return (
    <View style={{ backgroundColor: tabBarBackgroundColor }}>
      <View style={column}>
        {tab && tab.data.length > 1 ? (
          <TabStrip
            tabs={menu as readonly [typeof tab]}
            needFilterButton={needFilterButton}
            tabBarBackgroundColor={tabBarBackgroundColor}
            onSelectCallBack={([selectIndex]) => onSelect({ selectIndex })}
          />
        ) : null}
        <View style={styles.row}>
          {hasScopes ? (
            <View style={styles.scopes} role="radiogroup">
              {SCOPES.map(({ scoped, text }) => (
                <Touchable
                  key={scoped}
                  role="radio"
                  aria-checked={scoped === current}
                  onPress={() => scoped !== current && onSelect({ scoped })}
                >
                  <Text style={[styles.text, scoped === current && styles.chosen]}>{text}</Text>
                </Touchable>
              ))}
            </View>
          ) : (
            <Text style={styles.text}>{itn("postSort")}</Text>
          )}
          <SwitchButton value={params.tab ?? "hot"} onChange={(tab) => onSelect({ tab })} />
        </View>
      </View>
    </View>
  );
});

const styles = ScaledStyleSheet.create({
  row: { ...globalStyles.rowItemBetweenCenter, height: 44, paddingHorizontal: 11 },
  scopes: { flexDirection: "row", gap: 20 },
  text: { fontSize: 14, color: globalColors.quietColor },
  chosen: { fontWeight: "bold", color: globalColors.titleColor },
});
