import { readdirSync, readFileSync } from 'node:fs';
import { memoize } from 'es-toolkit/function/memoize';
import { create } from 'fontkit';
import type { OS, Props } from '../types';

/** How far some letters reach from the point on the baseline where they start, per unit of the font's size. */
interface Reach {
  advance: number;
  up: number;
  down: number;
  left: number;
  right: number;
}

export interface Face {
  file: string;
  family: string;
  weight: number;
  /** Per unit of the font's size, as all that follows. */
  ascent: number;
  descent: number;
  /** Android's room above the first line and below the last, where no line height is given. */
  top: number;
  bottom: number;
  reach(letters: string): Reach;
}

const openFace = memoize((file: string): Face => {
  const font = create(readFileSync(file));
  if (!('layout' in font)) throw new Error(`${file} holds several fonts`);
  const em = font.unitsPerEm;
  return {
    file,
    family: String(font.familyName),
    weight: font['OS/2'].usWeightClass,
    ascent: font.ascent / em,
    descent: -font.descent / em,
    top: Math.max(font.bbox.maxY, font.ascent) / em,
    bottom: Math.max(-font.bbox.minY, -font.descent) / em,
    reach: memoize((letters) => {
      const { bbox, advanceWidth } = font.layout(letters);
      const isBlank = !letters.trim();
      return {
        advance: advanceWidth / em,
        up: isBlank ? 0 : bbox.maxY / em,
        down: isBlank ? 0 : -bbox.minY / em,
        left: isBlank ? 0 : -bbox.minX / em,
        right: isBlank ? 0 : bbox.maxX / em,
      };
    }),
  };
});

/** Stand-ins for the systems' own fonts. */
const SYSTEM_FONTS = {
  ios: {
    regular: require.resolve('@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf'),
    bold: require.resolve('@expo-google-fonts/inter/700Bold/Inter_700Bold.ttf'),
  },
  android: {
    regular: require.resolve('@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf'),
    bold: require.resolve('@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf'),
  },
};

const BOLD = 600;
const weightOf = ({ fontWeight = 400 }: Props) => (fontWeight === 'bold' ? 700 : Number(fontWeight) || 400);

const ASSETS = 'src/assets/fonts';
const lettersOf = (name: string) => name.toLowerCase().replace(/[^a-z]/g, '');

/** The fonts that the app has loaded, and the system's. */
export class Fonts {
  private readonly loaded = new Map<string, Face>();

  constructor(private readonly os: OS) {}

  /** An Android release names its files by their small letters alone. */
  load(family: string, url: string) {
    const name = readdirSync(ASSETS).find((file) =>
      lettersOf(url).includes(lettersOf(file.replace('.ttf', ''))),
    );
    if (!name) throw new Error(`There is no font at ${url}`);
    this.loaded.set(family, openFace(`${ASSETS}/${name}`));
  }

  find(style: Props): Face {
    const own = this.loaded.get(style.fontFamily ?? '');
    // Android looks for the bold face of a family in a file of its own, and takes the system's when there is none.
    if (own && !(this.os === 'android' && weightOf(style) >= 700)) return own;
    const { regular, bold } = SYSTEM_FONTS[this.os];
    return openFace(weightOf(style) >= BOLD ? bold : regular);
  }

  /** What the style asks for and the phone does not have. */
  missing(style: Props): string | undefined {
    if (!style.fontFamily) return undefined;
    const own = this.loaded.get(style.fontFamily);
    if (!own) return `the font ${style.fontFamily}`;
    if (style.fontStyle === 'italic') return `${style.fontFamily} in italics`;
    const isLighter = weightOf(style) >= BOLD && own.weight < BOLD;
    return isLighter ? `${style.fontFamily} in the weight ${style.fontWeight}` : undefined;
  }
}
