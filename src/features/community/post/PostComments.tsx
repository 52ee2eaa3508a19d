/*
 * Draws the box under a post with the names of those who like it and the comments on it. Its parts
 * are observers of their own that look up the post's shared state by id. A tap on a comment starts
 * an answer to it. A long press on one's own comment offers to delete it, first at the school and
 * then in the shared state.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { orFound } from "../../../core/http/lost/lostAnswers";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { isolate } from "../../../core/text/isolate";
import { CommentType } from "../../../school/common/constants";
import { CommunityApi } from "../../../school/community/CommunityApi";
import { SEPARATOR } from "../../../school/community/CommunityPostBean";
import type { CommentItemBean } from "../../../school/community/communityBeans";
import { globalStore } from "../../../school/globalStore";
import { CommentStore } from "../../../ui/comment/CommentStore";
import { Image } from "../../../ui/kit/Image";
import { SplitLine } from "../../../ui/kit/SplitLine";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { PageRows } from "../../../ui/list/PageRows";
import { type PostProps, postState } from "./post";
import { writeComment } from "./writeComment";

type Props = Pick<PostProps, "post">;

/** Who likes a post, and what was said about it. */
export const PostComments = observer(function PostComments({ post }: Props) {
  const { likedNames, comments } = postState(post);
  // Without this the padding and background would leave an empty box under a post that nobody has
  // liked or commented on.
  if (!likedNames && comments.length === 0) return null;
  return (
    <View style={styles.block}>
      {likedNames ? <Likers post={post} /> : null}
      {likedNames && comments.length > 0 ? <SplitLine /> : null}
      {comments.length > 0 ? <Comments post={post} /> : null}
    </View>
  );
});

const Likers = observer(function Likers({ post }: Props) {
  // The names come as one string. It is split so that `isolate` works on each name by itself, and
  // joined again with the same separator.
  const names = postState(post).likedNames.split(SEPARATOR).map(isolate).join(SEPARATOR);
  return (
    <View style={styles.likers}>
      <Image picture="module_community_ic_like_comment" style={styles.mark} alt="点赞" />
      <Text style={[styles.text, styles.name, styles.names]}>{names}</Text>
    </View>
  );
});

/** By itself, so that a like doesn't draw them anew. */
const Comments = observer(function Comments({ post }: Props) {
  const { comments, removeComment } = postState(post);
  const offerDeletion = ({ id, user_id: uid, content }: CommentItemBean) => {
    // A long press on somebody else's comment does nothing.
    if (uid !== globalStore.learner.userInfo.id) return;
    new CommentStore({
      data: { id, uid, content },
      type: CommentType.COMMUNITY,
      hideCope: true,
      // `orFound` gets the request together with a way to find out at the school whether the
      // deletion has taken effect.
      onDelete: () =>
        orFound(CommunityApi.deleteReply(id), async () => {
          const left = await CommunityApi.postComment(post.id);
          // True only if no comment has this id any more, so also when the list has become empty.
          return left.every((comment) => comment.id !== id);
        }),
      // Runs on the shared state, so the comment leaves every view of this post and not just this
      // one.
      onDeleted: () => removeComment(id),
    }).showActionSheet();
  };
  // `textOf` spells out the same words that `draw` shows, with the answered name only where there
  // is one. Change both together.
  return (
    <PageRows
      rows={comments}
      textOf={({ username, reply, content }) =>
        `${username}${reply ? itn("reply") + reply.username : ""}：${content}`
      }
      draw={(comment, index) => (
        <Touchable
          key={comment.id}
          style={index > 0 && styles.next}
          onPress={() => writeComment(post, comment)}
          onLongPress={() => offerDeletion(comment)}
        >
          <Text style={styles.text}>
            <Text style={styles.name}>{isolate(comment.username)}</Text>
            {comment.reply ? (
              <>
                {itn("reply")}
                <Text style={styles.name}>{isolate(comment.reply.username)}</Text>
              </>
            ) : null}
            ：{isolate(comment.content)}
          </Text>
        </Touchable>
      )}
    />
  );
});

const styles = ScaledStyleSheet.create({
  block: {
    gap: 8,
    marginTop: 14,
    padding: 10,
    borderRadius: 4,
    backgroundColor: globalColors.backgroundColor,
  },
  likers: { flexDirection: "row", gap: 6 },
  mark: { width: 17, height: 15, marginTop: 3 },
  next: { marginTop: 8 },
  text: { fontSize: 14, lineHeight: 21, color: globalColors.titleColor },
  name: { fontWeight: "bold", color: "#7A5A32" },
  names: { flex: 1, minWidth: 0 },
});
