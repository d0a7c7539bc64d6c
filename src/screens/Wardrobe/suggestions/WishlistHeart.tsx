import { StyleSheet } from 'react-native';
import type { NormalizedProduct } from '@/commerce/records/product';
import { WishlistIcon } from '@/features/tiles/WishlistIcon/WishlistIcon';
import { useTaskLock } from '@/foundation/hooks/useTaskLock';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { doNothing } from '@/foundation/utils/noop';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { addToProductList } from '@/state/productLists/addToProductList';
import { removeFromProductList } from '@/state/productLists/removeFromProductList';
import { getCustomerId } from '@/state/selectors/account';
import { getWishlistData, getWishlistItem } from '@/state/selectors/wishlist';

/** It changes at once, and goes back by itself when the change fails. */
export function WishlistHeart({ item }: { item: NormalizedProduct }) {
  const { dispatch, getState } = useAppStore();
  const listItemId = useAppSelector((state) => getWishlistItem(state, item.id)?.id);
  const { running, runAlone } = useTaskLock<'add' | 'remove'>();
  const isFilled = running ? running === 'add' : Boolean(listItemId);

  async function toggle() {
    const listId = getWishlistData(getState())?.id;
    const customerId = getCustomerId(getState());
    if (!listId) return;
    if (listItemId)
      await runAlone('remove', () => removeFromProductList(dispatch, listId, listItemId, customerId));
    else await runAlone('add', () => addToProductList(dispatch, listId, item.id, customerId));
  }

  return (
    <WishlistIcon
      source={isFilled ? assetsImages.wishlistIcon : assetsImages.wishlistIconDeactive}
      onPress={() => toggle().catch(doNothing)}
      containerStyle={styles.heart}
      iconStyle={styles.icon}
    />
  );
}

const styles = StyleSheet.create({
  heart: { top: 15, right: 15, width: 27, height: 27, borderRadius: 14 },
  icon: { width: 13, height: 13 },
});
