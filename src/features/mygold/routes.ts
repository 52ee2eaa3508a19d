/**
 * Adds two routes that take no parameters to the router's `Routes` interface.
 */
declare module "../../core/router/routes" {
  interface Routes {
    mygold: Record<never, never>;
    goldDetail: Record<never, never>;
  }
}

/**
 * Keeps this a module, so the declaration above augments instead of replacing.
 */
export {};
