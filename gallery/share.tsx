/*
 * Opens the share view with different props, as a bottom sheet from a row of buttons and once
 * directly on the page. Both use the one shareInfo, built when the module loads from the address
 * of the current window, so the module needs a browser.
 */
import { plainToClass } from "../src/core/beans";
import { showBottomModal, showToast } from "../src/core/dialogs/dialogs";
import { ShareInfoBean } from "../src/school/share/shareBeans";
import { Button } from "../src/ui/kit/Button";
import { ShareView, type ShareViewProps } from "../src/ui/share/ShareView";
import { Sample } from "./frame/Sample";
import type { Family } from "./frame/shelves";

const shareInfo = plainToClass(ShareInfoBean, {
  id: 101,
  title: "初级会计实务：从奶茶店的账开始",
  content: "我在禾屿学堂发现了一门好课，一起来学吧！",
  url: `${window.location.origin}/h5/course_detail?id=101`,
  cover_img: "/demo/media/course-101.jpg",
});
const invitation = { ...shareInfo, cover_img: "/demo/media/poster-1.jpg" };

/**
 * These props are spread after the default shareInfo, so an entry can replace it, as 拼团邀请 does
 * with its own cover. An empty entry shows the view with its defaults. The keys become the button
 * labels and React keys.
 */
const SHEETS: Record<string, Partial<ShareViewProps>> = {
  只有微信和QQ: {},
  海报和链接: { needGenerating: true },
  打卡海报: { needGenerating: true, isClockIn: true },
  拼团邀请: { shareInfo: invitation, isSpell: true, isPoster: true, needGenerating: true },
  分享赚: {
    needGenerating: true,
    isDistribute: true,
    clickCallBack: ({ name }) => showToast(name),
  },
  多一行: { extraShare: [{ source: "module_common_ic_share_init", name: "更多" }] },
};

const Sheets = () => (
  <Sample title="ShareView" row>
    {Object.entries(SHEETS).map(([name, props]) => (
      <Button
        key={name}
        onPress={() => showBottomModal(<ShareView shareInfo={shareInfo} {...props} />)}
      >
        {name}
      </Button>
    ))}
  </Sample>
);

const Panel = () => (
  <Sample title="海报页的 ShareView" wide>
    <ShareView isPoster shareInfo={shareInfo} clickCallBack={({ name }) => showToast(name)} />
  </Sample>
);

export default { Sheets, Panel } satisfies Family;
