import { faultOf } from '@/commerce/client/errors';
import type { FlashDocument } from '@/commerce/wire/basket';
import { responseOf } from '@/platform/http/HttpClient';

const NOT_AVAILABLE = 'ProductItemNotAvailable';

/** Whether a change of the bag, or an order, was refused because there is not enough of a product. */
export function isItemNotAvailable(error: unknown): boolean {
  const flashes = responseOf<{ _flash?: FlashDocument[] } | null>(error)?.data?._flash;
  return (
    faultOf(error)?.type === `${NOT_AVAILABLE}Exception` ||
    faultOf(error)?.arguments?.validationType === NOT_AVAILABLE ||
    Boolean(flashes?.some(({ type }) => type === NOT_AVAILABLE))
  );
}
