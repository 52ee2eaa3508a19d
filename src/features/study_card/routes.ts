/**
 * Adds the two routes to the router's types; neither names a parameter.
 */
declare module "../../core/router/routes" {
  interface Routes {
    studyCardList: object;
    studyCardExchange: object;
  }
}

/**
 * Makes this a module, so the block above extends the existing types.
 */
export {};
