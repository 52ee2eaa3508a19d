import { isIOS } from "../../core/platform/platform";

/** The fonts that the school's editor writes; iOS is given the first of them alone. */
const FONTS =
  "&quot;Helvetica Neue&quot;, Helvetica, &quot;PingFang SC&quot;, &quot;Hiragino Sans GB&quot;, &quot;Microsoft YaHei&quot;, 微软雅黑, Arial, sans-serif";

/** A description as the school's editor wrote it. */
export const editorHtml = (html: string): string =>
  isIOS() ? html.replace(FONTS, "&quot;Helvetica Neue&quot") : html;
