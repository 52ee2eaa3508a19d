/*
 * Loads one post by the ids of its route and shows it through CommunityItem, with POSTDETAILKEY so
 * that it appears whole. An outline of a single post serves as the outline of LoadedView. The
 * share button needs only the id, so it doesn't depend on the loaded post.
 */
import { View } from "react-native";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { column } from "../../../core/style/column";
import { ShareContentType } from "../../../school/share/ShareApi";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { TitledPage } from "../../../ui/page/TitledPage";
import { ShareButton } from "../../../ui/share/ShareButton";
import { LoadedView } from "../../../ui/states/LoadedView";
import { RefreshKey } from "../communityVocabulary";
import { CommunityItem } from "./CommunityItem";
import { PostsOutline } from "./PostsOutline";
import { loadPost } from "./post";

/**
 * Defined outside the screen, so React sees the same component at each render.
 */
const Outline = () => <PostsOutline count={1} />;

/** A post as a whole, with everything that was said about it. */
export default function CommunityPostDetailScreen(props: ScreenProps<"communityPostDetail">) {
  // A parameter left undefined becomes 0, and loadPost is called with that.
  const { postId = 0, groupId = 0 } = globalRouter.getParams(props);
  return (
    <TitledPage rightView={<ShareButton id={postId} type={ShareContentType.POST} />}>
      <LoadedView
        // Each load counts as another reader.
        staysOnReturn
        load={() => loadPost(postId, groupId)}
        outline={Outline}
      >
        {(post) => (
          <SloganWrapper isNeedSlogan>
            <View style={column}>
              <CommunityItem post={post} refreshKey={RefreshKey.POSTDETAILKEY} />
            </View>
          </SloganWrapper>
        )}
      </LoadedView>
    </TitledPage>
  );
}
