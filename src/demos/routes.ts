/*
 * Adds the demo screens and the parameters each takes to the app's Routes interface by declaration
 * merging; it has no effect at run time.
 */
import type { Id } from "../core/beans";

declare module "../core/router/routes" {
  interface Routes {
    useHookDemo: object;
    StoreTest: object;
    demoList: object;
    demoPlayer: object;
    /**
     * The id may be missing; DemoStoreDetailScreen then takes 0.
     */
    demoDetail: { id?: Id };
    shareAndPay: object;
    demos: object;
    tabs: object;
    datePicker: object;
    dropdown: object;
    dropdown_demo: object;
    demo: object;
    simple: object;
    section: object;
    load: object;
    list: object;
    banner: object;
    refreshFrequently: object;
    stickScreen: object;
    PopoverTest: object;
    sliderDemo: object;
    tabsScreen: object;
  }
}
