import alphabet from './alphabet.json';
import { fill, group } from './svg';

interface Line {
  x?: number;
  /** Where the baseline lies. */
  y: number;
  size: number;
  paint: string;
  /** The room between the letters. */
  spacing?: number;
  isCentred?: boolean;
}

const LETTERS = new Map(Object.entries(alphabet));
/** The size at which the letters' outlines are stored. */
const EM = 1000;

/** A line of text as outlines, which look the same on every computer. */
export function lettering(text: string, { x = 0, y, size, paint, spacing = 0, isCentred }: Line): string {
  const scale = size / EM;
  let end = 0;
  const letters = [...text].map((letter) => {
    const known = LETTERS.get(letter);
    if (!known) throw new Error(`The alphabet lacks "${letter}"`);
    const start = end;
    end += known.width * scale + spacing;
    return group(`translate(${start} 0) scale(${scale})`, fill(known.outline, paint));
  });
  return group(`translate(${isCentred ? x - (end - spacing) / 2 : x} ${y})`, letters.join(''));
}
