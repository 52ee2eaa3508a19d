import { NativeAction } from "./NativeAction";

export const UrlHelper = {
  /** The address of a picture that the server names by its path. */
  getImageSourceUrl: (path: unknown): string => NativeAction.getImageSourceUrl(path),
};
