import { getKlarnaEstimatedPrice } from '@/commerce/payments/klarna';
import { useAppSelector } from '@/state/hooks';
import { getTotal } from '@/state/selectors/cart';

/** One of the four payments for the bag's total, as text. */
export const useKlarnaInstalment = (): string => getKlarnaEstimatedPrice(useAppSelector(getTotal));
