import { pushMessages } from "../core/host/pushMessages";
import { installTestHost } from "../core/host/testHost";
import { startHostServices } from "./hostServices";

const ids = {
  "AppActionModule.getWechatShareId": "wx1",
  "AppActionModule.getBuglyAppId": "crash1",
};

test("WeChat is registered before crash reports start", () => {
  const host = installTestHost(ids);
  startHostServices();
  expect(host.calls.filter(([name]) => !name.startsWith("AppActionModule"))).toEqual([
    ["WeChat.registerApp", "wx1"],
    ["CrashReportModule.startWithAppId", "crash1"],
  ]);
});

test("a service that the host refuses doesn't keep the others from starting", () => {
  const warn = jest.spyOn(console, "warn").mockReturnValue();
  const refuse = () => {
    throw new Error("registerApp was called with 1 argument, and wants 2");
  };
  const host = installTestHost({ ...ids, "WeChat.registerApp": refuse });
  startHostServices();
  expect(host.callsOf("CrashReportModule.startWithAppId")).toEqual([["crash1"]]);
  const open = jest.fn();
  pushMessages.openWith(open);
  host.emit("pushMessageRouter", { id: 1 });
  expect(open).toHaveBeenCalledWith({ id: 1 });
  expect(warn).toHaveBeenCalledTimes(1);
});
