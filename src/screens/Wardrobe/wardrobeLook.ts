import { StyleSheet } from 'react-native';
import { fontFamilyDisplay, fontMono, fontText } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

/** Everything stands on a dark picture. */
export const LIGHT = palette.systemBackgroundPrimary;

/** What moves between the landing page and a piece's page takes this long, and travels this far. */
export const TRANSITION_MS = 700;
export const TRANSITION_DISTANCE = 57;

const centred = { color: LIGHT, textAlign: 'center' } as const;

export const lettering = StyleSheet.create({
  name: { ...centred, fontFamily: fontFamilyDisplay, fontSize: textSize.sheetTitle, lineHeight: 24 },
  title: { ...centred, fontFamily: fontFamilyDisplay, fontSize: textSize.heading, lineHeight: 30 },
  text: { ...centred, fontFamily: fontText, fontSize: textSize.label, lineHeight: 17, letterSpacing: 0.25 },
  label: { ...centred, fontFamily: fontMono, fontSize: textSize.small, letterSpacing: 1 },
});
