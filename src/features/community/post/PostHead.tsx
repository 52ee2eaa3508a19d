/*
 * Draws the author of a post with avatar, role and time, and a button that opens the menu for it.
 * The menu is a `CommentStore` made anew at each press from the post's id, author and content.
 * After a deletion the shared state is marked first, then the detail page is left, and last the
 * lists are asked to refresh.
 */
import { useState } from "react";
import { View } from "react-native";
import { orFound } from "../../../core/http/lost/lostAnswers";
import type { PictureKey } from "../../../core/pictures/images";
import { globalRouter } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { isolate } from "../../../core/text/isolate";
import { CommentType } from "../../../school/common/constants";
import { CommunityApi } from "../../../school/community/CommunityApi";
import { schoolToday } from "../../../ui/calendar/calendarDates";
import { CommentStore } from "../../../ui/comment/CommentStore";
import { Avatar } from "../../../ui/kit/Avatar";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { useInView } from "../../../ui/kit/useInView";
import { CommunityPostHelper, RefreshKey, UseTypeEnum } from "../communityVocabulary";
import { isGone, type PostProps, postState } from "./post";
import { postTime } from "./postTime";

/**
 * A user type without an entry gives `undefined`, and the name then stands without a tag. The type
 * says so, which makes callers check.
 */
const ROLES: Record<number, { picture: PictureKey; text: string } | undefined> = {
  [UseTypeEnum.TEACHER]: { picture: "module_community_ic_tag_teacher", text: "老师" },
  [UseTypeEnum.ASSIST]: { picture: "module_community_ic_tag_assist", text: "助教" },
  [UseTypeEnum.OFFICIAL]: { picture: "module_community_ic_tag_official", text: "官方" },
  [UseTypeEnum.MASTER]: { picture: "module_community_ic_tag_master", text: "班主任" },
};

/** Who has written a post and when, with the menu to report or delete it. */
export function PostHead({ post, refreshKey }: PostProps) {
  const role = ROLES[post.user_type];
  // The day itself is never read. Storing a new one draws the head again, and only then does
  // `postTime` count from the new midnight.
  const [, setDay] = useState(schoolToday);
  // What was written today is of yesterday when the learner comes back.
  useInView(() => setDay(schoolToday()));
  const showActions = () =>
    new CommentStore({
      data: { id: post.id, uid: post.user_id, content: post.content },
      type: CommentType.COMMUNITY,
      hideCope: true,
      // `isGone` says yes only if it has seen all of the learner's posts in that group. It asks
      // for 500 at most, so with a total of 620 the list is too short and the answer is no, even
      // if the post isn't in it.
      onDelete: () => orFound(CommunityApi.deleteComment(post.id), () => isGone(post)),
      onDeleted: (here) => {
        postState(post).setDeleted();
        // Only the detail page has nothing left to show without its post. A list stays where it
        // is.
        if (refreshKey === RefreshKey.POSTDETAILKEY) here(() => globalRouter.goBack());
        CommunityPostHelper.RefreshList();
      },
    }).showActionSheet();
  return (
    <View style={styles.head} pointerEvents="box-none">
      <View style={styles.author} pointerEvents="none">
        <Avatar url={post.avatar} size={40} />
        <View style={globalStyles.flex}>
          <View style={globalStyles.rowItemCenter}>
            <Text style={styles.name} numberOfLines={1}>
              {isolate(post.nickname)}
            </Text>
            {role ? (
              <Image
                picture={role.picture}
                style={[styles.role, post.user_type === UseTypeEnum.MASTER && styles.wide]}
                alt={role.text}
              />
            ) : null}
          </View>
          <Text style={styles.time}>{postTime(post.created_at)}</Text>
        </View>
      </View>
      <Touchable style={styles.more} label="更多操作" onPress={showActions}>
        <Image picture="module_community_icon_down" style={styles.arrow} />
      </Touchable>
    </View>
  );
}

/**
 * `wide` comes after `role` in the style list, so its width of 40 replaces 29 while the height of
 * 17 stays.
 */
const styles = ScaledStyleSheet.create({
  head: { ...globalStyles.rowItemCenter, paddingVertical: 14, paddingHorizontal: 16 },
  author: { ...globalStyles.rowItemCenter, flex: 1, gap: 10 },
  name: { flexShrink: 1, fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  role: { width: 29, height: 17, marginLeft: 6 },
  wide: { width: 40 },
  time: { marginTop: 3, fontSize: 12, color: globalColors.quietColor },
  more: { ...globalStyles.center, width: 25, height: 25 },
  arrow: { width: 12, height: 7 },
});
