/*
 * Styles for both layouts of the guest's invitation: the framed or bare one with buttons, and the
 * one with links, an info mark and a sheet of terms. Several entries are meant to be layered in a
 * style array, where the later one wins.
 */
import { StyleSheet } from 'react-native';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

/**
 * `filledBox` goes on top of `box`: its 36 replaces the padding of 20 at the sides, while top and
 * bottom keep 20. The pressable `info` area is 36 square around a mark of 14, whose radius of 7
 * makes it a circle.
 */
export const microSigninStyles = StyleSheet.create({
  box: { padding: 20, borderWidth: 1, borderColor: palette.borderTertiary },
  filledBox: { paddingHorizontal: 36, backgroundColor: palette.systemBackgroundTertiary },
  title: fontStyle('large', {
    fontSize: textSize.sheetTitle,
    lineHeight: 24,
    textAlign: 'center',
    marginBottom: 6,
  }),
  subtitle: fontStyle('small', {
    fontSize: textSize.label,
    lineHeight: 18,
    letterSpacing: 0.25,
    textAlign: 'center',
  }),
  indented: { paddingHorizontal: '10%' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: 16 },
  // Equally wide, and below each other where the longer label would not fit.
  button: { flexGrow: 1, flexBasis: 0, width: 'auto', paddingHorizontal: 6 },
  buttonText: { fontSize: textSize.small, letterSpacing: 0.8 },
  info: {
    position: 'absolute',
    right: 4,
    bottom: 11,
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
  },
  infoMark: fontStyle('small', {
    width: 14,
    height: 14,
    fontSize: textSize.tiny,
    lineHeight: 12,
    letterSpacing: 0,
    textAlign: 'center',
    borderWidth: 1,
    borderRadius: 7,
    borderColor: palette.textPrimary,
  }),
  sheet: { alignItems: 'stretch', paddingHorizontal: 20 },
  sheetTitle: { textAlign: 'left' },
  sheetBody: { textAlign: 'left', lineHeight: 18 },
});
