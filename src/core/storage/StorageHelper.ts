import AsyncStorage from "@react-native-async-storage/async-storage";
import { parseJson } from "../beans";

/** The device's store of texts. It may be full, closed or damaged; the app then goes on without it. */

const ignore = () => {};

/** What the device didn't take lasts as long as the app is open. */
const unstored = new Map<string, string>();

async function store(key: string, text: string): Promise<void> {
  await AsyncStorage.setItem(key, text);
  unstored.delete(key);
}

export const saveData = (key: string, text: string): Promise<void> =>
  store(key, text).catch(() => void unstored.set(key, text));

/** Null when there is none, or when it can't be read. */
export const getData = async (key: string): Promise<string | null> =>
  unstored.get(key) ?? AsyncStorage.getItem(key).catch(() => null);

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
  saveWithPromise: (key: string, value: unknown): Promise<void> => store(key, toJson(value)),

  async deleteItem(key: string): Promise<void> {
    unstored.delete(key);
    await AsyncStorage.removeItem(key).catch(ignore);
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
