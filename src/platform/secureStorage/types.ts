/** Where an item is kept. Items of one name in two places are two items. */
export interface SecureStorageOptions {
  /** Android. */
  sharedPreferencesName?: string;
  /** iOS. */
  keychainService?: string;
}

export interface SecureStorage {
  getItem(name: string, options?: SecureStorageOptions): Promise<string | null>;
  setItem(name: string, value: string, options?: SecureStorageOptions): Promise<void>;
  deleteItem(name: string, options?: SecureStorageOptions): Promise<void>;
}
