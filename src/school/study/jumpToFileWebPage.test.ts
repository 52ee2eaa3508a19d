/*
 * Checks that an address leads either to the host's preview page or to a toast, never both.
 */
import { overlays } from "../../core/dialogs/overlays";
import { installTestHost } from "../../core/host/testHost";
import { jumpToFileWebPage } from "./jumpToFileWebPage";

// The toast outlives a test, so one left by a refused row would fail a later previewed row.
beforeEach(() => {
  overlays.toast = null;
});

test.each([
  ["http://a.test/notes.zip", true],
  ["notes.pdf.bak", true],
  ["notes.zip", false],
  ["notes.PPT", false],
])("the host previews %s: %p", (uri, isPreviewed) => {
  const host = installTestHost();
  jumpToFileWebPage(uri, "讲义");
  const opened = isPreviewed ? [["preview/detail", { uri, title: "讲义" }]] : [];
  expect(host.callsOf("AppActionModule.toPage")).toEqual(opened);
  expect(overlays.toast?.text).toBe(isPreviewed ? undefined : "当前格式不支持预览");
});
