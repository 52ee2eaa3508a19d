import type { Ref } from "react";
import { StyleSheet, View, type ViewInstance } from "react-native";
import type { Id } from "../../core/beans";
import { NativeAction } from "../../core/host/NativeAction";
import type { PictureKey } from "../../core/pictures/images";
import { getStatusBarHeight, isWeb } from "../../core/platform/platform";
import { ShareApi, ShareContentType } from "../../school/share/ShareApi";
import { Image } from "../kit/Image";
import { Touchable } from "../kit/Touchable";
import { HEAD_VIEW_HEIGHT, HeaderView, leavePage } from "../page/HeaderView";
import { PositionHeader } from "../page/PositionHeader";
import { useSharePause } from "./ShareButton";
import type { ShareViewProps } from "./ShareView";
import { showShareSheet } from "./showShareSheet";

interface Props {
  title: string;
  courseId: Id;
  /** The page shows a micro-lesson. */
  isLesson?: boolean;
  /** Below 1 the page's cover is still seen behind the header. */
  opacity: number;
  /** "1" when the launch advert opened the page. */
  jumpToHome?: string;
  /** The bar, for the page to fade in while it scrolls. */
  _ref?: Ref<ViewInstance>;
}

/** The title bar over the cover of a course: two floating buttons, until the bar has faded in. */
export function ShareHeader({
  title,
  courseId,
  isLesson = false,
  opacity,
  jumpToHome,
  _ref,
}: Props) {
  const share = useSharePause(() => showShareSheet(isLesson ? lesson(courseId) : course(courseId)));
  // A browser has its own bar.
  if (isWeb()) return null;

  const goBack = () => leavePage({ jumpToHome });
  const canShare = NativeAction.isShowShareButton() || jumpToHome === "1";
  const shareButton = (picture: PictureKey) =>
    canShare ? (
      <Touchable onPress={share} label="分享">
        <Image picture={picture} style={styles.icon} />
      </Touchable>
    ) : null;

  const hasCover = opacity < 1;
  return (
    <PositionHeader pointerEvents="box-none">
      <View ref={_ref} style={styles.bar} pointerEvents={hasCover ? "none" : "auto"}>
        <HeaderView
          title={hasCover ? "" : title}
          isHideBack={hasCover}
          onBack={goBack}
          rightView={hasCover ? null : shareButton("module_common_ic_share")}
        />
      </View>
      {hasCover ? (
        <View style={styles.floating} pointerEvents="box-none">
          <Touchable onPress={goBack} label="返回">
            <Image picture="module_common_ic_back_init" style={styles.icon} />
          </Touchable>
          {shareButton("module_common_ic_share_init")}
        </View>
      ) : null}
    </PositionHeader>
  );
}

async function lesson(id: Id): Promise<ShareViewProps> {
  const shared = await ShareApi.contentShare(id, 0, ShareContentType.LESSON);
  return { shareInfo: { ...shared, id, content: shared.content || shared.detail } };
}

/** Offers a poster when the school has backgrounds for it. */
async function course(id: Id): Promise<ShareViewProps> {
  const shared = await ShareApi.courseShare(id);
  const templates = await ShareApi.getShareTemplateList().catch(() => []);
  const url = shared.url.replace("course-detail", "course_detail");
  return { shareInfo: { ...shared, id, url }, needGenerating: templates.length > 0 };
}

const styles = StyleSheet.create({
  bar: { paddingTop: getStatusBarHeight(), backgroundColor: "#fff", opacity: 0 },
  floating: {
    position: "absolute",
    top: getStatusBarHeight(),
    left: 15,
    right: 15,
    height: HEAD_VIEW_HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  icon: { width: 25, height: 25 },
});
