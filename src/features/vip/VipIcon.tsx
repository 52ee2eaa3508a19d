/*
 * Picks one badge picture from the school's settings and the learner's membership, or draws
 * nothing. As an observer it follows changes to both.
 */
import { observer } from "mobx-react-lite";
import type { ImageStyle, StyleProp } from "react-native";
import { routeTo } from "../../core/router/RouterManager";
import { createStyle } from "../../core/style/ScaledStyleSheet";
import { globalStore } from "../../school/globalStore";
import { Image } from "../../ui/kit/Image";
import { Touchable } from "../../ui/kit/Touchable";

interface Props {
  /** A press opens the membership page. */
  touchable?: boolean;
  iconStyle?: StyleProp<ImageStyle>;
}

/** The badge behind a learner's name: that of their membership, or the one for everybody else. */
export const VipIcon = observer(function VipIcon({ touchable = false, iconStyle }: Props) {
  const { configStore, learner } = globalStore;
  // Without settings the empty object leaves switch_state undefined, and the next line draws
  // nothing.
  const { switch_state, not_vip_icon } = configStore.configs.vip_setting ?? {};
  if (configStore.projectSetting().switch_vip_module !== 1 || switch_state !== 1) return null;

  const { vipInfo } = learner;
  // An expired membership, one without a picture and one not yet told all fall through to the
  // general badge. That takes ||, since false and "" must fall through too.
  const icon = (vipInfo?.isRunning() && vipInfo.icon_url) || not_vip_icon;
  if (!icon) return null;
  const picture = <Image url={icon} style={[badge, iconStyle]} resizeMode="contain" alt="会员" />;
  return touchable ? (
    <Touchable onPress={() => routeTo("vip")} label="会员">
      {picture}
    </Touchable>
  ) : (
    picture
  );
});

const badge = createStyle({ width: 19, height: 19 });
