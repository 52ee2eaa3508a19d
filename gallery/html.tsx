/*
 * Feeds RichText with fixed HTML strings: a full article, pictures and a formula within a line,
 * previewable pictures, a background colour, empty input, and markup that carries scripts and
 * page-wide styling. The strings are built at module level and passed as nodes.
 */
import { useState } from "react";
import { ScrollView } from "react-native";
import RichText from "../src/ui/html/RichText";
import { Text } from "../src/ui/kit/Text";
import { Sample } from "./frame/Sample";
import type { Family } from "./frame/shelves";

/**
 * Inserts the attributes unescaped, so callers write complete pairs such as width="40" with their
 * own quotes.
 */
const picture = (name: string, attributes = "") =>
  `<img src="/demo/media/${name}.jpg" ${attributes}>`;

const ARTICLE = `<h3>课程介绍</h3>
<p>零基础学会计：从<strong>看懂一张发票</strong>开始，用八周时间拿下初级实务。<a href="https://example.com">了解更多</a></p>
<p>${picture("course-101", 'class="image rich-text-img-preview" style="width:800px;height:450px"')}</p>
<ul><li>每天四十分钟</li><li>两位老师陪学</li></ul>
<table border="1"><tr><td>周次</td><td>内容</td></tr><tr><td>1</td><td>复式记账</td></tr></table>`;

const FORMULA = `<p>已知 <math><msup><mi>x</mi><mn>2</mn></msup><mo>+</mo><mfrac><mn>1</mn><mi>x</mi></mfrac><mo>=</mo><mn>0</mn></math>，求 x。</p>`;

/**
 * Combines a click handler, a script element, a failing picture with an error handler, a script
 * link, a rule hiding every element and a fixed red box. The first paragraph is the text to look
 * for on the page.
 */
const HOSTILE = `<p onclick="alert(1)">这段文字应当照常显示。</p>
<script>alert(1)</script><img src="x" onerror="alert(1)"><a href="javascript:alert(1)">链接</a>
<style>* { display: none }</style><div style="position:fixed;inset:60px 0 0;background:red">盖不住页面</div>`;

function Articles() {
  // Shown in the sample's title. Reporting an unchanged height causes no further update, since
  // React skips equal state.
  const [height, setHeight] = useState(0);
  return (
    <ScrollView>
      <Sample title={`an article, ${height} high`}>
        <RichText nodes={ARTICLE} onContentHtmlHeight={setHeight} />
      </Sample>
      <Sample title="pictures in a line">
        <RichText nodes={`<p>图中 ${picture("avatar-1", 'width="40"')} 是谁？</p>${FORMULA}`} />
      </Sample>
      <Sample title="imgIsNeedPreview">
        <RichText
          nodes={[1, 2, 3].map((number) => picture(`avatar-${number}`, 'width="80"')).join("")}
          imgIsNeedPreview
        />
      </Sample>
      <Sample title="htmlBackgroundColor">
        <RichText nodes="<p>带底色的说明</p>" htmlBackgroundColor="#fff4e5" />
      </Sample>
      <Sample title="without text">
        <RichText nodes="" />
        <Text>（空）</Text>
      </Sample>
    </ScrollView>
  );
}

const Hostile = () => <RichText nodes={HOSTILE} />;

export default { Articles, Hostile } satisfies Family;
