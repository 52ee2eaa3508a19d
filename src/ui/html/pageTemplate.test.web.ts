import { pageTemplate } from "./pageTemplate";

/** Shows the page as a phone does. `tap` says whether the page itself acts on it, `told` is what the app hears. */
function show(html: string, followsLinks = false) {
  const page = pageTemplate(html, { base: "https://school.test/", h5Address: "", followsLinks });
  const [, script = "", body = ""] =
    /<script[^>]*>(.*?)<\/script>.*<body>(.*)<\/body>/s.exec(page) ?? [];
  const view = document.implementation.createHTMLDocument();
  view.body.innerHTML = body;
  const told: object[] = [];
  const ReactNativeWebView = { postMessage: (text: string) => told.push(JSON.parse(text)) };
  class ResizeObserver {
    observe() {}
  }
  const run = new Function("document", "window", "ResizeObserver", script);
  run(view, { ReactNativeWebView }, ResizeObserver);
  const tap = (tag: string) =>
    view
      .querySelector(tag)
      ?.dispatchEvent(new MouseEvent("click", { bubbles: true, cancelable: true }));
  return { told, tap };
}

const TEXT =
  '<img src="https://a.test/1.png"><a href="https://a.test/" title="讲义">讲义</a><p>文字</p>';

test("a phone opens the tapped link or picture beside the text", () => {
  const { told, tap } = show(TEXT);
  expect([tap("a"), tap("img"), tap("p")]).toEqual([false, true, true]);
  expect(told).toEqual([
    { titleArr: ["讲义"], index: "0", hrefArr: ["https://a.test/"], type: "hrefClick" },
    { index: "0", imgArr: ["https://a.test/1.png"], type: "imgClick" },
  ]);
});

test("an agreement's links lead on inside it", () => {
  const { told, tap } = show(TEXT, true);
  expect([tap("a"), told]).toEqual([true, []]);
});
