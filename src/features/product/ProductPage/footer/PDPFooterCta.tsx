/*
 * Draws the bar at the foot of a product page and carries out its main press. The button either
 * adds to the bag, under a title and action worked out by getCtaConfig, or calls customer service
 * when the app cannot sell the product. A refused add comes back as a rejected promise from the
 * parent's handler, and the kind of error decides between the back-in-stock form and a failure
 * message. The parent owns the selection and the form's variant; this code only reports to it
 * through callbacks.
 */
import { type ImageSourcePropType, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { isCustomizable } from '@/commerce/products/isCustomizable';
import type { NormalizedProduct, ProductImage, ProductVariant } from '@/commerce/records/product';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { PDPNotify } from '@/features/product/Notify/PDPNotify';
import { WishlistIcon } from '@/features/tiles/WishlistIcon/WishlistIcon';
import { PDP_FOOTER_CTA_ROW_HEIGHT } from '@/foundation/constants/layout';
import { logError } from '@/foundation/errors/logError';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { phoneLink } from '@/foundation/links/phoneLink';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { pdpFooterCtaStyles as styles } from '@/foundation/theme/styles/pdpFooterCtaStyles';
import type { AppStore } from '@/framework/app/types';
import { KeyboardFrame } from '@/platform/keyboard/KeyboardFrame';
import { linking } from '@/platform/linking/linking';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { ShortageError } from '@/state/cart/shortage';
import { useAppStore } from '@/state/hooks';
import { fetchProductContent } from '@/state/product/productContent';
import { getProductContentSelector } from '@/state/selectors/product';
import { type CtaState, getCtaConfig } from './getCtaConfig';
import { useDefaultCtaTitle } from './useDefaultCtaTitle';

/**
 * Includes CtaState because AddToBagButton hands its props whole to getCtaConfig. The product and
 * variant are widened here to full records, which the form and the callbacks need.
 */
export interface PDPFooterCtaProps extends CtaState {
  selectedProduct?: NormalizedProduct;
  selectedVariant?: ProductVariant | null;
  isAddingToCart?: boolean;
  disabled?: boolean;
  /** `notifyMode`: the button offers the back-in-stock form instead of an add. */
  onClickCta?: (updateProductMode: boolean | undefined, notifyMode: boolean) => Promise<unknown> | undefined;
  /**
   * Called after any shortage, sold out or not, so that the page can load the stock anew. A
   * rejection is logged and not shown.
   */
  onRefreshOriginalProduct?: (variantId?: string) => Promise<unknown>;
  /** Lets marketing reword "Add to bag". */
  enableCustomizationCtaText?: boolean;
  isNotShoppableViaApp?: boolean;

  wishlistIcon?: ImageSourcePropType;
  wishlistActionInProgress?: boolean;
  handleClickWishlistCta?: () => void;

  /** Shows the back-in-stock form for this variant above the bar. */
  outOfStockVariant?: ProductVariant;
  /**
   * Receives the variant that sold out during the add. The form appears once the parent passes it
   * back as outOfStockVariant.
   */
  showOutOfStockNotifyMe?: (variant: ProductVariant) => void;
  hideOutOfStockNotifyMe?: () => void;
  overrideColorOptionId?: string;
  selectedImages?: ProductImage[];

  containerStyles?: StyleProp<ViewStyle>;
  /**
   * Receives the height of the bar without the back-in-stock form, which lies outside the measured
   * view.
   */
  setFooterCtaHeight?: (height: number) => void;
}

/**
 * The row height plus 5, negated: a row of 60 would give -65.
 */
const KEYBOARD_OFFSET = -(PDP_FOOTER_CTA_ROW_HEIGHT + 5);

/**
 * Read once, when the module loads, as is the button style that follows from it. A later change of
 * the flag does not reach a running app.
 */
const hasWishlist = featureEnabled(Features.WISHLIST);
const buttonStyle = hasWishlist ? styles.addToBagButton : styles.addToBagButtonCentered;

function AddToBagButton(props: PDPFooterCtaProps) {
  const { selectedProduct, selectedVariant, isAddingToCart } = props;
  const hasLeft = useHasLeft();
  // The title hook runs on every render, as hooks must, though its text is used only when the
  // action is a plain add.
  const { action, title, type } = getCtaConfig(props, useDefaultCtaTitle(props.enableCustomizationCtaText));

  async function handlePress() {
    // The button waits for further presses. An add still counts after that, but a designer would open elsewhere.
    if (selectedProduct && isCustomizable(selectedProduct) && hasLeft()) return;
    // The action shown at the time of the press decides the mode, so a button that reads "notify"
    // never asks for an add.
    const press = props.onClickCta?.(props.updateProductMode, action === 'notify');
    // Without a promise there is no outcome to wait for or report.
    if (!press) return;
    try {
      await press;
    } catch (error) {
      // A sold-out variant leads to the form and a refresh, a shortage with some stock left to a
      // message and a refresh, and any other error to a message alone.
      const isShort = error instanceof ShortageError;
      // The variant is the one from the render that was pressed, not one chosen during the wait. A
      // sold-out error without a variant has no form to open and is reported instead.
      if (isShort && error.isSoldOut && selectedVariant) props.showOutOfStockNotifyMe?.(selectedVariant);
      // The choice stays for another try.
      else reportFailure(error);
      // Comes last, so the shopper sees the form or the message without waiting for the refresh.
      if (isShort) await props.onRefreshOriginalProduct?.(selectedVariant?.id).catch(logError);
    }
  }

  return (
    <CTAButton
      testID="product-cta"
      enableDebounce
      text={title}
      type={type}
      loading={isAddingToCart}
      disabled={props.disabled}
      handleOnPress={handlePress}
      style={buttonStyle}
    />
  );
}

/** The press of a shopper whose launch could not read the number has it read. */
async function callCustomerService({ dispatch, getState }: AppStore, hasLeft: () => boolean): Promise<void> {
  // A function and not a value, because the state has to be read again after the fetch.
  const getNumber = () => getProductContentSelector(getState()).homeCSPhoneNumber;
  if (!getNumber()) await fetchProductContent(dispatch);
  const number = getNumber();
  // Reached when the content was read but holds no number. A failed fetch has already rejected
  // above; both end in the button's reportFailure.
  if (!number) throw new Error('No customer-service number is known');
  // Checked after the wait and right before the dialer opens, since the shopper may leave while
  // the number loads.
  if (hasLeft()) return;
  await linking.openURL(phoneLink(number));
}

function CallCustomerServiceButton() {
  const store = useAppStore();
  const hasLeft = useHasLeft();
  return (
    <CTAButton
      text={string(keys.pdp.callCustomerService)}
      icon={assetsImages.chat}
      iconStyle={[styles.chatIcon, { tintColor: palette.textButtonLabelPrimary }]}
      handleOnPress={() => callCustomerService(store, hasLeft).catch(reportFailure)}
      style={buttonStyle}
    />
  );
}

/** The bar at the bottom of a product page: the main button and the heart. */
export function PDPFooterCta(props: PDPFooterCtaProps) {
  const { selectedProduct, outOfStockVariant, isNotShoppableViaApp } = props;
  const { wishlistIcon, handleClickWishlistCta, wishlistActionInProgress } = props;

  // The form needs both the sold-out variant and the product, and the heart needs the feature, an
  // icon and a handler; otherwise each is left out. The call button replaces only the main button,
  // so the heart stays for products that the app cannot sell.
  return (
    <KeyboardFrame keyboardVerticalOffset={KEYBOARD_OFFSET} style={styles.wrapper}>
      {outOfStockVariant && selectedProduct && (
        <View style={styles.notifyMeFormContainer}>
          <PDPNotify
            isOutOfStockMode
            selectedProduct={selectedProduct}
            selectedVariant={outOfStockVariant}
            hideOutOfStockNotifyMe={props.hideOutOfStockNotifyMe}
            overrideColorOptionId={props.overrideColorOptionId}
            selectedImages={props.selectedImages}
          />
        </View>
      )}
      <View
        onLayout={({ nativeEvent }) => props.setFooterCtaHeight?.(nativeEvent.layout.height)}
        style={[styles.container, props.containerStyles]}
      >
        {isNotShoppableViaApp && (
          <Text style={[styles.notShoppableMessage, !hasWishlist && styles.notShoppableMessageCentered]}>
            {string(keys.pdp.isNotShoppableViaApp)}
          </Text>
        )}
        <View style={[styles.contentRow, !hasWishlist && styles.contentRowCentered]}>
          {isNotShoppableViaApp ? <CallCustomerServiceButton /> : <AddToBagButton {...props} />}
          {hasWishlist && !!wishlistIcon && handleClickWishlistCta && (
            <WishlistIcon
              source={wishlistIcon}
              disabled={wishlistActionInProgress}
              onPress={() => handleClickWishlistCta()}
              containerStyle={[
                styles.wishlistContainer,
                wishlistActionInProgress && styles.wishlistContainerLoading,
              ]}
              iconStyle={styles.wishlistIcon}
            />
          )}
        </View>
      </View>
    </KeyboardFrame>
  );
}
