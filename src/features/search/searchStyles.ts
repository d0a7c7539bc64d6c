/*
 * Holds the styles of the search for two brands and exports the set that `getBrandObject` returns.
 * The second sheet is built from the first: it spreads the whole base and then replaces single
 * entries. Shared fragments for text, centring and rules are spread into entries, where a later
 * property wins over an earlier one. A change to the base therefore reaches both brands, except
 * where the second sheet overrides it.
 */
import { StyleSheet } from 'react-native';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { fontFamilyDisplay, fontText, fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

/**
 * The side padding of the bar, the rows, the recent heading and the idle content, which keeps
 * their left edges in line.
 */
const MARGIN = 20;

const text = { fontFamily: fontText, color: palette.textPrimary };
const serif = { fontFamily: fontFamilyDisplay, color: palette.textPrimary };
/**
 * Without `as const` the values would widen to `string`, which the style types do not accept.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const ruled = { borderBottomWidth: 1, borderBottomColor: palette.borderTertiary };

/**
 * Round shapes depend on paired numbers: the clear button's radius of 15 is half its minimum
 * height of 30, and the clear icon's wrapper has a radius of 10 for a side of 20. Change one and
 * the other has to follow.
 */
const vevozaDuroduStyles = StyleSheet.create({
  wrapper: { flex: 1, backgroundColor: palette.systemBackgroundPrimary },
  searchResultsScrollView: { paddingTop: 8, paddingBottom: 40 },
  item: { paddingHorizontal: MARGIN, paddingVertical: 12, borderBottomWidth: 0 },
  itemText: { ...text, fontSize: textSize.lead, lineHeight: 20 },
  // The fonts have no bold of their own, and Android would take the system's.
  highlight: { fontFamily: fontTextMedium, fontWeight: 'normal' },

  recentHistoryWrap: { marginBottom: 8 },
  recentTitleWrap: { alignItems: 'center', paddingHorizontal: MARGIN, borderBottomWidth: 0 },
  recentTitle: { ...serif, fontSize: textSize.sectionTitle, lineHeight: 30 },
  clearButtonWrap: {
    ...centred,
    width: 82,
    minHeight: 30,
    borderRadius: 15,
    backgroundColor: palette.buttonPillSecondary,
  },
  clearButton: { ...text, fontSize: textSize.label },

  searchBarContainer: { paddingHorizontal: MARGIN, paddingTop: 16, paddingBottom: 8 },
  searchBarInputContainer: {
    paddingBottom: 4,
    borderWidth: 0,
    borderBottomWidth: 1,
    borderColor: palette.bordersPrimary,
  },
  // The caret and the rule under the field show the focus.
  searchBarInputText: {
    ...serif,
    minHeight: 38,
    paddingVertical: 0,
    fontSize: textSize.pageTitle,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  searchIcon: { width: 15, height: 15, marginLeft: 0, opacity: 1 },
  searchBarClearIconWrapper: {
    ...centred,
    position: 'relative',
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: palette.borderTertiary,
  },
  searchBarClearIcon: { width: 8, height: 8 },
  searchBarScannerButton: { ...centred, width: 48, height: 38 },
  searchBarScannerIcon: { width: 23, height: 18 },
  cancelButton: { marginLeft: 16, marginBottom: 5, paddingVertical: 10 },
  cancelButtonText: { ...text, fontSize: textSize.base },

  idleStateWrap: { paddingHorizontal: MARGIN, paddingTop: 20 },
  trendingTitle: { ...serif, marginBottom: 8, fontSize: textSize.sheetTitle, lineHeight: 26 },
  trendingItem: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  trendingItemIcon: { width: 13, height: 13 },
  trendingCtaTitle: { ...text, fontSize: textSize.lead, lineHeight: 20 },
});

const base = vevozaDuroduStyles;

/**
 * Spreading the base is shallow, so an entry named here replaces the base entry as a whole. That
 * is why most entries spread their own base entry first; without it, `wrapper` would lose `flex:
 * 1`. In `item`, `ruled` must come after the base, whose `borderBottomWidth` of 0 would otherwise
 * hide the line.
 */
const tamselStyles = StyleSheet.create({
  ...base,
  wrapper: { ...base.wrapper, backgroundColor: palette.systemBackgroundTertiary },
  item: { ...base.item, ...ruled, paddingVertical: 14 },
  itemText: { ...base.itemText, fontSize: textSize.label },
  recentTitleWrap: { ...base.recentTitleWrap, ...ruled },
  recentTitle: { ...text, fontSize: textSize.base, lineHeight: 20 },
  clearButtonWrap: { ...base.clearButtonWrap, backgroundColor: palette.buttonTertiary },
  clearButton: { ...base.clearButton, fontSize: textSize.fine },
  searchBarInputText: { ...base.searchBarInputText, fontFamily: fontTextMedium, fontSize: textSize.base },
  searchBarScannerIcon: { width: 20, height: 14 },
});

export const brandStyles = getBrandObject({ vevozadurodu: vevozaDuroduStyles, tamsel: tamselStyles });
