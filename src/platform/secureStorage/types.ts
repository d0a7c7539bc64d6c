/** Where an item is kept. Items of one name in two places are two items. */
export interface SecureStorageOptions {
  /** Android. */
  sharedPreferencesName?: string;
  /** iOS. */
  keychainService?: string;
}

export interface SecureStorage {
  /** Fails while the phone does not let the item be read. An item that can never be deciphered again is none. */
  getItem(name: string, options?: SecureStorageOptions): Promise<string | null>;
  /** Counts at once. It fails when the phone has yet to take the item, which is then offered at each further use. */
  setItem(name: string, value: string, options?: SecureStorageOptions): Promise<void>;
  deleteItem(name: string, options?: SecureStorageOptions): Promise<void>;
}

/** The phone's own secure store. */
export interface Vault {
  read(name: string, service?: string): Promise<string | null>;
  /** Without a value, the item is deleted. */
  write(name: string, value: string | null, service?: string): Promise<void>;
}
