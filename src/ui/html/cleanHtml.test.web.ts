import { cleanHtml, cleanPage } from "./cleanHtml";

function cleaned(html: string, isTyped = false): string {
  const box = document.createElement("div");
  box.append(cleanHtml(html, isTyped) ?? "");
  return box.innerHTML;
}

test.each([
  ["<p onclick='x()'>文字</p><script>x()</script>", "<p>文字</p>"],
  ['<img src="a.png" onerror="x()">', '<img src="a.png">'],
  ['<a href="javascript:x()">链接</a>', "<a>链接</a>"],
  ['<a href=" java&#10;script:x()">链接</a>', "<a>链接</a>"],
  [
    '<a href="https://evil.test" target="_blank" rel="opener">链接</a>',
    '<a href="https://evil.test">链接</a>',
  ],
  ["<style>* { display: none }</style>文字", "文字"],
  ['<form action="//evil.test"><input type="password">密码</form>', "密码"],
  ['<object data="x"></object><embed src="x">', " "],
  [
    '<svg><a xlink:href="javascript:x()"><text>链接</text></a></svg>',
    "<svg><a><text>链接</text></a></svg>",
  ],
  ['<b id="root">文字</b>', '<b id="user-content-root">文字</b>'],
])("of %s the harmless rest is left", (html, rest) => {
  expect(cleaned(html)).toBe(rest);
});

test("films of other sites play in a box of their own, but not in what a learner writes", () => {
  const film = '<iframe src="https://films.test/1"></iframe>';
  expect(cleaned(film)).toContain('sandbox="allow-scripts allow-same-origin"');
  expect(cleaned(film, true).trim()).toBe("");
});

test("a table is moved without the text around it", () => {
  const table = '<table border="1"><tbody><tr><td colspan="2">周次</td></tr></tbody></table>';
  expect(cleaned(`<p>课表</p>${table}`)).toBe(
    `<p>课表</p><div style="overflow-x: auto;">${table}</div>`,
  );
});

test.each([
  '<img class="image rich-text-img-preview" src="/a.png" style="width:100%">',
  "<math><mfrac><mn>1</mn><mi>x</mi></mfrac></math>",
  '<a href="https://school.test/?a=1" title="讲义">讲义</a>',
  '<video playsinline="" src="/a.mp4" controls=""></video>',
])("%s stays as it is", (html) => {
  expect(cleaned(html)).toBe(html);
});

test.each([
  [
    '<style>.price { position: fixed }</style><a href="#price">价格</a><h2 id="price">价格</h2>',
    '<style>.price { position: fixed }</style></head><body><a href="#price">价格</a><h2 id="price">价格</h2>',
  ],
  [
    `<style><!-- .a { background: url('data:image/svg+xml,<svg></svg>') } --></style>`,
    "<style> .a { background: url('data:image/svg+xml,\\3c svg>\\3c /svg>') } </style>",
  ],
  ["<style>@media (width <= 600px) {}</style >文字", "<= 600px) {}</style></head><body>文字"],
  ['<style></style><body class="camp" onload="x()">', '<style></style></head><body class="camp">'],
  ['<form action="//evil.test"><input name="password"></form><p>文字</p>', "<body><p>文字</p>"],
  ['<style></style><a href="javascript:x()">链接</a><script>x()</script>', "<a>链接</a></body>"],
  [
    '<style></style><iframe class="film" src="https://a.test" onload="x()"></iframe>',
    /<iframe(?=[^>]* class="film")(?=[^>]* sandbox=)(?![^>]* onload)/,
  ],
])("of the page %s stays what makes its design", (html, rest) => {
  expect(cleanPage(html)?.outerHTML).toMatch(rest);
});
