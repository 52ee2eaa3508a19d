/*
 * Checks how `SettingApi` sends names, passwords and requests for agreements, with an in-memory
 * school answering. The replaced `fetch` notes each address, which shows the host that was asked;
 * `lastRequest` gives the query and body as the school received them.
 */
import { schoolFetch } from "../../../demo-school/inMemory.ts";
import { createSchool } from "../../../demo-school/school.ts";
import { setGlobalStore } from "../globalStore";
import { installTestHost } from "../host/testHost";
import { decrypt } from "../login/passwordCipher";
import { RootStore } from "../RootStore";
import { SettingApi } from "./SettingApi";

const addresses: string[] = [];

beforeEach(() => {
  const school = schoolFetch(createSchool());
  // Emptied in place, since the array is a constant that all tests share.
  addresses.length = 0;
  globalThis.fetch = (input, init) => {
    addresses.push(String(input));
    return school(input, init);
  };
  installTestHost({ "AppActionModule.getSiteNetworkHost": "http://directory.test/" });
  setGlobalStore(new RootStore());
});

const lastRequest = async (): Promise<{ query: object; body: { password: string } }> =>
  (await (await fetch("/demo/requests")).json()).at(-1);

test("a name goes through the address unharmed", async () => {
  // Whether the school accepts the name doesn't matter here, so a failure is swallowed and the
  // request is examined. Unescaped, the `&` would end the name early.
  await SettingApi.setRealName("李 & 雷=?", "11010119900101001X").catch(() => {});
  const { query } = await lastRequest();
  expect(query).toEqual({ auth_name: "李 & 雷=?", auth_num: "11010119900101001X" });
});

test("a password travels enciphered", async () => {
  await SettingApi.setPwd("13800000001", "Abc-1234", "123456").catch(() => {});
  const { password } = (await lastRequest()).body;
  expect(password).not.toContain("Abc");
  expect(decrypt(password)).toBe("Abc-1234");
});

test("before a school is chosen, its directory has the agreements", async () => {
  expect(await SettingApi.getAgreement("user_protect_contract", true)).toEqual({
    user_protect_contract: expect.any(String),
  });
  // Without the flag the same request goes to the school's host, so the two addresses differ in
  // nothing else.
  await SettingApi.getAgreement("user_protect_contract");
  expect(addresses).toEqual([
    "http://directory.test/api/contract/get?params=user_protect_contract",
    "http://school.test/api/contract/get?params=user_protect_contract",
  ]);
});
