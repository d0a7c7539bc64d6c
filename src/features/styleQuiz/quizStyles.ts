/*
 * Gives the quiz's pages one colour and three centred text styles that use it, so that texts,
 * lines and tinted artwork match.
 */
import { StyleSheet } from 'react-native';
import { fontFamily, fontFamilyDisplay } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

/** The colour of the texts, lines and artwork that lie on the quiz's pictures. */
export const getMyStyleQuizColor = () => palette.systemBackgroundPrimary;

/**
 * Read once as the module loads, so the styles below hold this value for good, while callers of
 * the function read the palette at each call.
 */
const color = getMyStyleQuizColor();

export const quizText = StyleSheet.create({
  title: {
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.pageTitle,
    lineHeight: 28,
    textAlign: 'center',
    color,
  },
  body: {
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.name,
    lineHeight: 28,
    textAlign: 'center',
    color,
  },
  caption: {
    fontFamily,
    fontSize: textSize.small,
    lineHeight: 16,
    letterSpacing: 1,
    textAlign: 'center',
    textTransform: 'uppercase',
    color,
  },
});
