import { PixelRatio } from 'react-native';

/** Longer words might not fit on one line. */
const MOST_TOGETHER = 15;

/** Has a short last word take the one before it along, so that it never stands alone on a line. */
export const joinLastWords = (text: string): string =>
  text.replace(/(?<=\s)\S+ \S+$/, (pair) =>
    pair.length <= MOST_TOGETHER / PixelRatio.getFontScale() ? pair.replace(' ', '\u00A0') : pair,
  );
