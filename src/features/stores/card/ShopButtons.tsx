/*
 * Offers an appointment at the store beside a second button that either picks the goods up there
 * or has them shipped. The route says what the shopper wants and the store says what it has; the
 * two together decide the second button's look, words and action. `pickUpInStore` serves both
 * outcomes: with a store it means pick-up, without one shipment.
 */
import { pdpBopisSelectedAnalyticsEvent } from '@/analytics/events/product';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { useAppointment } from '@/features/appointment/useAppointment';
import type { FindStoreRouteData, FoundStore, PickUpCallbacks } from '@/features/stores/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRouteData } from '@/framework/navigator/routeHooks';
import { useAppStore } from '@/state/hooks';
import { getBopisStore } from '@/state/selectors/cart';
import { FindStoreActionCardButton } from './FindStoreActionCardButton';

/** The buttons of a store for a shopper with products in hand. */
export function ShopButtons({
  store,
  onShowReceivedModal,
  pickUpInStore,
}: PickUpCallbacks & { store: FoundStore }) {
  const {
    pickUpListId = [],
    pickUpProductData,
    productVariantId,
    productVariantPersonalized,
  } = useRouteData<FindStoreRouteData>();
  const { getState } = useAppStore();
  const { onAppointmentPress } = useAppointment(store.id);

  // Of the whole bag, the line that asked for pick-up moves, or else those that are picked up already.
  const wanted = productVariantId ? [productVariantId] : pickUpListId;
  const { available, itemsAvailable } = store.product ?? {};
  // With a list of items, one wanted item among them is enough: wanting a and b where the store
  // has b gives true. Where it has only c the result is false, even if `available` is true.
  // Without a list, `available` alone decides.
  const isHere = itemsAvailable ? itemsAvailable.items.some(({ id }) => wanted.includes(id)) : available;
  const canPickUp = isHere && !productVariantPersonalized;

  function onPickUpPress() {
    if (pickUpProductData && productVariantId) {
      pdpBopisSelectedAnalyticsEvent(pickUpProductData, productVariantId, store.id);
    }
    // Read at the moment of the press, so the card need not render again whenever the bag changes.
    const bagStoreId = getBopisStore(getState());
    // A bag already bound to another store goes to `onShowReceivedModal` instead of being moved at
    // once. An unbound bag, or one bound to this store, goes straight on.
    return bagStoreId && bagStoreId !== store.id ? onShowReceivedModal?.(store) : pickUpInStore?.(store);
  }

  return (
    <>
      <FindStoreActionCardButton
        index={0}
        accessibilityHint={store.name}
        title={store.appointmentTitle || string(keys.stores.appointment)}
        handleOnPress={onAppointmentPress}
      />
      <FindStoreActionCardButton
        index={1}
        accessibilityHint={store.name}
        type={canPickUp ? CTAButtonTypes.primary : CTAButtonTypes.secondary}
        title={string(canPickUp ? keys.stores.pickUp : keys.stores.shipment)}
        handleOnPress={canPickUp ? onPickUpPress : () => pickUpInStore?.()}
      />
    </>
  );
}
