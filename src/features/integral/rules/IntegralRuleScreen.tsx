/*
 * Shows the school's rules for points as one text page, fetched by IntegralApi.getRule, with a
 * title above and the slogan below.
 */
import { createStyle } from "../../../core/style/ScaledStyleSheet";
import { TextPage } from "../../../ui/html/TextPage";
import { SloganView } from "../../../ui/page/SloganView";
import { TextTitleView } from "../../../ui/page/TextTitleView";
import { IntegralApi } from "../IntegralApi";

/** What the school has written about its points. */
export default function IntegralRuleScreen() {
  return (
    <TextPage
      head={<TextTitleView title="积分规则说明" />}
      textStyle={belowHead}
      onFetch={IntegralApi.getRule}
    >
      <SloganView needShowSchool />
    </TextPage>
  );
}

/**
 * Goes to the text alone, to keep it off the title.
 */
const belowHead = createStyle({ marginTop: 12 });
