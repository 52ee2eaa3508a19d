import { NativeAction } from "../host/NativeAction";

export const UrlHelper = {
  /** The address of a picture that the server names by its path. */
  getImageSourceUrl: (path: unknown): string => NativeAction.getImageSourceUrl(path),
};
