import { escapeRegExp } from 'es-toolkit/string/escapeRegExp';

export interface HighlightSegment {
  str: string;
  isHighlight: boolean;
}

/** Cuts `str` at every place where it holds the typed text, taken literally and in any letter case. */
export function highlightStr(str: string, query: string): HighlightSegment[] {
  if (!query || !str) return [{ str, isHighlight: false }];
  // Splitting at a group keeps the matches, at the odd positions.
  return str
    .split(new RegExp(`(${escapeRegExp(query)})`, 'i'))
    .map((piece, position) => ({ str: piece, isHighlight: position % 2 === 1 }))
    .filter((segment) => segment.str !== '');
}
