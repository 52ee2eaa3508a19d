import { setGlobalStore } from "../../core/globalStore";
import { installTestHost } from "../../core/host/testHost";
import type { RootStore } from "../../core/RootStore";
import { signInCookies } from "./signInCookies";

/** The cookies that a page has after the script has run in it. */
function cookiesOf(address: string): string[] {
  const cookies: string[] = [];
  const page = {
    set cookie(text: string) {
      cookies.push(text);
    },
  };
  new Function("location", "document", signInCookies())(new URL(address), page);
  return cookies;
}

beforeEach(() => {
  installTestHost({ "AppActionModule.getAppNetworkHost": "https://api.school.test:8443/" });
  setGlobalStore({
    accountStore: { getToken: () => 'se"cret' },
    campusStore: { getSchoolId: () => 12 },
    configStore: { configs: { other_setting: { h5_address: "https://h5.school.test/app" } } },
  } as unknown as RootStore);
});

test.each(["https://api.school.test:8443/book", "https://h5.school.test/h5/goods?id=1"])(
  "the school's own page %s is signed in",
  (address) => {
    expect(cookiesOf(address)).toEqual([
      "ZR-DeviceId=test-device",
      "ZR-SchoolId=12",
      "ZR-DeviceType=ANDROID",
      'ZR-Token=se"cret',
    ]);
  },
);

test.each([
  "https://api.school.test/",
  "http://h5.school.test/",
  "https://h5.school.test.evil.test/",
  "https://evil.test/?https://h5.school.test/",
  "https://h5.school.test@evil.test/",
  "about:blank",
])("the foreign page %s learns nothing", (address) => {
  expect(cookiesOf(address)).toEqual([]);
});
