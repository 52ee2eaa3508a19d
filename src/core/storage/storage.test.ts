/*
 * Checks that values survive the device storage, that a failing device is replaced by memory, and
 * that histories stay in order under simultaneous saves. Clearing AsyncStorage between cases
 * doesn't empty the memory that `StorageHelper` keeps for refused texts.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { LruHistoryHelper } from "./LruHistoryHelper";
import { getData, StorageHelper, saveData } from "./StorageHelper";

beforeEach(() => AsyncStorage.clear());

test.each([["1"], [1], [{ a: [true] }], [null]])("%p comes back as it was saved", async (value) => {
  // Needs no await: `setItem` is called before `save` returns, thus ahead of the read. JSON keeps
  // "1" and 1 apart.
  StorageHelper.save("key", value);
  expect(await StorageHelper.get("key")).toEqual(value);
});

test("what is no JSON reads as its text, what isn't there as null", async () => {
  saveData("key", "abc");
  expect(await StorageHelper.get("key")).toBe("abc");
  StorageHelper.deleteItem("key");
  expect(await StorageHelper.get("key")).toBeNull();
});

test("a storage that fails is as good as empty, and what it refused lasts while the app is open", async () => {
  const broken = new Error("disk");
  jest.spyOn(AsyncStorage, "getItem").mockRejectedValueOnce(broken).mockRejectedValueOnce(broken);
  // The first refusal meets `save`, which keeps 1 in memory and resolves; the second meets
  // `saveWithPromise`, which rejects and leaves that 1 alone.
  jest.spyOn(AsyncStorage, "setItem").mockRejectedValueOnce(broken).mockRejectedValueOnce(broken);
  expect(await getData("key")).toBeNull();
  expect(await StorageHelper.get("key")).toBeNull();
  await StorageHelper.save("key", 1);
  await expect(StorageHelper.saveWithPromise("key", 2)).rejects.toBe(broken);
  expect(await StorageHelper.get("key")).toBe(1);
  expect(await StorageHelper.getAll((key) => key === "key")).toEqual([1]);
  // A write that succeeds drops the copy in memory, which would otherwise hide the 3 behind the
  // old 1.
  await StorageHelper.save("key", 3);
  expect(await StorageHelper.get("key")).toBe(3);
});

describe("a history", () => {
  test("keeps the newest entries, each once, also when they are saved at the same time", async () => {
    // Without the queue of `inTurn`, these saves could all read the same empty list and overwrite
    // each other.
    for (const entry of ["a", "b", "c", "d", "e"])
      void LruHistoryHelper.saveHistory("words", entry);
    expect(await LruHistoryHelper.getHistory("words")).toEqual(["e", "d", "c", "b", "a"]);
    await LruHistoryHelper.saveHistory("words", "b");
    expect(await LruHistoryHelper.getHistory("words")).toEqual(["b", "e", "d", "c", "a"]);
    // Six entries would be one above `MAX_SIZE`, so the oldest, "a", falls out.
    await LruHistoryHelper.saveHistory("words", "f");
    expect(await LruHistoryHelper.getHistory("words")).toEqual(["f", "b", "e", "d", "c"]);
  });

  test.each(["", "abc", '{"a":1}'])("reads %p as empty", async (text) => {
    await AsyncStorage.setItem("words", text);
    expect(await LruHistoryHelper.getHistory("words")).toEqual([]);
  });
});
