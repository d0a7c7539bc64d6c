import { loadFonts } from '@/platform/fonts/loadFonts';
import {
  fontFamily,
  fontFamilyDisplay,
  fontFamilyMedium,
  fontScript,
  fontText,
  fontTextMedium,
  workSans,
} from './fonts';

/** Registers the font files under the theme's family names. Await it before the first screen is drawn. */
export const loadBrandFonts = (): Promise<void> =>
  loadFonts({
    [fontFamily]: require('@/src/assets/fonts/Jost-Regular.ttf'),
    [fontFamilyMedium]: require('@/src/assets/fonts/Jost-Medium.ttf'),
    [fontText]: require('@/src/assets/fonts/DMSans-Regular.ttf'),
    [fontTextMedium]: require('@/src/assets/fonts/DMSans-Medium.ttf'),
    [fontFamilyDisplay]: require('@/src/assets/fonts/Newsreader-Regular.ttf'),
    [workSans]: require('@/src/assets/fonts/WorkSans-Regular.ttf'),
    [fontScript]: require('@/src/assets/fonts/PinyonScript-Regular.ttf'),
  });
