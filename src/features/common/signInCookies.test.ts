/*
 * Runs the generated sign-in script against made-up browser globals and collects the cookies that
 * it sets. The first tests vary the page's address to show which origins get the learner's data.
 * The last one keeps the same two storages over several runs, because the script's choices depend
 * on what an earlier run left there.
 */
import { CampusBean } from "../../school/campus/CampusStore";
import { globalStore } from "../../school/globalStore";
import { openStores } from "../../school/testStores";
import { signInCookies } from "./signInCookies";

/** A browser's storage, whose keys are properties. */
class Store {
  /**
   * Entries must be the object's own properties: the script finds them with `Object.keys`, and the
   * last test fills them in with `Object.assign`.
   */
  [key: string]: unknown;
  getItem(key: string) {
    // A missing key gives null, as in a browser.
    return this[key] ?? null;
  }
  setItem(key: string, text: string) {
    this[key] = text;
  }
  removeItem(key: string) {
    delete this[key];
  }
}

/** The cookies that a page has after the script has run in it. */
function cookiesOf(address: string, tab = new Store(), site = new Store()): string[] {
  const cookies: string[] = [];
  const page = {
    // Assigning to a browser's `document.cookie` adds a cookie and doesn't replace the others, so
    // each assignment is collected.
    set cookie(text: string) {
      cookies.push(text);
    },
  };
  const globals = {
    location: new URL(address),
    document: page,
    sessionStorage: tab,
    localStorage: site,
  };
  // The globals' names become parameters, which hide any real ones from the script. Keys and
  // values come from the same object and so stay in the same order.
  new Function(...Object.keys(globals), signInCookies())(...Object.values(globals));
  return cookies;
}

beforeEach(() => {
  openStores({ "AppActionModule.getAppNetworkHost": "https://api.school.test:8443/" });
  const { accountStore, campusStore, configStore } = globalStore;
  // The quotation mark shows that the token is escaped within the script; pasted in raw, it would
  // end the string early.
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

// Near misses of the two origins: another port, another scheme, a longer host, the address in a
// query and the host as a user's name. A blank page has the origin "null".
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

test("a web view has nothing of another learner, and keeps whoever signs in there", () => {
  const page = "https://h5.school.test/h5/goods";
  const site = new Store();
  const left = {
    login: '{"token":"other"}',
    COURSEHISTORYSEARCH: '["会计"]',
    unsent_2_draft: "{}",
  };
  Object.assign(site, left);
  const view = new Store();
  // The view's session storage is empty and the stored login lacks the app's token, so the login
  // and the searches go. The draft matches neither pattern and stays.
  expect(cookiesOf(page, view, site)).toHaveLength(4);
  expect(site).toEqual({ unsent_2_draft: "{}" });

  Object.assign(site, left);
  // The session storage now holds this token, so the script stops before it touches cookies or
  // storage.
  expect(cookiesOf(page, view, site)).toEqual([]);
  expect(site).toEqual(left);
  // A new token differs from the remembered one, so the cookies are set again. The stored login
  // already contains "other", so nothing is removed this time.
  globalStore.accountStore.token = "other";
  expect(cookiesOf(page, view, site)).toHaveLength(4);
  expect(site).toEqual(left);
});
