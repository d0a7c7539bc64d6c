import { isCustomizable } from '@/commerce/products/isCustomizable';
import type { NormalizedProduct } from '@/commerce/records/product';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { hasLocationPermission } from '@/foundation/permissions/location';
import { readDate } from '@/foundation/utils/readDate';
import { recordFailure } from '@/platform/failures/recordFailure';
import { getZipCodeByCurrentCoords } from './getZipCodeByCurrentCoords';

export function checkSDDAvailabilityForPDP(product?: NormalizedProduct): boolean {
  if (!product || !featureEnabled(Features.SDD)) return false;
  return !product.c_isGiftCardProduct && !isCustomizable(product);
}

export const validateSddZipCode = (zipCode: string): boolean => /^\d{5}(-\d{4})?$/.test(zipCode);

/** Where the device is, when the shopper has already allowed that; else the preferred address's code. */
export async function getInitSddZipCode(address?: { postalCode?: string }): Promise<string | undefined> {
  if (!featureEnabled(Features.SDD)) return undefined;
  const mayLocate = await hasLocationPermission().catch(recordFailure);
  return (mayLocate && (await getZipCodeByCurrentCoords())) || address?.postalCode;
}

/** Next-day delivery takes the place of same-day delivery from the cut-off on. An unreadable one never passes. */
export const checkNddAvailabilityByCutOffTime = (cutOff?: string): boolean =>
  Date.now() >= readDate(cutOff, 'GMT').getTime();
