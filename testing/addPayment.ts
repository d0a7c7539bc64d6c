import type { Dispatch } from 'redux';
import type { PaymentInstrumentRequest } from '@/commerce/records/payment';
import type { PaymentOptions } from '@/commerce/types';
import { changeBasket } from '@/state/cart/changeBasket';

/** Puts a payment into the basket beside those that it has, where the app would replace them. */
export const addPayment = (
  dispatch: Dispatch,
  basketId: string | undefined,
  payment: PaymentInstrumentRequest,
  options?: PaymentOptions,
) => changeBasket(dispatch, (basket) => basket.addPayment(basketId, payment, options));
