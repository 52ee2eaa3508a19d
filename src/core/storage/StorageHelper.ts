import AsyncStorage from "@react-native-async-storage/async-storage";
import { parseJson } from "../beans";

/** The device's store of texts. It may be full, closed or damaged; the app then goes on without it. */

const ignore = () => {};

export async function saveData(key: string, text: string): Promise<void> {
  await AsyncStorage.setItem(key, text).catch(ignore);
}

/** Null when there is none, or when it can't be read. */
export const getData = (key: string): Promise<string | null> =>
  AsyncStorage.getItem(key).catch(() => null);

/** Values of any JSON kind. */
export const StorageHelper = {
  async get(key: string): Promise<unknown> {
    const text = await getData(key);
    return text ? parseJson(text) : null;
  },

  save: (key: string, value: unknown): Promise<void> => saveData(key, toJson(value)),

  /** Unlike `save`, rejects when the value could not be written. */
  saveWithPromise: (key: string, value: unknown): Promise<void> =>
    AsyncStorage.setItem(key, toJson(value)),

  async deleteItem(key: string): Promise<void> {
    await AsyncStorage.removeItem(key).catch(ignore);
  },

  async getAll(isMeant: (key: string) => boolean): Promise<unknown[]> {
    const keys = await AsyncStorage.getAllKeys().catch(() => []);
    return Promise.all(keys.filter(isMeant).map(StorageHelper.get));
  },

  async deleteAll(isMeant: (key: string) => boolean): Promise<void> {
    const keys = await AsyncStorage.getAllKeys().catch(() => []);
    for (const key of keys) if (isMeant(key)) await this.deleteItem(key);
  },
};

const toJson = (value: unknown): string => JSON.stringify(value ?? null);
