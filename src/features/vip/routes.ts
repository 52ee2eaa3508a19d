/**
 * Makes "vip" a typed route that takes no parameters.
 */
declare module "../../core/router/routes" {
  interface Routes {
    vip: Record<never, never>;
  }
}

export {};
