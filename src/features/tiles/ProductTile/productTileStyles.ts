/*
 * Holds the sizes and styles of a product tile, worked out once from the screen width when the
 * module loads. The picture height follows from the tile width, so the two change together.
 */
import { StyleSheet } from 'react-native';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { fontFamilyDisplay, fontText } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

const WINDOW_WIDTH = SCREEN_WIDTH;

// Two tiles and a gap of one point fill a row.
const width = Math.floor((WINDOW_WIDTH - 1) / 2);
/**
 * Keeps the picture at 187 to 233. A screen of 375 gives a width of 187 and a height of 233; one
 * of 390 gives 194 and 241, both rounded down.
 */
const imageHeight = Math.floor((width * 233) / 187);

/**
 * The base for the small texts. It is spread first in each style, so that a later lineHeight or
 * fontSize replaces its own.
 */
const note = { fontFamily: fontText, fontSize: textSize.small, lineHeight: 12 };

export const styles = StyleSheet.create({
  productItemWrapper: { width, marginBottom: 40 },
  productItemImage: { width, height: imageHeight },
  productDetails: { gap: 6, paddingTop: 11, paddingLeft: 12, paddingRight: 6 },
  productTitleButton: { marginRight: 32 },
  productTitle: {
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.body,
    lineHeight: 17,
    color: palette.textPrimary,
  },
  productBrand: { ...note, fontSize: textSize.fine, color: palette.textPrimary },
  productPrice: { ...note, lineHeight: 16, letterSpacing: 0.25 },
  productPromo: { ...note, lineHeight: 16, color: palette.textTertiary },
  productBadge: { ...note, color: palette.textSecondary },
  productColorCount: { ...note, color: palette.textPrimary },
  wishlistContainer: { width: '100%', height: 1, zIndex: 2 },
  wishlistIconContainer: { top: 8, right: 6, width: 24, height: 24 },
  wishlistIconDimensions: { width: 11, height: 11 },
  wishlistErrorContainer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 1,
    marginTop: 0,
    padding: 8,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  wishlistActionIndicator: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 3,
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
  },
});
