import { reloadAppAsync } from 'expo';

/** Starts the app's script again; stored data stays. */
export const reloadApp = (): Promise<void> => reloadAppAsync();
