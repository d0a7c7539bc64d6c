import { type FontSource, loadAsync } from 'expo-font';

/** Makes each font file usable under its `fontFamily` name. */
export const loadFonts = (fonts: Record<string, FontSource>): Promise<void> => loadAsync(fonts);
