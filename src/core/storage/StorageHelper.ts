import AsyncStorage from "@react-native-async-storage/async-storage";
import { parseJson } from "../beans";

/** The device's store of texts. It may be full, closed or damaged; the app then goes on without it. */

/** The floor above tells under which key something really lies. `getAll` and `deleteAll` ask about these keys. */
export const storageHooks = { place: (key: string): string => key };

const ignore = () => {};

/** What the device didn't take lasts as long as the app is open. */
const unstored = new Map<string, string>();

async function store(key: string, text: string): Promise<void> {
  await AsyncStorage.setItem(key, text);
  unstored.delete(key);
}

export function saveData(key: string, text: string): Promise<void> {
  const place = storageHooks.place(key);
  return store(place, text).catch(() => void unstored.set(place, text));
}

/** Null when there is none, or when it can't be read. */
export async function getData(key: string): Promise<string | null> {
  const place = storageHooks.place(key);
  return unstored.get(place) ?? AsyncStorage.getItem(place).catch(() => null);
}

/** For what an earlier version of the app has kept under the bare key. */
export async function moveToPlace(key: string): Promise<void> {
  const text = await AsyncStorage.getItem(key).catch(() => null);
  if (text === null) return;
  const place = storageHooks.place(key);
  try {
    await store(place, text);
    await AsyncStorage.removeItem(key);
  } catch {
    unstored.set(place, text);
  }
}

async function allKeys(): Promise<string[]> {
  const stored = await AsyncStorage.getAllKeys().catch(() => []);
  return [...new Set([...stored, ...unstored.keys()])];
}

/** Values of any JSON kind. */
export const StorageHelper = {
  async get(key: string): Promise<unknown> {
    const text = await getData(key);
    return text ? parseJson(text) : null;
  },

  save: (key: string, value: unknown): Promise<void> => saveData(key, toJson(value)),

  /** Unlike `save`, rejects when the value could not be written. */
  saveWithPromise: (key: string, value: unknown): Promise<void> =>
    store(storageHooks.place(key), toJson(value)),

  async deleteItem(key: string): Promise<void> {
    const place = storageHooks.place(key);
    unstored.delete(place);
    await AsyncStorage.removeItem(place).catch(ignore);
  },

  async getAll(isMeant: (key: string) => boolean): Promise<unknown[]> {
    const keys = await allKeys();
    return Promise.all(keys.filter(isMeant).map(StorageHelper.get));
  },

  async deleteAll(isMeant: (key: string) => boolean): Promise<void> {
    const keys = await allKeys();
    for (const key of keys) if (isMeant(key)) await this.deleteItem(key);
  },
};

const toJson = (value: unknown): string => JSON.stringify(value ?? null);
