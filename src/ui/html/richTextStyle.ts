import { isPad } from "../../core/platform/platform";
import { globalColors } from "../../core/style/colors";
import { adapterSize } from "../../core/style/ScaledStyleSheet";
import { isDesigned } from "./mendHtml";

/** How rich text looks, on phones in a page of its own and in a browser inside the app's page. */

export interface RichTextLook {
  /** Behind the text. */
  htmlBackgroundColor?: string;
}

const FONT = `var(--size) -apple-system, BlinkMacSystemFont, Roboto, "Helvetica Neue", Arial, sans-serif`;

// A picture that is wider than the page keeps its proportions. One across the page, like a film, has its place before it
// has loaded, or the text would jump. The first and last elements have no outer margin: the distance around the text is
// set by the screen. A table scrolls sideways rather than break its numbers or shrink its formulas; code breaks its lines.
// Formulas are pasted twice: as MathML and as they were drawn. KaTeX's drawing needs styles of its own, MathJax's is whole.
// Hundreds of them would keep a browser busy for seconds, so it draws those in sight.
const CSS = `
  & {
    font: ${FONT};
    color: rgb(26, 26, 26);
    background: var(--background);
    overflow-wrap: break-word; word-wrap: break-word; word-break: break-word;
  }
  & div { background: var(--background); overflow-wrap: break-word; word-wrap: break-word; word-break: break-word; }
  & p { background: var(--background); font-size: var(--size); color: rgb(26, 26, 26); }
  & img { vertical-align: middle; max-width: 100% !important; }
  & img[width], & img[style*="width"] { height: auto !important; }
  & img:is([style*="width:100%"], [style*="width: 100%"], [width="100%"]) { aspect-ratio: auto 3 / 2; }
  & video { width: 100%; max-width: 100% !important; height: auto !important; }
  & video:not([width][height]) { aspect-ratio: auto 16 / 9; }
  & iframe { display: block; width: 100%; aspect-ratio: 16 / 9; border: 0; }
  & a { font-size: 16px; }
  & a[href] { color: ${globalColors.protocolColor}; }
  & :is(table, hr, svg[viewBox]) { max-width: 100%; box-sizing: border-box; }
  & table[border]:not([border="0"]) { border-collapse: collapse; border-color: ${globalColors.splitLineDark}; }
  & table[border]:not([border="0"]) :is(th, td) { padding: 6px 10px; border-color: inherit; }
  & :is(th, td) { min-width: 2em; word-break: normal; }
  & :is(th, td) svg[viewBox] { max-width: none; }
  & .katex-mathml { all: revert !important; }
  & .katex-mathml + .katex-html { display: none !important; }
  & svg:has(path) + :is(mjx-assistive-mml, .MJX_Assistive_MathML) {
    position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%);
  }
  & :is(svg[width$="ex"], mjx-assistive-mml, .MJX_Assistive_MathML) { content-visibility: auto; }
  & figure { margin-inline: 0; }
  & pre { white-space: pre-wrap; }
  & nobr { white-space: normal; }
  & > :first-child { margin-top: 0; }
  & > :last-child { margin-bottom: 0; }
`;

/** The rules for rich text inside the elements that `root` selects. */
export const richTextCss = (root: string): string => CSS.replaceAll("&", root);

/**
 * In a wide window a film is seen whole, with its bar and below the title of its page. Only for what scrolls in a window:
 * a phone's view of a text is as high as the text.
 */
export const wideFilmCss = (root: string): string => `
  @media (orientation: landscape) {
    ${root} :is(video, iframe) { max-width: min(100%, 70vh * 16 / 9) !important; max-height: 70vh; }
  }
`;

/** For a whole page of the school's own. Whatever its design says comes before the rules in `:where`. */
export const pageCss = (html: string): string =>
  richTextRoot({}) +
  (isDesigned(html)
    ? `
  :where(body) { margin: 15px; font: ${FONT}; color: rgb(26, 26, 26); overflow-wrap: break-word; }
  :where(img, video) { max-width: 100%; }
  :where(img[width]) { height: auto; }
  :where(iframe) { display: block; width: 100%; aspect-ratio: 16 / 9; border: 0; }
  video { max-width: 100% !important; height: auto !important; }
`
    : `${richTextCss("body")}${wideFilmCss("body")}
  body { box-sizing: border-box; max-width: 780px; margin: auto; padding: 15px; }
`);

export const richTextSize = () => (isPad() ? 16 : adapterSize(14.5));

/** The variables that `richTextCss` uses. */
export const richTextVariables = ({ htmlBackgroundColor }: RichTextLook) => ({
  "--size": `${richTextSize()}px`,
  "--background": htmlBackgroundColor || "transparent",
});

export const richTextRoot = (look: RichTextLook): string =>
  `:root { ${Object.entries(richTextVariables(look))
    .map(([name, value]) => `${name}: ${value};`)
    .join(" ")} }`;
