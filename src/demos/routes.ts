declare module "../core/router/routes" {
  interface Routes {
    useHookDemo: AnyParams;
    StoreTest: AnyParams;
    demoList: AnyParams;
    demoPlayer: AnyParams;
    demoDetail: AnyParams;
    shareAndPay: AnyParams;
    demos: AnyParams;
    tabs: AnyParams;
    datePicker: AnyParams;
    dropdown: AnyParams;
    dropdown_demo: AnyParams;
    demo: AnyParams;
    simple: AnyParams;
    section: AnyParams;
    load: AnyParams;
    list: AnyParams;
    banner: AnyParams;
    refreshFrequently: AnyParams;
    stickScreen: AnyParams;
    PopoverTest: AnyParams;
    sliderDemo: AnyParams;
    tabsScreen: AnyParams;
  }
}

export {};
