/*
 * Holds what is known about embroidery codes: how many initials a font takes, the rule to show for
 * them, the screen colour of a thread and where the pictures are. Lookups by style first reduce
 * its id to the font code, then search the tables. A code that the tables don't know still works,
 * through free text for fonts and an undefined colour for threads.
 */
import { keys, string } from '@/foundation/i18n/i18n';
import type { EmbroideryColorcode, EmbroideryFontcode } from '@/foundation/monogram/embroideryCodes';
import { env } from '@/framework/env/env';

const { monogramming } = keys;

interface InitialsConfig {
  /** Which initials a style stitches, in words. */
  initialsRule: string;
  /**
   * Also used as the input's maxLength, so it limits typing as well as describing the style.
   */
  maxInitialsLength: number;
}

/**
 * The font lists don't overlap, so the order of the rows doesn't matter. The code type rejects a
 * misspelt font at compile time.
 */
const FORMATS: (InitialsConfig & { fonts: EmbroideryFontcode[] })[] = [
  {
    initialsRule: string(monogramming.initialsACBRule),
    maxInitialsLength: 3,
    fonts: ['CLA0', 'DEC0', 'ORL0', 'SCR0', 'VINE0', 'CIRCLE0'],
  },
  {
    initialsRule: string(monogramming.initialsARule),
    maxInitialsLength: 1,
    fonts: ['CLA1', 'ORL1', 'SCR1', 'DID1'],
  },
  {
    initialsRule: string(monogramming.initialsACRule),
    maxInitialsLength: 2,
    fonts: ['CLA2', 'DEC2', 'ORL2', 'SCR2', 'VINE2', 'CIRCLE2', 'DID2'],
  },
  {
    initialsRule: string(monogramming.initialsABCRule),
    maxInitialsLength: 3,
    fonts: ['CLA3', 'ORL3', 'DID3'],
  },
];
/**
 * Used for a font in none of the lists above, and when no style is active.
 */
const FREE_TEXT: InitialsConfig = {
  initialsRule: string(monogramming.initials10CharactersRule),
  maxInitialsLength: 10,
};

/**
 * The satisfies check demands a colour for each known code and refuses others, while the map
 * itself can be asked for any string.
 */
const THREADS = new Map(
  Object.entries({
    C1123: '#f2f2f0',
    C1227: '#e1ca27',
    C1278: '#fbde59',
    C1730: '#f5f5f5',
    C2232: '#f7945a',
    C2376: '#b0a48e',
    C3115: '#f9c5d1',
    C3638: '#c74279',
    C3646: '#f09f9c',
    C3673: '#e0558c',
    C3822: '#d91203',
    C3870: '#aa0d03',
    C4300: '#8a35c6',
    C4328: '#bf92ed',
    C5229: '#4ab076',
    C6342: '#5ee1f2',
    C7382: '#3a1bd8',
    C7395: '#8ba4dd',
    C7927: '#222538',
    C7969: '#041735',
    C7996: '#302f58',
    C8125: '#f4eddb',
    C9760: '#232323',
    M1011: '#adb0b5',
    M1225: '#d8b484',
  } satisfies Record<EmbroideryColorcode, string>),
);

/** A style's id is its font's code, with or without a prefix. */
const fontCodeOf = (styleId: string) => styleId.split('_')[1] ?? styleId;

/** Which initials a style stitches, and how many. */
export function getInitialsConfig(style?: { id: string }): InitialsConfig {
  // MONO_DID2_X gives DID2; CLA1 has no underscore and is used whole.
  const code = fontCodeOf(style?.id ?? '');
  // Picks out two fields, so the matching row's font list doesn't leak into the result.
  const { initialsRule, maxInitialsLength } =
    FORMATS.find(({ fonts }) => fonts.some((font) => font === code)) ?? FREE_TEXT;
  return { initialsRule, maxInitialsLength };
}

/**
 * Undefined for an unlisted thread, which tells the colour picker to show a picture instead.
 */
export const getEmbroideryColorHEX = (colorId: string): string | undefined => THREADS.get(colorId);

/**
 * The code is encoded because an id outside the tables could hold characters that would break the
 * path.
 */
const imageUri = (library: string, folder: string, code: string) =>
  `${library}/default/images/monogramming/${folder}/${encodeURIComponent(code)}.jpg`;

export const getColorImageUri = (colorId: string) =>
  imageUri(env.app.contentLibrary.url, 'embroiderycolor', colorId);

/**
 * Pictures are filed by bare font code, so the prefix has to come off here; thread ids are used as
 * they are.
 */
export const getFontImageUri = (styleId: string) =>
  imageUri(env.app.contentLibrary.cdnUrl, 'fontcode', fontCodeOf(styleId));
