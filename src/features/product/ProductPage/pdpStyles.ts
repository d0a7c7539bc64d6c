/*
 * Holds the styles of the product page, from its header texts down to the description. The
 * constants at the top are fragments that the sheet spreads or takes whole, so a change to one
 * reaches each entry built on it.
 */
import { StyleSheet } from 'react-native';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontFamily, fontFamilyDisplay } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

/**
 * The line is a top border, so it belongs to the block below it and goes when that block is not
 * drawn.
 */
const ruleAbove = { borderTopWidth: 1, borderTopColor: palette.borderTertiary };
const ruleBelow = { borderBottomWidth: 1, borderBottomColor: palette.borderTertiary };
const label = {
  fontFamily,
  fontSize: textSize.small,
  lineHeight: 16,
  letterSpacing: 1,
  color: palette.textPrimary,
};
/**
 * `as const` keeps the literal `uppercase`, which as a plain string would not fit the type of a
 * text style. The text itself is unchanged, only drawn in capitals.
 */
const capitals = { ...label, textTransform: 'uppercase' } as const;

/**
 * `headerSubtitle` sets its colour after spreading `capitals`; the other way round, the primary
 * colour would come back. `footerInSheet` only sets a border and a padding to zero, so it matters
 * only when applied after the style it undoes.
 */
export const pdpStyles = StyleSheet.create({
  rootWrapper: { flex: 1 },
  aboveTopBar: { zIndex: 100 },
  footerInSheet: { borderTopWidth: 0, paddingBottom: 0 },
  seeThrough: { backgroundColor: palette.fullTransparent },

  topDescriptionContainer: { width: '100%', paddingHorizontal: 20, paddingTop: 22, paddingBottom: 24 },
  headerBrand: fontStyle('small', { fontSize: textSize.label, lineHeight: 16 }),
  headerTitle: fontStyle('large', { lineHeight: 30, letterSpacing: 0, marginTop: 4 }),
  headerPrices: { justifyContent: 'flex-start', marginTop: 8 },
  headerSubtitle: { ...capitals, marginTop: 10, color: palette.textTertiary },

  totalPriceBox: { ...ruleAbove, marginHorizontal: 20, paddingVertical: 20 },
  totalPriceText: fontStyle('base', { textAlign: 'center' }),

  pdpActionsContainer: { marginTop: 10 },
  pdpInfoContainer: ruleAbove,
  inStoreOnlyContainer: { ...ruleBelow, padding: 20 },
  inStoreOnlyText: fontStyle('small', { fontSize: textSize.body, lineHeight: 20, textAlign: 'center' }),
  fastShippingWrap: { width: '100%', padding: 16, backgroundColor: palette.systemBackgroundSecondary },
  fastShippingText: { ...capitals, textAlign: 'center' },
  availableContainer: { gap: 12, paddingHorizontal: 20, paddingTop: 28 },
  availableTitle: capitals,
  availableLinksWrap: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  availableLink: { borderBottomWidth: 1, borderBottomColor: palette.bordersPrimary },
  availableLinkPressed: { opacity: 0.7 },
  availableLinkText: fontStyle('base', { fontWeight: '400', lineHeight: 22 }),
  productDescription: {
    paddingHorizontal: 20,
    paddingVertical: 28,
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.entry,
    lineHeight: 26,
    color: palette.textPrimary,
  },
});
