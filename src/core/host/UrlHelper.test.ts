import { installTestHost } from "./testHost";
import { UrlHelper } from "./UrlHelper";

// The last three pieces must come back unchanged: a scheme counts in capitals too, a data address
// is already whole, and text between tags isn't touched.
test.each([
  ['<img alt="图" src="/a.png">', '<img alt="图" src="http://school.test/a.png">'],
  ["<IMG SRC=uploads/a.png>", "<IMG SRC=http://school.test/uploads/a.png>"],
  ['<img src="" data-src="a.png">', '<img src="" data-src="http://school.test/a.png">'],
  [
    '<video poster="a.png" src="a.mp4"></video>',
    '<video poster="http://school.test/a.png" src="http://school.test/a.mp4"></video>',
  ],
  ["<img src='//cdn.test/a.png'>", "<img src='http://cdn.test/a.png'>"],
  ...[
    '<img src="HTTPS://cdn.test/a.png">',
    '<img src="data:image/png;base64,AAAA">',
    '<a href="/news">src="a.png"</a>',
  ].map((html) => [html, html]),
])("of %s the pictures and films have whole addresses", (html, whole) => {
  installTestHost();
  expect(UrlHelper.completeHtml(html)).toBe(whole);
});
