/**
 * Adds the parameters of the two message routes to the router's `Routes` by declaration merging.
 */
declare module "../../core/router/routes" {
  interface Routes {
    messageList: Record<never, never>;
    messageDetail: {
      /** A `MessageClassifyEnum` value. */
      classify: string;
    };
  }
}

/**
 * Keeps this a module, so that the block above extends the router's types.
 */
export {};
