declare module "../../core/router/routes" {
  interface Routes {
    clockin: AnyParams;
    clockinDetail: AnyParams;
    clockinStep: AnyParams;
    myClockin: AnyParams;
    clockinWithdrawRecord: AnyParams;
    clockinWithdraw: AnyParams;
    clockinAlipay: AnyParams;
  }
}

export {};
