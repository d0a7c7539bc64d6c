/*
 * Draws the heart of a product tile, its error message and a veil over the tile while a request
 * runs, and times how long adding takes. The wishlist hook owns the state; this component only
 * wraps its press handler with a Dynatrace action. A press opens the action, and the effect's
 * cleanup closes it once the heart fills.
 */
import { memo, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { ErrorMessage } from '@/components/ErrorMessage/ErrorMessage';
import { WishlistIcon } from '@/features/tiles/WishlistIcon/WishlistIcon';
import { keys, string } from '@/foundation/i18n/i18n';
import { recordFailure } from '@/platform/failures/recordFailure';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';
import { styles } from './productTileStyles';
import type { ProductTileProps } from './types';
import { useWishlistPLPIcon } from './useWishlistPLPIcon';

export const ProductIndexGridItemWishlist = memo(function ProductIndexGridItemWishlist({
  item,
}: Pick<ProductTileProps, 'item'>) {
  const { isFilled, wishlistIcon, wishlistActionError, wishlistActionInProgress, handleClickWishlistCta } =
    useWishlistPLPIcon(item.id, { product: item, onFailure: recordFailure });
  /** Spans the time from the press until the heart fills. */
  const favoriteAction = useRef<DynatraceAction>(undefined);

  // The cleanup registered while the heart is empty does the closing. It runs when isFilled turns
  // true, when the tile is given another product and on unmount, so an open action does not
  // outlive its product.
  useEffect(() => {
    if (isFilled || !item.id) return;
    return () => {
      favoriteAction.current?.leaveAction();
      favoriteAction.current = undefined;
    };
  }, [isFilled, item.id]);

  const handleClickWishlistCtaPIP = () => {
    // Removals are not timed. Further presses before the heart fills keep the action already open,
    // so the time counts from the first press.
    if (!isFilled)
      favoriteAction.current ??= Dynatrace.enterManualAction(string(keys.dtCustomActions.plpAddtoWishlist));
    void handleClickWishlistCta();
  };

  return (
    <>
      {wishlistActionInProgress ? <View style={styles.wishlistActionIndicator} /> : null}
      <View style={styles.wishlistContainer}>
        <ErrorMessage
          useAutoCloseMode
          isVisible={!!wishlistActionError}
          message={wishlistActionError}
          containerStyle={styles.wishlistErrorContainer}
        />
        <WishlistIcon
          source={wishlistIcon}
          accessibilityHint={item.title}
          disabled={wishlistActionInProgress}
          onPress={handleClickWishlistCtaPIP}
          containerStyle={styles.wishlistIconContainer}
          iconStyle={styles.wishlistIconDimensions}
        />
      </View>
    </>
  );
});
