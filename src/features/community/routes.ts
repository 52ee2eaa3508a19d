declare module "../../core/router/routes" {
  interface Routes {
    community: AnyParams;
    communityGroup: AnyParams;
    communityPostDetail: AnyParams;
    communityPost: AnyParams;
    communityGroupDetail: AnyParams;
    myCommunity: AnyParams;
    classesCommunity: AnyParams;
  }
}

export {};
