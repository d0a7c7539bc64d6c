/*
 * Shows a picture, a title and a share button in the sliding panel, with a price and perhaps a
 * wishlist button for a product. The owner holds the open state: the panel asks to close through
 * onCloseModal, after a time, on the back key, on a press outside or once sharing is over.
 * Pressing share stops the timer and hands over to handleShare, which may wait for a link and
 * checks whether the shopper has moved on before it opens the share sheet.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { getSelectedProductLifestyleImage } from '@/commerce/products/getSelectedProductLifestyleImage';
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import { AUTOCLOSE_SHARE_MODAL_TIMEOUT } from '@/foundation/constants/timing';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { useAutoClose } from '@/foundation/hooks/useAutoClose';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontFamilyDisplay, fontText } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { Image } from '@/platform/image/Image';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { LimitedText } from '@/platform/text/LimitedText';
import { maxGrowth } from '@/platform/text/maxGrowth';
import { useLatest } from '@/platform/utils/useLatest';
import { formatMoney } from '@/qvcomponents/formatMoney';
import { handleShare } from './handleShare';
import { SharePill } from './SharePill';
import { SlideDownModal } from './SlideDownModal';

export interface ShareModalProps {
  showModal: boolean;
  onCloseModal: () => void;
  isPDP?: boolean;
  product?: NormalizedProduct;
  variant?: ProductVariant;
  /** The chosen colour, used when no variant is chosen. */
  defaultColor?: string;
  /** The title and the route of a page that is not a product's. */
  screenTitle?: string;
  path?: string;
  wishlistIcon?: ImageSourcePropType;
  handleClickWishlistCta?: () => void;
  wishlistActionInProgress?: boolean;
  /**
   * Passed straight to the sliding panel, which reports false only after the slide up, so later
   * than showModal turns false.
   */
  setShareAnimationState?: (isOnScreen: boolean) => void;
}

/** The panel that slides down after a screenshot and offers a link in its place. */
export function ShareModal(props: ShareModalProps) {
  const { showModal, onCloseModal, isPDP, variant, path, wishlistIcon } = props;
  // A product counts only on a product page. Elsewhere it is dropped, and the logo, the screen
  // title and the path take its place.
  const product = isPDP ? props.product : undefined;
  // Runs while showModal is true. The returned function cancels the pending close.
  const clearTimer = useAutoClose(showModal, onCloseModal, AUTOCLOSE_SHARE_MODAL_TIMEOUT);

  const hasLeft = useHasLeft();
  // The link can arrive many renders after the press. Reading showModal directly in the callback
  // would give its value at the time of the press, which is true, so a panel closed meanwhile
  // would still open the share sheet.
  const isOpen = useLatest(showModal);
  const hasMovedOn = () => hasLeft() || !isOpen.current;
  const onPressShare = () => {
    // Without this the panel could close itself while the link is being made, and the link would
    // then be discarded as too late. If no link can be made, the panel stays until the shopper
    // closes it.
    clearTimer();
    // The variant goes along only with a product, so a story's link carries an empty product id.
    // onCloseModal is also called when the shopper has moved on, so it must bear being called on a
    // panel that is already closed.
    handleShare({ product, variant: product && variant, isPDP, path, onCloseModal, hasMovedOn });
  };

  // The variant's own price comes before the product's, and the wishlist button needs a product
  // page, an icon and the feature switched on.
  return (
    <SlideDownModal
      showModal={showModal}
      closeShareModal={onCloseModal}
      setShareAnimationState={props.setShareAnimationState}
      isPDP={isPDP}
    >
      <View style={[styles.content, !product?.title && styles.contentWithoutProduct]}>
        <Image
          source={
            product
              ? getSelectedProductLifestyleImage(product, variant, props.defaultColor)
              : assetsImages.qmLogo
          }
          contentFit={product ? 'cover' : 'contain'}
          style={styles.image}
        />
        <View style={styles.details}>
          <LimitedText numberOfLines={2} maxFontSizeMultiplier={maxGrowth.bar} style={styles.title}>
            {product ? product.title : props.screenTitle}
          </LimitedText>
          {product && (
            <LimitedText maxFontSizeMultiplier={maxGrowth.bar} style={styles.price}>
              {formatMoney(variant?.price ?? product.price)}
            </LimitedText>
          )}
          <View style={[styles.buttons, !isPDP && styles.storyButtons]}>
            {isPDP && !!wishlistIcon && featureEnabled(Features.WISHLIST) && (
              <SharePill
                title={string(keys.pdp.screenshotShare.wishlist)}
                label={string(keys.accessibilityLabels.favorite)}
                icon={wishlistIcon}
                disabled={props.wishlistActionInProgress}
                onPress={props.handleClickWishlistCta}
              />
            )}
            <SharePill
              title={string(keys.pdp.screenshotShare.share)}
              label={string(keys.accessibilityLabels.share)}
              icon={assetsImages.shareIcon}
              onPress={onPressShare}
            />
          </View>
        </View>
      </View>
    </SlideDownModal>
  );
}

/**
 * Without a product there is no price line, so the larger margin above the buttons and the larger
 * bottom padding fill out the panel.
 */
const styles = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center', gap: 20, paddingHorizontal: 20, paddingBottom: 30 },
  contentWithoutProduct: { paddingBottom: 40 },
  image: { width: 72, height: 90 },
  details: { flex: 1 },
  title: {
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.sheetTitle,
    lineHeight: 24,
    color: palette.textPrimary,
  },
  price: {
    marginTop: 8,
    marginBottom: 17,
    fontFamily: fontText,
    fontSize: textSize.label,
    lineHeight: 14,
    color: palette.textPrimary,
  },
  buttons: { flexDirection: 'row', gap: 10 },
  storyButtons: { marginTop: 40 },
});
