declare module "../../core/router/routes" {
  interface Routes {
    distribute: AnyParams;
    distributeRecruit: AnyParams;
    distributeInvitePost: AnyParams;
    distributeInviteStatis: AnyParams;
    distributeLevel: AnyParams;
    distributeIncome: AnyParams;
    distributeOrder: AnyParams;
    distributeCustom: AnyParams;
    distributeGoods: AnyParams;
    distributeGoodsList: AnyParams;
    distributeWithdraw: AnyParams;
    distributePayment: AnyParams;
    distributePayChoose: AnyParams;
    distributeAlipay: AnyParams;
  }
}

export {};
