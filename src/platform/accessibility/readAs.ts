import type { TextProps } from 'react-native';

/** What a screen reader says in place of a text whose look tells more than its words. On a phone only the outermost text has a say. */
export const readAs = (words: string): TextProps => ({ 'aria-label': words });
