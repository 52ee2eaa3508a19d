/*
 * Checks the browser's side of the bridge: how it recognises WeChat, and how it saves a file.
 * Nothing leaves the test: `fetch` gives prepared answers, a click on a download link is written
 * into `saved`, and `openLink` only records its calls. Each outcome is therefore read from three
 * places: the saved files, the opened links and the toast.
 */
import { overlays } from "../dialogs/overlays";
import { NativeAction } from "./NativeAction";
import { openLink } from "./openLink";

jest.mock("./openLink", () => ({ openLink: jest.fn() }));

function agentIs(userAgent: string) {
  jest.spyOn(window.navigator, "userAgent", "get").mockReturnValue(userAgent);
}

test.each([
  ["Mozilla/5.0 (iPhone) MicroMessenger/8.0", true],
  ["Mozilla/5.0 (iPhone) Safari", false],
])("the page of %p runs in WeChat: %p", (userAgent, isWeiXin) => {
  agentIs(userAgent);
  expect(NativeAction.isWeiXin()).toBe(isWeiXin);
});

describe("saving a file", () => {
  const saved: string[] = [];
  const answer = jest.fn<Promise<Partial<Response>>, [string]>();

  beforeEach(() => {
    saved.length = 0;
    overlays.toast = null;
    jest.mocked(openLink).mockClear();
    // The reset also drops one-time answers that an earlier test left unused; afterwards a fetch
    // succeeds unless a test says otherwise.
    answer.mockReset().mockResolvedValue({ status: 200, blob: async () => new Blob(["picture"]) });
    globalThis.fetch = answer as unknown as typeof fetch;
    URL.createObjectURL = () => "blob:picture";
    URL.revokeObjectURL = () => {};
    // A plain function and not an arrow, as `this` has to be the link that was clicked.
    jest.spyOn(HTMLAnchorElement.prototype, "click").mockImplementation(function (
      this: HTMLAnchorElement,
    ) {
      saved.push(`${this.href} as ${this.download}`);
    });
  });

  // A number is added to the address that is fetched: after "?" where there is no query yet, after
  // "&" where there is one.
  test.each([
    ["http://school.test/a.png", /a\.png\?\d+$/],
    ["http://school.test/a.png?w=1", /a\.png\?w=1&\d+$/],
  ])("downloads %p under its name", async (url, asked) => {
    await NativeAction.saveToCameraRoll(url, "海报.png");
    expect(answer.mock.calls[0]?.[0]).toMatch(asked);
    expect(saved).toEqual(["blob:picture as 海报.png"]);
  });

  // Only the file on another host is opened as a link instead; the others end with the toast.
  test.each([
    ["https://storage.test/a.png", "opens"],
    ["/a.png", "is told of"],
    ["data:image/png;base64,-", "is told of"],
    ["/gone.png", "is told of"],
  ])("%s, which can't be read, %s", async (url, outcome) => {
    // `fetch` resolves for a 404 too, so this row shows that the status is looked at and the error
    // page isn't saved as a picture.
    if (url === "/gone.png")
      answer.mockResolvedValueOnce({ status: 404, blob: async () => new Blob(["not found"]) });
    else answer.mockRejectedValueOnce(new TypeError("Failed to fetch"));
    await NativeAction.saveToCameraRoll(url);
    expect(jest.mocked(openLink).mock.calls).toEqual(outcome === "opens" ? [[url]] : []);
    expect(overlays.toast?.text).toBe(outcome === "opens" ? undefined : "文件下载失败，请稍后再试");
    expect(saved).toEqual([]);
  });

  test("nothing is asked for without an address or where WeChat drops it", async () => {
    await NativeAction.saveToCameraRoll("");
    agentIs("Mozilla/5.0 (Linux; Android 15) MicroMessenger/8.0");
    await NativeAction.saveToCameraRoll("http://school.test/a.png");
    expect(answer).not.toHaveBeenCalled();
    expect(overlays.toast?.text).toMatch("微信里无法下载");
  });
});
