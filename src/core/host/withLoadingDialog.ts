import { NativeAction } from "./NativeAction";

/** On phones the host covers the page with its loading dialog until the work ends. */
export async function withLoadingDialog<Result>(work: Promise<Result>): Promise<Result> {
  NativeAction.showLoadingDialog();
  try {
    return await work;
  } finally {
    NativeAction.hideLoadingDialog();
  }
}
