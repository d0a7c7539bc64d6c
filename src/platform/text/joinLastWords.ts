/** Has a short last word take the one before it along, so that it never stands alone on a line. */
export const joinLastWords = (text: string): string =>
  // Longer words might not fit on one line at large text sizes.
  text.replace(/(\s(?=.{1,15}$)\S+) (?=\S+$)/, '$1\u00A0');
