import type { Feature } from "../core/feature";
import { NotBuiltScreen } from "../ui/page/NotBuiltScreen";

export const demos = {
  routes: {
    useHookDemo: { path: "use_hook_demo", title: "hook", screen: NotBuiltScreen },
    StoreTest: { path: "demo_store_test", title: "store", screen: NotBuiltScreen },
    demoList: { path: "demo_list", screen: NotBuiltScreen },
    demoPlayer: { path: "demo_player", screen: NotBuiltScreen },
    demoDetail: { path: "demo_detail", screen: NotBuiltScreen },
    shareAndPay: { path: "share_pay_test", screen: NotBuiltScreen },
    demos: { path: "demos", screen: NotBuiltScreen },
    tabs: { path: "tabs_demo", screen: NotBuiltScreen },
    datePicker: { path: "datePicker", screen: NotBuiltScreen },
    dropdown: { path: "dropdown", screen: NotBuiltScreen },
    dropdown_demo: { path: "dropdown_demo", screen: NotBuiltScreen },
    demo: { path: "demo", title: "Demo", screen: NotBuiltScreen },
    simple: { path: "simple", title: "简单列表", screen: NotBuiltScreen },
    section: { path: "section", title: "多样式", screen: NotBuiltScreen },
    load: { path: "load", title: "加载", screen: NotBuiltScreen },
    list: { path: "list", title: "列表", screen: NotBuiltScreen },
    banner: { path: "banner", title: "轮播", screen: NotBuiltScreen },
    refreshFrequently: { path: "refresh_frequently", screen: NotBuiltScreen },
    stickScreen: { path: "stick_screen", screen: NotBuiltScreen },
    PopoverTest: { path: "popover_test", screen: NotBuiltScreen },
    sliderDemo: { path: "slider_demo", screen: NotBuiltScreen },
    tabsScreen: { path: "tabs_screen", screen: NotBuiltScreen },
  },
} satisfies Feature;
