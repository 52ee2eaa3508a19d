import { overlays } from "../core/dialogs/overlays";
import { guardMiniProgram } from "./miniProgram";

const agent = jest.spyOn(window.navigator, "userAgent", "get");

test("only inside a mini program a press shows the QR code that the address names", () => {
  window.history.pushState(null, "", "/?device_type=xcx&group_img=https://img.test/qr.png");
  agent.mockReturnValue("Mozilla/5.0 MicroMessenger/8.0");
  guardMiniProgram();
  document.body.click();
  expect([overlays.dialogs.size, overlays.toast?.text]).toEqual([0, "详情请访问APP或H5"]);

  agent.mockReturnValue("Mozilla/5.0 MicroMessenger/8.0 miniProgram/wx0123456789abcdef");
  guardMiniProgram();
  document.body.click();
  expect(overlays.dialogs.size).toBe(1);
});
