import type { TextProps } from 'react-native';

/** A browser heeds other words only where the element has a role. */
export const readAs = (words: string): TextProps => ({ role: 'img', 'aria-label': words });
