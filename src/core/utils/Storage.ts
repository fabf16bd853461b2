import AsyncStorage from '@react-native-async-storage/async-storage';

/** Single values that the device keeps between runs. Each is stored as JSON text. */
export const Storage = {
  async getItem<T = unknown>(key: string): Promise<T | null> {
    const text = await AsyncStorage.getItem(key);
    return text === null ? null : (JSON.parse(text) as T);
  },
  setItem: (key: string, value: unknown) => AsyncStorage.setItem(key, JSON.stringify(value ?? null)),
  removeItem: (key: string) => AsyncStorage.removeItem(key),
};
