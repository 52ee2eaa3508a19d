import { createContext } from "react";
import { GroupBuyInfoBean } from "../../school/group/groupBeans";

/** What a detail page tells the views inside it of its group-buy offer. */
export const GroupContextContext = createContext({
  spellGroupData: new GroupBuyInfoBean(),
  isShowGroup: false,
});
