/*
 * Cuts the fonts in `SOURCES` down to the characters of `LATIN` and writes each one under
 * `fonts/`. `LETTERING_FONTS` shares two of the same sources but gives the paths of the whole
 * files, so lettering drawn with them is not limited to `LATIN`.
 */
import { readFileSync } from 'node:fs';
import subsetFont from 'subset-font';
import { writeAsset } from './output';

const SOURCES = {
  'Jost-Regular': require.resolve('@expo-google-fonts/jost/400Regular/Jost_400Regular.ttf'),
  'Jost-Medium': require.resolve('@expo-google-fonts/jost/500Medium/Jost_500Medium.ttf'),
  'DMSans-Regular': require.resolve('@expo-google-fonts/dm-sans/400Regular/DMSans_400Regular.ttf'),
  'DMSans-Medium': require.resolve('@expo-google-fonts/dm-sans/500Medium/DMSans_500Medium.ttf'),
  'Newsreader-Regular': require.resolve('@expo-google-fonts/newsreader/400Regular/Newsreader_400Regular.ttf'),
  'WorkSans-Regular': require.resolve('@expo-google-fonts/work-sans/400Regular/WorkSans_400Regular.ttf'),
  'PinyonScript-Regular': require.resolve(
    '@expo-google-fonts/pinyon-script/400Regular/PinyonScript_400Regular.ttf',
  ),
};

/** The faces that the artwork is lettered in. The word mark's face is not shipped. */
export const LETTERING_FONTS = [
  require.resolve('@expo-google-fonts/cormorant-garamond/600SemiBold/CormorantGaramond_600SemiBold.ttf'),
  SOURCES['Jost-Medium'],
  SOURCES['PinyonScript-Regular'],
  require.resolve('@expo-google-fonts/dm-sans/700Bold/DMSans_700Bold.ttf'),
];

/**
 * Both ends are included, hence the `+ 1`: 0x20 to 0x7e gives 95 characters.
 */
const range = (from: number, to: number) =>
  String.fromCodePoint(...Array.from({ length: to - from + 1 }, (_, index) => from + index));

/**
 * A character that is not in here has no glyph in the written fonts, so new punctuation in a text
 * must be added.
 */
const LATIN = `${range(0x20, 0x7e)}${range(0xa0, 0xff)}ŒœŠšŽžŸ–—‘’“”•…‹›€™−`;

export async function writeFonts(): Promise<void> {
  for (const [name, source] of Object.entries(SOURCES)) {
    // These two are used rarely, yet loaded at every start: their alternate letter forms are left out.
    const noLayoutClosure = /^(WorkSans|PinyonScript)/.test(name);
    // The key becomes the file name, so renaming a key renames the asset.
    writeAsset(
      `fonts/${name}.ttf`,
      await subsetFont(readFileSync(source), LATIN, { targetFormat: 'sfnt', noLayoutClosure }),
    );
  }
}
