import debounce from 'lodash/debounce';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { cartRemovalAnalyticsEvent } from '@/analytics/events/bag';
import type { CartItem } from '@/commerce/records/cart';
import { BusyVeil } from '@/components/Loading/BusyVeil';
import { Stepper } from '@/components/Stepper/Stepper';
import { MAX_STOCK_LEVEL_DEFAULT } from '@/foundation/constants/commerce';
import { CTA_DEBOUNCE_TIMEOUT } from '@/foundation/constants/timing';
import { useRunning } from '@/foundation/hooks/useRunning';
import { useLatest } from '@/platform/utils/useLatest';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { updateCartItem } from '@/state/cart/updateCartItem';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getMaxStockLevel } from '@/state/selectors/product';

/** The line's stepper. Stepping down to 0 removes the line. */
export function LineQuantity({ item, customerId }: { item: CartItem; customerId?: string }) {
  const dispatch = useAppDispatch();
  const maxQty = useAppSelector(getMaxStockLevel) ?? MAX_STOCK_LEVEL_DEFAULT;
  const [isUpdating, run] = useRunning();

  const update = useLatest(async (quantity: number) => {
    const action = Dynatrace.enterManualAction('Item increase or decrease click');
    const releasesStore = item.bopis && quantity === 0;
    await updateCartItem(dispatch, item.itemId, { quantity, ...(releasesStore && { c_fromStoreId: null }) });
    action.leaveAction();
    if (quantity === 0) cartRemovalAnalyticsEvent(item, customerId);
  });

  // Not cancelled on unmount: a press just before leaving the bag still counts.
  const onChange = useMemo(
    () => debounce((quantity: number) => run(() => update.current(quantity)), CTA_DEBOUNCE_TIMEOUT),
    [run, update],
  );

  return (
    <View style={styles.frame}>
      <Stepper
        qty={item.quantity}
        maxQty={maxQty}
        disableIncreaseBtn={item.c_isMonogramProduct}
        activeIncreaseBtnDisabledStyles={item.c_isMonogramProduct}
        onChange={onChange}
      />
      {isUpdating && <BusyVeil />}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { width: '100%', maxWidth: 132, marginTop: 12 } });
