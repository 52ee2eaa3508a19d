/*
 * Draws a post from head, text, media and actions, which all get the same props. refreshKey
 * decides the form: POSTDETAILKEY gives the whole post for its own page, any other key a card that
 * opens the post when pressed.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { firstLetters } from "../../../core/text/firstLetters";
import { CardGround } from "../../../ui/cards/CardGround";
import { GroupType, RefreshKey } from "../communityVocabulary";
import { PostActions } from "./PostActions";
import { PostHead } from "./PostHead";
import { PostMedia } from "./PostMedia";
import { PostText, PostTitle } from "./PostText";
import { openPost, type PostProps, postState } from "./post";

/** A post, short in a list and whole on its own page. */
export const CommunityItem = observer(function CommunityItem(props: PostProps) {
  const { post, refreshKey } = props;
  const isWhole = refreshKey === RefreshKey.POSTDETAILKEY;
  // Read while rendering, so that the observer follows it and a deleted post vanishes without its
  // list loading again.
  if (postState(post).isDeleted) return null;
  // The body's box-none lets touches on its empty parts fall through to CardGround, while its
  // children still take their own.
  return (
    <View style={isWhole ? styles.page : styles.card}>
      {isWhole ? null : (
        <CardGround
          label={`查看帖子：${post.title || firstLetters(post.content, 30)}`}
          onPress={() => openPost(post)}
        />
      )}
      <PostHead {...props} />
      <View style={styles.body} pointerEvents="box-none">
        {post.group_type === GroupType.CLASSES ? null : <PostTitle post={post} />}
        <PostText {...props} />
        <PostMedia {...props} />
        <PostActions {...props} />
      </View>
    </View>
  );
});

const styles = ScaledStyleSheet.create({
  page: { backgroundColor: "#fff" },
  card: { marginVertical: 6, marginHorizontal: 11 },
  body: { paddingHorizontal: 16, paddingBottom: 16 },
});
