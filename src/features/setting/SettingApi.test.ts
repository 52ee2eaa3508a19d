/*
 * Checks what SettingApi really sends, by reading the requests that the school in memory has
 * recorded. It covers the encoding of a query, the enciphering of a password and the choice of
 * host for agreements.
 */
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { decrypt } from "../../school/common/passwordCipher";
import { openStores } from "../../school/testStores";
import { SettingApi } from "./SettingApi";

let school: SchoolInMemory;

beforeEach(() => {
  ({ school } = openStores({ "AppActionModule.getSiteNetworkHost": "http://directory.test/" }));
});

test("a name with signs that mean something in an address arrives whole", async () => {
  // The outcome doesn't matter here, as the request is recorded even if the reply is refused.
  await SettingApi.setRealName("李 & 雷=?", "11010119900101001X").catch(() => {});
  const [request] = await school.requests();
  // Left unencoded, the & would end the name early and start another parameter.
  expect(request?.query).toEqual({ auth_name: "李 & 雷=?", auth_num: "11010119900101001X" });
});

test("a password travels enciphered", async () => {
  await SettingApi.setPwd("13800000001", "Abc-1234", "123456").catch(() => {});
  const [request] = await school.requests();
  const { password = "" } = (request?.body ?? {}) as { password?: string };
  expect(password).not.toContain("Abc");
  // Deciphering has to give back the exact password, so a value that was merely garbled would
  // fail.
  expect(decrypt(password)).toBe("Abc-1234");
});

test("before a school is chosen, the agreements come from the directory of schools", async () => {
  expect(await SettingApi.getAgreement("user_protect_contract", true)).toEqual({
    user_protect_contract: expect.any(String),
  });
  // Without the flag the path stays relative and goes to the school, hence the two hosts below, in
  // the order of the calls.
  await SettingApi.getAgreement("user_protect_contract");
  const asked = { path: "/api/contract/get", query: { params: "user_protect_contract" } };
  expect(await school.requests()).toMatchObject([
    { ...asked, headers: { host: "directory.test" } },
    { ...asked, headers: { host: "school.test" } },
  ]);
});
