/*
 * Runs small pieces of HTML through `cleanHtml` and `cleanPage` in a DOM and compares the markup
 * that is left. Fragments go through `cleaned`, which evens out the changing id prefix so that
 * whole strings can be compared. Pages are only searched for the part that matters. Both
 * directions are covered: what must vanish, and what must survive untouched.
 */
import { cleanHtml, cleanPage } from "./cleanHtml";

/**
 * Each call of `cleanHtml` counts its prefix up, so `user-content-7-root` becomes `text-root` here
 * and the expected strings don't depend on the order of the tests. A `null` result counts as
 * empty.
 */
function cleaned(html: string, isTyped = false): string {
  const box = document.createElement("div");
  box.append(cleanHtml(html, isTyped) ?? "");
  // Each text has a number of its own.
  return box.innerHTML.replace(/user-content-\d+/g, "text");
}

test.each([
  ["<p onclick='x()'>文字</p><script>x()</script>", "<p>文字</p>"],
  ['<img src="a.png" onerror="x()">', '<img src="a.png">'],
  ['<a href="javascript:x()">链接</a>', "<a>链接</a>"],
  ['<a href=" java&#10;script:x()">链接</a>', "<a>链接</a>"],
  [
    '<a href="https://evil.test" target="_blank" rel="opener">链接</a>',
    '<a href="https://evil.test" target="_blank">链接</a>',
  ],
  ["<style>* { display: none }</style>文字", "文字"],
  ['<form action="//evil.test"><input type="password">密码</form>', "  密码"],
  ['<object data="x"></object><embed src="x">', " "],
  [
    '<svg><a xlink:href="javascript:x()"><text>链接</text></a></svg>',
    "<svg><a><text>链接</text></a></svg>",
  ],
  ['<b id="root">文字</b>', '<b id="text-root">文字</b>'],
  ['<b class="css-1 r-2 rich-text page">文字</b>', '<b class="page">文字</b>'],
  [
    '<a href="weixin://dl/business">微信</a>',
    '<a href="weixin://dl/business" target="_self">微信</a>',
  ],
  ['<p onclick="tel:x()" style="tel:1">电话</p>', '<p style="tel:1">电话</p>'],
  ['<math href="//evil.test"><mi href="#a">x</mi></math>', "<math><mi>x</mi></math>"],
])("of %s the harmless rest is left", (html, rest) => {
  // An exact comparison, so even the spaces left in place of removed elements count.
  expect(cleaned(html)).toBe(rest);
});

test("films of other sites play in a box of their own, but not in what a learner writes", () => {
  const film = '<iframe src="https://films.test/1"></iframe>';
  expect(cleaned(film)).toContain('sandbox="allow-scripts allow-same-origin"');
  expect(cleaned(film, true).trim()).toBe("");
});

test("a table is moved without the text around it", () => {
  const table = '<table border="1"><tbody><tr><td colspan="2">周次</td></tr></tbody></table>';
  // Just the table gets the box that scrolls sideways; the paragraph before it stays outside.
  expect(cleaned(`<p>课表</p>${table}`)).toBe(
    `<p>课表</p><div style="overflow-x: auto;">${table}</div>`,
  );
});

test.each([
  '<img class="image rich-text-img-preview" src="/a.png" style="width:100%">',
  "<math><mfrac><mn>1</mn><mi>x</mi></mfrac></math>",
  '<a href="https://school.test/?a=1" title="讲义" target="_blank">讲义</a>',
  '<video playsinline="" src="/a.mp4" controls=""></video>',
])("%s stays as it is", (html) => {
  // `rich-text-img-preview` survives because `OWN_CLASS` matches `rich-text` as a whole name only.
  // The link already has the `target` that the hook would set.
  expect(cleaned(html)).toBe(html);
});

test("formulas, drawings and maps find their own parts, and nothing else", () => {
  const parts = '<path id="x"></path><linearGradient id="g"></linearGradient>';
  // Builds the same markup with any prefix at each id and at each reference to one. The two must
  // be renamed together, or a drawing would lose its parts and a picture its map.
  const drawing = (prefix: string) =>
    `<svg>${parts.replaceAll('id="', `id="${prefix}`)}<use xlink:href="#${prefix}x"></use>` +
    `<path fill="url(#${prefix}g)"></path></svg><img usemap="#${prefix}m"><map name="${prefix}m"></map>`;
  expect(cleaned(drawing(""))).toBe(drawing("text-"));
  expect(cleaned('<svg><use href="//evil.test#x"/><use href="data:image/svg+xml,"/></svg>')).toBe(
    "<svg><use></use><use></use></svg>",
  );
});

test("a drawing that would keep the browser busy for ever is left out", () => {
  // Each group shows the one before it ten times: `a1` repeats the path 10 times, `a2` 100 times,
  // and `a9` a billion times. Yet the drawing holds just 100 elements: a path, 9 groups and 90
  // `use`.
  const tens = Array.from({ length: 9 }, (_, index) => {
    const use = `<use href="#a${index}"/>`;
    return `<g id="a${index + 1}">${use.repeat(10)}</g>`;
  });
  // `limitDrawings` gives up once the repeated parts pass `MOST_REPEATED` and removes the whole
  // `svg`; the paragraph beside it stays.
  expect(cleaned(`<p>文字</p><svg><path id="a0"/>${tens.join("")}</svg>`)).toBe("<p>文字</p>");
});

test.each([
  [
    '<style>.price { position: fixed }</style><a href="#price">价格</a><h2 id="price">价格</h2>',
    '<style>.price { position: fixed }</style></head><body><a href="#price" target="_blank">价格</a><h2 id="price">价格</h2>',
  ],
  [
    `<style><!-- .a { background: url('data:image/svg+xml,<svg></svg>') } --></style>`,
    "<style> .a { background: url('data:image/svg+xml,\\3c svg>\\3c /svg>') } </style>",
  ],
  ["<style>@media (width <= 600px) {}</style >文字", "<= 600px) {}</style></head><body>文字"],
  ['<style></style><body class="camp" onload="x()">', '<style></style></head><body class="camp">'],
  ['<form action="//evil.test"><input name="password"></form><p>文字</p>', "<body>  <p>文字</p>"],
  [
    '<input type="radio" name="tabs" id="price" checked><label for="price">价格</label>',
    '<input type="radio" name="tabs" id="price" checked=""><label for="price">',
  ],
  ['<style></style><a href="javascript:x()">链接</a><script>x()</script>', "<a>链接</a></body>"],
  [
    '<style></style><iframe class="film" src="https://a.test" onload="x()"></iframe>',
    /<iframe(?=[^>]* class="film")(?=[^>]* sandbox=)(?![^>]* onload)/,
  ],
])("of the page %s stays what makes its design", (html, rest) => {
  // A string has to occur somewhere in the page, which leaves the rest of the document open. The
  // frame needs a pattern with lookaheads, as the order of its attributes isn't fixed.
  expect(cleanPage(html)?.outerHTML).toMatch(rest);
});
