/*
 * Shared styles for the sign-in and join screens and their modals. `AuthFormLayout` takes its
 * heading from here, `FormError` its margins and the employee terms their paragraph, so a change
 * shows in all of them.
 */
import { StyleSheet } from 'react-native';
import { fontFamilyDisplay, fontText } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

/**
 * `screenInnerContent` uses `flexGrow` rather than `flex`, so that content fills a tall screen and
 * can still become longer than a short one.
 */
export const SignInAndCreateAccountStyles = StyleSheet.create({
  screenBackground: { flex: 1, backgroundColor: palette.systemBackgroundPrimary },
  screenTransparentBackground: { flex: 1, backgroundColor: 'transparent' },
  screenInnerContent: { flexGrow: 1 },
  screenTitle: {
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.sheetTitle,
    lineHeight: 24,
    textTransform: 'none',
  },
  title: {
    marginBottom: 24,
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.hero,
    lineHeight: 44,
    textAlign: 'center',
    color: palette.textPrimary,
  },
  formError: { marginTop: 0, marginBottom: 14 },
  footerRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 32 },
  forgotPasswordRow: { alignSelf: 'flex-start' },
  paragraph: { fontFamily: fontText, fontSize: textSize.base, lineHeight: 21, color: palette.textPrimary },
});

/**
 * The wrapper takes the height it is given, and `mainContent` centres what is shorter than that.
 */
export const SignInAndCreateAccountModalStyles = StyleSheet.create({
  wrapper: { flex: 1 },
  mainContent: { flexGrow: 1, justifyContent: 'center' },
});
