/** The ids of a monogram's thread colours. */
export const EmbroideryColorcode = {
  C1123: 'C1123',
  C1227: 'C1227',
  C1278: 'C1278',
  C1730: 'C1730',
  C2232: 'C2232',
  C2376: 'C2376',
  C3115: 'C3115',
  C3638: 'C3638',
  C3646: 'C3646',
  C3673: 'C3673',
  C3822: 'C3822',
  C3870: 'C3870',
  C4300: 'C4300',
  C4328: 'C4328',
  C5229: 'C5229',
  C6342: 'C6342',
  C7382: 'C7382',
  C7395: 'C7395',
  C7927: 'C7927',
  C7969: 'C7969',
  C7996: 'C7996',
  C8125: 'C8125',
  C9760: 'C9760',
  M1011: 'M1011',
  M1225: 'M1225',
} as const;

/**
 * Shares its name with the object, so one import serves as both value and type. The union depends
 * on `as const` above: without it the values would widen to `string`, and any text would pass as a
 * colour.
 */
export type EmbroideryColorcode = (typeof EmbroideryColorcode)[keyof typeof EmbroideryColorcode];

/** The ids of a monogram's fonts. */
export const EmbroideryFontcode = {
  CIRCLE0: 'CIRCLE0',
  CIRCLE2: 'CIRCLE2',
  CLA0: 'CLA0',
  CLA1: 'CLA1',
  CLA2: 'CLA2',
  CLA3: 'CLA3',
  DEC0: 'DEC0',
  DEC2: 'DEC2',
  LEG4: 'LEG4',
  ORL0: 'ORL0',
  ORL1: 'ORL1',
  ORL2: 'ORL2',
  ORL3: 'ORL3',
  SCR0: 'SCR0',
  SCR1: 'SCR1',
  SCR2: 'SCR2',
  SCR4: 'SCR4',
  SHELLY4: 'SHELLY4',
  VINE0: 'VINE0',
  VINE2: 'VINE2',
  DID1: 'DID1',
  DID2: 'DID2',
  DID3: 'DID3',
} as const;

/**
 * Derived from the object's values, so a font added there is accepted here without a second edit.
 */
export type EmbroideryFontcode = (typeof EmbroideryFontcode)[keyof typeof EmbroideryFontcode];
