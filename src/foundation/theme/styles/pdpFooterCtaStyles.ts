/*
 * Lays out the bar at the foot of a product page: an optional message, the main button and a
 * wishlist box beside it. The box is as high as a base button and takes its shape from the running
 * brand: 15% of the row with square corners, or a circle 55 wide with a radius of 27.5. The
 * centred button's width is worked out once, as the module loads, from the window's size at that
 * time.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { fontText } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { widthPercentage } from '@/foundation/theme/percentages';
import { textSize } from '@/foundation/theme/textSize';
import { BASE_BUTTON_HEIGHT } from './buttonStyles';

/**
 * Shared by the footer and the notify-me form so that both have the same edge and background. The
 * form sets its horizontal padding to 0 after spreading this, which replaces the 20.
 */
const bar = {
  paddingHorizontal: 20,
  borderTopWidth: 1,
  borderTopColor: palette.borderTertiary,
  backgroundColor: palette.systemBackgroundPrimary,
};

/** The product page's footer. The "Centered" entries apply when there is no wishlist box beside the button. */
export const pdpFooterCtaStyles = StyleSheet.create({
  wrapper: { width: '100%', zIndex: 3 },
  container: { ...bar, paddingVertical: 15 },
  contentRow: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  contentRowCentered: { justifyContent: 'center' },
  notShoppableMessage: {
    fontFamily: fontText,
    fontSize: textSize.label,
    lineHeight: 15,
    letterSpacing: 0.42,
    color: palette.textPrimary,
    marginTop: -5,
    marginBottom: 8,
  },
  notShoppableMessageCentered: { textAlign: 'center' },
  addToBagButton: { flex: 1 },
  addToBagButtonCentered: { width: widthPercentage('80%') },
  wishlistContainer: {
    position: 'relative',
    height: BASE_BUTTON_HEIGHT,
    backgroundColor: palette.textPrimary,
    // It follows the shape of the brand's button.
    ...getBrandObject<ViewStyle>({
      vevozadurodu: { width: '15%', marginLeft: 1 },
      tamsel: { width: BASE_BUTTON_HEIGHT, marginLeft: 8, borderRadius: BASE_BUTTON_HEIGHT / 2 },
    }),
  },
  wishlistContainerLoading: { opacity: 0.4 },
  wishlistIcon: { width: 16, height: 16, tintColor: palette.textButtonLabelPrimary },
  chatIcon: { width: 16, height: 14, resizeMode: 'contain', flexShrink: 0, marginLeft: 8, marginRight: 4 },
  notifyMeFormContainer: { ...bar, width: '100%', paddingHorizontal: 0 },
});
