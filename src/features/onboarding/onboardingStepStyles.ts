/*
 * Holds the styles of an onboarding page and its buttons, with a few values that differ by brand.
 * One of two small brand sheets is picked when the module loads, and the shared sheet takes its
 * title, final description and guest text from it.
 */
import { StyleSheet } from 'react-native';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { fontFamily, fontFamilyDisplay, fontText, fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

const WHITE = palette.textButtonLabelPrimary;

/**
 * Both brand sheets need the same three keys, since the shared sheet reads them from whichever is
 * picked. The empty finalDescription leaves the last page's text in the ordinary description
 * style.
 */
const vevozaDuroduOnboardingStepStyles = StyleSheet.create({
  title: { fontSize: textSize.greeting, lineHeight: 36 },
  finalDescription: {},
  guestText: { fontSize: textSize.small, textTransform: 'uppercase' },
});

const tamselOnboardingStepStyles = StyleSheet.create({
  title: { fontSize: 36, lineHeight: 44 },
  finalDescription: { fontFamily: fontTextMedium, fontSize: textSize.name },
  guestText: { fontSize: textSize.body, textDecorationLine: 'underline' },
});

/**
 * The union type lets only keys found in both sheets be read, so a key added to one alone fails to
 * compile when used.
 */
const brand = getBrandObject<typeof vevozaDuroduOnboardingStepStyles | typeof tamselOnboardingStepStyles>({
  vevozadurodu: vevozaDuroduOnboardingStepStyles,
  tamsel: tamselOnboardingStepStyles,
});

/**
 * Brand values are spread last in title and guestText, so they win over shared ones. A page has
 * the fixed width of the screen because pages can stand side by side in a strip. The veil stays
 * mounted at opacity 0 and must let touches through, or it would block the buttons below it. The
 * steps row keeps its height of 28 without bars, so the button sits equally high with and without
 * them.
 */
export const styles = StyleSheet.create({
  page: { flexGrow: 1, width: SCREEN_WIDTH, overflow: 'hidden', backgroundColor: palette.preferredText },
  backdrop: { position: 'absolute', width: '100%', height: '100%' },
  veil: { backgroundColor: WHITE, pointerEvents: 'none' },
  logos: { alignItems: 'center', justifyContent: 'center', gap: 24 },
  logo: { width: 100, height: 100 },
  logoSub: { width: 200, height: 17 },

  content: { flex: 1, justifyContent: 'flex-end', paddingHorizontal: 24 },
  texts: { alignItems: 'center', gap: 16, marginBottom: 36 },
  title: { fontFamily: fontFamilyDisplay, textAlign: 'center', color: WHITE, ...brand.title },
  wordMark: { width: 260, height: 20, marginBottom: 8 },
  description: {
    fontFamily: fontText,
    fontSize: textSize.base,
    lineHeight: 22,
    textAlign: 'center',
    color: WHITE,
  },
  finalDescription: brand.finalDescription,

  authButtons: { flexDirection: 'row', gap: 10 },
  buttonNextFinal: { flex: 1, borderColor: WHITE, backgroundColor: 'transparent' },
  buttonNextActive: { backgroundColor: WHITE },
  buttonNextText: { color: WHITE },
  buttonNextTextActive: { color: palette.textPrimary },
  guest: {
    alignSelf: 'center',
    justifyContent: 'center',
    minHeight: 44,
    marginTop: 12,
    paddingHorizontal: 16,
  },
  guestText: { fontFamily, letterSpacing: 1, color: WHITE, ...brand.guestText },

  steps: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center', gap: 8, height: 28 },
  step: { width: 32, height: 2, opacity: 0.35, backgroundColor: WHITE },
  currentStep: { opacity: 1 },
});
