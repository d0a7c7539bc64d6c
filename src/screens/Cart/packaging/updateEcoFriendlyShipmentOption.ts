/*
 * Sets the reduced-packaging flag on the basket's home shipment, either to a value the caller
 * gives or after comparing the stored choice with the shipments.
 */
import type { Dispatch } from 'redux';
import type { NormalizedCart } from '@/commerce/records/cart';
import { DeliveryOption } from '@/commerce/records/store';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storageValues';
import { updateShipment } from '@/state/cart/shipping';

const { CartReducePackaging } = AsyncStorageKeys;

export const setReducedPackaging = (dispatch: Dispatch, isReduced: boolean) =>
  updateShipment(dispatch, { id: DeliveryOption.Home }, { c_ecoFriendlyShipment: isReduced });

/** Brings the device's choice of packaging and the basket's into step. A yes on either side wins. */
export async function updateEcoFriendlyShipmentOption(dispatch: Dispatch, { shipments }: NormalizedCart) {
  const isStored = (await getStorageValue(CartReducePackaging)) === 'true';
  const current = shipments.find(({ id }) => id === DeliveryOption.Home)?.c_ecoFriendlyShipment;
  const wanted = isStored || shipments.some((shipment) => shipment.c_ecoFriendlyShipment);

  if (current && !isStored) await setStorageValue(CartReducePackaging, true);
  // With nothing stored and no flag on any shipment, current is undefined and wanted is false, so
  // the two differ and the home shipment gets an explicit false.
  if (current !== wanted) await setReducedPackaging(dispatch, wanted);
}
