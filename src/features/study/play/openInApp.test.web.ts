/*
 * Puts the page under several addresses and checks the link that is handed to the app.
 */
import { openAppLink } from "../../../core/host/openLink";
import { settings } from "../../../core/platform/settings";
import { openInApp } from "./openInApp.web";

// Only the text of the link matters here, so nothing is really opened.
jest.mock("../../../core/host/openLink", () => ({ openAppLink: jest.fn() }));

test.each([
  [false, "/h5/video?chapter_id=5", ""],
  [true, "/h5/video?chapter_id=5", "&school_site=localhost"],
  [true, "/h5/video", "?school_site=localhost"],
])("a page opens itself in the app; with many schools (%p) it names its own", (...cases) => {
  // The site follows "&" after a query, otherwise "?".
  const [isSaasSchool, address, site] = cases;
  Object.assign(settings, { isSaasSchool });
  window.history.replaceState(null, "", address);
  void openInApp();
  expect(openAppLink).toHaveBeenLastCalledWith(`brindolanapp:/${address}${site}`);
});
