/**
 * Adds `BookDetail` to the router's Routes type, with parameters of the type AnyParams.
 */
declare module "../../core/router/routes" {
  interface Routes {
    BookDetail: AnyParams;
  }
}

/**
 * An export makes this a module, which a relative `declare module` needs.
 */
export {};
