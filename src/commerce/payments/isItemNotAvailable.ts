import { isAxiosError } from 'axios';
import { faultOf } from '@/commerce/client/errors';
import type { FlashDocument } from '@/commerce/wire/basket';

const NOT_AVAILABLE = 'ProductItemNotAvailable';

/** Whether an order was refused because one of its items has sold out. */
export function isItemNotAvailable(error: unknown): boolean {
  if (!isAxiosError<{ _flash?: FlashDocument[] } | null>(error)) return false;
  return (
    faultOf(error)?.arguments?.validationType === NOT_AVAILABLE ||
    Boolean(error.response?.data?._flash?.some(({ type }) => type === NOT_AVAILABLE))
  );
}
