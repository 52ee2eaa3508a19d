/*
 * Draws the row under a post: how often it was read, then the buttons to collect, like and
 * comment. Below that come the likers and comments, except in the learner's own lists. Flags and
 * counts come from the state that all views of the post share, while the read count comes from the
 * post as it was sent. Each press passes through `action`, which either opens the post or runs the
 * act itself.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import type { PictureKey } from "../../../core/pictures/images";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { requireSignIn } from "../../../school/session/requireSignIn";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { GroupType, RefreshKey } from "../communityVocabulary";
import { likeOrCollect } from "./likeOrCollect";
import { PostComments } from "./PostComments";
import { openPost, type PostProps, postState } from "./post";

import { writeComment } from "./writeComment";

/** How often a post was read, what the reader can do with it, and what others have said. */
export const PostActions = observer(function PostActions({ post, refreshKey }: PostProps) {
  // Found by the post's id, so the post must have come through `loadPost` or `loadPosts`, which
  // save this state.
  const state = postState(post);
  const isOwnList = refreshKey === RefreshKey.MYCOMMUNITY;

  /** In the learner's own lists everything leads to the post. */
  const action = (act: () => unknown) => () => (isOwnList ? openPost(post) : act());
  // The sign-in is asked for inside `action`, so in the learner's own lists a press opens the post
  // without it. Where it gives no consent, the press ends there and nothing is sent.
  const reaction = (what: "like" | "collection") =>
    action(() => (requireSignIn() ? likeOrCollect(post, what) : undefined));

  return (
    <>
      <View style={styles.row} pointerEvents="box-none">
        <View style={styles.views} pointerEvents="none">
          <Image picture="module_community_ic_eye" style={styles.icon} alt="浏览" />
          <Text style={styles.number}>{post.click_num}</Text>
        </View>
        {post.group_type === GroupType.CLASSES ? null : (
          <Action
            label={state.collectionId ? "取消收藏" : "收藏"}
            picture={
              state.collectionId
                ? "module_community_ic_collect_active"
                : "module_community_ic_collect"
            }
            onPress={reaction("collection")}
          />
        )}
        <Action
          label={state.isLiked ? "取消点赞" : "点赞"}
          picture={state.isLiked ? "module_community_ic_like_active" : "module_community_ic_like"}
          number={state.likeNum}
          isOn={state.isLiked}
          onPress={reaction("like")}
        />
        <Action
          label="评论"
          picture="module_community_ic_comment"
          number={state.commentNum}
          onPress={action(() => writeComment(post))}
        />
      </View>
      {isOwnList ? null : <PostComments post={post} />}
    </>
  );
});

interface ActionProps {
  label: string;
  picture: PictureKey;
  /**
   * Left out for an act that has no count. A 0 is still shown, because only `undefined` counts as
   * missing.
   */
  number?: number;
  /**
   * Colours the number alone; the caller picks the matching picture.
   */
  isOn?: boolean;
  onPress: () => unknown;
}

/**
 * The count joins the spoken label too: "点赞" with 12 becomes "点赞 12".
 */
const Action = ({ label, picture, number, isOn, onPress }: ActionProps) => (
  <Touchable
    style={styles.action}
    label={number === undefined ? label : `${label} ${number}`}
    onPress={onPress}
  >
    <Image picture={picture} style={styles.icon} />
    {number === undefined ? null : <Text style={[styles.number, isOn && styles.on]}>{number}</Text>}
  </Touchable>
);

const styles = ScaledStyleSheet.create({
  row: { ...globalStyles.rowItemCenter, gap: 20, marginTop: 14 },
  views: { ...globalStyles.rowItemCenter, gap: 4, marginRight: "auto" },
  action: { ...globalStyles.rowItemCenter, gap: 4 },
  icon: { width: 18, height: 18 },
  number: { fontSize: 12, color: globalColors.quietColor },
  on: { color: globalColors.mainTextColor },
});
