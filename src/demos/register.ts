import type { Feature } from "../core/feature";
import { lazyScreen } from "../ui/page/lazyScreen";

/** Screens on which developers try single pieces of the app. They open by address only. */
export const demos = {
  routes: {
    useHookDemo: {
      path: "use_hook_demo",
      title: "hook",
      screen: lazyScreen(() => import("./stores/UseHookDemo")),
    },
    StoreTest: {
      path: "demo_store_test",
      title: "store",
      screen: lazyScreen(() => import("./stores/StoreTestScreen")),
    },
    demoList: {
      path: "demo_list",
      title: "",
      screen: lazyScreen(() => import("./stores/DemoMapStoreScreen")),
    },
    demoPlayer: {
      path: "demo_player",
      title: "",
      screen: lazyScreen(() => import("./host/DemoPlayerScreen")),
    },
    demoDetail: {
      path: "demo_detail",
      title: "",
      screen: lazyScreen(() => import("./stores/DemoStoreDetailScreen")),
    },
    shareAndPay: {
      path: "share_pay_test",
      title: "",
      screen: lazyScreen(() => import("./host/ShareAndPayDemoScreen")),
    },
    demos: { path: "demos", title: "", screen: lazyScreen(() => import("./kit/DemoScreen")) },
    tabs: { path: "tabs_demo", title: "", screen: lazyScreen(() => import("./kit/TabsDemo")) },
    datePicker: { path: "datePicker", screen: lazyScreen(() => import("./kit/DatePickerScreen")) },
    dropdown: {
      path: "dropdown",
      screen: lazyScreen(() => import("./filter/DropdownMenuWrapperDemo")),
    },
    dropdown_demo: {
      path: "dropdown_demo",
      screen: lazyScreen(() => import("./filter/DropdownMenuDemo")),
    },
    demo: {
      path: "demo",
      title: "Demo",
      screen: lazyScreen(() => import("./lists/ListDemoScreen")),
    },
    simple: {
      path: "simple",
      title: "简单列表",
      screen: lazyScreen(() => import("./lists/SimpleListDemoScreen")),
    },
    section: {
      path: "section",
      title: "多样式",
      screen: lazyScreen(() => import("./lists/SectionListDemoScreen")),
    },
    load: {
      path: "load",
      title: "加载",
      screen: lazyScreen(() => import("./lists/LoadStateDemoScreen")),
    },
    list: { path: "list", title: "列表", screen: lazyScreen(() => import("./lists/ListScreen")) },
    banner: {
      path: "banner",
      title: "轮播",
      screen: lazyScreen(() => import("./kit/DemoBannerScreen")),
    },
    refreshFrequently: {
      path: "refresh_frequently",
      screen: lazyScreen(() => import("./lists/RefreshFrequentlyDemoScreen")),
    },
    stickScreen: {
      path: "stick_screen",
      screen: lazyScreen(() => import("./sticky/StickHeaderScreen")),
    },
    PopoverTest: {
      path: "popover_test",
      screen: lazyScreen(() => import("./kit/PopoverTestScreen")),
    },
    sliderDemo: {
      path: "slider_demo",
      screen: lazyScreen(() => import("./kit/SliderDemoScreen")),
    },
    tabsScreen: { path: "tabs_screen", screen: lazyScreen(() => import("./kit/TabsScreen")) },
  },
} satisfies Feature;
