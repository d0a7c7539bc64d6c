import { isAxiosError } from 'axios';
import { faultOf } from '@/commerce/client/errors';
import type { FlashDocument } from '@/commerce/wire/basket';

const NOT_AVAILABLE = 'ProductItemNotAvailable';

/** Whether a change of the bag, or an order, was refused because there is not enough of a product. */
export function isItemNotAvailable(error: unknown): boolean {
  if (!isAxiosError<{ _flash?: FlashDocument[] } | null>(error)) return false;
  return (
    faultOf(error)?.type === `${NOT_AVAILABLE}Exception` ||
    faultOf(error)?.arguments?.validationType === NOT_AVAILABLE ||
    Boolean(error.response?.data?._flash?.some(({ type }) => type === NOT_AVAILABLE))
  );
}
