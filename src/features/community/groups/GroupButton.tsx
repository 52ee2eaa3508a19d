/*
 * Draws the small button by which a group is joined or left, for the cards of GroupItem and the
 * tiles of HotGroups. It keeps its own copy of the membership flag: a press waits for
 * setMembership, then turns the flag and tells the owner through updateList. If the request fails,
 * neither happens.
 */
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import type { GroupItemBean } from "../../../school/community/communityBeans";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { useErrand } from "../../../ui/kit/useErrand";
import { useStateFrom } from "../../../ui/kit/useStateFrom";
import { IsAddGroupEnum } from "../communityVocabulary";
import { setMembership } from "./setMembership";

interface Props {
  group: GroupItemBean;
  /** The learner has joined or left. */
  updateList?: () => void;
}

/** Joins a group, or leaves it. */
export function GroupButton({ group, updateList }: Props) {
  const [flag, setFlag] = useStateFrom(group.is_user_add, group);
  // No alone counts as out. With any other value the button reads as joined, and a press leaves
  // the group.
  const isOut = flag === IsAddGroupEnum.No;
  const toggle = useErrand(async () => {
    // isOut doubles as the membership wanted: whoever is out passes true and joins.
    await setMembership(group.id, isOut);
    setFlag(isOut ? IsAddGroupEnum.YES : IsAddGroupEnum.No);
    updateList?.();
  });
  return (
    <Touchable style={[styles.button, isOut && styles.join]} onPress={toggle}>
      {isOut ? <Image picture="module_community_group_plus" style={styles.plus} /> : null}
      <Text style={[styles.text, isOut && styles.joinText]}>
        {itn(isOut ? "join" : "haveJoin")}
      </Text>
    </Touchable>
  );
}

const styles = ScaledStyleSheet.create({
  button: {
    ...globalStyles.rowCenter,
    gap: 3,
    width: 66,
    height: 28,
    borderRadius: 14,
    backgroundColor: globalColors.supportLightColor,
  },
  join: { backgroundColor: globalColors.mainColor },
  plus: { width: 12, height: 12 },
  text: { fontSize: 12, color: globalColors.quietColor },
  joinText: { color: "#fff" },
});
