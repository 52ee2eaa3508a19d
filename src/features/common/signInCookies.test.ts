import { CampusBean } from "../../school/campus/CampusStore";
import { globalStore } from "../../school/globalStore";
import { openStores } from "../../school/testStores";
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
  openStores({ "AppActionModule.getAppNetworkHost": "https://api.school.test:8443/" });
  const { accountStore, campusStore, configStore } = globalStore;
  accountStore.token = 'se"cret';
  campusStore.setCurrentSchool(Object.assign(new CampusBean(), { id: 12 }));
  configStore.setConfigs({ other_setting: { h5_address: "https://h5.school.test/app" } });
});

test.each(["https://api.school.test:8443/book", "https://h5.school.test/h5/goods?id=1"])(
  "the school's own page %s is signed in",
  (address) => {
    expect(cookiesOf(address)).toEqual([
      "ZR-DeviceId=test-device; path=/",
      "ZR-SchoolId=12; path=/",
      "ZR-DeviceType=ANDROID; path=/",
      'ZR-Token=se"cret; path=/',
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
