import { setStringAsync } from 'expo-clipboard';

/** Resolves with whether the text is now on the clipboard. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text);
