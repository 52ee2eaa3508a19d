/**
 * Adds the route `sign`, which names no parameters of its own, to the router's types.
 */
declare module "../../core/router/routes" {
  interface Routes {
    sign: object;
  }
}

/**
 * Makes this a module, which `declare module` needs in order to extend the other one.
 */
export {};
