/*
 * Opens the agreement page with three sets of parameters and checks the title, the address asked
 * and that the page isn't empty.
 */
import { screen } from "@testing-library/react-native";
import { openStores } from "../../../school/testStores";
import { openScreen } from "../../../shell/testApp";

const CONTRACT = "/api/contract/get";
const DEPOSIT = "/api/app/config/bet_explain";

// Only the second case sets `is_entrance`, so its request goes to the site host that the app
// reports, not to the school's.
test.each([
  [{ source: "user_register_contract" }, "服务协议", "school.test", CONTRACT],
  [{ source: "user_protect_contract", is_entrance: true }, "隐私政策", "site.test", CONTRACT],
  [{ source: "bet_explain" }, "押金说明", "school.test", DEPOSIT],
])("%j shows its text", async (params, title, host, path) => {
  const { school } = openStores({ "AppActionModule.getSiteNetworkHost": "http://site.test/" });
  await openScreen("agreement", params);
  expect(screen.getByRole("heading", { name: title })).toBeVisible();
  // The one-element array also demands that exactly one request was made.
  expect(await school.requests("GET", path)).toMatchObject([{ headers: { host } }]);
  expect(screen.queryByText("暂无数据")).toBeNull();
});
