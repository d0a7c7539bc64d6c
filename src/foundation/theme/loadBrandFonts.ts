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
    [fontFamily]: require('@/assets/fonts/Jost-Regular.ttf'),
    [fontFamilyMedium]: require('@/assets/fonts/Jost-Medium.ttf'),
    [fontText]: require('@/assets/fonts/DMSans-Regular.ttf'),
    [fontTextMedium]: require('@/assets/fonts/DMSans-Medium.ttf'),
    [fontFamilyDisplay]: require('@/assets/fonts/Newsreader-Regular.ttf'),
    [workSans]: require('@/assets/fonts/WorkSans-Regular.ttf'),
    [fontScript]: require('@/assets/fonts/PinyonScript-Regular.ttf'),
  });
