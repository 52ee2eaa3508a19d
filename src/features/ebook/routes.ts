declare module "../../core/router/routes" {
  interface Routes {
    ebook: AnyParams;
    eBooksDetail: AnyParams;
    eBooksSearch: AnyParams;
    my_ebook: AnyParams;
  }
}

export {};
