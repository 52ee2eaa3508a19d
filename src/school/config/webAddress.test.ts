/*
 * Checks where getBaseH5Url looks for the address: first the configured h5_address, then the h5
 * host of the opened site, then the network host that the app reports.
 */
import { globalStore } from "../globalStore";
import { HttpUpdateUrl, SchoolSiteBean } from "../sites/HttpUpdateUrl";
import { openStores } from "../testStores";
import { getBaseH5Url } from "./webAddress";

test.each([
  ["http://web.test", "http://web.test/"],
  ["http://web.test/", "http://web.test/"],
  ["", "http://api.test/"],
])("the school's web address %p is used as %p", (h5_address, used) => {
  openStores({ "AppActionModule.getAppNetworkHost": "http://api.test/" });
  globalStore.configStore.setConfigs({ other_setting: { h5_address } });
  expect(getBaseH5Url()).toBe(used);
});

test("without one it is where the directory of schools has found the site", () => {
  openStores({ "AppActionModule.getAppNetworkHost": "http://api.test/" });
  // Both hosts are known here, and h5 has to win over api.test; it is given bare, and the result
  // carries https.
  HttpUpdateUrl.open({ ...new SchoolSiteBean(), fqdn: "api.test", h5: "m.heyu.test" });
  expect(getBaseH5Url()).toBe("https://m.heyu.test/");
});
