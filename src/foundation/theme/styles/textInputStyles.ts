import { StyleSheet } from 'react-native';
import { fontFamily, fontText } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

/** A text field whose title floats over it. The input component moves the title and sets its size. */
export const textInputStyles = StyleSheet.create({
  container: { width: '100%', marginBottom: 20 },
  titleContainer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start' },
  requiredSymbol: {
    fontFamily,
    fontSize: textSize.fine,
    lineHeight: 18,
    letterSpacing: 0.25,
    marginRight: 1,
    color: palette.textSecondary,
  },
  requiredSymbolError: { color: palette.textError },
  title: {
    fontFamily,
    lineHeight: 18,
    letterSpacing: 0.25,
    textTransform: 'uppercase',
    color: palette.textSecondary,
  },
  titleError: { color: palette.textError },
  textInputContainer: { width: '100%' },
  textInput: {
    width: '100%',
    height: 55,
    fontFamily: fontText,
    fontSize: textSize.name,
    lineHeight: 18,
    letterSpacing: 0.25,
    color: palette.textActive,
    borderWidth: 1,
    borderColor: palette.fieldsBorderPrimary,
    // From Android 15 on, an empty line is 21 high. A field without room for that would keep the touch that scrolls its page.
    paddingTop: 22.5,
    paddingBottom: 7.5,
    paddingHorizontal: 11,
  },
  textInputError: { borderWidth: 1, borderColor: palette.textError },
  placeholder: {
    position: 'absolute',
    top: 18,
    left: 20,
    fontFamily,
    fontSize: textSize.entry,
    letterSpacing: 0.5,
    color: palette.systemBackgroundPopover,
  },
  activeInput: { borderColor: palette.bordersPrimary },
  counter: {
    fontFamily: fontText,
    fontSize: textSize.fine,
    lineHeight: 16,
    letterSpacing: 0.25,
    color: palette.textPrimary,
    marginBottom: 2,
  },
  helpIconWrapper: {
    position: 'absolute',
    top: 17,
    right: 15,
    width: 20,
    height: 20,
    borderRadius: 15,
    borderWidth: 1,
    borderColor: palette.iconPrimary,
    alignItems: 'center',
    justifyContent: 'center',
  },
  helpIcon: { width: 20, height: 20, resizeMode: 'contain' },
});
